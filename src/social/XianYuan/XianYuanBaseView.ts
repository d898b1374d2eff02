/*
 * Holds the wishing tree, gifts and tasks as three pages behind one row of tabs. Four screen ids
 * lead here: the general one and one for each page, and opening picks the page by the id passed
 * in. TabController switches the pages, while the unlock state decides which tabs are shown and
 * whether a change is allowed.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanLiZengView } from './XianYuanLiZengView';
import { XianYuanTaskView } from './XianYuanTaskView';
import { XianYuanXuYuanShuView } from './XianYuanXuYuanShuView';

const { xianYuan_baseView, xianYuan_Task, xianYuan_lizeng, xianYuan_xuyuanshu } = UIConstEnum;
const { xianyuan_xuyuanshu_red, xianyuan_lizeng_red, xianyuan_renwu_red } = ReddotEnum;

/**
 * The three lists belong together by index: tab, page and red dot. A new page needs an entry at
 * the same position in each.
 */
const TABS = [xianYuan_xuyuanshu, xianYuan_lizeng, xianYuan_Task];
const PAGES = [XianYuanXuYuanShuView, XianYuanLiZengView, XianYuanTaskView];
const DOTS = [xianyuan_xuyuanshu_red, xianyuan_lizeng_red, xianyuan_renwu_red];

const isOpen = (index: number, showTip = false) => FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0, showTip);

/** What both partners share: the wishing tree, gifts and tasks. */
@OrvaneViewReg(xianYuan_baseView, LayerType.uiLayer)
@OrvaneViewReg(xianYuan_Task, LayerType.uiLayer, xianYuan_Task)
@OrvaneViewReg(xianYuan_lizeng, LayerType.uiLayer, xianYuan_lizeng)
@OrvaneViewReg(xianYuan_xuyuanshu, LayerType.uiLayer, xianYuan_xuyuanshu)
export class XianYuanBaseView extends component<typeof XianYuan.XianYuanBaseView>(
  'XianYuan',
  'XianYuanBaseView',
) {
  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(TABS);
    // Ties the selected tab to the view's controller, which the pages follow too, so both change
    // together.
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, 0);
    this.pages.setPanelClassMap(PAGES);
    // Asks again at the moment of a tap, this time with a tip that tells why a page is still
    // locked.
    this.pages.tabChange = (index) => isOpen(index, true);
    this.pages.registerEvent(true);
  }

  /** By itself on the tasks. */
  open(tab = xianYuan_Task): void {
    // The tabs are worked out on each opening, as something may have been unlocked since the last
    // one.
    showSomeTabs(this.baseBg, isOpen);
    this.pages.forceUpdate(TABS.indexOf(tab));
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, DOTS, this.baseBg.tabList);
  }
}
