/*
 * Shows the day goals of the current round with their progress. It keeps no state: opening the
 * page or an update event makes it read JitianHaoLiVo afresh. A tap in a row goes through
 * JitianHaoLiCtrl to the zone, and the row changes only when the answer has raised the event
 * again.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as JitianHaoLi from './JitianHaoLi.pkg';
import { JitianHaoLiCtrl } from './JitianHaoLiCtrl';
import { JitianHaoLiVo } from './JitianHaoLiVo';

/** The most days that a round rewards. */
const ROUND = 15;

/** Rewards for the number of days on which the player has recharged. */
@panel(UIConstEnum.jitianhaoli)
export class JitianHaoLiView extends component<typeof JitianHaoLi.JitianHaoLiView>(
  'JitianHaoLi',
  'JitianHaoLiView',
) {
  /**
   * The page takes its rows from ComLeijicongzhiItem, which belongs to the LeijiChongZhi package
   * and not to its own.
   */
  static readonly uiRes = ['LeijiChongZhi'];

  open(): void {
    showScenery(this, UIConstEnum.jitianhaoli);
    this.list.scroll.toStart();
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  /**
   * The same method and the same target serve for on and off, so that what was registered can be
   * found again.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jitianhaoli_update, this.#draw, this);
  }

  #draw(): void {
    const { days, goals } = JitianHaoLiVo.gInst();
    // ROUND is only shown here and limits nothing. It has to match the largest lcts of the rounds,
    // now 15.
    this.totalLb.title = `已累充：${HtmlUtil.font(days, ColorUtil.GREED1)}/${ROUND}`;
    const reached = HtmlUtil.font(days, ColorUtil.GREEN);
    this.list.show(
      goals.sort((a, b) => a.state - b.state),
      (row, goal) => {
        // With 4 days counted, the goal of 5 days reads 累计充值5天可领取(4/5).
        const text = `累计充值${HtmlUtil.font(goal.total, ColorUtil.GREEN)}天可领取(${reached}/${goal.total})`;
        row.setData(goal, text, (id) => JitianHaoLiCtrl.gInst().CG10151(id));
      },
    );
  }
}
