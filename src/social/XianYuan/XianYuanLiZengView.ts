/*
 * Draws the state of both gifts from the store and sends the purchase, the two claims and the
 * reminder through the controller. open is also the handler of the gift and bond messages, so it
 * may run many times while the page is shown, and each run restarts or stops the countdown to
 * match. close ends the countdown and forgets the last reminder.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ChatCtrl } from '../Chat/ChatCtrl';
import { Constant } from './constants';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

const RULES = 4001;
/**
 * The argument of CG31955: 0 claims the partner's gift, 1 claims what the player's own purchase
 * brings.
 */
const [CLAIM_GIFT, CLAIM_THANKS] = [0, 1];

const store = () => XianYuanVo.gInst();
const ctrl = () => XianYuanCtrl.gInst();

/** Each partner buys a gift for the other one, and gets something for it at once. */
export class XianYuanLiZengView extends component<typeof XianYuan.XianYuanLiZengView>(
  'XianYuan',
  'XianYuanLiZengView',
) {
  /** When the player last reminded his partner, while the page is open. */
  #remindedAt = 0;
  /**
   * The callback only writes the text; whether the label is visible is decided in #countDown.
   */
  readonly #countdown = new Countdown((seconds) => {
    this.com_other.txt_time.text = `剩余时间：${DateUtil.formatRemainingTime(seconds)}`;
  });

  override onConstruct(): void {
    CommonManager.setXianYuan(this.bg, 'xianyuanlizheng_bg');
    this.com_other.side.selectedPage = 'other';
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.com_own.btn_cost.onClick(() => ctrl().CG31961());
    this.com_own.btn_lingqu.onClick(() => ctrl().CG31955(CLAIM_THANKS));
    this.com_other.btn_lingqu.onClick(() => ctrl().CG31955(CLAIM_GIFT));
    this.btn_tixing.onClick(this.#remind, this);
  }

  open(): void {
    this.pair.draw();
    const isGiven = store().getleftLizengFromOther();
    this.img_left.visible = isGiven;
    this.img_right.visible = store().getRigthLizengFromOther();
    // The player's own purchase goes with the claim of its reward, and the partner's purchase
    // further down with the claim of that gift. Swapping the claims would show the wrong one as
    // taken.
    this.com_own.setData(Constant.Thanks, store().getIsLeftBuyLizeng(), store().isLijiLingquLizeng());
    this.com_own.btn_cost.setCost(CommonUtils.getConstCfg(Constant.GiftPrice)?.other ?? []);
    this.com_other.setData(Constant.Gift, isGiven, store().isLingquLizeng());
    // Without a gift the end is 0, which does not lie ahead of the server time, so the label is
    // hidden and the countdown stops.
    this.#countDown(isGiven ? (store().getRightInfo()?.dayGiftEnd ?? 0) : 0);
  }

  close(): void {
    this.#remindedAt = 0;
    this.#countdown.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianYuan_lizeng_update, this.open, this);
    GameWorld.control.register(on, MsgType.xianYuan_update, this.open, this);
    GameWorld.control.register(on, MsgType.update_role_attribute, this.pair.drawMoney, this.pair);
  }

  /** Until the partner's gift runs out. */
  #countDown(end: number): void {
    // An end equal to the present moment already counts as over.
    const isRunning = end > ServerTime.gInst().serverTime;
    this.com_other.txt_time.visible = isRunning;
    if (isRunning) this.#countdown.startUntil(end);
    else this.#countdown.stop();
  }

  #remind(): void {
    const partner = store().getRightRid();
    if (!partner) {
      ViewMgr.gInst().showTips('结缘后开启');
      return;
    }
    const { serverTime } = ServerTime.gInst();
    // With a wait of 60, a reminder at 1000 holds back a click at 1059 and lets one at 1060
    // through. A refused click leaves #remindedAt alone, so repeated clicks do not lengthen the
    // wait.
    if (serverTime - this.#remindedAt < CommonUtils.getConstNum(Constant.SecondsBetweenReminders)) {
      ViewMgr.gInst().showTips('请勿频繁提示');
      return;
    }
    this.#remindedAt = serverTime;
    // ChatCtrl learns of the partner before the request goes out, so no answer can come first.
    ChatCtrl.gInst().awaitReminder(partner);
    ctrl().CG31953();
  }
}
