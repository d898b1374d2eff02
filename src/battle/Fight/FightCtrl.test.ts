import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import type { Values } from '@/protocol/MessageType';
import { SC_690 } from './Fight.messages';
import { FightCtrl } from './FightCtrl';

const TYPE = 1;
const SIDES = [{ camp: 1 }, { camp: 2 }];

let game: Game;
let ended: SC_690[];
let left: number;

beforeEach(async () => {
  game = await startGame();
  ended = [];
  left = 0;
  GameWorld.control.on(MsgType.RoundBattle_End, (report: SC_690) => void ended.push(report), ended);
  GameWorld.control.on(MsgType.leave_battle, () => left++, ended);
});

async function fight(report: Values<SC_690> = {}): Promise<void> {
  game.player.send(SC_690, { battleTypeIndex: TYPE, campData: SIDES, extJson: '{}', ...report });
  await game.settle();
}

test('a battle closes by itself when no result screen takes over', async () => {
  await fight({ battleUid: 9 });
  expect([FightCtrl.gInst().getFightType(), ended.map(({ battleUid }) => battleUid)]).toEqual([TYPE, [9]]);
  await game.wait(3);
  expect([FightCtrl.gInst().getFightType(), left]).toEqual([0, 1]);
});
