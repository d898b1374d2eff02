/*
 * Shows one tier's rewards and the player's pets that qualify for it, and sends the sign-up.
 * Everything is worked out once in open, from the tier passed in, the tables and the stage held by
 * WenDingSanJieVo. A click either sends the request and closes the view, or explains what is
 * lacking.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { candidatesFor } from './candidatesFor';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const { Registration } = WenDingSanjieEventStage;

/** A tier before the player signs up for it: what it brings, and who of his pets counts. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_BaoMingSecond, LayerType.tipsLayer)
export class WenDingSanJieBaoMingSecondView extends component<
  typeof WenDingSanJie.WenDingSanJieBaoMingSecondView
>('WenDingSanJie', 'WenDingSanJieBaoMingSecondView') {
  open(tier: number): void {
    const { show = [], wzxs = '' } = Config.wdbm_254[tier] ?? {};
    // The list and the click below share this one result, so the button judges by the pets as they
    // were when the view opened.
    const { pets, areEnough } = candidatesFor(tier);
    CommonManager.setWDBaoMingIcon(this.img_bg, tier);
    this.list_reward.show(CommonUtils.makeItemListArr(show), (cell, item) => cell.setData(item));
    this.list_yishou.show(pets, (cell, pet) => cell.setData(pet));
    this.emptyLb.visible = !pets.length;
    // Grey stands for the stage alone, including a stage not yet told; with too few pets the
    // button keeps its colour and a click shows the tip.
    this.btn_baoming.greyed = WenDingSanJieVo.gInst().getWenDingSanJieOpenState() !== Registration;
    this.btn_baoming.onClick(() => {
      if (areEnough) signUp(tier);
      else ViewMgr.gInst().showTips(wzxs);
    });
  }
}

function signUp(tier: number): void {
  // The view closes without waiting for the server, which checks stage and pets again.
  WenDingSanJieCtrl.gInst().CG23001(tier);
  ViewMgr.close(UIConstEnum.WenDingSanJie_BaoMingSecond);
}
