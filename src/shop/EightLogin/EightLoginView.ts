/*
 * Draws the eight days, the pet that is promised next and the time that remains. Opening and each
 * update from the controller run the same drawing, which fills all cells anew and starts the
 * countdown again. Closing stops the countdown and clears the large pet.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { DAY } from '@/core/time/duration';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as EightLogin from './EightLogin.pkg';
import { EightLoginCtrl } from './EightLoginCtrl';

/** The days whose gifts bring a pet. */
const [SECOND, EIGHTH] = [2, 8];

/** The gifts of a newcomer's first eight days, and the pet that comes next. */
@OrvaneViewReg(UIConstEnum.eight_login, LayerType.tipsLayer)
export class EightLoginView extends component<typeof EightLogin.EightLoginView>(
  'EightLogin',
  'EightLoginView',
) {
  readonly #countdown = new Countdown((seconds) => {
    this.labTime.text = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  open(): void {
    this.#draw();
  }

  close(): void {
    // Otherwise the countdown would go on writing to the label of a closed screen.
    this.#countdown.stop();
    this.spineLh.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.eight_login_update, this.#draw, this);
  }

  #draw(): void {
    const { loginDays, showDay } = EightLoginCtrl.gInst();
    const cells = [
      this.item0,
      this.item1,
      this.item2,
      this.item3,
      this.item4,
      this.item5,
      this.item6,
      this.item7,
    ];
    // Day 1 goes to the first cell. A row beyond the eighth has no cell and is skipped.
    for (const row of Object.values(Config.B_115)) cells[row.id - 1]?.setData(row);
    // A count of 0, before the server has told it, is treated as the first day. From the second
    // day on the eighth is promised, even if the second gift is still unclaimed.
    const isFirstDay = loginDays <= 1;
    this.state.selectedPage = isFirstDay ? 'second' : 'eighth';
    this.#showPet(Config.B_115[isFirstDay ? SECOND : EIGHTH]?.hero);
    // On day 3 five days are added to the moment that get8Hourse gives, on day 8 none.
    this.#countdown.startUntil(DateUtil.get8Hourse() + (showDay - loginDays) * DAY);
  }

  #showPet(id: number | undefined): void {
    // With no row, or a hero of 0, the pet shown before stays.
    if (!id) return;
    this.spineLh.setData({ id });
    this.spineComp.setData({ id });
    this.labPos.title = rowIn(Config.yishou_209, id).dingwei;
  }
}
