/*
 * Checks the role's controller from outside: server messages are put on the game's control bus,
 * and the effects are read from two mocks, the request channel and the opening of views. Each test
 * starts with a fresh run and a role that has just logged in. The purchase tests follow an order
 * from the tap through the voucher question and the server's answer to the payment, while the
 * others cover attribute changes, level-ups, kicks, the daily red dot and shared battles.
 */
import { pass } from '@test/pass';
import { beforeEach, expect, test, vi } from 'vitest';
import { type RequestChannel, Requests, SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DAY } from '@/core/time/duration';
import { registered } from '@/layer/classes';
import { dropRun, Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_108 } from '@/protocol/role.messages';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AlertParams } from '@/ui/widgets/common/dialogs';
import { RoleCtrl } from './RoleCtrl';

const PRICE = 30;
const PACK = 7;
/**
 * Lies between 58001 and 58007, where voucherKinds leaves out the third kind; PACK lies outside
 * that range and takes all three.
 */
const SPECIAL_PACK = 58003;
/**
 * In seconds, as the server counts. 04:00 UTC is noon at UTC+8, far enough from midnight that a
 * minute earlier is still the same day.
 */
const NOON = Date.UTC(2026, 2, 1, 4) / 1000;

/** The vouchers of each kind. */
@registered
class BagCtrl extends Singleton {
  counts: Record<number, number> = {};

  /**
   * An id without an entry counts as 0, so a test names only the vouchers that the player has.
   */
  getItemCount(id: number): number {
    return this.counts[id] ?? 0;
  }
}

/** The cashier's door. */
@registered
class PlatformMgr extends Singleton {
  readonly pay = vi.fn();
  /**
   * Login and level-up both report to the platform, so this must exist even though no test looks
   * at it.
   */
  submitRoleInfo(): void {}
}

const post = (key: string | number, data?: object) => GameWorld.control.notify(key, data);

/**
 * The message alone runs the controller's handler; Requests must hear of the answer too, or the
 * order would still count as waiting and block the next one.
 */
async function answer(order: object): Promise<void> {
  post(NProtoNum.SC_136, order);
  Requests.gInst().receive(NProtoNum.SC_136);
  await pass();
}

/**
 * Filters by id because other requests go through the same channel.
 */
const orders = () => send.mock.calls.filter(([id]) => id === NProtoNum.CS_135).length;

let ctrl: RoleCtrl;
let send: ReturnType<typeof vi.fn<RequestChannel['send']>>;
let open: ReturnType<typeof vi.fn<ViewMgr['open']>>;

beforeEach(() => {
  // Comes first: the spies and settings below belong to the singletons of the new run.
  dropRun();
  Config.init(mergeRows([{ chongzhi_602: [PACK, SPECIAL_PACK].map((id) => ({ id, price: PRICE })) }]));
  send = vi.fn(() => SendResult.Sent);
  Requests.gInst().channel = { send };
  open = vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  // The latest purchase starts at second 0, so a clock of 0 would make the first purchase look
  // like a second one in the same second.
  GlobalCtrl.gInst().serverTime = NOON;
  ctrl = RoleCtrl.gInst();
  ctrl.regNetLit();
  post(NProtoNum.SC_108, SC_108.create({ heroId: 42, level: 5, totalStrendth: 100, money: 10 }));
});

/**
 * The dialog's parameters are the second argument of the latest opening. A tip puts its plain text
 * there, which has no onOK, so running the answer then does nothing.
 */
const question = () => open.mock.lastCall?.[1] as AlertParams | undefined;

// The price is 30. Two kinds of 29 make 58 together, but neither covers it alone, so nothing is
// asked; 50 of kind 102 count for PACK and not for SPECIAL_PACK.
test.each([
  ['one kind that covers it', PACK, { 102: 50 }, '是否消耗30代金券购买'],
  ['two kinds that cover it together', PACK, { 100: 29, 101: 29 }, undefined],
  ['a kind that it does not take', SPECIAL_PACK, { 102: 50 }, undefined],
  ['a kind that it does take', SPECIAL_PACK, { 101: 30 }, '是否消耗30代金券购买'],
])('with vouchers of %s a purchase of %i asks: %s', (_, chargeId, counts, text) => {
  BagCtrl.gInst().counts = counts;
  ctrl.CS_135(chargeId);
  expect(question()?.text).toBe(text);
  // With a question open nothing may be sent yet; without one the order has already gone out.
  expect(send).toHaveBeenCalledTimes(text ? 0 : 1);
  question()?.onOK?.run();
  // Either way it ends with one order: confirming sends the first one, and where nothing was asked
  // the line above does nothing.
  expect(send.mock.calls).toEqual([[NProtoNum.CS_135, { chargeId, speAgr: '' }]]);
});

