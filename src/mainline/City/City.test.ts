import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { SC_30000 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { SC_350 } from '@/player/Equip/Equip.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CityMain } from './CityMain';
import { systemScreens } from './systemScreens';

test('the city has a button for every screen', async () => {
  const game = await startGame();
  game.player.send(SC_30000, { union: { id: 1, level: 1, flag: 1 } });
  await game.settle();
  ViewMgr.close(UIConstEnum.zongzu_main);
  await game.settle();
  expect(game.read('CityMain.list')).toMatch(/设置.*背包/);
  for (const [index, { id, viewName }] of systemScreens().entries()) {
    await game.tap(`CityMain.list[${index}]`);
    expect(game.sees(viewName)).toBe(true);
    ViewMgr.close(id);
    await game.settle();
  }
  expect(game.get(CityMain).list.numItems).toBeGreaterThan(3);
});

test('a button has the dot of its system', async () => {
  const game = await startGame();
  const entry = systemScreens().findIndex(({ id }) => id === UIConstEnum.Equip);
  const isLit = () => game.get(CityMain).list.rowAt(entry)?.redImg.visible;
  expect(isLit()).toBe(true);
  game.player.send(SC_350, {});
  await game.settle();
  expect(isLit()).toBe(false);
});
