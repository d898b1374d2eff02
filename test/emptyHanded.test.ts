import { beforeEach, expect, test } from 'vitest';
import { TransferCtrl } from '@/activities/Transfer/TransferCtrl';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { PassTrack } from '@/player/JinHua/JinHua.messages';
import { JinHuaCtrl } from '@/player/JinHua/JinHuaCtrl';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { type Game, startGame } from './harness/Game';

const NOTHING_READY = '没有可领取奖励';
const UNFINISHED = 2;
const LAST_DAY = 7;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

test.each([
  ['a task', () => TaskCtrl.gInst().CS_20303(UNFINISHED), NOTHING_READY],
  ['a board', () => RankCtrl.gInst().CS_1455(rankType.hae), NOTHING_READY],
  ['a pass', () => JinHuaCtrl.gInst().CS_187(PassTrack.Paid), NOTHING_READY],
  ['a day that is still to come', () => TransferCtrl.gInst().CS_24021(LAST_DAY), NOTHING_READY],
  ['unread mails', () => EmailCtrl.gInst().CG313(), '无可删除邮件'],
])('who asks too much of %s hears so', async (_, ask, answer) => {
  ask();
  await game.settle();
  expect(game.read('FloatTipsView')).toBe(answer);
});
