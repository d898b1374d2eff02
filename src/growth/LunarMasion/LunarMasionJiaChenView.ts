/*
 * Shows one row for each star a mansion can have, with the total at that star. The opener passes
 * the star reached, so the popup doesn't follow later changes by itself.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { fromTo } from '@/tables/fromTo';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as LunarMasion from './LunarMasion.pkg';

interface Opening {
  readonly id: number;
  readonly star: number;
}

const FOOT = 36;

/** Lists what a mansion adds at each star. */
@OrvaneViewReg(UIConstEnum.LunarMasion_jiacheng, LayerType.tipsLayer)
export class LunarMasionJiaChenView extends component<typeof LunarMasion.LunarMasionJiaChenView>(
  'LunarMasion',
  'LunarMasionJiaChenView',
) {
  open({ id, star: reached }: Opening): void {
    const { star: most, attr } = rowIn(Config.xingxiu_260, id);
    const stars = fromTo(1, most);
    this.list.show(stars, (row, star) => row.setData(star, attr, reached));
    this.list.fit();
    // Read after fit, which settles the height of the list. With the sizes of the layout this
    // would be 104 + 556 + 36 = 696.
    this.height = this.list.y + this.list.height + FOOT;
  }
}
