/*
 * Shows what a pet's levels and steps give back, then asks the server for the rebirth and closes
 * at once, without waiting for the answer. `open` has to come first, since the button sends the id
 * of the pet stored there.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';

/** What a pet gives back when it begins anew. */
@OrvaneViewReg(UIConstEnum.yishou_chongsheng, LayerType.tipsLayer)
export class YiShoRebornSkin extends component<typeof YiShou.YiShoRebornSkin>('YiShou', 'YiShoRebornSkin') {
  #pet!: YiShouVo;

  /** On a slow line it can be asked for again before the pet has begun anew. */
  static checkOpen({ lev }: YiShouVo): boolean {
    // The server turns down a pet at level 1 as well.
    return lev > 1;
  }

  override onConstruct(): void {
    this.rebornBt.onClick(() => {
      YiShouCtrl.gInst().CG517(this.#pet.id);
      ViewMgr.close(UIConstEnum.yishou_chongsheng);
    });
  }

  /**
   * Either table row may be missing; its share of the refund is then just empty.
   */
  open(pet: YiShouVo): void {
    this.#pet = pet;
    this.nameLb.text = `${pet.cfg?.name}将回到1级0阶，并返还以下道具`;
    const { levCfg, stageCfg } = pet;
    const refund = [...(levCfg?.rebornReturn ?? []), ...(stageCfg?.itemReturn ?? [])];
    const items = CommonUtils.combinItemData(CommonUtils.makeItemListArr(refund));
    this.list.show(items, (cell, item) => cell.setData(item));
  }
}
