/*
 * Checks the recorded battles from the request to the window: that a stored battle can be
 * replayed, and that a new clear replaces just the record it beats. Each test starts a game of its
 * own, so records kept in one do not reach the other.
 */
import { type Game, startGame } from '@test/harness/Game';
import type { Player } from '@zone/Player';
import { beforeEach, expect, test } from 'vitest';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { BuzhenType } from '../BuZhen/BuzhenType';
import { FightCtrl } from '../Fight/FightCtrl';
import { keepClear } from './VideoView.zone';

const TOWER = BuzhenType.TowerOfNine;
/**
 * Lies above the 100 floors that the zone fills with veterans' battles, so this floor has no
 * record until the test adds one.
 */
const UNCLEARED = 140;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/** The winners that a stage shows: the fastest and the weakest. */
async function winnersOf(stage: number): Promise<string[]> {
  // The zone answers with both records; settling lets the window show them before the names are
  // read.
  GlobalCtrl.gInst().CS_30901(TOWER, stage);
  await game.settle();
  return ['fastItem', 'minZhanItem'].map((item) => game.read(`ComVideoView.${item}.nameLb`));
}

test('the battle of a stage’s winner can be watched', async () => {
  expect(await winnersOf(1)).toContain('云中鹤');
  // Watching closes the window and starts a battle, hence a fight type above 0.
  await game.tap('ComVideoView.minZhanItem.playBtn');
  expect(game.sees('ComVideoView')).toBe(false);
  expect(FightCtrl.gInst().getFightType()).toBeGreaterThan(0);
});

test('a new winner replaces only the record that he beats', async () => {
  GlobalCtrl.gInst().CS_30901(TOWER, UNCLEARED);
  await game.settle();
  expect(game.read('FloatTipsView')).toContain('暂无记录');
  const stronger = game.zone.players.find(({ role }) => role.name === '太初') as Player;
  // Only the number of rounds matters for the speed of a clear, so empty rounds are enough.
  const rounds = (count: number) => ({ roundSkillStruct: Array.from({ length: count }, () => ({})) });
  // The first clear takes both records. The second needs 3 rounds against 8 and becomes the
  // fastest, but its fighter has more power, so the weakest stays as it was.
  keepClear(game.player, TOWER, UNCLEARED, rounds(8));
  keepClear(stronger, TOWER, UNCLEARED, rounds(3));
  expect(await winnersOf(UNCLEARED)).toEqual(['太初', game.player.role.name]);
});
