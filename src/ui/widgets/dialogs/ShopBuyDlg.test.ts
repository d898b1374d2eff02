/*
 * Checks the purchase dialog from opening to answer. The player holds 50 and a piece costs 20, so
 * two can be paid for and three cannot. `heard` collects the number bought and the word for
 * closing, in the order in which the handlers run.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import type { BuyOrder } from '../common/dialogs';
import { makeItemVo } from '../common/itemLists';
import { ShopBuyDlg } from './ShopBuyDlg';

const user = new User();
const heard: unknown[] = [];

beforeEach(async () => {
  heard.length = 0;
  await startPopUps();
  // Answers for any currency, so the dialog shows 50 as the amount held of the goods too.
  vi.spyOn(RoleCtrl.gInst(), 'getMoneyNum').mockReturnValue(50);
});

async function offer(order: Partial<BuyOrder> = {}): Promise<void> {
  const onOK = Handler.create(null, (count) => heard.push(count));
  const onClose = Handler.create(null, () => heard.push('closed'));
  const price = { moneyId: 4, labelCount: 20 };
  // `order` is spread last, so a test can replace any of these defaults.
  ShopBuyDlg.show({ vo: makeItemVo(5, 0, 1), itemMaxCount: 5, ...price, onOK, onClose, ...order });
  await user.settle();
}

test('the chosen number is bought when the player can pay for it', async () => {
  await offer({ showHave: true, text: '最多5次' });
  expect(user.read('ShopBuyDlg')).toMatch(/^购买商品 灵石 当前拥有：50 .+ 1 最大 最多5次 20 取消 购买$/);
  // Two taps raise the number from 1 to 3, and the price to 3 × 20 = 60.
  for (let more = 0; more < 2; more++) await user.tap('ShopBuyDlg.numComp.btnAdd');
  expect(user.read('ShopBuyDlg.priceLb')).toBe('60');
  await user.tap('ShopBuyDlg.ok_btn');
  // 60 is more than 50: no handler runs, and the tips open instead. One piece less costs 40 and
  // goes through.
  expect([heard, user.sees('ItemTips')]).toEqual([[], true]);
  await user.tapBeside();
  await user.tap('ShopBuyDlg.numComp.btnSub');
  await user.tap('ShopBuyDlg.ok_btn');
  // The purchase is reported before the closing.
  expect([heard, user.sees('ShopBuyDlg')]).toEqual([[2, 'closed'], false]);
});

test('what is sold out costs nothing and stays', async () => {
  await offer({ itemMaxCount: 0 });
  // A second order while the dialog is open does not replace the first, as the unchanged title
  // shows.
  await offer({ title: '别的' });
  expect([user.read('ShopBuyDlg.baseBg'), user.read('ShopBuyDlg.priceLb')]).toEqual(['购买商品', '0']);
  await user.tap('ShopBuyDlg.ok_btn');
  expect(user.read('FloatTipsView')).toBe('购买次数不足');
  await user.tap('ShopBuyDlg.close_btn');
  // Neither the refused purchase nor the second order left a trace.
  expect(heard).toEqual(['closed']);
});
