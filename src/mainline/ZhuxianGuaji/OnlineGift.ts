/*
 * Drives a gift button from the data of BaiChouCtrl: it picks the current tier, decides whether
 * the button is visible, and counts down the online time still missing. The owner calls show
 * whenever the data may have changed, and stop when the button is no longer in use.
 */
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { MINUTE } from '@/core/time/duration';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BaiChouCtrl, GiftState } from '../BaiChou/BaiChouCtrl';
import { isBare } from '../City/isBare';
import type { Btn_baichou } from './Btn_baichou';

const BY_DAYS = 2;

/** Shows the next gift for time online, and counts down to it. */
export class OnlineGift {
  readonly #countdown = new Countdown((seconds) => {
    this.button.desc_txt.text = seconds > 0 ? DateUtil.formatUsedTime2(seconds) : '可领取';
  });

  constructor(private readonly button: Btn_baichou) {}

  show(): void {
    // An earlier countdown would otherwise overwrite the text set below.
    this.stop();
    const gifts = BaiChouCtrl.gInst();
    const tier = gifts.data && !gifts.getAwardAllRec() ? gifts.getCurGearConfig() : undefined;
    this.button.visible = !!tier && FuncOpenCtrl.gInst().isShow(UIConstEnum.baichou_haoli) && !isBare();
    if (!gifts.data || !tier) return;
    const { loginDay, onlineTime } = gifts.data;
    const isByDays = loginDay > 0 && tier.ly === BY_DAYS;
    // The tier's value is in minutes, the online time in seconds: 10 minutes with 240 seconds
    // online leave 360. Tiers that go by days have no countdown.
    const secondsLeft = isByDays ? 0 : MINUTE * tier.value - onlineTime;
    const isWaiting = isByDays && gifts.getRewardStatus(tier.id) !== GiftState.Due;
    this.button.setData(tier.reward, isWaiting ? '次日8点可领' : '可领取');
    // Starts after setData, because the countdown replaces the label that was just written.
    if (secondsLeft > 0) this.#countdown.start(secondsLeft);
  }

  stop(): void {
    this.#countdown.stop();
  }
}
