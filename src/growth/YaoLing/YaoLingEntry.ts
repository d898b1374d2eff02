/*
 * Holds the three spirit pages behind their tabs and opens on the stars. TABS gives the order that
 * the tab list, the page classes, the unlock checks and the dots share, so a new page needs the
 * same place in all of them.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingLevelView } from './YaoLingLevelView';
import { YaoLingStarView } from './YaoLingStarView';
import { YaoLingTalentView } from './YaoLingTalentView';

const { yaoLing, yaoLingTalents, yaoLingLevel, yaoLingStar } = UIConstEnum;
const TABS = [yaoLingTalents, yaoLingLevel, yaoLingStar];
const STAR = TABS.indexOf(yaoLingStar);
const ABOVE_SCENERY = 2;

/** The demon spirits: their talents, levels and stars. */
@OrvaneViewReg(yaoLing)
export class YaoLingEntry extends component<typeof YaoLing.YaoLingEntry>('YaoLing', 'YaoLingEntry') {
  readonly pages = new TabController();

  override onConstruct(): void {
    // The tabs must be there before their children are handed to the pages below.
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, ABOVE_SCENERY);
    // Same order as TABS: index 0 is talents, 1 levels and 2 stars.
    this.pages.setPanelClassMap([YaoLingTalentView, YaoLingLevelView, YaoLingStarView]);
    this.pages.tabChange = (index) => FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0, true);
    this.pages.registerEvent(true);
  }

  open(): void {
    TABS.forEach((id, index) => {
      const tab = this.baseBg.tabList.rowAt(index);
      // A locked tab is hidden and not taken out, so the later ones keep their indexes.
      if (tab) tab.visible = FuncOpenCtrl.gInst().isOpen(id);
    });
    this.pages.forceUpdate(STAR);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }
}
