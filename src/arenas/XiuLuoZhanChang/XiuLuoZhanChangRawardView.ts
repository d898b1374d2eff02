/*
 * Draws two lists over the same bands of places, one for the evening and one for the season, each
 * with a line for what the player's own place brings. Both are filled on opening, so changing the
 * tab asks for nothing.
 */
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import type { Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ComXiuLuoZhanChangItem3 } from './ComXiuLuoZhanChangItem3';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

type Band = Row<'xlzcpm_615'>;

/** What the places bring every evening, and at the end of the season. */
@OrvaneViewReg(UIConstEnum.xiuLuoZhanchang_reward, LayerType.tipsLayer)
export class XiuLuoZhanChangRawardView extends component<typeof XiuLuoZhanChang.XiuLuoZhanChangRawardView>(
  'XiuLuoZhanChang',
  'XiuLuoZhanChangRawardView',
) {
  override onConstruct(): void {
    this.com_jinre.own.selectedPage = this.com_saiji.own.selectedPage = 'yes';
  }

  open(tab = 0): void {
    this.tab.selectedIndex = tab;
    this.#draw(this.list_jinre, this.com_jinre, ({ d_award }) => d_award);
    this.#draw(this.list_saiji, this.com_saiji, ({ award }) => award);
  }

  /**
   * The two lists differ only in the column their goods are taken from, which rewardOf picks out
   * of a band.
   */
  #draw(
    list: UIList<ComXiuLuoZhanChangItem3>,
    own: ComXiuLuoZhanChangItem3,
    rewardOf: (band: Band) => GoodsList,
  ): void {
    const vo = XiuLuoZhanChangVo.gInst();
    const bands = vo.getRankRewardArr();
    list.show(bands, (row, band, index) => {
      row.setData(index + 1, rewardOf(band), `${band.low}-${band.up}`);
    });
    const rank = vo.getMyRank();
    // Both ends belong to the band: one from 11 to 20 takes in place 20 but not 21. A player
    // without a place has rank 0 and, as long as no band reaches down to 0, gets an empty list.
    const reached = bands.find(({ low, up }) => low <= rank && rank <= up);
    own.setData(rank, reached ? rewardOf(reached) : []);
  }
}
