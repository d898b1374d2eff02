/*
 * Opens the common frame with two tabs, the rewards of the chapters and the map of stages. Both
 * tabs are handed the same chapter, if the caller named one, and atRequestedTab gets the whole
 * opening to settle which tab is shown.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { atRequestedTab } from '@/ui/widgets/tabs/atRequestedTab';
import { TableComponent } from '@/ui/widgets/tabs/TableComponent';
import type * as UIPublic from '@/ui/widgets/UIPublic.pkg';

const { ZhuluzhizhanBase, Zhuluzhizhan, ZhuluzhizhanZhangjieReward } = UIConstEnum;

interface Opening {
  readonly sysId?: number;
  /** The chapter to show. */
  readonly zjId?: number;
}

/** The Zhuolu war: its stages, and what the stars of its chapters bring. */
@OrvaneViewReg(ZhuluzhizhanBase)
export class ZhuluzhizhanBaseView extends component<typeof UIPublic.FrameBaseView, TableComponent>(
  'UIPublic',
  'FrameBaseView',
  TableComponent,
) {
  override open(opening?: Opening | object): void {
    // The opening may be missing or hold no chapter. Then agrs is undefined, and the map shows the
    // chapter that the player has reached.
    const { zjId: agrs }: Opening = opening ?? {};
    const tabs = [
      {
        sysId: ZhuluzhizhanZhangjieReward,
        BgName: 'zhuluzhizhanZhangjieBg',
        redkey: ReddotEnum.zhuoluzhizhanZJRed,
        agrs,
      },
      {
        sysId: Zhuluzhizhan,
        BgName: 'zhuluzhizhanBg',
        redkey: ReddotEnum.zhuoluzhizhanGKRed,
        agrs,
        selectPage: true,
      },
    ];
    super.open(atRequestedTab(tabs, opening));
    // The title is set after super.open has been given the tabs, and only if the frame has a
    // background by then.
    if (this.baseBg) this.baseBg.title = '涿鹿之战';
    this.topCtr.selectedPage = 'shown';
    this.addChild(this.topItem);
  }
}
