/*
 * Frames two pages, the places for battles and the list of artefacts, under one row of tabs. Both
 * screen ids lead here, and one controller drives the tabs as well as the pages. The page classes,
 * tab ids and red dots are matched by position, so their orders have to agree.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Fabao from './Fabao.pkg';
import { FabaoBattleView } from './FabaoBattleView';
import { FabaoTuView } from './FabaoTuView';

const TABS = [UIConstEnum.fabao_battle, UIConstEnum.fabao];
const DOTS = [ReddotEnum.faBao_chuzhan, ReddotEnum.faBao_faBao];
const LIST = 1;
const ABOVE_SCENERY = 1;

/** The artefacts: those that the player takes into battles, and all there are. */
@OrvaneViewReg(UIConstEnum.fabao)
@OrvaneViewReg(UIConstEnum.fabao_battle)
export class FabaoMainView extends component<typeof Fabao.FabaoMainView>('Fabao', 'FabaoMainView') {
  readonly pages = new TabController();

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fabaoBg');
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, ABOVE_SCENERY);
    // Same order as TABS: index 0 is the battle page, index 1 the list that LIST points to.
    this.pages.setPanelClassMap([FabaoBattleView, FabaoTuView]);
    this.pages.registerEvent(true);
  }

  /** Always on the list. */
  open(): void {
    // Goes to the list even when the screen was opened by the id of the battle page.
    this.pages.forceUpdate(LIST);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, DOTS, this.baseBg.tabList);
  }
}
