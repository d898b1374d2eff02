/*
 * Turns the server's role messages into client state and the player's taps into requests. The
 * login message creates the role, and later messages change that same object and notify the
 * screens. A purchase runs through several steps that share the order holds and the second of the
 * latest purchase: CS_135 checks and sends, SC_136 starts the hold and calls the cashier, and
 * SC_138 brings the payment that ends it. Kicks, player cards, sparring battles and the daily
 * privilege are shorter paths from a message to a dialog, a screen or a red dot.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests, SendResult } from '@/core/ctrl/Requests';
import { ESubmitType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { afterBattle } from '@/core/server/afterBattle';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { platform } from '@/core/start/platformFront';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { parseJson } from '@/core/utils/parseJson';
import { Clock, FRAME_MS } from '@/layer/time/Clock';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from '@/protocol/role.messages';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { BETWEEN_FIGHTS } from '@/ui/framework/view/battleScreens';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Orders } from './Orders';
import { RoleInfo } from './RoleInfo';
import { voucherKinds } from './voucherKinds';

type PlayerCard = Of<typeof messages.SC_192>;

/**
 * Looked up by the type in SC_140, so the order matters: type 1 is the text about maintenance.
 */
const KICKS = ['您的账号已在其他地方登录', '服务器维护中', '网络已断线，请刷新'];
const FLOAT_BALL_DELAY_MS = 10_000;

