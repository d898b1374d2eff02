/*
 * Draws the main page of the guild trial: the beast, the two guilds with their totals, the
 * milestones, the countdown and the buttons. It keeps no trial data of its own but reads the
 * controller's, and redraws the part that an event names. Opening draws what is known and requests
 * the rest, then starts a timer that runs until close. The challenge button's greyed flag is
 * shared state: drawing sets it, while the countdown and the click read it.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { emblemOf } from '../../core/ZongZuBase/emblemOf';
import { guildTitle } from './guildTitle';
import { shortDamage } from './shortDamage';
import type * as ZongZuTrial from './ZongZuTrial.pkg';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';

const RULES = 1205;
const OPENING_HOUR = 106401;

const trial = () => ZongZuTrialCtrl.gInst();
const totalText = (damage: number) => `总伤害：${shortDamage(damage)}`;

/** The beast of the guild trial, who hurts it more, and what the player has earned. */
@OrvaneViewReg(UIConstEnum.zongzu_trial)
export class ZongZuTrialView extends component<typeof ZongZuTrial.ZongZuTrialView>(
  'ZongZuTrial',
  'ZongZuTrialView',
) {
  /**
   * Must be stopped on close, or the countdown would go on writing to a page that is no longer
   * open.
   */
  readonly #everySecond = new EverySecond(() => this.#countDown());

  override onConstruct(): void {
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.recordBtn.onClick(() => trial().CS_21007());
    this.rankBtn.onClick(() => ViewMgr.open(UIConstEnum.zongzu_trial_rank));
    this.ChallengeBtn.onClick(this.#challenge, this);
  }

  open(): void {
    CommonManager.setBg(this.arena.bg, 'zongzu_trialBg');
    this.refresh();
    this.#everySecond.start();
    this.timeLb.text = '';
  }

  refresh(): void {
    // The answers arrive later; the standings come with their own event, which draws the guilds.
    // Until then the page shows what the controller already holds.
    trial().CS_21011();
    trial().CS_21013();
    this.#draw();
  }

  close(): void {
    this.#everySecond.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_trial, this.#draw, this);
    GameWorld.control.register(on, MsgType.zongzu_trial_reward, this.#drawRewards, this);
    GameWorld.control.register(on, MsgType.zongzu_trial_zongzu, this.#drawGuilds, this);
    // Unlike the others this does not redraw: after a battle's result closes, it may open the list
    // of battles.
    GameWorld.control.register(on, MsgType.battle_result_close, showRecord, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zongzu_trial_Challenge, this.ChallengeBtn.redImg);
  }

  #draw(): void {
    const { trialData } = trial();
    // Before the first SC_21002 there is neither a beast type nor an opening time, so nothing is
    // drawn.
    if (!trialData) return;
    this.#drawRewards();
    this.#drawBeast(trialData.type);
    this.ChallengeBtn.greyed = !trial().isOpenChallenge();
  }

  #drawBeast(type: number): void {
    // The beast's type is the key of its row in the table; an unknown type leaves the former
    // picture standing.
    const beast = Config.zzsssl_217[type];
    if (!beast) return;
    CommonManager.setHeadIcon(this.headImg, beast.head);
    this.yishouNameLb.text = beast.ssmz;
    this.contentLb.text = beast.tips;
    this.spineComp1.setLiHuiById({ id: beast.ssmodel });
  }

  #drawRewards(): void {
    const rewards = trial().getRewards();
    if (!rewards.length) return;
    const taken = rewards.filter(({ statue }) => statue === ClaimState.Taken).length;
    this.list.show(rewards, (cell, reward) => cell.setData(reward));
    // Scrolls to the last claimed reward if the claimed ones come first: with three taken this is
    // index 2. With none taken the lower bound gives 0 instead of -1.
    this.list.scrollTo(Math.max(0, taken - 1));
    this.damageLb.text = shortDamage(trial().trialData?.totalDamage ?? 0);
  }

  #drawGuilds(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    const guilds = trial().beastSectRankData;
    // The server sends two guilds at most, so the one that is not the player's is the rival.
    const own = guilds.find(({ sectId }) => sectId === role?.unionId);
    const rival = guilds.find(({ sectId }) => sectId !== role?.unionId);
    if (own) {
      this.leftNameLb.text = guildTitle(own.zoneId, role?.unionName ?? '');
      this.leftAllLb.text = totalText(own.totalDamage);
      CommonManager.setZongZuIcon(this.arena.leftFlag, emblemOf(own.flag));
    }
    // The last guild may be left without an opponent. Then the page for a lone guild is chosen,
    // the right flag is hidden and the rival's labels are not filled.
    this.c1.selectedPage = rival ? 'rival' : 'alone';
    this.arena.rightFlag.visible = rival !== undefined;
    if (!rival) return;
    this.rightNameLb.text = guildTitle(rival.zoneId, rival.sectName);
    this.rightAllLb.text = totalText(rival.totalDamage);
    CommonManager.setZongZuIcon(this.arena.rightFlag, emblemOf(rival.flag));
  }

  #countDown(): void {
    const left = DateUtil.formatUsedTime(DateUtil.getSecondsTarget());
    // Follows the flag on the button and not the clock, so the text agrees with what a click does.
    this.timeLb.text = this.ChallengeBtn.greyed ? '未开启' : `倒计时：${left}`;
  }

  #challenge(): void {
    // A closed trial answers with a tip naming the opening days and the hour from the constants
    // table.
    if (this.ChallengeBtn.greyed) {
      ViewMgr.gInst().showTips(`每周二、四、六 ${CommonUtils.getConstNum(OPENING_HOUR)}点开启挑战`);
      return;
    }
    // This opens the page for arranging the team, set to attack; no fight is requested here. The
    // beast's type goes along as the key.
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.zzdssShiLian,
      deploymentStatus: BuzhenViewState.attack,
      skipArray: false,
      key: trial().trialData?.type,
    });
  }
}

/**
 * The player's best battle stands first among his battles. Results of other battles close here too, and this one
 * also for a replay.
 */
function showRecord(): void {
  const isOwn = FightCtrl.gInst().fightData?.sysid === UIConstEnum.zongzu_trial;
  const isReplayed = RoleCtrl.gInst().getRoleInfo()?.isHuifang;
  // The answer to this request, SC_21008, opens the list of battles by itself.
  if (trial().isNewRecord && isOwn && !isReplayed) trial().CS_21007();
}
