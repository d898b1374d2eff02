/*
 * Lists the rewards of all places from the fsb_112 table, the best places first. It asks the
 * server for nothing.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FengShenBang from './FengShenBang.pkg';

/** What the places bring. */
@OrvaneViewReg(UIConstEnum.fengshenbang_rewardshow, LayerType.tipsLayer)
export class FengShenBang_RewardShowSkin extends component<typeof FengShenBang.FengShenBang_RewardShowSkin>(
  'FengShenBang',
  'FengShenBang_RewardShowSkin',
) {
  open(): void {
    // Sorted by the first place of each range. sort works in place, but Object.values has made a
    // new array, so the table keeps its order.
    const bands = Object.values(Config.fsb_112).sort((a, b) => a.zdpm - b.zdpm);
    this.list.show(bands, (row, band) => row.setData(band));
  }
}
