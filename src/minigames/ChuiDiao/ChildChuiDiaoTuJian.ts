/*
 * Shows the fishes of one water area in rows of four, with a tab for each area that has fishes.
 * The selected tab alone decides the area: `#draw` reads it through `#area`, fills the list and
 * sets the button's dot. An update of the state goes through `#follow`, which either redraws or
 * moves on to another area.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { areaDot, ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { QUALITY_TITLES, Quality } from './fishes';

const { Supreme, Epic, Rare, Fine } = Quality;
/**
 * Also the order of the rows in the book. A quality without fishes adds no row.
 */
const QUALITIES = [Supreme, Epic, Rare, Fine];
const IN_A_ROW = 4;

const store = () => ChuiDiaoCtrl.gInst();

/** The fishes of a water area, by their quality. */
export class ChildChuiDiaoTuJian extends component<typeof ChuiDiao.ChildChuiDiaoTuJian>(
  'ChuiDiao',
  'ChildChuiDiaoTuJian',
) {
  /** Areas that have fishes. */
  #areas: readonly number[] = [];
  /**
   * The area drawn last. 0 is no area's number, so the first draw after opening scrolls to the
   * top.
   */
  #drawn = 0;

  override onConstruct(): void {
    // Area numbers count from 1: if the first entry is empty and the second is not, the result is
    // [2].
    this.#areas = store()
      .getfishCfgData()
      .flatMap((fishes, index) => (fishes.length ? index + 1 : []));
    this.tabList.show(this.#areas, (tab, area) => {
      tab.width = this.tabList.width / this.#areas.length;
      tab.title = Config.cdsy_255[area]?.name ?? '';
    });
    this.tabList.selectedIndex = 0;
    this.tabList.on(UIEvent.CLICK_ITEM, this.#draw, this);
    this.goBtn.onClick(this.#go, this);
    this.upBtn.onClick(() => ViewMgr.open(UIConstEnum.chuidiao_yu_keyuplevel, this.#area));
  }

  open(): void {
    this.#drawn = 0;
    this.#turnToLit();
  }

  refresh(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.chuidiao_update, this.#follow, this);
    ReddotMgr.registerRows(on, this.#areas.map(areaDot), this.tabList);
  }

  get #area(): number {
    return this.#areas[this.tabList.selectedIndex] ?? 0;
  }

  /** The player stays at his area until all is done there. */
  #follow(): void {
    // The button still has the dot of the last draw. Lit there but dark in the red dots means that
    // the last thing to do here was just done.
    if (this.upBtn.redImg.visible && !isLit(this.#area)) this.#turnToLit();
    else this.#draw();
  }

  /** To the first area where something can be done. */
  #turnToLit(): void {
    const lit = this.#areas.findIndex(isLit);
    // With no lit area the tab stays where it is.
    if (lit >= 0) this.tabList.selectedIndex = lit;
    this.#draw();
  }

  #draw(): void {
    const fishes = store().fishesIn(this.#area);
    const rows = QUALITIES.flatMap((quality) => rowsOf(fishes.filter(({ pz }) => pz === quality)));
    this.list.show(rows, (row, entry) => row.setData(entry));
    // A redraw of the same area keeps the place to which the player has scrolled.
    if (this.#drawn !== this.#area) this.list.scrollTo(0);
    this.#drawn = this.#area;
    this.upBtn.redImg.visible = isLit(this.#area);
  }

  #go(): void {
    const { cdlv = 0 } = Config.cdsy_255[this.#area] ?? {};
    if ((store().chuidiaoData?.lv ?? 0) >= cdlv) store().CS_23107(this.#area);
    else ViewMgr.gInst().showTips(`垂钓等级${cdlv}级解锁`);
  }
}

function isLit(area: number): boolean {
  return ReddotMgr.getValue(areaDot(area)) > 0;
}

export interface BookRow {
  /** Only the first row of a quality has one. */
  readonly title: string;
  readonly fishes: readonly Row<'cdfish_255'>[];
}

function rowsOf(fishes: readonly Row<'cdfish_255'>[]): BookRow[] {
  // Six fishes give rows of four and two, and the second has an empty title.
  return Array.from({ length: Math.ceil(fishes.length / IN_A_ROW) }, (_, row) => {
    const [first] = fishes;
    return {
      title: first && row === 0 ? QUALITY_TITLES[first.pz] : '',
      fishes: fishes.slice(IN_A_ROW * row, IN_A_ROW * (row + 1)),
    };
  });
}
