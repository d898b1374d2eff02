/*
 * Frames the two pages and leaves switching between them to a TabController. The tab list, the
 * tabCtrl controller and the pages are tied together once, on construction; opening then only
 * picks an index. TABS, DOTS and the class map share one order, cross-zone first, and have to
 * change together.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { KuaFuMainView } from './KuaFuMainView';
import { YIJieMainView } from './YIJieMainView';
import type * as YiJie from './YiJie.pkg';

const TABS = [UIConstEnum.campBattle, UIConstEnum.Yijie];
const DOTS = [ReddotEnum.kuaFu_Tab, ReddotEnum.benFu_Tab];
const OWN = 1;

/** The one entrance to all modes between players. */
@OrvaneViewReg(UIConstEnum.Yijie)
export class YiJieEntry extends component<typeof YiJie.YiJieEntry>('YiJie', 'YiJieEntry') {
  readonly pages = new TabController();

  override onConstruct(): void {
    const { tabList } = this.baseBg;
    this.baseBg.setData(TABS);
    tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, tabList.children, 0);
    this.pages.setPanelClassMap([KuaFuMainView, YIJieMainView]);
    this.pages.registerEvent(true);
  }

  open(data?: { readonly tabIndex?: number }): void {
    // With ?? an index of 0 is kept and opens the cross-zone page; only a missing one falls back
    // to OWN.
    this.pages.forceUpdate(data?.tabIndex ?? OWN);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, DOTS, this.baseBg.tabList);
  }

  override dispose(): void {
    this.pages.destroy();
    super.dispose();
  }
}
