/*
 * Holds the fishing book and the waters as tabs of one screen, registered under both of their ids.
 * The id it is opened with picks the tab by its position in a shared list, and the tab controller
 * puts up the matching panel. The achievements have a tab but no panel, so choosing them opens a
 * separate view.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ChildChuiDiaoTuJian } from './ChildChuiDiaoTuJian';
import { ChildShuiYu } from './ChildShuiYu';
import type * as ChuiDiao from './ChuiDiao.pkg';

const { chuidiao_chengjiu, chuidiao_tujian, chuidiao_shuiyu } = UIConstEnum;
/**
 * The order must match the pages of tabCtrl in the layout and the panel classes given below. It
 * stands above the class because the decorators read these ids while the class is being defined.
 */
const TABS = [chuidiao_chengjiu, chuidiao_tujian, chuidiao_shuiyu];
const ABOVE_SCENERY = 1;

/** The book of fishes and the waters; the achievements open above them. */
@OrvaneViewReg(chuidiao_tujian, LayerType.uiLayer, chuidiao_tujian)
@OrvaneViewReg(chuidiao_shuiyu, LayerType.uiLayer, chuidiao_shuiyu)
export class ChuiDiaoView extends component<typeof ChuiDiao.ChuiDiaoView>('ChuiDiao', 'ChuiDiaoView') {
  readonly pages = new TabController();

  override onConstruct(): void {
    // Comes first, since the tabs it is given are read as children of tabList further on.
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, ABOVE_SCENERY);
    this.pages.setPanelClassMap([null, ChildChuiDiaoTuJian, ChildShuiYu]);
    this.pages.tabChange = (index) => {
      if (TABS[index] !== chuidiao_chengjiu) return true;
      ViewMgr.open(chuidiao_chengjiu);
      return false;
    };
    this.pages.registerEvent(true);
  }

  open(tab: number): void {
    // An id that is not among the tabs gives -1, which is raised to 0.
    this.pages.forceUpdate(Math.max(0, TABS.indexOf(tab)));
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, [chuidiao_chengjiu, chuidiao_tujian], this.baseBg.tabList);
  }

  override dispose(): void {
    this.pages.destroy();
    super.dispose();
  }
}
