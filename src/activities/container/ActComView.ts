/*
 * Shows the activities of one entry as a strip of tabs and leaves it to a TabController to open
 * the panel of the chosen one. Panels are looked up by system in a static map, which has to be
 * filled before a tab can open. `open` finds the entry, builds the tabs and selects one; later
 * announcements go through `#update`, which rebuilds only if something that matters has changed.
 * The list of activities, the buttons and the panel classes are matched by index, so all three
 * must keep the same order.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { TabBtnVo } from '@/ui/framework/tabs/TabBtnVo';
import { TabController } from '@/ui/framework/tabs/TabController';
import type { ScreenClass } from '@/ui/framework/view/Screen';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { registerView } from '@/ui/framework/view/viewRegistry';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import type * as Common from './Common.pkg';
import { dotOf } from './dotOf';
import { ENTRIES } from './entries';
import { tabsOf } from './tabsOf';

/** An entry of the city, or a system that is a tab of one. */
interface Wanted {
  readonly sysId: number;
  /** Of several periods, the one to show. */
  readonly qs?: number;
}

/** What an entry of the city leads to: a tab for everything that runs there, over the panel of the chosen one. */
export class ActComView extends component<typeof Common.ActComView>('Common', 'ActComView') {
  /** By their systems. */
  static readonly panels = new Map<number, ScreenClass>();
  declare base: ViewFguiBase;
  readonly _tabController = new TabController();
  #entry = 0;
  #tabs: readonly CustomActVo[] = [];
  /**
   * The tabs as last built, in text. Activities are changed in place, so comparing the objects
   * themselves would miss a new end or period.
   */
  #terms = '';

  static checkOpen(wanted?: Wanted): boolean {
    if (!wanted) {
      console.info('需传入活动ID');
      return false;
    }
    const { sysId, qs } = wanted;
    // Undefined means that this is no entry, and only then is a single system looked up. An entry
    // with an empty list stays empty and is reported as ended.
    const entry = CustomActCtrl.gInst().getEntryActs(sysId);
    const tabs = entry ?? CustomActCtrl.gInst().getActVoBySysId(sysId, qs);
    // One tab with a panel is enough, since `open` passes over those without.
    if (tabs.some((tab) => panelOf(tab.sysId))) return true;
    // What has a screen of its own is no tab.
    ViewMgr.gInst().showTips(tabs.length ? `功能暂未开放${sysId}` : '活动已结束');
    return false;
  }

  override onConstruct(): void {
    this._tabController.leavesFirst = true;
    // A refusal here leaves the player at the tab he has.
    this._tabController.tabChange = (index, tab) => this.#mayShow(index, tab);
    this._tabController.afterChange = (index) => {
      this.baseBg.title = this.#tabs[index]?.config?.name ?? '';
    };
    this.tabList.selection.follow(this.tabCtrl);
  }

