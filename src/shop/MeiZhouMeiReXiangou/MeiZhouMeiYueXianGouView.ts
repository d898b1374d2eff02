/*
 * Shows the packs of the chosen term and the time until its limit starts anew. Opening the screen
 * and changing the tab take the same path: the list returns to its top and everything is drawn
 * from the shared data. An update event only draws, without sending the list back to its start.
 * The dots on the tabs are bound to their own ids and do not depend on the drawing.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as MeiZhouMeiReXiangou from './MeiZhouMeiReXiangou.pkg';
import { MeiZhouMeiReXiangouVo } from './MeiZhouMeiReXiangouVo';

const { MeiZhouMeiYueXianGou } = UIConstEnum;
/** The hare of the moon. */
const PET_OF_MONTH = 103_020;

/** Packs that can be had a few times a week, and others a few times a month. */
@panel(UIConstEnum.MeiZhouMeiYueXianGou)
export class MeiZhouMeiYueXianGouView extends component<typeof MeiZhouMeiReXiangou.MeiZhouMeiYueXianGouView>(
  'MeiZhouMeiReXiangou',
  'MeiZhouMeiYueXianGouView',
) {
  override onConstruct(): void {
    // Only the background is set here, because the figure changes with the tab and is set while
    // drawing.
    showScenery({ bg: this.bg }, MeiZhouMeiYueXianGou);
    this.c1.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  open(): void {
    // The tab is reset without the change event, and the call below draws in its place, also when
    // the tab was at 0 already.
    this.c1.setSilently(0);
    this.#turn();
  }

  close(): void {
    this.spineComp.clearData();
  }

  /**
   * One method both adds and removes the listeners, as the flag says, so the two sets cannot drift
   * apart.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.meizhoumeiyuexiangou_update, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.MeiZhouMeiYueXG_Zhou, this.btn_meizhou.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.MeiZhouMeiYueXG_Yue, this.btn_meiyue.redImg);
  }

  #turn(): void {
    this.list.scroll.toStart();
    this.#draw();
  }

  #draw(): void {
    const packs = MeiZhouMeiReXiangouVo.gInst();
    const { weekEndTime = 0, monthEndTime = 0 } = packs.xiangouInfo ?? {};
    const isMonthly = this.c1.selectedPage === 'monthly';
    const left = (isMonthly ? monthEndTime : weekEndTime) - ServerTime.gInst().serverTime;
    this.timeLb.title = `剩余时间：${DateUtil.formatRemainingTime(left)}`;
    // The weekly figure has to be set again each time, since a visit to the monthly tab puts the
    // hare in its place.
    if (isMonthly) this.spineComp.setData({ id: PET_OF_MONTH });
    else showScenery({ spineComp: this.spineComp }, MeiZhouMeiYueXianGou);
    const gifts = isMonthly ? packs.getMeiyueGiftSortArr() : packs.getZhouGiftSortArr();
    this.list.show(gifts, (row, gift) => row.setData(gift));
  }
}
