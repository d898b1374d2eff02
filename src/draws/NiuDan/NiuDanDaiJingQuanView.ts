/*
 * Shows the packs of vouchers from the table `xynddjq_626` and the time left to buy them. The list
 * is drawn on opening and again on each `recharge_update` while the panel is registered, so that
 * the rows follow a purchase.
 */
import { panel } from '@/activities/container/panel';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as NiuDan from './NiuDan.pkg';
import { NiuDanVo } from './NiuDanVo';

/** Vouchers for the capsule machine. */
@panel(UIConstEnum.NiuDang_DaiJingQuan)
export class NiuDanDaiJingQuanView extends component<typeof NiuDan.NiuDanDaiJingQuanView>(
  'NiuDan',
  'NiuDanDaiJingQuanView',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, UIConstEnum.NiuDang_Main);
  }

  open(): void {
    // The activity is found by the id in the machine's last info. If there is none, the plate
    // keeps the title it had, but the packs are still drawn.
    const activity = CustomActCtrl.gInst().getActVoByUid(NiuDanVo.gInst().niudanInfo.actId);
    if (activity) this.txt_acttime.title = `剩余时间：${DateUtil.formatUsedTime2(activity.surTime)}`;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.recharge_update, this.#draw, this);
  }

  #draw(): void {
    this.list_duihuan.show(Object.values(Config.xynddjq_626), (row, pack) => row.setData(pack));
  }
}
