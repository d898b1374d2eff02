/*
 * Frames two towers as tabs of one window and opens the one that was asked for. `TABS`, `DOTS` and
 * the page classes are matched by index, so they must keep the same order. `TabController`
 * switches the pages, while `FuncOpenCtrl` decides which tabs the player may enter.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findClass } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerView } from './DemonTowerView';

const { jiuchongyaotai_main, SixiangTa_MainView, demon_tower } = UIConstEnum;
const TABS = [SixiangTa_MainView, demon_tower];
const DOTS = [ReddotEnum.sxiangta_Red, ReddotEnum.demonTower];
/**
 * The demon tower, to which `open` falls back.
 */
const LAST = TABS.length - 1;
const BELOW_FRAME = 0;

/** The towers of the four symbols, and that of the demons. */
@OrvaneViewReg(jiuchongyaotai_main)
@OrvaneViewReg(SixiangTa_MainView, null, SixiangTa_MainView)
@OrvaneViewReg(demon_tower, null, demon_tower)
export class DemonTowerMainView extends component<typeof DemonTower.DemonTowerMainView>(
  'DemonTower',
  'DemonTowerMainView',
) {
  readonly pages = new TabController();
  /**
   * The other tower is looked up by name rather than imported; if its class is not registered, its
   * place holds null and the demon tower keeps index 1.
   */
  readonly #classes = [findClass('SiXiangTaMainView') ?? null, DemonTowerView];

  override onConstruct(): void {
    const { tabList } = this.baseBg;
    this.baseBg.setData(TABS);
    tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, tabList.children, BELOW_FRAME);
    this.pages.setPanelClassMap(this.#classes);
    // Asked before a switch, so a tab that is not unlocked can be refused.
    this.pages.tabChange = (index) => FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0, true);
    // The title follows the tab once the switch is done.
    this.pages.afterChange = (index) => {
      this.baseBg.title = tabList.rowAt(index)?.title ?? '';
    };
    this.pages.registerEvent(true);
  }

  open(data: number = demon_tower): void {
    const hasTab = (index: number) => FuncOpenCtrl.gInst().isOpen(TABS[index] ?? 0);
    const asked = TABS.indexOf(data);
    showSomeTabs(this.baseBg, hasTab);
    // A tab that was asked for but is still locked gives way to the last one. The tabs are sorted
    // out first, so that the page is chosen among those shown.
    this.pages.forceUpdate(hasTab(asked) ? asked : LAST);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    // The dots are handed over in the order of the tabs.
    ReddotMgr.registerRows(on, DOTS, this.baseBg.tabList);
  }
}
