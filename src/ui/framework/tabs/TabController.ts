import { Utils } from '@/core/utils/Utils2';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIList } from '@/layer/list/UIList';
import { PageController } from '@/layer/pages/PageController';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import type { ViewFguiBase } from '../view/ViewFguiBase';
import { TabBtnVo } from './TabBtnVo';
import type { TabPage, TabPageClass } from './TabPage';

/** Shows one page at a time below a strip of tabs. A page is made at its first showing and kept. */
export class TabController {
  tabBtnList: TabBtnVo[] = [];
  curPanel: TabPage | null = null;
  /** Between the first change of tabs and `onHide`; pages that arrive outside of it stay unshown. */
  isOpenIng = false;
  /** Asked before a tab is left; false refuses the new one. */
  tabChange: ((index: number, tab: TabBtnVo) => boolean) | null = null;
  /** Told after each change. */
  afterChange: ((index: number) => void) | null = null;
  tabChangeCaller: unknown = null;

  protected tabCon: PageController | null = null;
  protected parent: UIComponent | null = null;
  #pages = new Map<TabPageClass, TabPage>();
  #lastTabIndex = 0;
  #hostSize: [number, number] = [0, 0];
  readonly #container = new UIComponent();

  static checkIsTabButton(object: UIObject): boolean {
    return (object as UIObject & { isTab?: boolean }).isTab === true;
  }

  /** The buttons are the children of the strip's list, or else the host's children with `isTab`. */
  initView(
    host: ViewFguiBase | UIComponent | null,
    controller: PageController,
    buttons: readonly UIObject[] | null = null,
    at = -1,
  ): void {
    this.parent = host instanceof UIComponent ? host : (host?.view ?? null);
    if (!this.parent) return;
    this.#hostSize = [this.parent.width, this.parent.height];
    this.tabCon = controller;
    const strip = buttons ?? this.parent.children.filter(TabController.checkIsTabButton);
    this.setTabs(strip);
    this.parent.addChildAt(this.#container, at < 0 ? this.parent.numChildren : at);
  }

  protected setTabs(buttons: readonly UIObject[]): void {
    this.tabBtnList = buttons.map((button) => new TabBtnVo(button, button instanceof UIButton));
    this.tabBtnList.forEach((tab, index) => {
      tab.index = index;
    });
  }

  setPanelClassMap(classes: readonly (TabPageClass | null)[]): void {
    for (const tab of this.tabBtnList) tab.classDef = classes[tab.index] ?? null;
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
    if (on) this.tabCon?.on(UIEvent.STATE_CHANGED, this.onTabChange, this);
    else this.tabCon?.off(UIEvent.STATE_CHANGED, this.onTabChange, this);
  }

  protected onTabChange(event: UIEvent): void {
    this.isOpenIng = true;
    if (!(event.sender instanceof PageController)) return;
    const tab = this.getTabBtnVoByIndex(event.sender.selectedIndex);
    if (!tab) return;
    if (!this.#isAllowed(tab)) this.#goBack(tab);
    else if (tab.panelInst) this.#showPage(tab, tab.panelInst);
    else this.#loadPage(tab);
  }

  #isAllowed(tab: TabBtnVo): boolean {
    if (this.tabChange && !this.tabChange.call(this.tabChangeCaller, tab.index, tab)) return false;
    return tab.classDef?.checkOpen?.(tab.data) ?? true;
  }

  #goBack(refused: TabBtnVo): void {
    const last = this.getTabBtnVoByIndex(this.#lastTabIndex);
    if (last?.panelInst) this.tabCon?.setSilently(this.#lastTabIndex);
    else this.selectedIndex = this.#lastTabIndex;
    if (refused.btn?.parent instanceof UIList) refused.btn.parent.selectedIndex = this.#lastTabIndex;
  }

  #loadPage(tab: TabBtnVo): void {
    const { classDef } = tab;
    if (!classDef) return;
    const entries = [classDef.pkg, ...(classDef.uiRes ?? [])];
    Utils.getManager().resManager.loadFguiByPathArr('fgui', entries, null, () => {
      console.log('当前打开的界面', classDef.name);
      // The player may have gone on to another tab, or closed the host.
      if (!this.isOpenIng || this.selectedIndex !== tab.index) return;
      const page = this.#pages.get(classDef) ?? classDef.createInstance();
      this.#pages.set(classDef, page);
      this.parent?.setSize(...this.#hostSize);
      tab.panelInst = page;
      this.#showPage(tab, page);
    });
  }

  #showPage(tab: TabBtnVo, page: TabPage): void {
    if (this.curPanel) {
      if (this.curPanel !== page || this.#lastTabIndex !== tab.index) this.curPanel.close?.();
      this.curPanel.removeFromParent();
    }
    this.curPanel = page;
    this.#lastTabIndex = tab.index;
    if (!page.parent) this.#container.addChild(page);
    const { data } = tab;
    tab.data = undefined;
    page.open?.(data);
    this.afterChange?.call(this.tabChangeCaller, tab.index);
  }

  /** Called from the host's `close`. */
  onHide(): void {
    this.isOpenIng = false;
    const page = this.curPanel;
    this.curPanel = null;
    page?.close?.();
    page?.removeFromParent();
  }

  uiShow(): void {
    this.curPanel?.uiShow?.();
  }

  getTabBtnVoByIndex(index: number): TabBtnVo | undefined {
    return this.tabBtnList[index];
  }

  getTabPanelInstByIndex(index: number): TabPage | null {
    return this.tabBtnList[index]?.panelInst ?? null;
  }

  getTabBtnByIndex(index: number): UIObject | null {
    return this.tabBtnList[index]?.btn ?? null;
  }

  showOrHideTabBtnByIndex(index: number, visible: boolean): void {
    const tab = this.tabBtnList[index];
    if (tab) tab.visible = visible;
  }

  destroy(): void {
    this.registerEvent(false);
    for (const tab of this.tabBtnList.toReversed()) tab.destroy();
    this.tabBtnList = [];
    this.#pages.clear();
    this.parent = null;
  }
}
