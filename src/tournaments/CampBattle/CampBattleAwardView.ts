/*
 * Lists the reward tiers on the tips layer, straight from the table and without asking the server,
 * since the rewards are fixed.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as CampBattle from './CampBattle.pkg';

/** What the battle brings, by how far one comes. */
@OrvaneViewReg(UIConstEnum.campBattleAward, LayerType.tipsLayer)
export class CampBattleAwardView extends component<typeof CampBattle.CampBattleAwardView>(
  'CampBattle',
  'CampBattleAwardView',
) {
  open(): void {
    // Number-like keys come in rising order, so the tiers stand by their keys.
    this.list.show(Object.values(Config.zqzy_611), (row, tier) => row.setData(tier));
  }
}
