/*
 * Shows one board of the ranking on a button: its picture, its name, the leader and whether a
 * reward waits. setData keeps the board and draws it all; a rank_reward message then renews just
 * the notice. A tap on the card asks for the first page of the board, and a tap on the reward
 * button opens the rewards.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import type { Fields } from '@/layer/layout/layout';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { figureText } from './figureText';
import type * as Rank from './Rank.pkg';
import { RankCtrl } from './RankCtrl';
import type { RankItemVo } from './RankItemVo';
import { showEvolution, showHead, showTitle } from './showPlayer';

type Parts = Fields<typeof Rank.RankItem, UIButton>;

/** A board with its leader; a tap opens it. */
export class BoardCard extends UIButton {
  #vo: RankItemVo | null = null;

  override onConstruct(): void {
    this.onClick(() => this.#open());
    this.#parts.rewardBtn.on(UIEvent.CLICK, this.#openRewards, this);
    // The listener is kept outside the card, so dispose has to take it off again with the same
    // method and the same this.
    GameWorld.control.register(true, MsgType.rank_reward, this.#checkReward, this);
  }

  override dispose(): void {
    GameWorld.control.register(false, MsgType.rank_reward, this.#checkReward, this);
    super.dispose();
  }

  setData(vo: RankItemVo): void {
    // Comes first, since #checkReward below reads the board from here.
    this.#vo = vo;
    const { bg, boardLb, rewardBtn } = this.#parts;
    CommonManager.setRankIcon(bg, vo.cfg.dtzy);
    boardLb.text = Config.xbq_117[vo.cfg.gnkqid]?.name;
    rewardBtn.visible = RankCtrl.gInst().goalsOf(vo.type).length > 0;
    this.#showLeader(vo);
    this.#checkReward();
  }

  /**
   * Empty while the board's list hasn't come or has nobody on it.
   */
  protected figure({ type }: RankItemVo): string {
    const leader = RankCtrl.gInst().getTankData(type)?.rankList[0];
    return leader ? figureText(type, leader) : '';
  }

  get #parts(): Parts {
    return this as unknown as Parts;
  }

  #showLeader(vo: RankItemVo): void {
    const { player, time } = vo;
    const { headCom, names, valueLb, titleComp, emptyLb, topMark } = this.#parts;
    // Rounded down: 1.9 days count as 1 and hide the mark, 2.3 count as 2 and show it. Without a
    // time it is 0.
    const days = time ? Math.floor((GlobalCtrl.gInst().serverTime - time) / DateUtil.getDaySecond) : 0;
    topMark.visible = days > 1;
    topMark.dayLb.text = days;
    names.visible = player !== null;
    emptyLb.visible = player === null;
    valueLb.text = player ? this.figure(vo) : '';
    showTitle(titleComp, player?.titleId);
    showHead(headCom, player);
    names.nameLb.text = player?.name;
    showEvolution(names.jinhuaCom, player?.militaryRank);
  }

  #checkReward(): void {
    // The message can come before setData has given the card a board.
    if (this.#vo) this.#parts.rewardBtn.checkNotice = RankCtrl.gInst().hasReward(this.#vo.type);
  }

  #open(): void {
    if (!this.#vo || !FuncOpenCtrl.gInst().isOpen(this.#vo.cfg.gnkqid, true)) return;
    if (!this.#vo.player) {
      ViewMgr.gInst().showTips('暂无排行');
      return;
    }
    // Set before the request, so it is there when the answer comes.
    RankCtrl.gInst().isOpenDetail = this.#vo.type;
    RankCtrl.gInst().CS_1451(this.#vo.type, 1);
  }

  #openRewards(event: UIEvent): void {
    // The button lies inside the card; without this the tap would go on and open the board too.
    event.stop();
    ViewMgr.open(UIConstEnum.rank_reward, this.#vo);
  }
}
