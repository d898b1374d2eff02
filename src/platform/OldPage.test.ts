/*
 * Plays one game in which the server becomes younger than the page. The first check finds nothing
 * to do, the second comes while the bag is open, so its question has to wait.
 */
import { findOnScreen } from '@test/harness/find';
import { openLogin } from '@test/harness/Game';
import { expect, test, vi } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OldPage } from './OldPage';

test('a page older than its server is left for a fresh one, once the player is home again', async () => {
  const reload = vi.fn();
  const server = { isYounger: false };
  const game = await openLogin('lin', {}, { reload, isOutdated: async () => server.isYounger });
  await game.enter();
  await game.open(UIConstEnum.bag);
  await OldPage.gInst().leave();
  server.isYounger = true;
  await OldPage.gInst().leave();
  expect(findOnScreen('ViewMaintainServer')).toBeUndefined();
  // Closing the bag brings the player's home into view, which lets the waiting question through.
  await game.tap('BagView.baseBg.btnCloseBase');
  expect(game.read('ViewMaintainServer')).toContain('游戏已更新');
  await game.tap('ViewMaintainServer.okBt');
  expect(reload).toHaveBeenCalledOnce();
});
