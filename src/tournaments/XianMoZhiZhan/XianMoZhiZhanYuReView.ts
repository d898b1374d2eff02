/*
 * Shows a single gift with its claim state, together with a countdown that runs while the view is
 * open. XianMoZhiZhanVo holds the claim state and the view keeps no copy of it: a click sends
 * CG31601, and #showGift reads the Vo again when either registered message arrives.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { TimeLib } from '@/core/time/TimeLib';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import { showGuardians } from './showTerm';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/** The day before the war, with its gift. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_YueLe)
export class XianMoZhiZhanYuReView extends component<typeof XianMoZhiZhan.XianMoZhiZhanYuReView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanYuReView',
) {
  /**
   * Started in open and stopped in close, so that no tick writes to txt_time after the view has
   * closed.
   */
  readonly #countdown = new Countdown((seconds) => {
    this.txt_time.title = `决战倒计时:${TimeLib.formatTime(seconds, true)}`;
  });

  static checkOpen(): boolean {
    return XianMoZhiZhanVo.gInst().getHasYuLeData();
  }

  override onConstruct(): void {
    this.img_touch.onClick(() => XianMoZhiZhanCtrl.gInst().CG31601());
  }

  open(): void {
    this.baseBg.setData([]);
    showGuardians(this, 'xianMoZhizhanTopBg4');
    this.#countdown.startUntil(DateUtil.get8Hourse());
    // The messages draw the gift on a change; the first look needs this call of its own.
    this.#showGift();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianmozhizhan_update, this.#showGift, this);
    GameWorld.control.register(on, MsgType.xianmozhizhan_yurejiangli_update, this.#showGift, this);
  }

  close(): void {
    this.#countdown.stop();
  }

  #showGift(): void {
    const isClaimed = XianMoZhiZhanVo.gInst().hasLingquYuReRewardState();
    const [gift] = CommonUtils.getConstItems(Constant.Gift);
    this.com_item.setData(gift, isClaimed ? ClaimState.Taken : ClaimState.Ready);
    // Hiding img_touch takes the click target away, so a claimed gift sends no further request.
    this.img_touch.visible = !isClaimed;
    this.claimLb.text = isClaimed ? '已领取' : '点击领取';
  }
}
