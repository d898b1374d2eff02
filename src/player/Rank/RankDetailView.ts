/*
 * Shows one board: three roles on a podium, a list that grows by pages, and the player's own row,
 * with tabs for the other boards of its page. `open` and the tabs lead to `#show`, which asks for
 * the first page and draws what `RankCtrl` keeps in the meantime. Answers come back through
 * `MsgType.rank` to `#hear`, which replaces or extends the list. `#type`, `#page` and `#isWaiting`
 * together tell which answer is due, so they are set before a request goes out.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showTabs } from '@/ui/widgets/frames/showTabs';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import { Entrance } from './Entrance';
import type { RankStruct, SC_1452 } from './Rank.messages';
import type * as Rank from './Rank.pkg';
import { rankType, tab1, tab2 } from './RankConst';
import { RankCtrl } from './RankCtrl';

const { uiLayer } = LayerType;
/**
 * How many places stand on the podium instead of in the list; it goes with the three roles in
 * `#drawBest`.
 */
const PODIUM = 3;
const WAY = 80;

/**
 * The order of the tabs on show. Those without a board drop out in `open`: without `hundun`, `lv`
 * is the fifth tab.
 */
const STRENGTH = [tab1.guShen, tab1.huangShou, tab1.jiuli, tab1.xuanYuan, tab1.hundun, tab1.lv, tab1.zhanli];
const MODES = [tab2.loadWest, tab2.zhuolu, tab2.hae, tab2.demonTower, tab2.adventrue];
const TOWERS = [
  UIConstEnum.SixiangTaRank_ZqinglongTa,
  UIConstEnum.SixiangTaRank_BaihuTa,
  UIConstEnum.SixiangTaRank_ZhuQueTa,
  UIConstEnum.SixiangTaRank_XuanwuTa,
  UIConstEnum.SixiangTaRank_HundunTa,
];
/**
 * By the page of the board, its `yq`.
 */
const TABS: Readonly<Record<number, readonly number[]>> = { 1: STRENGTH, 2: MODES, 3: TOWERS };

/** What the boards rank by, by their tabs. */
const COLUMNS: Readonly<Record<number, string>> = {
  [tab1.zhanli]: '角色战力',
  [tab1.lv]: '角色等级',
  [tab1.xuanYuan]: '异兽',
  [tab1.guShen]: '异兽',
  [tab1.jiuli]: '异兽',
  [tab1.huangShou]: '异兽',
  [tab1.hundun]: '异兽',
  [tab2.adventrue]: '冒险关数',
  [tab2.demonTower]: '层数',
  [tab2.hae]: '万妖斗法',
  [tab2.zhuolu]: '逐鹿之战',
  [tab2.loadWest]: '西行之路',
};

/** A board: its podium, everybody else, and the player's own place. */
@OrvaneViewReg(UIConstEnum.rank_detail, uiLayer)
@OrvaneViewReg(UIConstEnum.rank_zhanli, uiLayer, rankType.zhanli)
@OrvaneViewReg(UIConstEnum.rank_lv, uiLayer, rankType.lv)
@OrvaneViewReg(UIConstEnum.rank_xuanYuan, uiLayer, rankType.xuanYuan)
@OrvaneViewReg(UIConstEnum.rank_jiuli, uiLayer, rankType.jiuli)
@OrvaneViewReg(UIConstEnum.rank_huangShou, uiLayer, rankType.huangShou)
@OrvaneViewReg(UIConstEnum.rank_guShen, uiLayer, rankType.guShen)
@OrvaneViewReg(UIConstEnum.rank_hae, uiLayer, rankType.hae)
@OrvaneViewReg(UIConstEnum.rank_adventrue, uiLayer, rankType.adventrue)
@OrvaneViewReg(UIConstEnum.rank_demonTower, uiLayer, rankType.demonTower)
@OrvaneViewReg(UIConstEnum.rank_zhuolu, uiLayer, rankType.zhuolu)
@OrvaneViewReg(UIConstEnum.rank_loadWest, uiLayer, rankType.loadWest)
@OrvaneViewReg(UIConstEnum.SixiangTaRank_ZqinglongTa, uiLayer, rankType.qinglongta)
@OrvaneViewReg(UIConstEnum.SixiangTaRank_BaihuTa, uiLayer, rankType.baihuta)
@OrvaneViewReg(UIConstEnum.SixiangTaRank_ZhuQueTa, uiLayer, rankType.zhuqueta)
@OrvaneViewReg(UIConstEnum.SixiangTaRank_XuanwuTa, uiLayer, rankType.xuanwuta)
@OrvaneViewReg(UIConstEnum.SixiangTaRank_HundunTa, uiLayer, rankType.hundunta)
export class RankDetailView extends component<typeof Rank.RankDetailView>('Rank', 'RankDetailView') {
  #type = rankType.zhanli;
  /** The page that was asked for last. */
  #page = 1;
  /**
   * True from a request until the answer for `#page` has come; it also holds back the tip for an
   * empty board.
   */
  #isWaiting = false;
  /**
   * Turns false with the first empty page, which is how the end of a board is known.
   */
  #hasMore = false;
  /**
   * The rows of the list, from the fourth place on, over all pages so far.
   */
  #entries: readonly RankStruct[] = [];
  #entrance: Entrance | null = null;

