/*
 * Runs the main screen of the arena. Opening draws the counts the controller already holds and
 * then asks for the state; the answer comes as an event and fills scores, cards and counts. Later
 * events redraw only their own part: the opponents, the best, the milestones or the counts. The
 * buttons lead to other views or send requests through the controller, which also holds the
 * cooldown and the choice to skip fights.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { claimState } from '@/ui/widgets/items/claimState';
import { Constant } from './constants';
import { rowsOf } from './rowsOf';
import type { ArenaEnemyStrut, ArenaPlayerStrut, SC_20202 } from './TiandiBang.messages';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangCtrl } from './TiandiBangCtrl';
import { RoleMode } from './TiandiBangRole';
import { buyTickets, ticketId } from './tickets';

const RULES = 1401;

/** The score arena: three opponents, the three best, and what the player's fights have brought. */
@OrvaneViewReg(UIConstEnum.tiandibang)
export class TiandiBangView extends component<typeof TiandiBang.TiandiBangView>(
  'TiandiBang',
  'TiandiBangView',
) {
  /**
   * Clicks are bound once here, while events are bound and released in registerEvent.
   */
  override onConstruct(): void {
    const { shopBtn, recordBtn, rewardBtn } = this.functions;
    const ctrl = TiandiBangCtrl.gInst();
    shopBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_battle));
    // This sends a request instead of opening the view, because the list of battles needs its
    // reports on opening.
    recordBtn.onClick(() => ctrl.CS_20209());
    rewardBtn.onClick(() => ViewMgr.open(UIConstEnum.tiandibang_pre));
    this.rankBtn.onClick(() => ViewMgr.open(UIConstEnum.rank_hae));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.teamBtn.onClick(arrangeTeam);
    this.buyBtn.onClick(buyTickets);
    this.refreshBtn.onClick(this.#refresh, this);
    this.skipBox.onClick(this.#switchSkipping, this);
    // The one in the middle is the fairest.
    this.opponent1.fightBtn.selected = true;
    // The cards stay hidden until setData shows them, so no empty card is seen before the answer.
    for (const role of [...this.#best, ...this.#opponents]) role.visible = false;
  }

  open(): void {
    CommonManager.setBg(this.bg, 'tiandibangBg');
    this.functions.shopBtn.visible = !CommonUtils.isIosHide();
    // The choice outlives the view in the controller, so the box has to be set to it on each
    // opening.
    this.skipBox.selected = TiandiBangCtrl.gInst().isSkip;
    // The counts are drawn from what is known before the answer arrives.
    this.#drawCounts();
    TiandiBangCtrl.gInst().CS_20201();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.tiandibang, this.#draw, this);
    control.register(on, MsgType.tiandibang_num, this.#drawCounts, this);
    // The ticket is an item, so a change in the bag can change its count without any message of
    // the arena.
    control.register(on, MsgType.msg_bag_item_update, this.#drawCounts, this);
    control.register(on, MsgType.tiandibang_refresh_opponent, this.#drawOpponents, this);
    control.register(on, MsgType.tiandibang_reward, this.#drawMilestones, this);
    control.register(on, MsgType.tiandibang_qs, this.#drawBest, this);
    ReddotMgr.registerEvent(on, ReddotEnum.tiandibang_dw, this.functions.rewardBtn.redImg);
  }

  /**
   * The position in this array is the position in the ranking, not the place on the screen, where
   * best1 stands on the left.
   */
  get #best() {
    return [this.best0, this.best1, this.best2];
  }

  get #opponents() {
    return [this.opponent0, this.opponent1, this.opponent2];
  }

  #draw({ myScore, myRank, seasonEndTime, rankInfo, fightInfo }: SC_20202): void {
    this.scoreLb.text = `我的积分：${myScore}`;
    // Rank 0 stands for no place and is replaced by a text.
    this.myRankLb.text = `我的排名：${myRank || '未上榜'}`;
    const left = DateUtil.formatRemainingTime(seasonEndTime - ServerTime.gInst().serverTime);
    this.timeLb.title = `赛季剩余 ${left}`;
    this.#drawBest(rankInfo);
    this.#drawOpponents(fightInfo);
    this.#drawCounts();
  }

  /**
   * Missing players leave their cards as they are: with two in the ranking, a third card that was
   * never filled stays hidden. The medals are set regardless, from 1 to 3.
   */
  #drawBest(best: readonly ArenaPlayerStrut[]): void {
    this.#best.forEach((card, index) => {
      const role = best[index];
      if (role) card.setData(role, RoleMode.Best);
      CommonManager.setRankIcon(card.medal, index + 1);
    });
  }

  /**
   * The cards take the opponents by index. When fewer than three come, the cards left over are not
   * touched.
   */
  #drawOpponents(opponents: readonly ArenaEnemyStrut[]): void {
    this.#opponents.forEach((card, index) => {
      const role = opponents[index];
      if (role) card.setData(role, RoleMode.Opponent);
    });
  }

  /**
   * Draws whatever depends on tickets and fights. The milestones are included, because a new fight
   * can make one of them ready to claim.
   */
  #drawCounts(): void {
    const { freeTimes, fightTimes, maxTargetNum } = TiandiBangCtrl.gInst();
    this.ticketLb.setData(ItemVo.create(ticketId()), '{0}', true);
    this.freeLb.text = `免费次数：${freeTimes}`;
    this.fightsLb.text = `挑战次数：${fightTimes}`;
    this.fightsBar.max = maxTargetNum;
    this.fightsBar.value = fightTimes;
    this.countLb.text = fightTimes;
    this.#drawMilestones();
  }

  #drawMilestones(): void {
    const { fightTimes, fightTimesReceive } = TiandiBangCtrl.gInst();
    // A milestone is reached at exactly its number: with tzcs at 10, the tenth fight is enough.
    // Those already in the received list are passed to claimState as taken.
    const stateOf = ({ id, tzcs }: Row<'T_106'>) =>
      claimState(fightTimesReceive.includes(id), fightTimes >= tzcs);
    this.list.show(rowsOf('T_106') ?? [], (item, row) => item.setData(row, stateOf(row)));
  }

  /**
   * Asks for other opponents unless the cooldown is still running. With 7 left, the tip names 7
   * and nothing is sent.
   */
  #refresh(): void {
    const ctrl = TiandiBangCtrl.gInst();
    if (ctrl.idCd > 0) {
      ViewMgr.gInst().showTips(`${ctrl.idCd}秒后可刷新`);
      return;
    }
    // The cooldown is restarted before the request goes out, without waiting for the answer.
    ctrl.refreshCd();
    ctrl.CS_20205();
  }

  /**
   * The box is only a wish until enough fights are done. If 30 are needed, the choice is stored at
   * 30, while at 29 the box is cleared again and the controller's value stays as it was.
   */
  #switchSkipping(): void {
    const ctrl = TiandiBangCtrl.gInst();
    const needed = CommonUtils.getConstNum(Constant.FightsToSkip);
    if (ctrl.fightTimes >= needed) ctrl.isSkip = this.skipBox.selected;
    else {
      this.skipBox.selected = false;
      ViewMgr.gInst().showTips(`累计挑战达到${needed}次数后开启跳过战斗`);
    }
  }
}

/**
 * Opens the formation for the arena without an opponent's key, in the default state, so it only
 * arranges the team; a challenge passes both a key and the attack state.
 */
function arrangeTeam(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.Arena,
    deploymentStatus: BuzhenViewState.default,
  });
}
