/*
 * Checks when the dialog and its icon appear, both for a player with a contact and for messages
 * that must show nothing.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_22700 } from './VipService.messages';

const { vip_service } = UIConstEnum;

test('who has a contact of his own sees it at every entry', async () => {
  const game = await startGame('vip');
  const seen = () => [game.sees('VipServiceView'), CustomActCtrl.gInst().hasIcon(vip_service)];
  expect(seen()).toEqual([true, true]);
  // Closing takes away the dialog alone; the icon stays as the way back.
  await game.tap('VipServiceView.baseBg.btnCloseBase');
  expect(seen()).toEqual([false, true]);
  await game.reload();
  await game.enter();
  expect(seen()).toEqual([true, true]);
});

// The second case says the panel is open but breaks `contactData`: one unreadable text makes the
// controller drop the whole message.
test.each([
  ['closed', { isOpenPanel: 0, panelData: '{}', contactData: '{}' }],
  ['unreadable', { isOpenPanel: 1, panelData: '{}', contactData: '{' }],
])('nobody sees a panel that is %s', async (_, message) => {
  const game = await startGame();
  game.player.send(SC_22700, message);
  await game.settle();
  expect([game.sees('VipServiceView'), CustomActCtrl.gInst().hasIcon(vip_service)]).toEqual([false, false]);
});