  override onConstruct(): void {
    this.#entrance = new Entrance(this.list, WAY);
  }

  open(type?: rankType): void {
    // Without a type, the board noted in `RankCtrl` is taken. If that is 0, no row is found and
    // nothing is drawn.
    const row = Config.pxb_102[type ?? RankCtrl.gInst().isOpenDetail];
    // Cleared at once, or the next first page to arrive after closing would open the view again.
    RankCtrl.gInst().isOpenDetail = 0;
    if (!row) return;
    // A tab needs both a board in the table and an unlocked system.
    const tabs = (TABS[row.yq] ?? []).filter((id) => boardOf(id) && FuncOpenCtrl.gInst().isOpen(id));
    CommonManager.setBg(this.bg, 'rankBg');
    showTabs(this, tabs);
    this.tabList.selectedIndex = tabs.indexOf(row.gnkqid);
    this.#show(row.key, row.gnkqid);
  }

  /** The pages that the player has scrolled through stay. */
  refresh(): void {
    // Sent past `#ask`, so `#page` keeps its number and the answer renews podium and own row
    // without cutting the list back. A later page that is still due is asked for again; for page 1
    // this request is enough.
    RankCtrl.gInst().CS_1451(this.#type, 1);
    if (this.#isWaiting && this.#page > 1) this.#ask(this.#page);
  }

  close(): void {
    RankCtrl.gInst().isOpenDetail = 0;
    this.#entrance?.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.rank, this.#hear, this);
    EventUtil.register(on, this.tabList, UIEvent.CLICK_ITEM, this.#turn, this);
    EventUtil.register(on, this.list, UIEvent.SCROLL, this.#scroll, this);
  }

  #turn(tab: SysTab): void {
    const board = boardOf(tab.sysId);
    if (board) this.#show(board.key, tab.sysId);
  }

  #show(type: rankType, tab: number): void {
    // Comes first, since the request and the drawing below read it.
    this.#type = type;
    this.columnLb.text = COLUMNS[tab] ?? '层数';
    // Asking before drawing sets `#isWaiting`, so a board not known yet shows an empty list
    // without the tip that it is empty.
    this.#ask(1);
    this.list.scroll.toStart();
    this.#entrance?.begin();
    const known = RankCtrl.gInst().getTankData(type)?.rankList ?? [];
    this.#drawBest(known);
    this.#drawFirst(known);
  }

  #ask(page: number): void {
    this.#page = page;
    this.#isWaiting = true;
    RankCtrl.gInst().CS_1451(this.#type, page);
  }

  #scroll(): void {
    const { atEnd, position } = this.list.scroll;
    // The jump to the start in `#show` ends at 0; it must neither stop the entrance nor ask for a
    // page.
    if (position <= 0) return;
    this.#entrance?.stop();
    // The list may report its end many times; the flag keeps the same page from being asked for
    // twice.
    if (atEnd && this.#hasMore && !this.#isWaiting) this.#ask(this.#page + 1);
  }

  /** Other boards, and pages that are in view already, arrive too: after a new level, or a won fight. */
  #hear({ type, page, rankList }: SC_1452): void {
    if (type !== this.#type) return;
    if (page === 1) this.#drawBest(rankList);
    // Just the page asked for last counts, and a later one just while it is due. With `#page` at
    // 3, a new first page stops here after renewing the podium, and a repeated page 3 is not added
    // a second time. With `#page` at 1, a new first page redraws the list.
    if (page !== this.#page || !(this.#isWaiting || page === 1)) return;
    this.#isWaiting = false;
    // Even a short page counts as more. With 50 players, page 3 brings ten, and the empty page 4
    // ends it.
    this.#hasMore = rankList.length > 0;
    if (page === 1) this.#drawFirst(rankList);
    else if (this.#hasMore) this.#drawList([...this.#entries, ...rankList]);
  }

  #drawBest(entries: readonly RankStruct[]): void {
    // On a board with fewer than three players the remaining roles get null, with the number of
    // their place.
    [this.role1, this.role2, this.role3].forEach((role, index) => {
      role.setData(entries[index] ?? null, this.#type, index + 1);
    });
    // The own place comes from the store, as it may lie far below the entries at hand; null shows
    // the player as unranked.
    this.myItem.setData(RankCtrl.gInst().getTankData(this.#type)?.myrank ?? null, this.#type, true);
  }

  /**
   * A full page of 20 leaves 17 rows for the list, which then make their entrance.
   */
  #drawFirst(entries: readonly RankStruct[]): void {
    this.#drawList(entries.slice(PODIUM));
    this.#entrance?.play();
  }

  #drawList(entries: readonly RankStruct[]): void {
    // Kept so that `#hear` can put the next page behind these rows.
    this.#entries = entries;
    this.list.show(entries, (row, entry) => row.setData(entry, this.#type));
    this.emptyTip.visible = !entries.length && !this.#isWaiting;
  }
}

/**
 * Gives undefined for a tab that has no board, which `open` uses to leave such tabs out.
 */
function boardOf(tab: number) {
  return Object.values(Config.pxb_102).find(({ gnkqid }) => gnkqid === tab);
}