test.each([1, -3600])(
  'at most one purchase a second goes out, also when the clock moves by %i',
  async (by) => {
    ctrl.CS_135(PACK);
    // A refused order puts no hold on the product, so only the limit of one a second can stop the
    // next tap.
    await answer({ rtn: 0 });
    ctrl.CS_135(PACK);
    expect(orders()).toBe(1);
    // The limit compares for equality, so a clock set back by an hour frees the purchase just as
    // the next second does.
    GlobalCtrl.gInst().serverTime += by;
    ctrl.CS_135(PACK);
    expect(orders()).toBe(2);
  },
);

test('an ordered product can be ordered again when it is paid, or after some seconds of play', async () => {
  const order = async (chargeId: number) => {
    // A new second for each try, so that the limit of one a second can't hide what the hold on the
    // product does.
    GlobalCtrl.gInst().serverTime++;
    const before = orders();
    ctrl.CS_135(chargeId);
    if (orders() > before) await answer({ rtn: 1, chargeId, orderId: 'order' });
    return orders();
  };
  // The second PACK is held back because the first is unpaid; SPECIAL_PACK has a hold of its own
  // and goes out.
  expect([await order(PACK), await order(PACK), await order(SPECIAL_PACK)]).toEqual([1, 1, 2]);
  post(NProtoNum.SC_138, { totalRecharge: 0, chargeInfo: [] });
  expect(await order(PACK)).toBe(2);
  // After an outage the role comes first, with the same total.
  Object.assign(ctrl.roleData ?? {}, { totalRecharge: PRICE });
  // The role already shows 30 here, so the payment can be told only from the total that was noted
  // when the order was confirmed.
  post(NProtoNum.SC_138, { totalRecharge: PRICE, chargeInfo: [] });
  // Still 2: the hold is lifted one frame after the message, and that frame has not passed yet.
  expect(await order(PACK)).toBe(2);
  await pass();
  // The payment frees one order, and that order holds the product again.
  expect([await order(PACK), await order(PACK)]).toEqual([3, 3]);
  await Clock.gInst().advance(10_000);
  expect(await order(PACK)).toBe(4);
  expect(PlatformMgr.gInst().pay).toHaveBeenLastCalledWith({ pay_id: PACK, orderId: 'order' });
});

// 50 vouchers of kind 101 would cover SPECIAL_PACK at 30, so the question would appear if the
// vouchers were looked at before the state of the line.
test.each<[string, () => unknown]>([
  ['another order is on its way', () => ctrl.CS_135(PACK)],
  ['the line is lost', () => Requests.gInst().forget()],
])('while %s nobody is asked for vouchers that may be gone', (_, prepare) => {
  LoginParams.gInst().loadResComplete = true;
  prepare();
  BagCtrl.gInst().counts = { 101: 50 };
  // Within the same second the tap would be ignored without a tip, and the test would see nothing.
  GlobalCtrl.gInst().serverTime++;
  ctrl.CS_135(SPECIAL_PACK);
  expect(open.mock.lastCall?.[1]).toBe('订单处理中，请稍候');
});

// One run orders directly, the other through the voucher question. Eight seconds without an answer
// must not let the second tap through.
test.each<Record<number, number>>([{}, { 102: 50 }])(
  'with vouchers %o nobody pays twice, however long the answer takes',
  async (counts) => {
    LoginParams.gInst().loadResComplete = true;
    BagCtrl.gInst().counts = counts;
    for (const seconds of [8, 0]) {
      GlobalCtrl.gInst().serverTime++;
      ctrl.CS_135(PACK);
      question()?.onOK?.run();
      await Clock.gInst().advance(1000 * seconds);
    }
    expect([orders(), open.mock.lastCall?.[1]]).toEqual([1, '订单处理中，请稍候']);
  },
);

