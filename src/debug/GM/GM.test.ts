/*
 * Plays through the command panel as a user does: each test starts a game, opens the panel, types
 * into rows and taps their buttons. What counts is the state afterwards, read from the
 * controllers, the storage and the texts on the screen. openPanel has to come first; rowOf then
 * finds a row by its label, so that a test need not know its place in the list.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { DAY } from '@/core/time/duration';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { GmCtrl } from './GmCtrl';
import { ViewGmPanel } from './ViewGmPanel';

const HONEY = 1003;
const PRODUCT = 1;
const ADD_ITEM = 1;

async function openPanel(tab?: string) {
  const game = await startGame();
  await game.open(UIConstEnum.GM);
  if (tab) await game.tap(`ViewGmPanel.${tab}`);
  return game;
}

/** The row of a command in the list, by its label. */
async function rowOf(game: Awaited<ReturnType<typeof openPanel>>, label: string): Promise<string> {
  const { list } = game.get(ViewGmPanel);
  for (let index = 0; index < list.numItems; index++) {
    // The list is virtual, and a command out of sight may have no row to read.
    list.scrollTo(index);
    if (list.rowAt(index)?.lbTitle.text === label) {
      await game.settle();
      return `ViewGmPanel.list[${index}]`;
    }
  }
  throw new Error(`There is no command ${label}`);
}

test('an item is found by a piece of its name, and two taps later it is in the bag', async () => {
  const game = await openPanel();
  const count = () => BagCtrl.gInst().getItemCount(HONEY);
  const before = count();
  const row = `ViewGmPanel.list[${ADD_ITEM}]`;
  await game.type(`${row}.lbInput`, '花蜜');
  expect(game.read('ViewGmPanel.tip')).toBe('百花蜜 1003');
  await game.tap('ViewGmPanel.tip.list[0]');
  await game.tap(`${row}.btnSend`);
  expect(count()).toBe(before + 1);

  // The honey was picked before, but the field no longer holds its text, so it is not sent again.
  await game.type(`${row}.lbInput`, '没有的东西');
  await game.tap(`${row}.btnSend`);
  expect(count()).toBe(before + 1);
});

test('the server’s time moves as the player says, and with it the day', async () => {
  const game = await openPanel('serversTab');
  // Copied out now, because the differences below need the values from before the command.
  const { openDays, serverTime } = GlobalCtrl.gInst();
  const row = await rowOf(game, '修改服务器时间:');
  expect(game.read(`${row}.lbInput`)).toMatch(/^2026-03-02 10:00:0\d$/);
  await game.type(`${row}.lbInput`, '2026-03-04 10:00:00');
  await game.tap(`${row}.btnSend`);
  await game.wait(3);
  const now = GlobalCtrl.gInst();
  // Rounding drops the seconds that pass while the test runs.
  expect([now.openDays - openDays, Math.round((now.serverTime - serverTime) / DAY)]).toEqual([2, 2]);
});

test('a line of one’s own sends any command', async () => {
  const game = await openPanel('systemsTab');
  const coins = () => RoleCtrl.gInst().getMoneyNum(STONES);
  const before = coins();
  const line = await rowOf(game, 'Gm');
  // The first gives 700, the second has no count and gives nothing, and the third belongs to no
  // command and is refused.
  for (const text of ['1_10012_700', '1_10012', '9_9_9']) {
    await game.type(`${line}.lbInput`, text);
    await game.tap(`${line}.btnSend`);
  }
  expect([coins() - before, game.read('FloatTipsView')]).toEqual([700, '没有这条命令']);

  await game.type(`${line}.lbInput`, `1_1_${PRODUCT}`);
  await game.tap(`${line}.btnSend`);
  expect(RoleCtrl.gInst().rechargeData[PRODUCT]).toBe(true);
});

test('some commands stay with the client', async () => {
  const game = await openPanel('othersTab');
  // Held from before, to show that entering a name which exists already leaves it alone.
  const { fetch } = globalThis;
  const code = await rowOf(game, 'eval');
  for (const name of ['fetch', 'GmCtrl']) {
    await game.type(`${code}.lbInput`, name);
    await game.tap(`${code}.btnSend`);
  }
  expect([globalThis.fetch, Reflect.get(globalThis, 'GmCtrl')]).toEqual([fetch, GmCtrl]);
  // A global would outlive this test and could be seen by a later one.
  Reflect.deleteProperty(globalThis, 'GmCtrl');

  const log = `${await rowOf(game, '开关协议打印')}.btnSend`;
  const stored = () => LocalStorageUtils.gInst().getItem(LocalStorageUtils.open_pro);
  await game.tap(log);
  expect([LoginParams.gInst().isOpenPro, stored()]).toEqual([true, '1']);
  // The second tap undoes the first, both in memory and in the storage.
  await game.tap(log);
  expect([LoginParams.gInst().isOpenPro, stored()]).toEqual([false, '0']);
});
