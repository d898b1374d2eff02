/*
 * Shows a chaos pet before and after it rose by one stage, with the text of the talent for the new
 * stage. open expects a pet that has risen already.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as HunDun from './HunDun.pkg';

const STEP_GAINED = 6;

/** A chaos pet has reached its next stage. */
@OrvaneViewReg(UIConstEnum.hundun_shengjie_succ, LayerType.tipsLayer)
export class HunYuanSjSucc extends component<typeof HunDun.HunYuanSjSucc>('HunDun', 'HunYuanSjSucc') {
  static readonly uiRes = ['Reward'];

  override onConstruct(): void {
    this.desLb.contentLb.align = 'center';
  }

  open(pet: YiShouVo): void {
    this.comp.setData(STEP_GAINED);
    // A pet now at stage 3 is shown here at 2. The lower stage goes into a copy, as the pet itself
    // is drawn next.
    this.grid0.setData(Object.assign(pet.copy(), { hy_lv: pet.hy_lv - 1 }));
    this.grid1.setData(pet);
    // Empty where no talent is found.
    this.desLb.title = YiShouCtrl.gInst().getTalent(pet.base_id, 0, pet.hy_lv)?.dec ?? '';
  }
}
