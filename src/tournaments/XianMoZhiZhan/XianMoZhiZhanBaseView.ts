/*
 * Shows the war's page, a container with four tabs that opens under either of the war's two ids.
 * The opening data may name a tab by its sysId, which atRequestedTab combines with the list of
 * tabs before the base class opens. Title and frame are set only after that.
 */
import { during } from '@/activities/container/during';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { atRequestedTab } from '@/ui/widgets/tabs/atRequestedTab';
import { TableComponent } from '@/ui/widgets/tabs/TableComponent';
import type * as UIPublic from '@/ui/widgets/UIPublic.pkg';

const { XianMoZhiZhan_rank, XianMoZhiZhan_zudui, XianMoZhiZhan_zhuli, XianMoZhiZhan_dengding } = UIConstEnum;
const TABS = [XianMoZhiZhan_rank, XianMoZhiZhan_zudui, XianMoZhiZhan_zhuli, XianMoZhiZhan_dengding].map(
  (sysId) => ({ sysId, BgName: '', redkey: null }),
);

/** The God-Demon war: its ranks, teams, support tasks and summit. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_porch)
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_porch_kafu)
@during(UIConstEnum.XianMoZhiZhan_porch, UIConstEnum.XianMoZhiZhan_porch_kafu)
export class XianMoZhiZhanBaseView extends component<typeof UIPublic.ActiveBaseView, TableComponent>(
  'UIPublic',
  'ActiveBaseView',
  TableComponent,
) {
  override open(opening?: object): void {
    super.open(atRequestedTab(TABS, opening));
    if (this.baseBg) this.baseBg.title = '仙魔之战';
    this.topCtr.selectedPage = 'shown';
    // The order matters: topItem is added last and so lies over baseBg, and both lie over what the
    // page held before.
    for (const above of [this.baseBg, this.topItem]) if (above) this.addChild(above);
  }
}
