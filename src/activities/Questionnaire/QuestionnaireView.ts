/*
 * Shows the questionnaire's remaining time and reward, and leads to the customer service. Opening
 * stores the activity and starts a countdown to its end, whose ticks rewrite the time label;
 * closing stops it. The reward comes from the table, not from the activity.
 */
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { PlatformMgr } from '@/platform/PlatformMgr';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { isStillOn } from '../container/isStillOn';
import { termText } from '../container/termText';
import type * as Questionnaire from './Questionnaire.pkg';

/** Sends the player to the platform's customer service, which asks him some questions. */
@OrvaneViewReg(UIConstEnum.questionnaire, LayerType.tipsLayer)
export class QuestionnaireView extends component<typeof Questionnaire.QuestionnaireView>(
  'Questionnaire',
  'QuestionnaireView',
) {
  /**
   * Without an activity undefined is passed on, as `getIsOpen` is then not called.
   */
  static checkOpen(activity?: CustomActVo): boolean {
    return isStillOn(activity?.getIsOpen());
  }

  #activity!: CustomActVo;
  readonly #countdown = new Countdown(() => {
    this.timeLb.title = termText(this.#activity, '进行中：');
  });

  override onConstruct(): void {
    this.goBtn.onClick(() => PlatformMgr.gInst().kefuDialog());
  }

  open(activity: CustomActVo): void {
    // Must come before the countdown starts, because its tick reads this field for the label.
    this.#activity = activity;
    this.#countdown.startUntil(activity.endTime);
    // The reward stands in row 1; if that is missing, the list is shown empty.
    const reward = CommonUtils.makeItemListArr(Config.dcwj_610[1]?.reward ?? []);
    this.list.show(reward, (cell, item) => cell.setData(item));
  }

  close(): void {
    this.#countdown.stop();
  }
}
