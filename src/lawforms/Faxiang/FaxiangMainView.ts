import { findClass } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ScreenClass } from '@/ui/framework/view/Screen';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangTujianView } from './FaxiangTujianView';
import { FaxiangView } from './FaxiangView';

const { faxiang, faxiang_game, faxiang_tujian } = UIConstEnum;
const TABS = [faxiang_game, faxiang_tujian, faxiang];
const DOTS = [ReddotEnum.faxiang_game, ReddotEnum.faxiang_tujian, ReddotEnum.faxiang_faxiang];
const BACKGROUNDS = ['faxiangBg5', 'faxiangBg4', 'faxiangBg'];
const GAME = 0;
const LIST = 2;
const ABOVE_SCENERY = 1;

/** The law forms: a game with them, their pictorial, and the list. */
@OrvaneViewReg(faxiang)
@OrvaneViewReg(faxiang_game, null, faxiang_game)
@OrvaneViewReg(faxiang_tujian, null, faxiang_tujian)
export class FaxiangMainView extends component<typeof Faxiang.FaxiangMainView>('Faxiang', 'FaxiangMainView') {
  readonly pages = new TabController();

  override onConstruct(): void {
    const game = findClass<ScreenClass>('FaxiangGameView') ?? null;
    this.baseBg.setData(TABS);
    showSomeTabs(this.baseBg, (index) => index !== GAME || game !== null);
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, ABOVE_SCENERY);
    this.pages.setPanelClassMap([game, FaxiangTujianView, FaxiangView]);
    this.pages.tabChange = (index) => {
      CommonManager.setBg(this.bg, BACKGROUNDS[index] ?? 'faxiangBg');
      return true;
    };
    this.pages.registerEvent(true);
  }

  open(data: number = faxiang): void {
    const asked = TABS.indexOf(data);
    this.pages.forceUpdate(asked < 0 || !this.baseBg.tabList.rowAt(asked)?.visible ? LIST : asked);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    ReddotMgr.registerRows(on, DOTS, this.baseBg.tabList);
  }
}
