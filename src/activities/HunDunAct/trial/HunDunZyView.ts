import { during } from '@/activities/container/during';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';

interface Opening {
  readonly activity: CustomActVo;
  /** How far the player's own pet helps. */
  readonly step: number;
}

/** How the stages of the period's pet help its owner in the trial. */
@OrvaneViewReg(UIConstEnum.hundun_trial_zengyi, LayerType.tipsLayer)
@during(UIConstEnum.hundun_trial)
export class HunDunZyView extends component<typeof HunDunAct.HunDunZyView>('HunDunAct', 'HunDunZyView') {
  open({ activity, step }: Opening): void {
    const steps = HunDunActCtrl.gInst().getBuffCfgData(activity.qishu);
    this.list.show(steps, (row, one, index) => row.setData(one, step, index));
  }
}
