/*
 * Shows the tasks of the day or one page of achievements in a single list, along with the bar and
 * rewards that go with each. Opening picks the tab, starts the countdown and notes the current
 * season, then draws. From then on a change of tab or a message redraws the whole screen or just
 * the bar concerned. The figures are read from TaskCtrl and the tables at each draw, so a redraw
 * needs no data passed to it.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { claimState } from '@/ui/widgets/items/claimState';
import { Constant } from './constants';
import { currentSeason, tiersOf } from './dailyPass';
import { canOpen, nextLevel, tapLevelChest } from './levelChest';
import type * as Task from './Task.pkg';
import { TaskCtrl } from './TaskCtrl';
import { achievementsOf, dailyTasks } from './TaskVo';

const CHEST_GLOW = 205;
const DAILY_RULES = 1501;
const ACHIEVEMENT_RULES = 1502;

/** The player's tasks of the day, and his achievements. */
@OrvaneViewReg(UIConstEnum.task_cj, LayerType.uiLayer, UIConstEnum.task_cj)
@OrvaneViewReg(UIConstEnum.task)
export class TaskView extends component<typeof Task.TaskView>('Task', 'TaskView') {
  /**
   * On running out it starts itself again, so a screen left open goes on counting towards the next
   * reset.
   */
  readonly #reset = new Countdown(
    (seconds) => {
      this.timeLb.text = `${DateUtil.formatUsedTime(seconds)} 后重置`;
    },
    () => this.#startDay(),
  );

  override onConstruct(): void {
    this.levelBtn.onClick(tapLevelChest);
    this.passBtn.onClick(() => ViewMgr.open(UIConstEnum.task_zl));
    // An id of 0 claims all finished daily tasks at once; a row sends the same message with its
    // own id.
    this.allBtn.onClick(() => TaskCtrl.gInst().CS_20303(0));
    this.helpBtn.on(UIEvent.CLICK, () => RuleView.showRule(this.#isDaily ? DAILY_RULES : ACHIEVEMENT_RULES));
  }

  /** On the achievements when it is given anything. */
  open(data?: unknown): void {
    this.tabCtrl.selectedPage = data ? 'achievements' : 'daily';
    this.cjCtrl.selectedIndex = 0;
    this.#startDay();
    this.#choosePass();
    this.#draw();
  }

  /**
   * Without the stop, the countdown would go on writing to the label of a closed screen.
   */
  close(): void {
    this.#reset.stop();
    this.levelEff.clearSpineEff();
  }

  /**
   * Runs once with true and once with false. Both passes must name the same events, methods and
   * caller, or a listener would outlive the screen; add new ones here for both directions.
   */
  registerEvent(on: boolean): void {
    for (const pages of [this.tabCtrl, this.cjCtrl]) {
      if (on) pages.on(UIEvent.STATE_CHANGED, this.#draw, this);
      else pages.off(UIEvent.STATE_CHANGED, this.#draw, this);
    }
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.task_active_update, this.#drawActivity, this);
    GameWorld.control.register(on, MsgType.task_active_cj, this.#drawLevel, this);
    ReddotMgr.registerEvent(on, ReddotEnum.task_cj, this.cjTab.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_daily, this.dailyTab.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_cj_yq1, this.growthTab.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_cj_yq2, this.battleTab.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_cj_yq3, this.lifeTab.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_cj_lv, this.levelBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_daily_yijian, this.allBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.task_zl, this.passBtn.redImg);
  }

  get #isDaily(): boolean {
    return this.tabCtrl.selectedPage === 'daily';
  }

  #startDay(): void {
    this.#reset.start(DateUtil.getSecondsTarget());
  }

  #choosePass(): void {
    const season = currentSeason();
    this.passGroup.visible = season !== undefined && !CommonUtils.isIosHide();
    // The season's id is kept here, while tiers and purchases are looked up by its qs. It is set
    // even where the group itself is hidden.
    if (season) TaskCtrl.gInst().curZlId = season.id;
  }

  #draw(): void {
    CommonManager.setBg(this.bg, this.#isDaily ? 'taskBg2' : 'taskBg1');
    // The controller counts its pages from 0, but yqfl in the table counts from 1.
    const tasks = this.#isDaily ? dailyTasks() : achievementsOf(this.cjCtrl.selectedIndex + 1);
    this.list.show(tasks, (row, vo) => row.setData(vo));
    if (this.#isDaily) this.#drawActivity();
    else this.#drawLevel();
    this.#drawPass();
  }

  #drawActivity(): void {
    const { active = 0, chestPrice } = TaskCtrl.gInst();
    this.dailyBar.max = chestPrice;
    this.dailyBar.value = active;
    const [first] = CommonUtils.getConstItems(Constant.Chest);
    const open = Handler.create(null, () => TaskCtrl.gInst().CS_20305());
    // Readiness depends on the points alone: 110 against a price of 100 is ready, and the 10 left
    // after opening are not.
    this.chest.setData(first, claimState(false, active >= chestPrice), false, open);
  }

  /** After the last level the bar stays full. */
  #drawLevel(): void {
    const next = nextLevel();
    const isReady = next !== undefined && canOpen(next);
    // With no next level the last row's sj stands in, so that max and value are equal and the bar
    // is full. A level that can be opened fills it as well; only one still out of reach shows the
    // player's honor.
    const needed = (next ?? Object.values(Config.rccjdj_218).at(-1))?.sj ?? 0;
    this.levelBar.max = needed;
    this.levelBar.value = next && !isReady ? TaskCtrl.gInst().honor : needed;
    if (isReady) this.levelEff.setUIEff(CHEST_GLOW);
    else this.levelEff.clearSpineEff();
  }

  #drawPass(): void {
    const season = currentSeason();
    if (!season) return;
    const { historyActive = 0 } = TaskCtrl.gInst();
    const tiers = tiersOf(season.qs);
    // The goal is the first tier above the activity so far, which relies on the tiers coming
    // lowest first. With tiers at 50 and 100, an activity of 60 reads 60/100; 130 finds none,
    // falls back to the last tier and is cut to 100/100.
    const goal = (tiers.find(({ active }) => active > historyActive) ?? tiers.at(-1))?.active;
    if (goal === undefined) console.log('战令不存在');
    else this.passLb.text = `${Math.min(historyActive, goal)}/${goal}`;
  }
}
