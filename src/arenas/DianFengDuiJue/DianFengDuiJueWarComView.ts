/*
 * Reads the result text of the current fight's report once, on opening, and turns one marker for
 * each of the three fights.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import type { FightDetails } from './MatchPlayback';

/** How the match stands, during each of its fights. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_WarCom)
export class DianFengDuiJueWarComView extends component<typeof DianFengDuiJue.DianFengDuiJueWarComView>(
  'DianFengDuiJue',
  'DianFengDuiJueWarComView',
) {
  open(): void {
    const { fightData } = FightCtrl.gInst();
    // Without fight data or a result the markers stay as they are. "1_2_0" selects pages 1, 2 and
    // 0, and a shorter "1" gives 1, 0 and 0.
    const results = fightData && detailsOf<FightDetails>(fightData).result?.split('_');
    if (!results) return;
    [this.com_0, this.com_1, this.com_2].forEach((marker, index) => {
      marker.c1.selectedIndex = Number(results[index] ?? 0);
    });
  }
}
