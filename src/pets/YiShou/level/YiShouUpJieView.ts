/*
 * Shows what the next step of a pet brings and costs, and asks for it on a click. `open` remembers
 * the stage it drew, and `refresh` compares that with the pet's present stage to choose between
 * drawing again and closing.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import { gainsOfStep } from './gainsOfStep';

/** What a pet's next step gives, and what it costs. */
@OrvaneViewReg(UIConstEnum.yishou_upjie, LayerType.tipsLayer)
export class YiShouUpJieView extends component<typeof YiShou.YiShouUpJieView>('YiShou', 'YiShouUpJieView') {
  #pet!: YiShouVo;
  #step = 0;

  override onConstruct(): void {
    this.upBt.onClick(() => {
      // Closes right after the request, without waiting for an answer.
      YiShouCtrl.gInst().CG509(this.#pet.id);
      ViewMgr.close(UIConstEnum.yishou_upjie);
    });
  }

  open(pet: YiShouVo): void {
    this.#pet = pet;
    this.#step = pet.stage;
    this.list.show(gainsOfStep(pet, pet.stage), (row, gain) => row.setData(gain));
    const [first, second] = CommonUtils.makeItemListArr(Config.ysjie_209[pet.stage]?.loss ?? []);
    if (first) this.costLb0.setData(first);
    if (second) this.costLb1.setData(second);
  }

  /** On a slow line it can be opened again before its step is taken. */
  refresh(): void {
    // An equal stage means the step is still to come, so only the contents are renewed. Once the
    // stage has moved on, the gains on show belong to a step already taken.
    if (this.#pet.stage === this.#step) this.open(this.#pet);
    else ViewMgr.close(UIConstEnum.yishou_upjie);
  }
}
