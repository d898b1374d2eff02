import { Requests } from '@/core/ctrl/Requests';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { forgetChoices } from '../view/Choice';
import { fillHeight } from '../view/fillHeight';
import { refreshScreen } from '../view/refreshScreen';
import type { Screen, ScreenClass } from '../view/Screen';
import { loadPackages } from '../view/screenPackages';
import type { ViewFguiBase } from '../view/ViewFguiBase';
import { TabBtnVo } from './TabBtnVo';

/** Shows one page at a time for a row of tabs. A page is made at its first showing and kept. */
export abstract class TabPages {
  tabBtnList: TabBtnVo[] = [];
  curPanel: Screen | null = null;
  /** Asked before a tab is left; false refuses the new one. */
  tabChange: ((index: number, tab: TabBtnVo) => boolean) | null = null;
  /** Told after each change. */
  afterChange: ((index: number) => void) | null = null;
  tabChangeCaller: unknown = null;
  /** The shown page leaves at once, instead of staying until the next one has been loaded. */
  leavesFirst = false;

  protected tabCon: PageController | null = null;
  readonly #container = new UIComponent();
  #host: ViewFguiBase | UIComponent | null = null;
  readonly #pages = new Map<ScreenClass, Screen>();
  #lastTabIndex = 0;
  /** What the shown page was opened with. */
  #data: unknown;
  /** The tab of the latest page: another one may have the same page. */
  #shown: TabBtnVo | null = null;
  /** The tab whose page is being loaded. A page that arrives after the next one, or after a closing, stays unshown. */
  #coming: { readonly index: number } | null = null;

  protected setUp(
    host: ViewFguiBase | UIComponent,
    controller: PageController,
    buttons: readonly object[],
    at: number,
  ): void {
    const parent = host instanceof UIComponent ? host : host.view;
    this.#host = host;
    this.tabCon = controller;
    this.#lastTabIndex = 0;
    this.tabBtnList = buttons.map((button, index) => new TabBtnVo(index, button, button instanceof UIButton));
    parent.addChildAt(this.#container, at < 0 ? parent.numChildren : at);
  }

  setPanelClassMap(classes: readonly (ScreenClass | null)[]): void {
    for (const tab of this.tabBtnList) {
      tab.classDef = classes[tab.index] ?? null;
      tab.panelInst = (tab.classDef && this.#pages.get(tab.classDef)) ?? null;
    }
  }

  get selectedIndex(): number {
    return this.tabCon?.selectedIndex ?? -1;
  }
  set selectedIndex(index: number) {
    if (this.tabCon) this.tabCon.selectedIndex = index;
  }

  /** Handles a tab afresh, the present one too. */
  forceUpdate(index: number): void {
    this.selectedIndex = -1;
    this.selectedIndex = index;
  }

  registerEvent(on: boolean): void {
    if (on) this.tabCon?.on(UIEvent.STATE_CHANGED, this.#onTabChange, this);
    else this.tabCon?.off(UIEvent.STATE_CHANGED, this.#onTabChange, this);
  }

  #onTabChange(): void {
    const tab = this.tabCon && this.getTabBtnVoByIndex(this.tabCon.selectedIndex);
    if (tab && !this.#isAllowed(tab)) {
      this.#goBack(tab);
      return;
    }
    this.#coming = null;
    if (tab?.panelInst) this.#showPage(tab);
    else if (tab?.classDef) this.#load(tab, tab.classDef);
  }

  #load(tab: TabBtnVo, Class: ScreenClass): void {
    if (this.leavesFirst) this.#takeOff({ closing: true });
    const coming = { index: tab.index };
    this.#coming = coming;
    loadPackages(Class, () => {
      if (coming !== this.#coming) return;
      this.#coming = null;
      this.#showPage(tab);
    });
  }

  #isAllowed(tab: TabBtnVo): boolean {
    if (this.tabChange && !this.tabChange.call(this.tabChangeCaller, tab.index, tab)) return false;
    return tab.classDef?.checkOpen?.(tab.data) ?? true;
  }

  /** To the page that is on its way, or else to the one that is shown. */
  #goBack({ btn }: TabBtnVo): void {
    const last = this.#coming?.index ?? this.#lastTabIndex;
    if (this.#coming || this.getTabPanelInstByIndex(last)) this.tabCon?.setSilently(last);
    else this.tabCon?.select(last);
    const strip = btn instanceof UIObject ? btn.parent : null;
    if (strip instanceof UIList) strip.selectedIndex = last;
  }

  #showPage(tab: TabBtnVo): void {
    this.#takeOff({ closing: tab !== this.#shown });
    this.#shown = tab;
    this.#lastTabIndex = tab.index;
    const page = this.#pageOf(tab);
    this.curPanel = page;
    Requests.gInst().afterLateAnswer(() => {
      if (this.curPanel === page) this.refresh();
    });
    this.#container.addChild(page);
    this.#data = tab.data;
    tab.data = undefined;
    forgetChoices(page);
    page.open?.(this.#data);
    page.registerEvent?.(true);
    this.resize();
    this.afterChange?.call(this.tabChangeCaller, tab.index);
  }

  #pageOf(tab: TabBtnVo): Screen {
    if (tab.panelInst) return tab.panelInst;
    const Class = tab.classDef as ScreenClass;
    console.log('当前打开的界面', Class.name);
    tab.panelInst = this.#pages.get(Class) ?? Class.createInstance();
    tab.panelInst.base = this.#controller;
    this.#pages.set(Class, tab.panelInst);
    return tab.panelInst;
  }

  /** Pages close the whole screen through it. */
  get #controller(): ViewFguiBase | undefined {
    return this.#host instanceof UIComponent ? (this.#host as Screen).base : (this.#host ?? undefined);
  }

  #takeOff({ closing }: { closing: boolean }): void {
    const page = this.curPanel;
    this.curPanel = null;
    if (closing) {
      page?.registerEvent?.(false);
      page?.close?.();
    }
    page?.removeFromParent();
  }

  refresh(): void {
    const tab = this.#shown;
    if (!this.curPanel || !tab) return;
    // Hosts give their pages data while they are asked, and what that was may have been made anew.
    this.#isAllowed(tab);
    this.#data = tab.data ?? this.#data;
    tab.data = undefined;
    refreshScreen(this.curPanel, this.#data);
  }

  /** Called from the host's `close`. */
  onHide(): void {
    this.#coming = null;
    this.#takeOff({ closing: true });
  }

  uiShow(): void {
    this.curPanel?.uiShow?.();
  }

  uiHide(): void {
    this.curPanel?.uiHide?.();
  }

  /** After the host has taken its place: pages grow with it. */
  resize(): void {
    if (this.curPanel?.resize) this.curPanel.resize();
    else if (this.curPanel) fillHeight(this.curPanel);
  }

  getTabBtnVoByIndex(index: number): TabBtnVo | undefined {
    return this.tabBtnList[index];
  }

  getTabPanelInstByIndex(index: number): Screen | null {
    return this.tabBtnList[index]?.panelInst ?? null;
  }

  getTabBtnByIndex(index: number): object | null {
    return this.tabBtnList[index]?.btn ?? null;
  }

  showOrHideTabBtnByIndex(index: number, visible: boolean): void {
    const tab = this.tabBtnList[index];
    if (tab) tab.visible = visible;
  }

  destroy(): void {
    this.registerEvent(false);
    this.#coming = null;
    for (const tab of this.tabBtnList) tab.destroy();
    // Their tabs may be gone.
    for (const page of this.#pages.values()) if (!page.parent) page.dispose();
    this.tabBtnList = [];
    this.#pages.clear();
  }
}
