/*
 * Shows one task with its count and reward. One button claims the task, the other opens the page
 * where spirits are drawn. The count comes from the task data, the rest from the joined row that
 * `setData` receives.
 */
import { showGoal } from '@/activities/container/showGoal';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import { SPIRIT_ACTIVITY } from './spiritActivity';
import type * as XianDingYuanShen from './XianDingYuanShen.pkg';
import { XianDingYuanShenCtrl } from './XianDingYuanShenCtrl';
import { type SpiritTask, XianDingYuanShenVo } from './XianDingYuanShenVo';

/** A task of the limited spirit. */
export class ComXiandingYuanshenItem extends component<typeof XianDingYuanShen.ComXiandingYuanshenItem>(
  'XianDingYuanShen',
  'ComXiandingYuanshenItem',
) {
  /**
   * The buttons are bound once, so they look here at the click for the task that is shown now.
   */
  #id = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => XianDingYuanShenCtrl.gInst().CG31531(SPIRIT_ACTIVITY, this.#id));
    this.btn_weiwanchen.onClick(() => ViewMgr.open(UIConstEnum.fuhuaBase, UIConstEnum.YuanShengChoujiang));
  }

  setData({ ID: id, ms, cs: [goal], reward, state }: SpiritTask): void {
    this.#id = id;
    // A goal of 0 means done once. After the claim such a task reads 1/1, whatever count is kept
    // for it.
    const isDoneOnce = !goal && state === PrizeState.Taken;
    const progress = isDoneOnce ? 1 : XianDingYuanShenVo.gInst().getTaskById(id).progress;
    // A goal of 10 with 3 done ends in (3/10); a goal of 0 is written as 1.
    showGoal(this, `${ms}(${HtmlUtil.font(progress, ColorUtil.GREEN)}/${goal || 1})`, state, reward);
  }
}
