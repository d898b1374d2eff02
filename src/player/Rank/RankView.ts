/*
 * Shows the boards page by page with their leaders. Opening settles which tabs exist, asks
 * RankCtrl for data and draws through the same method as a tap on a tab, which also begins the
 * entrances; rank messages draw again without beginning them. Each draw takes the page of the
 * selected tab, turns its data into sorted boards and fills one of two lists: rows of whole or
 * paired boards for page 1, single boards for the others.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Entrance } from './Entrance';
import { inRows } from './inRows';
import type * as Rank from './Rank.pkg';
import { bigTab } from './RankConst';
import { RankCtrl } from './RankCtrl';
import { RankItemVo } from './RankItemVo';

const WAY = 150;

/** The tabs with their pages in the table of boards, and their dots. */
const TABS = [
  { id: bigTab.SIXIANGTA, page: 3, dot: ReddotEnum.rank_sixiangtaRed },
  { id: bigTab.PLAY, page: 2, dot: ReddotEnum.rank_wanfa },
  { id: bigTab.STRENGTH, page: 1, dot: ReddotEnum.rank_shili },
];

/** All boards with their leaders. */
@OrvaneViewReg(UIConstEnum.rank)
export class RankView extends component<typeof Rank.RankView>('Rank', 'RankView') {
  #tabs = TABS;
  #entrances: Entrance[] = [];

  override onConstruct(): void {
    this.#entrances = [new Entrance(this.list, WAY), new Entrance(this.typeList, WAY)];
  }

  open(tab?: number): void {
    const hasTowers = FuncOpenCtrl.gInst().isOpen(UIConstEnum.SixiangTa_MainView);
    // The towers stand first in TABS, so slice(1) drops just them. The other tabs then move down
    // by one: STRENGTH goes from index 2 to 1.
    this.#tabs = hasTowers ? TABS : TABS.slice(1);
    this.baseBg.setData(
      this.#tabs.map(({ id }) => id),
      'rankBg',
    );
    // Without a given tab the last one is selected, which is STRENGTH with or without the towers.
    // A given tab is an index into the tabs of this opening.
    this.baseBg.tabList.selectedIndex = tab ?? this.#tabs.length - 1;
    ViewMgr.close(UIConstEnum.rank_detail);
    RankCtrl.gInst().init();
    this.#turn();
  }

  refresh(): void {
    RankCtrl.gInst().init();
  }

  /** A board that was asked for would open over whatever the player does by then. */
  close(): void {
    RankCtrl.gInst().isOpenDetail = 0;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.rank, this.#draw, this);
    EventUtil.register(on, this.baseBg.tabList, UIEvent.CLICK_ITEM, this.#turn, this);
    // Dots are matched to rows by position, so they have to come from the same tabs, in the same
    // order, as the tab list.
    ReddotMgr.registerRows(
      on,
      this.#tabs.map(({ dot }) => dot),
      this.baseBg.tabList,
    );
  }

  #turn(): void {
    for (const entrance of this.#entrances) entrance.begin();
    this.#draw();
  }

  #draw(): void {
    RankCtrl.gInst().isOpenDetail = 0;
    const page = this.#tabs[this.baseBg.tabList.selectedIndex]?.page ?? 1;
    const boards = boardsOn(page);
    this.list.visible = page === 1;
    this.typeList.visible = page !== 1;
    // Both lists are filled on each draw, the hidden one with nothing, so it keeps no rows of a
    // former page.
    this.list.show(page === 1 ? inRows(boards) : [], (row, entries) => row.setData(entries));
    this.typeList.show(page === 1 ? [] : boards, (row, board) => row.setData(board));
    for (const entrance of this.#entrances) entrance.play();
  }
}

/**
 * Boards come in ascending order of px. The sort works in place, but on the new array from
 * flatMap, so the order inside RankCtrl stays as it is.
 */
function boardsOn(page: number): RankItemVo[] {
  return RankCtrl.gInst()
    .onPage(page)
    .flatMap(({ type, rankList }) => {
      // A type without a row in the table vanishes, as flatMap drops the empty array. A board
      // nobody has entered stays: rankList[0] is undefined, and RankItemVo makes that a null
      // player with time 0.
      const row = Config.pxb_102[type];
      return row ? new RankItemVo(row, rankList[0]) : [];
    })
    .sort((a, b) => a.cfg.px - b.cfg.px);
}
