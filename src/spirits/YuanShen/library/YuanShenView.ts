/*
 * Joins two pages, refining and the library, under one frame with tabs. The controller tabCtrl is
 * the shared state: the tab list follows it and the page switcher is given the same one, so tabs
 * and panels move together. The method open turns a system id into a page number by its place in
 * SYSTEMS, and close passes the hiding on to the pages.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { LianShenView } from '../refining/LianShenView';
import type * as YuanShen from '../YuanShen.pkg';
import { ChildYuanShen } from './ChildYuanShen';

const { yuanshen, yuanshen_main, lianshen_fanxu, bag_miji } = UIConstEnum;

/**
 * The position is the page number: SYSTEMS, NAMES, TITLES, the panel classes and the tabCtrl pages
 * of the layout must keep one order, with refining at 0 and the library at 1.
 */
const SYSTEMS = [lianshen_fanxu, yuanshen_main];
/** The bag calls its page of spirits by the same name. */
const NAMES = [lianshen_fanxu, bag_miji];
const TITLES = ['炼神', '元神'];
const BELOW_FRAME = 0;

/** The home of the spirits: on one page they are collected, on the other refined. */
@OrvaneViewReg(yuanshen)
@OrvaneViewReg(lianshen_fanxu, null, lianshen_fanxu)
export class YuanShenView extends component<typeof YuanShen.YuanShenView>('YuanShen', 'YuanShenView') {
  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(NAMES);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, BELOW_FRAME);
    this.pages.setPanelClassMap([LianShenView, ChildYuanShen]);
    this.pages.afterChange = (page) => {
      this.baseBg.title = TITLES[page] ?? '';
    };
    this.pages.registerEvent(true);
  }

  open(system: number = yuanshen_main): void {
    const [refining] = this.baseBg.tabList.children;
    // The check runs at each opening, so a newly unlocked function gets its tab the next time the
    // view opens.
    if (refining) refining.visible = FuncOpenCtrl.gInst().isOpen(lianshen_fanxu);
    // The default, yuanshen_main, lies at place 1 and so opens the library.
    this.pages.forceUpdate(SYSTEMS.indexOf(system));
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, SYSTEMS, this.baseBg.tabList);
  }
}
