/*
 * Draws the event's panel from the Vo: remaining time, star record, chosen pet and the rows of the
 * current period. It keeps no state of its own, so opening and each update simply draw everything
 * again.
 */
import { panel } from '@/activities/container/panel';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CHOSEN_STAR } from './chosenStar';
import type * as ZiXuanShenXing from './ZiXuanShenXing.pkg';
import { ZiXuanShenXingVo } from './ZiXuanShenXingVo';

/** Rewards for the stars of a pet that the player has chosen. */
@panel(UIConstEnum.zixuan_shengxing)
export class ZiXuanShenXingView extends component<typeof ZiXuanShenXing.ZiXuanShenXingView>(
  'ZiXuanShenXing',
  'ZiXuanShenXingView',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg2, 'zixuansx');
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // Method and owner are the same for both values of the flag, so that what was registered can
    // be found again and removed.
    GameWorld.control.register(on, MsgType.zixuanshengxing_update, this.#draw, this);
  }

  #draw(): void {
    const event = ZiXuanShenXingVo.gInst();
    const pet = event.curChooseYishou();
    const left = CustomActCtrl.gInst().getActVoByUid(CHOSEN_STAR)?.surTime ?? 0;
    this.txt_time.title = `剩余时间：${DateUtil.formatRemainingTime(left)}`;
    this.txt_lishi.title = `历史最高：${event.getCurChooseStar()}星`;
    // The pet is also missing when the player no longer owns one of the chosen kind; the record
    // above is still shown then.
    this.c1.selectedPage = pet ? 'chosen' : 'nobody';
    this.btn_choose.setData(pet, event.getCurChooseStar());
    this.list.show(event.getArrInfo(), (row, step) => row.setData(step));
  }
}
