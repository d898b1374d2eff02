import { type Game, startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { beginWar } from './season.zone';

let game: Game;

beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 1010);
  beginActivities(game.zone, Infinity);
  beginWar(game.zone);
  await game.settle();
});

test('a team is formed', async () => {
  await game.open(UIConstEnum.XianMoZhiZhan_porch, { sysId: UIConstEnum.XianMoZhiZhan_zudui });
  await game.tap('XianMoZhiZhanDuiWuListView.btn_cjdw');
  expect(game.read('XianMoZhiZhanZuDuiView')).toContain('x');
});
