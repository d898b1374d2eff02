/*
 * Frames the five ways to raise a law form as tabs and holds the choice that their pages work on.
 * Opening stores the form id and the tab in FaxiangCtrl, and the title, the dots and the pages are
 * then drawn from there. A change of tab passes through a check first, because not every form can
 * awaken. Messages redraw the dots, and one of them the tabs too.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { FaxiangUpView } from './FaxiangUpView';
import { FaxiangZhuView } from './FaxiangZhuView';
import { shownForm } from './shownForms';

const { faxiang_zhu, faxiang_xq, faxiang_jie, faxiang_star, faxiang_up } = UIConstEnum;
/**
 * The order counts: the page classes, the dots and the three indices below go by the same places.
 */
const TABS = [faxiang_zhu, faxiang_xq, faxiang_jie, faxiang_star, faxiang_up];
const [ASSIST, AWAKENING, LEVEL] = [0, 2, 4];
const ABOVE_SCENERY = 1;

const store = () => FaxiangCtrl.gInst();

/** Raises a law form in five ways. */
@OrvaneViewReg(faxiang_up)
export class FaxiangUpMainView extends component<typeof Faxiang.FaxiangUpMainView>(
  'Faxiang',
  'FaxiangUpMainView',
) {
  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, ABOVE_SCENERY);
    // Four tabs share one class, which tells from curIndex what to draw.
    this.pages.setPanelClassMap([FaxiangZhuView, FaxiangUpView, FaxiangUpView, FaxiangUpView, FaxiangUpView]);
    this.pages.tabChange = (index) => this.#mayTurnTo(index);
    this.pages.registerEvent(true);
    // Only a player who leaves goes back to the list: whoever closes all screens has another one in mind.
    this.baseBg.btnCloseBase.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.faxiang));
  }

  open(id: number): void {
    // Both values must be stored before anything is drawn, since the title, the tabs and the pages
    // read them from the store.
    store().selectFxId = id;
    store().curIndex = LEVEL;
    this.#showForm();
    this.pages.forceUpdate(LEVEL);
  }

  close(): void {
    this.pages.onHide();
    store().selectFxId = 0;
  }

  registerEvent(on: boolean): void {
    // This message redraws the tabs as well; the four below can only change the dots.
    GameWorld.control.register(on, MsgType.faxian_game_update_tab, this.#showForm, this);
    const { faxian_up, faxian_zhu, msg_bag_item_update, update_role_attribute } = MsgType;
    for (const event of [faxian_up, faxian_zhu, msg_bag_item_update, update_role_attribute])
      GameWorld.control.register(on, event, this.#drawDots, this);
  }

  #showForm(): void {
    this.#drawTabs();
    this.#drawDots();
  }

  #mayTurnTo(index: number): boolean {
    if (index === AWAKENING && !canAwaken()) {
      ViewMgr.gInst().showTips('白金及以上品质法相才可觉醒');
      return false;
    }
    // Stored only after the check, so a refused turn leaves the former tab in the store.
    store().curIndex = index;
    this.#drawTabs();
    return true;
  }

  #drawTabs(): void {
    this.baseBg.title = shownForm()?.cfg.name ?? '';
    CommonManager.setBg(this.bg, store().curIndex === ASSIST ? 'faxiangBg1' : 'faxiangBg2');
    const { tabList } = this.baseBg;
    // A form that cannot awaken shows four tabs, which share the full width: a list 720 wide gives
    // 180 to each instead of 144.
    const count = canAwaken() ? TABS.length : TABS.length - 1;
    TABS.forEach((_, index) => {
      const tab = tabList.rowAt(index);
      if (!tab) return;
      // The tab is hidden and not removed, so the indices of those behind it stay the same.
      tab.visible = index !== AWAKENING || canAwaken();
      tab.width = Math.floor(tabList.width / count);
    });
  }

  #drawDots(): void {
    const id = store().selectFxId;
    // Runes that wait in the merging screen light the rune tab too, whatever form is shown.
    const hasRunes = Boolean(ReddotMgr.getValue(ReddotEnum.faxiang_faxiang_hc));
    // One entry for each tab, in the order of TABS.
    const dots = [
      store().checkZhuRed(id),
      store().checkXqRed(id) || hasRunes,
      store().checkJieRed(id),
      store().checkStarRed(id),
      store().checkLvRed(id),
    ];
    dots.forEach((isLit, index) => {
      const tab = this.baseBg.tabList.rowAt(index);
      if (tab) tab.redImg.visible = isLit;
    });
  }
}

/**
 * Awakening depends on whether jieCfg has steps for the selected form; its quality is not looked
 * at here.
 */
function canAwaken(): boolean {
  return store().jieCfg.has(store().selectFxId);
}
