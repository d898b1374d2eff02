/*
 * Joins the tab bar of the window to its two pages, and lets FuncOpenCtrl decide whether a tab may
 * be entered. The wiring is done once on construction; open then picks a page by its place in
 * PAGES.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as GameClub from './GameClub.pkg';
import { GameClubCircleView } from './GameClubCircleView';
import { GameClubShareView } from './GameClubShareView';

/**
 * Tabs, page classes and red dots share this order: 0 is the circle, 1 the sharing. Whoever adds
 * or moves a page here has to do the same in setPanelClassMap.
 */
const PAGES = [UIConstEnum.game_club_circle, UIConstEnum.game_club_share];

/** The game's club on the platform, and what is shared with friends. */
@OrvaneViewReg(UIConstEnum.game_club)
export class GameClubEntry extends component<typeof GameClub.GameClubEntry>('GameClub', 'GameClubEntry') {
  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(PAGES);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, 0);
    this.pages.setPanelClassMap([GameClubCircleView, GameClubShareView]);
    this.pages.tabChange = (index) => FuncOpenCtrl.gInst().isOpen(PAGES[index] ?? 0, true);
    this.pages.registerEvent(true);
  }

  open(page: UIConstEnum = UIConstEnum.game_club_share): void {
    this.pages.forceUpdate(PAGES.indexOf(page));
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, PAGES, this.baseBg.tabList);
  }
}
