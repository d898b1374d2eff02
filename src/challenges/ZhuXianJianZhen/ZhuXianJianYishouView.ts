/*
 * Joins the run's own stars and life of each pet with its entry in the collection, and lists them
 * once on opening.
 */
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/** All pets with their wounds and stars of this run. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_yishou, LayerType.tipsLayer)
export class ZhuXianJianYishouView extends component<typeof ZhuXianJianZhen.ZhuXianJianYishouView>(
  'ZhuXianJianZhen',
  'ZhuXianJianYishouView',
) {
  open(): void {
    // Pets that the collection doesn't know are left out, since sorting and rows need their `vo`.
    const pets = ZhuXianJianZhenCtrl.gInst().generals.flatMap(({ generals, star, generalHp: hp }) => {
      const vo = YiShouCtrl.gInst().getVo(generals);
      return vo ? { vo, star, hp } : [];
    });
    // Most stars first; among equals the lower limit of stars, then the higher `base_id`.
    const sorted = pets.toSorted(
      (a, b) => b.star - a.star || a.vo.cfgMaxStar - b.vo.cfgMaxStar || b.vo.base_id - a.vo.base_id,
    );
    this.list.show(sorted, (row, pet) => row.setData(pet));
  }
}
