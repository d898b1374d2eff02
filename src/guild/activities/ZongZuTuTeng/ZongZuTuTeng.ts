/*
 * Shows the row of totems and, for the chosen one, the page of the current tab. Everything on
 * screen is drawn in one place from the controller's store. Taps on tabs and cards, and the events
 * for changed totems or role attributes, lead there. Only the choice of a totem is kept here.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as pkg from './ZongZuTuTeng.pkg';
import { type TotemTab, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * The order ties together the tab indexes, LEVEL and the list of pages in #draw, so change them
 * together.
 */
const TABS: readonly TotemTab[] = [
  UIConstEnum.zongzu_tuteng_baoyu,
  UIConstEnum.zongzu_tuteng_star,
  UIConstEnum.zongzu_tuteng_level,
];
const LEVEL = 2;
const RULES = 1202;

/** The guild's totems: raises them, wakes them, and sets jades into them. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng)
export class ZongZuTuTeng extends component<typeof pkg.ZongZuTuTeng>('ZongZuTuTeng', 'ZongZuTuTeng') {
  /** The chosen totem's place in the row. */
  #chosen = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'zongzu_tuteng');
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.baseBg.tabList.on(UIEvent.CLICK_ITEM, this.#draw, this);
    this.cardList.on(UIEvent.CLICK_ITEM, () => this.#choose(this.cardList.selectedIndex));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.attrBtn.onClick(() => ViewMgr.open(UIConstEnum.zongzu_tuteng_attr));
  }

  open(): void {
    this.#chosen = 0;
    this.tabCtrl.selectedIndex = LEVEL;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.zongzu_tuteng_update, MsgType.update_role_attribute])
      GameWorld.control.register(on, event, this.#draw, this);
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }

  /**
   * Draws what is already known at once, then asks the server. The answer reaches the page through
   * the update event.
   */
  refresh(): void {
    this.#draw();
    ZongZuTuTengCtrl.gInst().CS_30121();
  }

  #draw(): void {
    const store = ZongZuTuTengCtrl.gInst();
    const kinds = store.getTypeCfgData();
    const tab = TABS[this.tabCtrl.selectedIndex] ?? UIConstEnum.zongzu_tuteng_level;
    this.cardList.show(kinds, (card, kind) => card.setData(kind, tab));
    // A tap has already moved the list's own selection, so this puts it back when a locked card
    // was refused.
    this.cardList.selectedIndex = this.#chosen;
    const kind = kinds[this.#chosen];
    // Without a row for the chosen place there is nothing to show below the cards.
    if (!kind) return;
    const totem = store.totemOf(kind.lx);
    CommonManager.setTuTengIcon(this.totemImg, kind.mx);
    this.powerLb.title = `战力：${StringUtil.convertNumber(totem.fight)}`;
    const pages = [this.jadePage, this.awakeningPage, this.levelPage];
    pages[this.tabCtrl.selectedIndex]?.setData(kind, totem);
  }

  /** A locked totem says what it wants, and the other one stays. */
  #choose(index: number): void {
    const refusal = this.cardList.rowAt(index)?.refusal;
    if (refusal) ViewMgr.gInst().showTips(refusal);
    else this.#chosen = index;
    // Needed after a refusal too, to restore the highlighted card.
    this.#draw();
  }
}
