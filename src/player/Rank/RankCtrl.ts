/*
 * Keeps the first page of the boards, sends the player's requests and turns the answers into
 * events and red dots. `init` asks for the open boards; their answers land in `rankMap`, from
 * which goals, waiting rewards and dots are worked out. Later pages are just passed on through
 * `MsgType.rank`, for a view to collect. `isOpenDetail` is shared with the views: it marks a board
 * that waits for its data before it is shown, and `RankDetailView` sets it back to 0.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './Rank.messages';
import { rankType } from './RankConst';
import { RankRewardVo } from './RankRewardVo';

declare module '@/layer/classes' {
  interface Classes {
    RankCtrl: typeof RankCtrl;
  }
}

type Board = messages.SC_1452;

/** Keeps the first page of every board. */
@controller
export class RankCtrl extends CtrlBase<typeof messages> {
  /** By type, the latest answer last. */
  readonly rankMap = new Map<number, Board>();
  /** Whom the player likes. */
  readonly zhanList = new Set<number>();
  /** The board that is shown as soon as a first page arrives; 0 for none. */
  isOpenDetail = 0;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.role_level_update, this.init);
  }

  /** Asks for all open boards, also whenever the player's level has changed. */
  init(changes?: Readonly<Record<string, number>>): void {
    const unlocks = FuncOpenCtrl.gInst();
    // Called without `changes`, it asks at once. As the listener of the event it gets the changed
    // fields, and goes on just when `lv` is among them.
    if ((changes && !('lv' in changes)) || !unlocks.isOpen(UIConstEnum.rank)) return;
    for (const { key, gnkqid } of Object.values(Config.pxb_102)) {
      if (unlocks.isOpen(gnkqid)) this.CS_1451(key, 1);
    }
  }

  CS_1451(type: number, page: number): void {
    this.sendSocket(NProtoNum.CS_1451, { type, page });
  }

  /** Likes whoever holds a place. */
  CS_1453(type: number, rank: number): void {
    // The request names the place and not the player, so it is the server that finds out who
    // stands there.
    this.sendSocket(NProtoNum.CS_1453, { type, rank });
  }

  /** Takes the rewards of a board's goals. */
  CS_1455(type: number): void {
    this.sendSocket(NProtoNum.CS_1455, { type, value: 0 });
  }

  SC_1452(board: Board): void {
    // Keeps the board before telling of it, because listeners such as `RankDetailView` read the
    // player's own place from the store.
    if (board.page === 1) this.#keep(board);
    this.notifyGlobal(MsgType.rank, board);
  }

  #keep(board: Board): void {
    for (const id of board.zhanList) this.zhanList.add(id);
    // The first one belongs to the board's first goal.
    board.firstList.sort((a, b) => a.value - b.value);
    // Setting a key that exists would leave it at its old place in the map; deleting it first
    // moves it to the end.
    this.rankMap.delete(board.type);
    this.rankMap.set(board.type, board);
    this.updateReddot();
    // Several first pages arrive after `init`; a view that is on show already is not opened again.
    if (this.isOpenDetail && !ViewMgr.gInst().isShowById(UIConstEnum.rank_detail)) {
      ViewMgr.open(UIConstEnum.rank_detail, this.isOpenDetail);
    }
  }

  SC_1454({ rankStruct }: Of<typeof messages.SC_1454>): void {
    console.log('SC_1454', rankStruct);
    // Without a player there is nobody to note. The kept board is not changed here; listeners get
    // the new entry with the event.
    if (!rankStruct?.playerInfo) return;
    this.zhanList.add(rankStruct.playerInfo.rid);
    this.notifyGlobal(MsgType.rank_zan, rankStruct);
  }

  SC_1456({ type, rewards }: Of<typeof messages.SC_1456>): void {
    console.log('SC_1456', type, rewards);
    const board = this.getTankData(type);
    if (!board) return;
    // Must be set before the dots are worked out, as `hasReward` compares with this list.
    board.rewards = rewards;
    this.updateReddot();
    this.notifyGlobal(MsgType.rank_reward, type);
  }

  getTankData(type: number): Board | null {
    return this.rankMap.get(type) ?? null;
  }

  /** The boards of a page of the rank screen. */
  onPage(yq: number): Board[] {
    return [...this.rankMap.values()].filter(({ type }) => Config.pxb_102[type]?.yq === yq);
  }

  /** Whether rewards of a board's goals wait. */
  hasReward(type: number): boolean {
    // Compares counts: three goals reached and one reward taken means that something waits. This
    // holds because just reached goals can be taken, so the taken ones are among the first.
    const board = this.getTankData(type);
    return board !== null && board.firstList.length > board.rewards.length;
  }

  /**
   * Joins goals and firsts by index, which needs `firstList` sorted by `#keep` and the table's
   * rows rising. With three firsts, none of them taken, and four goals, the first three are ready
   * and the last is idle. A board that is not kept has empty lists, so its goals are idle.
   */
  goalsOf(type: number): RankRewardVo[] {
    const { firstList = [], rewards = [] } = this.getTankData(type) ?? {};
    const goals = Object.values(Config.p_103).filter(({ leixing }) => leixing === type);
    return goals.map((goal, index) => {
      const first = firstList[index];
      const isClaimable = first !== undefined && this.hasReward(type);
      const vo = new RankRewardVo(claimState(rewards.includes(goal.key), isClaimable), goal);
      // Nobody has reached an idle goal, so there is neither a player nor a time to add.
      if (vo.statue === ClaimState.Idle) return vo;
      return Object.assign(vo, { playData: first?.playerInfo ?? null, time: first?.time ?? 0 });
    });
  }

  updateReddot(): void {
    // Rewards on the board of levels wait without lighting a dot, and the page of towers has none
    // here.
    const hasReward = (page: number) =>
      this.onPage(page).some(({ type }) => type !== rankType.lv && this.hasReward(type));
    this.updateShiliReddot(hasReward(1));
    this.updateWanfaReddot(hasReward(2));
  }

  updateShiliReddot(value: boolean): void {
    ReddotMgr.setValue(ReddotEnum.rank_shili, Number(value));
  }

  updateWanfaReddot(value: boolean): void {
    ReddotMgr.setValue(ReddotEnum.rank_wanfa, Number(value));
  }
}