// Columns: what the server sends, the role afterwards, the events heard, and the screens opened. A
// power change opens a screen unless it comes as totalStrendthNoTips, and an unchanged value opens
// none.
test.each([
  [{ lv: 5 }, { level: 5, levelchange: 0 }, [{}], 0],
  [{ lv: 6, 4: 8 }, { level: 6, levelchange: 6 }, [{ 4: '4' }, { lv: 6, 4: 8 }], 0],
  [{ totalStrendth: 100 }, { totalStrendth: 100 }, [{}], 0],
  [{ totalStrendth: 120 }, { totalStrendth: 120 }, [{}], 1],
  [{ totalStrendthNoTips: 120 }, { totalStrendth: 120 }, [{}], 0],
  [{ 3: 70 }, { exp: 70 }, [{ 3: '3' }], 0],
])('the change %o', (changes, role, events, screens) => {
  const heard: unknown[] = [];
  // Both events go into one list, so their order is checked too: the attributes first, then the
  // level with the raw changes.
  for (const event of [MsgType.update_role_attribute, MsgType.role_level_update])
    GameWorld.control.on(event, (data: unknown) => heard.push(data));
  post(NProtoNum.SC_120, { attrJson: JSON.stringify(changes) });
  expect(ctrl.roleData).toMatchObject(role);
  expect([heard, open.mock.calls.length]).toEqual([events, screens]);
  // Currency 4 was filled with the login's money of 10 and changes only in the row that names it.
  expect(ctrl.getMoneyNum(4)).toBe('4' in changes ? 8 : 10);
});

// The first text can't be parsed; the other two are valid JSON but hold no attributes.
test.each(['{"lv":', 'null', '7'])('the change %s is none', (attrJson) => {
  vi.spyOn(console, 'error').mockReturnValueOnce();
  const heard = vi.fn();
  GameWorld.control.on(NProtoNum.SC_120, heard);
  post(NProtoNum.SC_120, { attrJson });
  expect([heard.mock.calls.length, ctrl.roleData?.level]).toEqual([1, 5]);
});

// The first close finds no new level and the second falls into a replay. The level stays noted
// meanwhile, so the third close still shows 6.
test('a new level is celebrated once the result of a battle is closed, unless it was a replay', () => {
  const role = ctrl.roleData as NonNullable<typeof ctrl.roleData>;
  post(MsgType.battle_result_close);
  Object.assign(role, { levelchange: 6, isHuifang: true });
  post(MsgType.battle_result_close);
  expect(open).not.toHaveBeenCalled();
  role.isHuifang = false;
  post(MsgType.battle_result_close);
  expect(open).toHaveBeenCalledExactlyOnceWith(UIConstEnum.levelUp_show, 6);
});

test.each([
  [NProtoNum.SC_140, { type: 1 }, '服务器维护中'],
  [NProtoNum.SC_164, { content: '账号异常' }, '账号异常'],
])('after kick %i every way out of its dialog leads to the login', (id, kick, text) => {
  const back = vi.spyOn(MainManager.gInst(), 'goToLoginMain').mockReturnValue();
  // Only watched, not replaced, unlike the way to the login, which would leave the test's world.
  const reject = vi.spyOn(MainManager.gInst(), 'rejectReconnect');
  post(id, kick);
  expect(reject).toHaveBeenCalledOnce();
  expect(question()?.text).toBe(text);
  question()?.onOK?.run();
  question()?.onClose?.run();
  expect(back).toHaveBeenCalledTimes(2);
});

// A stored 0 means never. In the last row the privilege is bought, so no dot is set up at all.
test.each([
  ['never', 0, 0, 1],
  ['yesterday', NOON - DAY, 0, 1],
  ['today', NOON - 60, 0, 0],
  ['never, but has it,', 0, 1, 0],
])('who looked at the daily privilege %s sees a red dot or none', (_, lookedAt, buy, dot) => {
  MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.meiritequanRed, lookedAt);
  post(NProtoNum.SC_31750, { buy });
  expect([ctrl.isBuy, ReddotMgr.gInst().getValue(UIConstEnum.meiri_tequan)]).toEqual([buy, dot]);
});

test('a battle is only called shared when the request went out', () => {
  LoginParams.gInst().loadResComplete = true;
  ctrl.CS_197(1, 2);
  // From here on the channel reports the request as dropped, and the tip has to change with it.
  send.mockReturnValue(SendResult.Dropped);
  ctrl.CS_197(2, 2);
  expect(open.mock.calls.map(([, tip]) => tip)).toEqual(['分享成功', '分享失败']);
});
