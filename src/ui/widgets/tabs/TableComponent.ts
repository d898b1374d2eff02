/*
 * Builds tabs from a list of systems and lets a TabController switch between their screens as
 * pages. On opening, entries of closed systems are dropped, and the remaining list fixes the order
 * shared by tab rows, controller pages and page classes, so one index serves for all of them. A
 * tab change passes through onTabChange, which may refuse it and otherwise sets the background.
 * Opening again without closing is allowed, because open first takes back the earlier bindings.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { UIList } from '@/layer/list/UIList';
import { PageController } from '@/layer/pages/PageController';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { UILoader } from '@/layer/pictures/UILoader';
import { UIComponent } from '@/layer/tree/UIComponent';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import type { TabBtnVo } from '@/ui/framework/tabs/TabBtnVo';
import { TabController } from '@/ui/framework/tabs/TabController';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { NoticeButton } from '../buttons/NoticeButton';
import { FrameCom } from '../frames/FrameCom';
import { fillTabs } from '../frames/showTabs';
import { RechargeBtn } from './RechargeBtn';
import { SysTab } from './SysTab';

/** A system whose screen is a page of a container. */
export interface TabEntry {
  readonly sysId: number;
  /** The frame's background while this tab is shown. */
  readonly BgName: string;
  readonly redkey: ReddotKey | null;
  /** For the page, which opens with the whole entry. */
  readonly agrs?: unknown;
  /** Shown first; the last one that says so counts. */
  selectPage?: unknown;
}

interface TabbedFrame extends UIComponent {
  title: string;
  readonly tabList: UIList<NoticeButton>;
  readonly channel: UIImage;
}

/** The base of screens whose tabs are systems and whose pages are the screens of these systems. */
export class TableComponent extends UIComponent {
  tabCtrl?: PageController;
  tabList!: UIList<NoticeButton>;
  baseBg?: TabbedFrame;
  Bg: UILoader | null = null;
  dataList: TabEntry[] = [];
  readonly _tabController = new TabController();

  open(entries: readonly TabEntry[]): void {
    // Must run before dataList is replaced, because registerEvent(false) finds the red dots to
    // release by the old entries and their rows.
    this.#forgetTabs();
    this.dataList = entries.filter(({ sysId }) => FuncOpenCtrl.gInst().isOpen(sysId));
    if (this.baseBg) this.#useFrame(this.baseBg);
    this.tabCtrl ??= new PageController('tabCtrl');
    this.#showTabs(this.tabCtrl);
    this.#setUpPages(this.tabCtrl);
    // Only now, since the red dots are looked up in the rows that #showTabs fills.
    this.registerEvent(true);
    // With no selectPage set, findLastIndex gives -1 and the first tab, 0, is taken; with marks at
    // 1 and 2, it is 2.
    const first = Math.max(
      0,
      this.dataList.findLastIndex(({ selectPage }) => selectPage),
    );
    this._tabController.forceUpdate(first);
    this.initBg(first);
  }

  #useFrame(frame: TabbedFrame): void {
    this.tabList = frame.tabList;
    // Without a FrameCom there is no known background loader, and initBg then does nothing.
    this.Bg = frame instanceof FrameCom ? frame.bg : null;
  }

  #showTabs(tabCtrl: PageController): void {
    for (const { sysId } of this.dataList) tabCtrl.addPage(`ctr_${sysId}`);
    this.tabList.selection.follow(tabCtrl);
    const strip = { channel: this.baseBg?.channel, tabList: this.tabList };
    fillTabs(strip, this.dataList, (button, _, index) => this.tabRender(index, button));
  }

  #setUpPages(tabCtrl: PageController): void {
    // A system without a registered view leaves null in its place, so later pages keep their
    // index.
    const pages = this.dataList.map(({ sysId }) => ViewMgr.gInst().getUIVoById(sysId)?.cls ?? null);
    this._tabController.initView(this, tabCtrl, this.tabList.children);
    this._tabController.setPanelClassMap(pages);
    this._tabController.tabChange = this.onTabChange;
    // onTabChange uses `this` but is handed over unbound, so the caller goes with it.
    this._tabController.tabChangeCaller = this;
  }

  close(): void {
    this._tabController.onHide();
    this.#forgetTabs();
  }

  #forgetTabs(): void {
    this.registerEvent(false);
    this.tabCtrl?.clearPages();
  }

  registerEvent(on: boolean): void {
    this._tabController.registerEvent(on);
    for (const [index, { redkey }] of this.dataList.entries()) {
      if (redkey !== null) ReddotMgr.registerEvent(on, redkey, this.tabList.rowAt(index)?.redImg);
    }
  }

  tabRender(index: number, button: NoticeButton): void {
    const { sysId = 0 } = this.dataList[index] ?? {};
    if (button instanceof SysTab || button instanceof RechargeBtn) button.setData(sysId);
    button.visible = FuncOpenCtrl.gInst().isOpen(sysId);
  }

  /** Refuses a tab whose system has closed meanwhile. */
  onTabChange(index: number, tab: TabBtnVo): boolean {
    const entry = this.dataList[index];
    // Set before the check, so a refused tab carries its entry as well.
    tab.data = entry;
    if (!entry || !FuncOpenCtrl.gInst().isOpen(entry.sysId, true)) return false;
    this.initBg(index);
    return true;
  }

  initBg(index: number): void {
    const name = this.dataList[index]?.BgName;
    if (this.Bg && name) CommonManager.setBg(this.Bg, name);
  }
}
