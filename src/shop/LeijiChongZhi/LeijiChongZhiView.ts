/*
 * Shows the amount goals with the player's total and the time that is left. Opening the page and
 * each update event draw it anew from LeijiChongZhiVo. Claims go out through LeijiChongZhiCtrl,
 * and the state that comes back causes the next drawing.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as LeijiChongZhi from './LeijiChongZhi.pkg';
import { LeijiChongZhiCtrl } from './LeijiChongZhiCtrl';
import { LeijiChongZhiVo } from './LeijiChongZhiVo';

/** Rewards for the amount that the player has recharged in all. */
@panel(UIConstEnum.LeiJiChongZhi)
export class LeijiChongZhiView extends component<typeof LeijiChongZhi.LeijiChongZhiView>(
  'LeijiChongZhi',
  'LeijiChongZhiView',
) {
  open(): void {
    showScenery(this, UIConstEnum.LeiJiChongZhi);
    // A view that is opened again may still be scrolled, and the goals worth seeing are at the
    // top.
    this.list.scroll.toStart();
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.leijichongzhi_update, this.#draw, this);
  }

  #draw(): void {
    const offer = LeijiChongZhiVo.gInst();
    const { endTime = 0 } = offer.leijichongzhiInfo ?? {};
    // Worked out only when the page is drawn; nothing here makes it count down in between.
    const left = DateUtil.formatRemainingTime(endTime - ServerTime.gInst().serverTime);
    this.totalLb.title = `剩余时间：${left}`;
    // Sorted by state, so that what can be claimed comes first and what has been claimed goes to
    // the end.
    const goals = offer.getleijiChongzhiArr().sort((a, b) => a.state - b.state);
    // The total is the same in each row, so it is coloured once, outside the row callback.
    const amount = HtmlUtil.font(offer.getLeijichongZhiRecharge(), ColorUtil.GREEN);
    this.list.show(goals, (row, goal) => {
      // With 30 recharged, the goal of 68 reads 充值达68元(30/68).
      const text = `充值达${HtmlUtil.font(goal.total, ColorUtil.GREEN)}元(${amount}/${goal.total})`;
      row.setData(goal, text, (id) => LeijiChongZhiCtrl.gInst().CG21601(id));
    });
  }
}
