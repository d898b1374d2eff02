/*
 * Announces a step that was taken, with the old and new number and the gains between them. The pet
 * must already carry its new stage, as everything here counts back from it.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { popInRows } from '@/ui/widgets/growth/popInRows';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';
import { gainsOfStep } from './gainsOfStep';

const STEP_REACHED = 6;

/** A pet has reached its next step. */
@OrvaneViewReg(UIConstEnum.yishou_jie_upsucc, LayerType.tipsLayer)
export class YiShouUpJieSucc extends component<typeof YiShou.YiShouUpJieSucc>('YiShou', 'YiShouUpJieSucc') {
  static readonly uiRes = ['Reward'];

  open(pet: YiShouVo): void {
    this.comp.setData(STEP_REACHED);
    // With `stage` at 4 this shows 3, `nextLb` shows 4, and the list compares the rows of steps 3
    // and 4.
    this.curLb.text = `异兽阶数：${pet.stage - 1}`;
    this.nextLb.text = pet.stage;
    this.list.show(gainsOfStep(pet, pet.stage - 1), (row, gain) => row.setData(gain));
    popInRows(this.list);
  }
}
