import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

test('the hub opens from the city on the modes of the own zone, or on the page asked for', async () => {
  const game = await startGame();
  await game.tap('MainBottomSkin.townBt');
  await game.tap('CityMain.yijieBtn');
  await game.wait(1);
  expect(game.read('YIJieMainView')).toContain('天地榜');
  await game.tap('YiJieEntry.baseBg.tabList[0]');
  expect(game.read('KuaFuMainView.list[5]')).toBe('敬请期待');
  await game.open(UIConstEnum.Yijie);
  expect(game.sees('YIJieMainView')).toBe(true);
  await game.open(UIConstEnum.Yijie, { tabIndex: 0 });
  expect(game.sees('KuaFuMainView')).toBe(true);
});
