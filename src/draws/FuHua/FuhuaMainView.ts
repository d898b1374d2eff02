/*
 * Holds the pages of all draws behind one row of tabs and turns to the one that was asked for. On
 * every opening the list of open draws is read again and decides the tabs, the page classes and
 * the red dots by position. The data given to open is kept in #opening and handed to a tab just
 * before it is turned to, so the page can tell, for instance, which kind of egg was wanted.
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
import type * as FuHua from './FuHua.pkg';
import { openDraws } from './openDraws';

const { gaojifuhua, youqingfuhua, zhenyinfuhua, fuhuaYeQian } = UIConstEnum;
/** Ways to hatch that can be opened directly. */
const KINDS: readonly unknown[] = [gaojifuhua, youqingfuhua, zhenyinfuhua];

/** The summon hall: every draw of the game is a page of it. */
@OrvaneViewReg(UIConstEnum.fuhuaBase)
@OrvaneViewReg(fuhuaYeQian, null, fuhuaYeQian)
@OrvaneViewReg(gaojifuhua, null, gaojifuhua)
@OrvaneViewReg(youqingfuhua, null, youqingfuhua)
@OrvaneViewReg(zhenyinfuhua, null, zhenyinfuhua)
@OrvaneViewReg(UIConstEnum.YuanShengChoujiang, null, UIConstEnum.YuanShengChoujiang)
@OrvaneViewReg(UIConstEnum.FaBaoChouJiang, null, UIConstEnum.FaBaoChouJiang)
@OrvaneViewReg(UIConstEnum.faxiang_ganwu, null, UIConstEnum.faxiang_ganwu)
@OrvaneViewReg(UIConstEnum.shenYanxi, null, UIConstEnum.shenYanxi)
export class FuhuaMainView extends component<typeof FuHua.FuhuaMainView>('FuHua', 'FuhuaMainView') {
  readonly pages = new TabController();
  #draws = openDraws();
  /** What every page opens with. */
  #opening: unknown;

  /** The city opens the hall at a draw that may be locked. */
  static checkOpen(data: unknown): boolean {
    // Only these two are refused before the hall opens, with a message to the player. Any other
    // locked draw is dealt with in open, which shows the first page.
    const isLockable = data === UIConstEnum.YuanShengChoujiang || data === UIConstEnum.shenYanxi;
    return !isLockable || FuncOpenCtrl.gInst().isOpen(data, true);
  }

  override onConstruct(): void {
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.tabChange = (index, tab) => this.#mayTurnTo(index, tab);
  }

  open(data?: unknown): void {
    // Stored before forceUpdate, because #mayTurnTo passes it on to the tab.
    this.#opening = data;
    this.#showTabs();
    // A kind of egg is no draw of its own: it leads to the page of eggs, which receives the kind
    // as its data. Opening without data leads there too.
    const sysId = !data || KINDS.includes(data) ? fuhuaYeQian : data;
    const asked = this.#draws.findIndex((draw) => draw.sysId === sysId);
    // A draw that is locked tells why, and the first one shows.
    if (asked < 0) FuncOpenCtrl.gInst().isOpen(Number(sysId), true);
    // A draw that was not found has index -1, which becomes 0.
    this.pages.forceUpdate(Math.max(0, asked));
  }

  close(): void {
    this.pages.onHide();
    ViewMgr.gInst().setTouchBg(true);
  }

  registerEvent(on: boolean): void {
    // Dot and tab are joined by index, so #draws must describe the tabs that are on screen at the
    // time of the call.
    this.#draws.forEach(({ dot }, index) => {
      ReddotMgr.registerEvent(on, dot, this.baseBg.tabList.rowAt(index)?.redImg);
    });
  }

  #showTabs(): void {
    // The old dots are taken off while #draws still matches the old tabs; after the next line
    // their positions could no longer be told.
    this.registerEvent(false);
    this.#draws = openDraws();
    this.baseBg.setData(this.#draws.map(({ sysId }) => sysId));
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children, 0);
    // Runs in the same order as the tabs. A page whose class is not registered gets null.
    this.pages.setPanelClassMap(this.#draws.map(({ page }) => findClass(page) ?? null));
    this.pages.registerEvent(true);
  }

  #mayTurnTo(index: number, tab: TabBtnVo): boolean {
    // Set before the answer is given, so that the page finds its data when the turn is allowed. An
    // index without a draw is judged like the page of eggs.
    tab.data = this.#opening;
    return FuncOpenCtrl.gInst().isOpen(this.#draws[index]?.sysId ?? fuhuaYeQian, true);
  }
}
