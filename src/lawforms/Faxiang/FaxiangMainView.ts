/*
 * Hosts three pages behind one row of tabs and is registered under three view ids, so that each id
 * leads to its own tab. Ids, red dots, backgrounds, titles and page classes are matched by
 * position: 0 is the game, 1 the pictorial, 2 the list. Whoever adds or moves a tab has to change
 * all of these in step, LIST included.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { FaxiangGameView } from '../FaxiangGame/FaxiangGameView';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangTujianView } from './FaxiangTujianView';
import { FaxiangView } from './FaxiangView';

const { faxiang, faxiang_game, faxiang_tujian } = UIConstEnum;
const TABS = [faxiang_game, faxiang_tujian, faxiang];
const DOTS = [ReddotEnum.faxiang_game, ReddotEnum.faxiang_tujian, ReddotEnum.faxiang_faxiang];
const BACKGROUNDS = ['faxiangBg5', 'faxiangBg4', 'faxiangBg'];
const TITLES = ['斗法', '法相', '法相'];
const LIST = 2;
const ABOVE_SCENERY = 1;

/** The law forms: a game with them, their pictorial, and the list. */
@OrvaneViewReg(faxiang)
@OrvaneViewReg(faxiang_game, null, faxiang_game)
@OrvaneViewReg(faxiang_tujian, null, faxiang_tujian)
export class FaxiangMainView extends component<typeof Faxiang.FaxiangMainView>('Faxiang', 'FaxiangMainView') {
  readonly pages = new TabController();

  override onConstruct(): void {
    // The tabs are set first, because initView is handed the children of the tab list further
    // down.
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, ABOVE_SCENERY);
    this.pages.setPanelClassMap([FaxiangGameView, FaxiangTujianView, FaxiangView]);
    this.pages.tabChange = (index) => {
      CommonManager.setBg(this.bg, BACKGROUNDS[index] ?? 'faxiangBg');
      this.baseBg.title = TITLES[index] ?? '';
      return true;
    };
    this.pages.registerEvent(true);
  }

  /**
   * Given faxiang_tujian, the index is 1; without data the default faxiang gives 2. An id that is
   * not among the tabs gives -1 and falls back to LIST.
   */
  open(data: number = faxiang): void {
    const asked = TABS.indexOf(data);
    this.pages.forceUpdate(asked < 0 ? LIST : asked);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, DOTS, this.baseBg.tabList);
  }
}
