/*
 * Shows the red packet window as two pages behind tabs, and lets the player reach a page when its
 * function is open. The tab list drives the controller, which the page controller uses to pick the
 * panel. Opening the window filters the tabs and then forces the first page.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import { HongBaoRecView } from './HongBaoRecView';
import { HongBaoSendView } from './HongBaoSendView';
import type * as ZongZuHongBao from './ZongZuHongBao.pkg';

const TABS = [UIConstEnum.zongzu_hongbao_rec, UIConstEnum.zongzu_hongbao_send];

/** Red packets of the guild: a page to grab them, one to hand them out. */
@OrvaneViewReg(UIConstEnum.zongzu_hongbao)
export class ZongZuHongBaoEntry extends component<typeof ZongZuHongBao.ZongZuHongBaoEntry>(
  'ZongZuHongBao',
  'ZongZuHongBaoEntry',
) {
  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, 0);
    // Panels are matched to tabs by position, so this list must keep the order of TABS.
    this.pages.setPanelClassMap([HongBaoRecView, HongBaoSendView]);
    // An index beyond TABS falls back to id 0. The additional true is passed here but not in open,
    // which merely filters the tabs.
    this.pages.tabChange = (index) => FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0, true);
    this.pages.registerEvent(true);
  }

  open(): void {
    showSomeTabs(this.baseBg, (index) => FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0));
    this.pages.forceUpdate(0);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }
}
