/*
 * Lists what a pet gives back and, once confirmed, asks the server to start it anew. open keeps
 * the pet for the button and fills in the price and the rows, which returnsOf collects from the
 * tables. The button checks the price, sends the request and closes the dialog at once without
 * waiting for the answer.
 */
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from '../constants';
import type * as FuSangShu from '../FuSangShu.pkg';
import type { Return } from './YiShouChongXiuItem';

/** Shows what a pet gives back before it begins anew. */
@OrvaneViewReg(UIConstEnum.fusangshu_chongxiu_dia, LayerType.tipsLayer)
export class YiShouChongXiu extends component<typeof FuSangShu.YiShouChongXiu>(
  'FuSangShu',
  'YiShouChongXiu',
) {
  /**
   * Set by open and read when the button is tapped, so the dialog needs a pet before it can be
   * used.
   */
  #pet!: YiShouVo;

  /** On a slow line it can be asked for again before the pet has begun anew. */
  static checkOpen({ star }: YiShouVo): boolean {
    return star >= CommonUtils.getConstNum(Constant.FewestStars);
  }

  override onConstruct(): void {
    this.activeBt.onClick(() => {
      // Only the first price is checked, the same one that open displays. If the check fails,
      // nothing is sent and the dialog stays.
      if (!CommonUtils.checkCost(CommonUtils.getConstItems(Constant.TrainingPrice).slice(0, 1), true)) return;
      YiShouCtrl.gInst().CS_519(this.#pet.id);
      ViewMgr.close(UIConstEnum.fusangshu_chongxiu_dia);
    });
  }

  open(pet: YiShouVo): void {
    this.#pet = pet;
    this.nameLb.text = `重修${pet.cfg?.name}后，将返还以下异兽与道具`;
    const [price] = CommonUtils.getConstItems(Constant.TrainingPrice);
    if (price) this.cost_one.setData(price, '{1}', true);
    this.list.show(returnsOf(pet), (row, back) => row.setData(back, pet));
  }
}

/** What its stars have cost, then the immortal steps towards the next one. */
function returnsOf({ starCfg, star, god_levData }: YiShouVo): Return[] {
  // The rows are keyed by the next star and the step: at star 5, step 3 is row 100 * 6 + 3 = 603.
  // A step without a row adds nothing.
  const steps = god_levData.flatMap((step) => Config.ysxj_209[100 * (star + 1) + step] ?? []);
  return [
    ...(starCfg?.return_hero ?? []),
    ...CommonUtils.makeItemListArr(starCfg?.return_item ?? []),
    ...steps.flatMap(({ return_hero }) => return_hero),
    ...CommonUtils.makeItemListArr(steps.flatMap(({ return_item }) => return_item)),
  ];
}
