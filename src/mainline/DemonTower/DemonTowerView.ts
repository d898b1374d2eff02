/*
 * Shows the next four floors, the nearest floor reward and the top of the ranking, and starts
 * battles by hand or on a timer. The state of the climb lies in `DemonTowerCtrl`; this view
 * redraws the parts concerned when its messages arrive. Climbing by itself takes two things that
 * must be kept apart: `isSkip` in the controller, which lets battles end unseen, and the timer
 * `#climb` here, which asks for the next one.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { isFieldFree } from '@/core/server/isFieldFree';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import { topClimbers } from './topClimbers';

const RULES = 1311;
/**
 * The key of a constant in the tables, not the floor itself.
 */
const AUTOMATIC_FROM = 101_401;
const RAYS = 205;
const REACHED = '#1B820D';
const CLIMB_SECONDS = 3;
const AUTOMATIC = 1;

/** The next floors of the demon tower, and the way up: floor by floor, or by itself. */
export class DemonTowerView extends component<typeof DemonTower.DemonTowerView>(
  'DemonTower',
  'DemonTowerView',
) {
  /**
   * The running timer, kept so that it can be stopped; undefined until the first climb.
   */
  #climb: ScheduleEntry | undefined;

  override onConstruct(): void {
    this.role1.distance.selectedPage = 'near';
    this.role4.distance.selectedPage = 'farthest';
    this.challengeBtn.onClick(this.#challenge, this);
    this.checkGou.onClick(this.#switchClimb, this);
    this.boxBtn.onClick(() => ViewMgr.open(UIConstEnum.demon_tower_reward));
    this.dayRewardBtn.onClick(() => ViewMgr.open(UIConstEnum.demon_tower_day_reward));
    this.zhanlinBtn.onClick(() => ViewMgr.open(UIConstEnum.demon_zhanling));
    this.searchBtn.onClick(() => ViewMgr.open(UIConstEnum.rank_demonTower));
    this.ruleBtn.onClick(() => RuleView.showRule(RULES));
    this.tqBt.onClick(() => ViewMgr.open(UIConstEnum.meiri_tequan));
  }

  open(): void {
    // Opening starts from a clean slate: a climb left from before is ended in the controller and
    // on the timer alike.
    DemonTowerCtrl.gInst().isSkip = false;
    this.#stopClimb();
    this.refresh();
  }

  refresh(): void {
    this.topItem.setData();
    this.tqBt.visible = FuncOpenCtrl.gInst().isOpen(UIConstEnum.meiri_tequan);
    this.zhanlinBtn.visible = !CommonUtils.isIosHide();
    CommonManager.setBg(this.bg, 'towerBj');
    this.#drawFloors();
    this.#drawRanking();
    // Asks for a fresh ranking. What is known already is drawn above, and the answer redraws it
    // through `MsgType.rank`.
    RankCtrl.gInst().CS_1451(rankType.demonTower, 1);
  }

  close(): void {
    this.topItem.close();
    this.#stopClimb();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    // A cleared floor redraws the cards and, through them, the box. A claim touches the box alone.
    control.register(on, MsgType.demon_tower, this.#drawFloors, this);
    control.register(on, MsgType.demon_tower_nodeReward, this.#drawBox, this);
    control.register(on, MsgType.rank, this.#drawRanking, this);
    ReddotMgr.registerEvent(on, ReddotEnum.demonTower_nodeReward, this.nodeRewardRed);
    ReddotMgr.registerEvent(on, ReddotEnum.demonTower_daily, this.dayRewardBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.demonTower_zl, this.zhanlinBtn.redImg);
  }

  /** Near the top the same four stay. */
  #drawFloors(): void {
    const { towerId } = DemonTowerCtrl.gInst();
    const cards = [this.role1, this.role2, this.role3, this.role4];
    const floors = Object.values(Config.jcyt_213);
    // `towerId` floors are done, so as an index it points at the next one: at 5 the cards show
    // floors 6 to 9. Of 100 floors, 98 gives 96, and floors 97 to 100 stay.
    const first = Math.min(towerId, floors.length - cards.length);
    floors.slice(first, first + cards.length).forEach((floor, index) => {
      cards[index]?.setData(floor);
    });
    // The switch for climbing by itself appears from a floor set in the tables.
    this.checkGro.visible = towerId >= CommonUtils.getConstNum(AUTOMATIC_FROM);
    this.#drawBox();
  }

  #drawBox(): void {
    const tower = DemonTowerCtrl.gInst();
    // The first row above the mark, which may already be reached and wait to be claimed. Once all
    // are claimed there is none, and the box shows 0/0 with an empty list.
    const next = Object.values(Config.jcmb_213).find(({ cengshu }) => cengshu > tower.nodeReceiveId);
    const goal = next?.cengshu ?? 0;
    // The count stops at the goal: on floor 25 with a goal of 20 it reads 20/20.
    const reached = StringUtil.formatColorString(String(Math.min(tower.towerId, goal)), REACHED);
    this.progressLb.text = next ? `${reached}/${goal}` : '0/0';
    this.rewardList.show(CommonUtils.makeItemListArr(next?.award ?? []), (cell, item) => cell.setData(item));
    if (tower.hasNodeReward()) this.com_texiao.setUIEff(RAYS);
    else this.com_texiao.clearSpineEff();
  }

  #drawRanking(): void {
    this.rankList.show(topClimbers(), (label, climber) => label.setData(climber));
  }

  #challenge(): void {
    const tower = DemonTowerCtrl.gInst();
    // The top is checked before the running climb, so there the player is told that no floor is
    // left.
    if (tower.isAtTop) ViewMgr.gInst().showTips('已达到最大层数');
    else if (tower.isSkip) ViewMgr.gInst().showTips('自动挑战中');
    else {
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.TowerOfNine,
        deploymentStatus: BuzhenViewState.attack,
      });
    }
  }

  /**
   * `selected` already holds the player's new choice here, so an unticked box means stop.
   */
  #switchClimb(): void {
    const tower = DemonTowerCtrl.gInst();
    if (!this.checkGou.selected) {
      tower.isSkip = false;
      this.#stopClimb();
    } else if (!tower.buyWarOrderAdv.length) {
      // The tick has to be taken back by hand, since nothing was started. The server makes the
      // same demand of a bought level.
      this.checkGou.selected = false;
      ViewMgr.gInst().showTips('激活妖塔战令解锁自动挑战');
    } else {
      tower.isSkip = true;
      this.challengeBtn.title = '自动挑战中';
      // Each run may ask for one battle; the first comes after the interval, not at once.
      this.#climb = SchedulerManager.gInst().schedule(() => this.#climbOn(), CLIMB_SECONDS);
    }
  }

  /** From the top it leads back to the city, which waits for whoever reads his mail meanwhile. */
  #climbOn(): void {
    const tower = DemonTowerCtrl.gInst();
    const mayLeave = ViewMgr.gInst().isShowById(UIConstEnum.demon_tower, true);
    // `CS_901` clears `isSkip` at the top, and the timer ends itself here on its next run.
    // Otherwise it waits while the field is taken and tries again three seconds later.
    if (!tower.isSkip) this.#stopClimb();
    else if (isFieldFree() && (!tower.isAtTop || mayLeave)) tower.CS_901(AUTOMATIC);
  }

  /** The battle that is already asked for still ends unseen. */
  #stopClimb(): void {
    // Also called when no climb was ever started, with `#climb` still undefined. `isSkip` is left
    // alone here, so callers that want it off must clear it themselves.
    SchedulerManager.gInst().unschedule(this.#climb);
    this.challengeBtn.title = '挑 战';
    this.checkGou.selected = false;
  }
}