  open(wanted: Wanted): void {
    const activities = CustomActCtrl.gInst();
    const isEntry = activities.getEntryActs(wanted.sysId) !== undefined;
    // A system that is no entry leads to the entry it is a tab of. The first match will do, as the
    // tab itself is looked for again below.
    const tab = isEntry ? undefined : activities.getActVoBySysId(wanted.sysId, wanted.qs)[0];
    this.#entry = tab?.entry ?? wanted.sysId;
    this.base.data = { sysId: this.#entry };
    this.topItem.setData(this.#entry);
    this.#showTabs();
    this._tabController.registerEvent(true);
    const named = this.#find(wanted);
    // If no tab bears the wanted system, as with a plain entry, the first one that has a panel is
    // taken.
    this.#select(named < 0 ? this.#tabs.findIndex(({ sysId }) => panelOf(sysId)) : named);
  }

  close(): void {
    this._tabController.onHide();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.activity_update, this.#update, this);
    this._tabController.registerEvent(on);
    EventUtil.register(on, this.tabList, UIEvent.SCROLL, this.#hintAtMore, this);
    ReddotMgr.registerRows(on, this.#tabs.map(dotOf), this.tabList);
  }

  uiShow(): void {
    this._tabController.uiShow();
  }

  uiHide(): void {
    this._tabController.uiHide();
  }

  /** Something begins, ends, is prolonged or enters its next period: the player stays where he is, if he can. */
  #update(): void {
    // Taken before the tabs are replaced, since the index means nothing afterwards.
    const shown = this.#tabs[this.tabCtrl.selectedIndex];
    if (termsOf(tabsOf(this.#entry)) === this.#terms) {
      // The terms are equal but the objects may be new. Taking them over without a rebuild leaves
      // the open panel undisturbed.
      this.#tabs = tabsOf(this.#entry);
      return;
    }
    // The old panel is left while its tab still exists.
    this._tabController.onHide();
    this.#showTabs();
    // An activity that moved or entered its next period is still the same object and is found
    // directly. Otherwise its system and period are looked for: if fair 2 is gone while fair 1
    // runs, the player lands at fair 1. With nothing shown before, the first tab is taken.
    const index = shown ? this.#tabs.indexOf(shown) : 0;
    this.#select(shown && index < 0 ? this.#find({ sysId: shown.sysId, qs: shown.qishu }) : index);
  }

  #showTabs(): void {
    ReddotMgr.registerRows(false, this.#tabs.map(dotOf), this.tabList);
    this.#tabs = tabsOf(this.#entry);
    this.#terms = termsOf(this.#tabs);
    fillTabs(this, this.#tabs, (button, { config }) => button.setData(config?.icon ?? ''));
    ReddotMgr.registerRows(true, this.#tabs.map(dotOf), this.tabList);
    this._tabController.initView(this, this.tabCtrl, this.tabList.children, 0);
    this._tabController.setPanelClassMap(this.#tabs.map(({ sysId }) => panelOf(sysId)));
  }

  /**
   * The exact period comes first, then any tab of the system; -1 if there is none.
   */
  #find({ sysId, qs }: Wanted): number {
    const index = this.#tabs.findIndex((tab) => tab.sysId === sysId && tab.qishu === qs);
    return index < 0 ? this.#tabs.findIndex((tab) => tab.sysId === sysId) : index;
  }

  /**
   * An index of -1, or an empty strip, closes the screen.
   */
  #select(index: number): void {
    if (!this.#tabs[index]) {
      this.base.closeView();
      return;
    }
    // The index may be the one already selected while the panel behind it has changed, so the
    // switch is forced.
    this._tabController.forceUpdate(index);
    this.tabList.scrollTo(index);
    // Tabs can come or go without any scrolling, so the arrows are set here too.
    this.#hintAtMore();
  }

  #hintAtMore(): void {
    const { position, atEnd } = this.tabList.scroll;
    this.moreLeft.visible = position > 0;
    this.moreRight.visible = !atEnd;
  }

  #mayShow(index: number, tab: TabBtnVo): boolean {
    // The panel is opened with this activity, so it must be in place before the tab is allowed.
    tab.data = this.#tabs[index];
    return tab.classDef !== null;
  }
}

/** Tabs are made anew with each login, and changed by the next announcement. */
function termsOf(tabs: readonly CustomActVo[]): string {
  // Nested arrays become one flat row of numbers, four for each tab, so a change of order counts
  // as well. A new name or icon alone does not.
  return String(tabs.map(({ sysId, cfgId, qishu, endTime }) => [sysId, cfgId, qishu, endTime]));
}

/**
 * A missing panel becomes null, which is what `#mayShow` tests for.
 */
function panelOf(sysId: number): ScreenClass | null {
  return ActComView.panels.get(sysId) ?? null;
}

// Runs once on import. Keys of an object are strings, hence the conversion; a null system stays
// null, and `checkOpen` then refuses unless the caller names one.
for (const [id, sysId] of Object.entries(ENTRIES)) registerView(Number(id), ActComView, sysId && { sysId });