/** Keeps the player's role, answers the server's kicks, and is the one road of every purchase. */
@controller
export class RoleCtrl extends CtrlBase<typeof messages> {
  /**
   * Undefined until the first SC_108. Later logins fill the same object, so references to it stay
   * valid.
   */
  roleData: RoleInfo | undefined;
  /** Whether a product was bought before, by its id. */
  rechargeData: Record<number, boolean> = {};
  /** The daily privilege: 0 when it is not bought. */
  isBuy = 0;
  /** The other player of the latest comparison of power. */
  playerInfo: Partial<PlayerCard> | undefined;
  /** The server second of the latest purchase. */
  chargeTime = 0;
  /**
   * Holds by product: begun when the server confirms an order, and told of each new total by
   * SC_138.
   */
  readonly orders = new Orders();

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.battle_result_close, this.battle_result_close);
  }

  getRoleInfo(): RoleInfo | undefined {
    return this.roleData;
  }

  /**
   * Gives 0 for an unknown currency and also before login, so callers need no check of their own.
   */
  getMoneyNum(id: number): number {
    return this.roleData?.moneyData[id] ?? 0;
  }

  SC_108(message: Of<typeof messages.SC_108>): void {
    this.roleData ??= new RoleInfo();
    // This already notifies the listeners of attributes, before the stores below know the hero.
    this.roleData.update(message);
    const { saveDataManager, soundManager } = MainManager.gInst();
    saveDataManager.setUser(this.roleData.heroId);
    const storage = LocalStorageUtils.gInst();
    // Must come before the read below, which is meant for this role's entry.
    storage.setRoleId(this.roleData.heroId);
    LoginParams.gInst().isOpenPro = storage.getItem(LocalStorageUtils.open_pro) === '1';
    soundManager.initSound();
    platform()?.submitRoleInfo({ type: ESubmitType.enter });
    GameWorld.instance.reqDataBeforeEnter();
  }

  SC_120({ attrJson }: Of<typeof messages.SC_120>): void {
    const changes = parseJson(attrJson);
    // JSON null has the type "object" too, hence the first check. Before login there is no role,
    // and a valid change is dropped without a word.
    if (changes && typeof changes === 'object') this.roleData?.updateRoleAttribute({ ...changes });
    else console.error('属性数据错误', attrJson);
  }

  /** The next battle would close what is shown before it. */
  battle_result_close(): void {
    // After a replay nothing is shown, but levelchange stays as it is, so the next close of a real
    // battle still celebrates it.
    if (!this.roleData?.isHuifang) afterBattle(this.#celebrateLevel);
  }

  /**
   * An arrow function, because it is handed over bare and still needs this controller. The level
   * is read when it runs, not when the battle closes.
   */
  readonly #celebrateLevel = () => {
    const level = this.roleData?.levelchange;
    if (level) ViewMgr.open(UIConstEnum.levelUp_show, level);
  };

  /** Buys a product, at most one a second, one after the other, and none again before it is paid. */
  CS_135(chargeId: number, speAgr = ''): void {
    const { serverTime } = GlobalCtrl.gInst();
    // Equality rather than an order of times: if the server sets the clock back, purchases are not
    // blocked until the old second returns. The tap is ignored without a tip.
    if (serverTime === this.chargeTime) return;
    const order = { chargeId, speAgr };
    const requests = Requests.gInst();
    // Three locks: a lost line, any order without an answer, and this product unpaid. They come
    // before the voucher check because an order under way may still use up the vouchers counted
    // there.
    if (requests.isLost || requests.isWaiting(NProtoNum.CS_135) || this.orders.isWaiting(chargeId)) {
      ViewMgr.gInst().showTips('订单处理中，请稍候');
      return;
    }
    // Set only after the locks, so a refused tap doesn't use up the second; opening the voucher
    // question does.
    this.chargeTime = serverTime;
    const price = Config.chongzhi_602?.[chargeId]?.price ?? 0;
    const buy = () => this.sendSocket(NProtoNum.CS_135, order);
    // Without enough vouchers the order goes out at once; otherwise it waits until the player
    // confirms.
    if (!this.checkCouponEnough(chargeId, price)) buy();
    else CommonUtils.openComAlert({ text: `是否消耗${price}代金券购买`, onOK: Handler.create(this, buy) });
  }

  /** Whether one kind of voucher covers the price by itself. */
  checkCouponEnough(chargeId: number, price: number): boolean {
    // At a price of 30, exactly 30 of one kind are enough, while 29 each of two kinds are not.
    return voucherKinds(chargeId).some((kind) => CommonUtils.getItemCount(kind) >= price);
  }

  SC_136({ rtn, chargeId, orderId }: Of<typeof messages.SC_136>): void {
    // Any other result starts no hold, so the product can be ordered again in the next second.
    if (rtn !== 1) return;
    // Notes the total before this payment, and does so before the cashier opens, so that the hold
    // stands once the player can pay.
    this.orders.begin(chargeId, this.roleData?.totalRecharge);
    platform()?.pay({ pay_id: chargeId, orderId });
    this.notifyGlobal(MsgType.recharge_update);
  }

  SC_138({ vipLevel, vipExp, totalRecharge, chargeInfo }: Of<typeof messages.SC_138>): void {
    // A tap in this very moment doesn't know yet what the payment brings.
    Clock.gInst().after(FRAME_MS, () => this.orders.pay(totalRecharge));
    // The role shows the new total at once, while the hold is told a frame later with the number
    // from the message.
    if (this.roleData) Object.assign(this.roleData, { vipLevel, vip_exp: vipExp, totalRecharge });
    // Merges: products that the message leaves out keep what was known about them.
    for (const { chargeId, hadFirst } of chargeInfo) this.rechargeData[chargeId] = hadFirst;
    this.notifyGlobal(MsgType.recharge_update);
  }

  SC_140({ type }: Of<typeof messages.SC_140>): void {
    // An unknown type gives an empty text, but the player is still taken out.
    this.#kick(KICKS[type] ?? '');
  }

  SC_164({ content }: Of<typeof messages.SC_164>): void {
    this.#kick(content);
  }

  /**
   * Reconnecting is refused before the dialog opens, so the line doesn't come back while the
   * player reads. Confirming and closing each get a handler of their own, and both lead to the
   * login.
   */
  #kick(text: string): void {
    const manager = MainManager.gInst();
    manager.rejectReconnect();
    const leave = () => Handler.create(manager, manager.goToLoginMain);
    CommonUtils.openComAlert({
      text,
      option: CommonUtils.OK,
      oktext: '确 定',
      onOK: leave(),
      onClose: leave(),
    });
  }

  /** Asks for another player's card. */
  CS_191(playerId: number, zoneId: number): void {
    // The player's own id is refused here, without asking the server.
    if (playerId === this.roleData?.heroId) ViewMgr.gInst().showTips('不可查看自己');
    else this.sendSocket(NProtoNum.CS_191, { playerId, zoneId });
  }

  SC_192(message: PlayerCard): void {
    ViewMgr.open(UIConstEnum.playerInfoSkin, message);
  }

  /** Asks for a comparison of power. */
  CS_2203(playerInfo: Partial<PlayerCard>): void {
    // Kept before the request goes out, because the answer opens the comparison with its own
    // message only.
    this.playerInfo = playerInfo;
    this.sendSocket(NProtoNum.CS_2203, { hid: playerInfo.playerBase?.rid });
  }

  SC_2204(message: Of<typeof messages.SC_2204>): void {
    // Closes first, so that the comparison opened next can't be among the views it closes.
    ViewMgr.gInst().closeViewsByLayer(ViewMgr.gInst().tipsLayer, BETWEEN_FIGHTS);
    ViewMgr.open(UIConstEnum.power_compare, message);
  }

  /** Starts a sparring battle. */
  CS_193(hid: number): void {
    // The check shows its own tip when a battle is running, so nothing more is needed here.
    if (!refusedInBattle()) this.sendSocket(NProtoNum.CS_193, { hid });
  }

  /** Shares a sparring battle in a channel of the chat. */
  CS_197(battleId: number, type: number): void {
    const sent = this.sendSocket(NProtoNum.CS_197, { battleId, type });
    // Judged by whether the request was dropped on this side; the server's answer is not awaited.
    ViewMgr.gInst().showTips(sent === SendResult.Dropped ? '分享失败' : '分享成功');
  }

  /** Replays a shared sparring battle. */
  CS_199(battleId: number, heroId: number, type: number): void {
    if (!refusedInBattle()) this.sendSocket(NProtoNum.CS_199, { battleId, heroId, type });
  }

  SC_31750({ buy }: Of<typeof messages.SC_31750>): void {
    // Set before the red dot, whose condition reads it. The condition is a function, so it also
    // gives no dot once the privilege is bought.
    this.isBuy = buy;
    if (buy === 0) ReddotMgr.setValue(UIConstEnum.meiri_tequan, () => !this.isBuy && !this.#hasLookedToday());
    this.notifyGlobal(MsgType.meiri_tequan_update);
  }

  #hasLookedToday(): boolean {
    const lookedAt = MainManager.gInst().saveDataManager.getNumber(LOCAL_STORE_KEY.meiritequanRed);
    // 0 means never looked. The days are compared by the server's clock, not the device's.
    return lookedAt !== 0 && DateUtil.isSameDay(lookedAt, GlobalCtrl.gInst().serverTime);
  }

  SC_2206(): void {
    if (LoginParams.gInst().floatData?.is_float !== 1) return;
    // The platform is looked up when the ten seconds are over, not when the message arrives.
    Clock.gInst().after(FLOAT_BALL_DELAY_MS, () => platform()?.getFloadConfig());
  }
}
