/*
 * Shows the frame around the territory map, with four tabs of which only the map is a page of its
 * own. The other three open pop-ups over it, by way of a table from screen id to opener. Both a
 * tapped tab and an opening that names a sysId go through that table, so a pop-up opens the same
 * way from either.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { TabBtnVo } from '@/ui/framework/tabs/TabBtnVo';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { TableComponent } from '@/ui/widgets/tabs/TableComponent';
import { Season } from './Season';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

const { ZongZuLinDi_Main, ZongZuLinDi_Record, ZongZuLinDi_MVP, ZongZuLinDi_Task, ZongZuLinDi_ChildMainView } =
  UIConstEnum;

/** The tabs that open pop-ups over the map. */
const POPUPS: Readonly<Record<number, () => void>> = {
  [ZongZuLinDi_Record]: () => {
    // The reports are asked for at each opening; the view opens at once and the answer reaches it
    // later through the controller.
    ZongZuLinDiCtrl.gInst().CG21313();
    ViewMgr.open(ZongZuLinDi_Record);
  },
  [ZongZuLinDi_MVP]: () => ViewMgr.open(ZongZuLinDi_MVP, { way: Season.This, page: 0 }),
  [ZongZuLinDi_Task]: () => ViewMgr.open(ZongZuLinDi_Task, 0),
};

/** The territories that the guilds fight for. */
@OrvaneViewReg(ZongZuLinDi_Main)
export class ZongZuLinDiBaseView extends component<typeof ZongZuLinDi.ZongZuLinDiBaseView, TableComponent>(
  'ZongZuLinDi',
  'ZongZuLinDiBaseView',
  TableComponent,
) {
  /**
   * Tells whether the season runs; if not, a tip names the opening hours.
   */
  static checkOpen(): boolean {
    const isOpen = ZongZuLinDiVo.gInst().saiJiIsOpen();
    if (!isOpen) ViewMgr.gInst().showTips('每周一10点-每周五22点开启宗族领地');
    return isOpen;
  }

  /**
   * The map is laid out first, so that the pop-up comes to lie above it. Only open looks at sysId:
   * refresh leaves it alone, or a closed pop-up would return with each refresh. An id without a
   * pop-up opens just the map.
   */
  override open(opening: object = {}): void {
    this.refresh();
    if ('sysId' in opening) POPUPS[Number(opening.sysId)]?.();
  }

  /** The map, whichever pop-up lies over it. */
  refresh(): void {
    super.open([
      { sysId: ZongZuLinDi_Record, BgName: '', redkey: null },
      { sysId: ZongZuLinDi_MVP, BgName: '', redkey: null },
      { sysId: ZongZuLinDi_Task, BgName: '', redkey: ReddotEnum.zzldTaskLingquRed },
      {
        sysId: ZongZuLinDi_ChildMainView,
        BgName: 'ZongZuLingdiBg',
        redkey: ReddotEnum.zzldChalCountRed,
        selectPage: true,
      },
    ]);
  }

  /**
   * Answers false for a tab that has opened a pop-up and true for the map alone, so that the map
   * remains the chosen page underneath.
   */
  override onTabChange(index: number, tab: TabBtnVo): boolean {
    if (!super.onTabChange(index, tab)) return false;
    const openPopup = POPUPS[this.dataList[index]?.sysId ?? 0];
    openPopup?.();
    return !openPopup;
  }
}
