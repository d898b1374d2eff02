/*
 * Holds the guild's tabs, of which some turn to a page in this view and others open a separate
 * screen. The tab controller asks before each turn, and the answer depends on whether the function
 * is unlocked and whether the tab has a page class. Opening the view leads to the hall.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findClass } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { TabBtnVo } from '@/ui/framework/tabs/TabBtnVo';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ChildZongZu } from './ChildZongZu';
import { guildOrJoin } from './guildOrJoin';
import type * as ZongZuBase from './ZongZuBase.pkg';

/**
 * The position is the tab's index: the page classes, HALL and mayTurnTo all count on this order.
 */
const TABS = [UIConstEnum.zongzu_tuteng, UIConstEnum.zongzu_huoyue, UIConstEnum.zongzu_main];
const HALL = 2;

/** The guild's home, with a page for its hall and one for its activity. */
@OrvaneViewReg(UIConstEnum.zongzu_main)
export class ZongZuMain extends component<typeof ZongZuBase.ZongZuMain>('ZongZuBase', 'ZongZuMain') {
  static checkOpen = guildOrJoin;

  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    const activity = findClass('ChildZongZuHuoYue');
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, 0);
    // Null marks a tab without a page. The activity page is looked up by name, and if it isn't
    // found its tab is treated the same way.
    this.pages.setPanelClassMap([null, activity ?? null, ChildZongZu]);
    this.pages.tabChange = mayTurnTo;
    this.pages.registerEvent(true);
  }

  open(): void {
    this.pages.forceUpdate(HALL);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }
}

/** A tab without a page opens a screen of its own. */
function mayTurnTo(index: number, { classDef }: TabBtnVo): boolean {
  const id = TABS[index] as UIConstEnum;
  if (!FuncOpenCtrl.gInst().isOpen(id, true)) return false;
  if (!classDef) ViewMgr.open(id);
  // For a null class the answer is false, so clicking tab 0 opens its screen while the current
  // page stays.
  return classDef !== null;
}
