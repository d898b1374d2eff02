/*
 * Lists the gifts in ladder order with a countdown to the daily reset. The list is redrawn when
 * the controller reports a change of gifts, while the countdown runs apart from that and must be
 * stopped on closing.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YaoLing from './YaoLing.pkg';

const TIME = '#7fff5d';

/** The day's gifts, free and paid, of which each opens the next one. */
@OrvaneViewReg(UIConstEnum.yaoLingGift, LayerType.tipsLayer)
export class YaoLingGiftView extends component<typeof YaoLing.YaoLingGiftView>('YaoLing', 'YaoLingGiftView') {
  /**
   * When the time runs out, the second function starts it anew, so a view left open goes on
   * counting.
   */
  readonly #untilReset = new Countdown(
    (seconds) => {
      this.lab_time.text = `每日重置倒计时:${HtmlUtil.color(DateUtil.formatUsedTime2(seconds), TIME)}`;
    },
    () => this.#count(),
  );

  open(): void {
    this.#count();
    this.#draw();
  }

  close(): void {
    this.#untilReset.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yaoling_gift_update, this.#draw, this);
  }

  #count(): void {
    this.#untilReset.startUntil(DateUtil.get8Hourse());
  }

  #draw(): void {
    const gifts = Object.values(Config.yllz_268).toSorted((a, b) => a.px - b.px);
    // The last gift by px has nothing after it and is drawn without an arrow.
    this.list.show(gifts, (row, gift, index) => row.setData(gift, index === gifts.length - 1));
  }
}
