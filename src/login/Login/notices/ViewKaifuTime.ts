/*
 * Counts down to an opening second by second and then asks LoginCtrl for its data again. The
 * opening comes in through open and, while the view stands, through kaifu_time_update; both go
 * through #update, which sets the seconds anew. EverySecond drives #count from open to close.
 */
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { platform } from '@/core/start/platformFront';
import { clockText, splitSeconds } from '@/core/time/duration';
import { EverySecond } from '@/core/time/EverySecond';
import { Time } from '@/core/time/Time';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Login from '../Login.pkg';
import { LoginCtrl } from '../LoginCtrl';
import type { Notice } from './Notice';
import { askNotices, type Opening } from './webServer';

/** An opening to wait for, with the notices as far as they are known. */
export interface OpeningData extends Opening {
  readonly broadcastData?: readonly Notice[] | undefined;
}

/** Counts down to the opening of a zone. */
@OrvaneViewReg(UIConstEnum.kaifu_time, LayerType.tipsLayer)
export class ViewKaifuTime extends component<typeof Login.ViewKaifuTime>('Login', 'ViewKaifuTime') {
  #opening: OpeningData | null = null;
  #secondsLeft = 0;
  readonly #everySecond = new EverySecond(() => this.#count());

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'kaifu_time');
    this.closeBtn.on(UIEvent.CLICK, this.#leave, this);
    this.noticeBtn.on(UIEvent.CLICK, this.#openNotices, this);
    this.shequBtn.on(UIEvent.CLICK, this.#openCommunity, this);
  }

  open(opening: OpeningData): void {
    // Sets the seconds before the ticking starts, so that the first tick counts from the new
    // opening.
    this.#update(opening);
    this.#everySecond.start();
    MsgCenter.on(MsgType.kaifu_time_update, this.#update, this);
  }

  close(): void {
    this.#everySecond.stop();
    MsgCenter.off(MsgType.kaifu_time_update, this.#update, this);
  }

  #update(opening: OpeningData): void {
    this.#opening = opening;
    // Worked out from the two times in the answer, not from the device's clock. The difference is
    // counted as seconds: 5000 and 4910 leave 90.
    this.#secondsLeft = opening.openTime - opening.currentTime;
    this.contextLb.text = `服务器开服时间${openingText(opening.openTime)}`;
  }

  #count(): void {
    this.#secondsLeft--;
    // Zero is still shown; the tick after it closes the view. With 1 second left, the first tick
    // shows zeros and the second one leaves.
    if (this.#secondsLeft < 0) {
      this.#leave();
      LoginCtrl.gInst().getphpData();
      return;
    }
    const { days, hours, minutes, seconds } = splitSeconds(this.#secondsLeft);
    this.daylb.text = clockText(days);
    this.hourlb.text = clockText(hours);
    this.minlb.text = clockText(minutes);
    this.seclb.text = clockText(seconds);
  }

  #openNotices(): void {
    const open = (notices: readonly Notice[]) => ViewMgr.open(UIConstEnum.login_gonggao, notices);
    const notices = this.#opening?.broadcastData;
    // Notices that came with the opening are used as they are, even an empty list; only when they
    // are absent are they asked for.
    if (notices) open(notices);
    else askNotices(open);
  }

  #openCommunity(): void {
    if (this.#opening?.sqUrl) platform()?.openWeb(this.#opening.sqUrl);
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.kaifu_time);
  }
}

/** Ten digits are seconds, any other number milliseconds. */
export function openingText(openTime: number | string): string {
  const time = Number(openTime);
  // Text that is no number gets a message in place of a date.
  if (Number.isNaN(time)) return '无效时间戳';
  // 1700000000 has ten digits and becomes 1700000000000, while a value of thirteen digits is
  // passed on unchanged.
  const { month, day, hour, minute } = Time.getTime(String(time).length === 10 ? time * 1000 : time);
  return `${month}月${day}日${hour}时${minute}分`;
}
