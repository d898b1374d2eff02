import { type Game, startGame } from '@test/harness/Game';
import type { Player } from '@zone/Player';
import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { BuzhenType } from '../BuZhen/BuzhenType';
import { keepClear } from './VideoView.zone';

const TOWER = BuzhenType.TowerOfNine;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

async function ask(stage: number): Promise<void> {
  GlobalCtrl.gInst().CS_30901(TOWER, stage);
  await game.settle();
}

test('a stage shows its fastest and its weakest winner, whose battles can be watched', async () => {
  const replay = vi.spyOn(GlobalCtrl.gInst(), 'CS_707').mockReturnValue();
  await ask(1);
  expect(game.read('ComVideoView.fastItem.nameLb')).toBe('太初');
  expect(game.read('ComVideoView.minZhanItem.nameLb')).toBe('云中鹤');
  await game.tap('ComVideoView.minZhanItem.playBtn');
  expect([replay.mock.calls, game.sees('ComVideoView')]).toEqual([[[TOWER, 2]], false]);
});

test('a new winner replaces only the record that he beats', async () => {
  await ask(2);
  expect(game.read('FloatTipsView')).toContain('暂无记录');
  keepClear(game.player, TOWER, 2, 11, 8);
  const stronger = game.zone.players.find(({ role }) => role.name === '太初') as Player;
  keepClear(stronger, TOWER, 2, 12, 3);
  await ask(2);
  const names = ['fastItem', 'minZhanItem'].map((item) => game.read(`ComVideoView.${item}.nameLb`));
  expect(names).toEqual(['太初', game.player.role.name]);
});
