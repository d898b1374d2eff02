/*
 * Turns a list of activities into a strip of buttons with a page for each. initView filters the
 * running activities and fixes their order, which from then on serves as row, button and page
 * number alike, while callers select by system id. It has to come before registerEvent, which
 * binds clicks and red dots to the rows. Keeping and switching the pages is left to the base
 * class.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { TabPages } from '@/ui/framework/tabs/TabPages';
import type { ScreenClass } from '@/ui/framework/view/Screen';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';

export interface ActivityTab {
  isShow(): boolean;
  readonly clsView: ScreenClass;
  /** The system's id. */
  readonly uiconst: number;
  readonly redPoint?: ReddotKey;
}

export interface ActivityButton extends UIButton {
  readonly redImg: UIObject;
  setData(sysId: number): void;
}

export interface ActivityTabs {
  readonly pBaseView: ViewFguiBase | UIComponent;
  readonly tabList: UIList<ActivityButton>;
  readonly tabCtrl: PageController;
  readonly uidList: readonly ActivityTab[];
  /** The child index of the pages in the host. */
  readonly layer?: number;
}

/** The pages of a strip of activities, which are selected by their system's id. */
export class ActivityTabController extends TabPages {
  #entries: readonly ActivityTab[] = [];
  #tabList: UIList<ActivityButton> | null = null;

  initView({ pBaseView, tabList, tabCtrl, uidList, layer = 0 }: ActivityTabs): void {
    this.#entries = uidList.filter((entry) => entry.isShow());
    this.#tabList = tabList;
    // The rows must exist before they are read as buttons below, so the renderer and the count
    // come first.
    tabList.renderer = (index, button) => this.#render(index, button);
    tabList.numItems = this.#entries.length;
    const buttons = tabList.children.filter((child) => child instanceof UIButton);
    this.setUp(pBaseView, tabCtrl, buttons, layer);
    this.setPanelClassMap(this.#entries.map(({ clsView }) => clsView));
    // Asked with the position of the wanted tab, it lets only open systems be selected.
    this.tabChange = (index) => FuncOpenCtrl.gInst().isOpen(this.#idOf(index), true);
  }

  /**
   * A setter alone would hide the inherited getter. Reading gives the position, not the id: with
   * 503 selected as the second entry it is 1.
   */
  override get selectedIndex(): number {
    return super.selectedIndex;
  }
  override set selectedIndex(sysId: number) {
    super.selectedIndex = this.#entries.findIndex(({ uiconst }) => uiconst === sysId);
  }

  override registerEvent(on: boolean): void {
    super.registerEvent(on);
    if (on) this.#tabList?.on(UIEvent.CLICK_ITEM, this.#onClickItem, this);
    else this.#tabList?.off(UIEvent.CLICK_ITEM, this.#onClickItem, this);
    this.#entries.forEach(({ redPoint }, index) => {
      if (redPoint) ReddotMgr.registerEvent(on, redPoint, this.#tabList?.rowAt(index)?.redImg);
    });
  }

  /** The buttons that stay close up. */
  override showOrHideTabBtnByIndex(index: number, visible: boolean): void {
    super.showOrHideTabBtnByIndex(index, visible);
    // Hidden buttons take no room: of three that are 80 wide, hiding the first puts the others at
    // 0 and 80.
    let x = 0;
    for (const tab of this.tabBtnList) {
      const button = tab.btn as ActivityButton;
      button.visible = tab.visible;
      if (!tab.visible) continue;
      button.x = x;
      x += button.width;
    }
  }

  #idOf(index: number): number {
    // Positions outside the entries, such as -1, give 0.
    return this.#entries[index]?.uiconst ?? 0;
  }

  #render(index: number, button: ActivityButton): void {
    button.setData(this.#idOf(index));
    // The row of a closed system is hidden, not left out, or later positions would no longer fit
    // the entries.
    button.visible = FuncOpenCtrl.gInst().isOpen(this.#idOf(index));
  }

  #onClickItem(): void {
    // The list knows a row and not an id, so this goes past the selectedIndex setter, which
    // expects an id.
    this.tabCon?.select(this.#tabList?.selectedIndex ?? -1);
  }
}
