/*
 * Shows the targets and gifts of one day of the running week, and the prizes for the points
 * gathered in it. Opening takes the period from the event, which settles the looks, the table rows
 * and the numbering of days. Choosing a day or a tab changes the two fields that select the rows,
 * and then redraws everything. News of the seven-day data or of its tasks leads to the same
 * redraw. While the screen is open, the dots on the tabs speak for the chosen day alone; closing
 * it has the controller work them out anew.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { alongMilestones } from '@/ui/widgets/items/alongMilestones';
import { compareStates } from '@/ui/widgets/items/claimState';
import { isStillOn } from '../container/isStillOn';
import { Page } from './celebration';
import { DAYS, isDayLocked, isStillToCome } from './dayLock';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';
import type { TargetVo } from './SevenDayItem';

const { seven_day } = UIConstEnum;
const GIFTS_TAB = 1049080;

/** What changes with the period. */
const LOOKS = [
  { title: '七日目标', targetsTab: seven_day, figure: seven_day },
  { title: '次周目标', targetsTab: 1049081, figure: 104909 },
] as const;

/** The tabs of the frame, in their order. */
const PAGES = [Page.Gifts, Page.Targets];

const BAR = 536;
const CELLS = [0, 1, 2, 3, 4].map((index) => 50 + 112 * index);
/**
 * Each cell's position ends a segment, and the next one starts 36 before the following cell. The
 * first runs from 0 to 50 and the second from 126 to 162, each divided by 536, so the bar skips
 * the space between them.
 */
const SEGMENTS = {
  starts: CELLS.map((left, index) => (index ? left - 36 : 0) / BAR),
  ends: CELLS.map((left) => left / BAR),
};

/**
 * Without seven-day data the id is 0, and the callers must expect to get no event.
 */
const runningEvent = (): CustomActVo | undefined =>
  CustomActCtrl.gInst().getActVoByUid(KaiFuQingDianCtrl.gInst().sevenData?.actId ?? 0);

/** For each day of a week targets and gifts, and prizes for the points that they bring. */
@OrvaneViewReg(seven_day)
export class SevenDayView extends component<typeof KaiFuQingDian.SevenDayView>(
  'KaiFuQingDian',
  'SevenDayView',
) {
  /** The period. */
  qs = 1;
  fy = Page.Targets;
  /** The day that the player has chosen last. */
  lastIndex = 0;
  readonly #countdown = new Countdown((seconds) => {
    this.timeLb.title = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  static checkOpen(): boolean {
    return isStillOn(runningEvent());
  }

  override onConstruct(): void {
    this.festival.setUIEff('festival');
    this.baseBg.tabList.on(UIEvent.CLICK_ITEM, this.#turnPage, this);
    this.dayList.on(UIEvent.CLICK_ITEM, this.#chooseDay, this);
  }

  open(): void {
    const event = runningEvent();
    if (!event) return;
    // Must be set before the looks are read, since they depend on it, and before drawing, which
    // filters the tables by it.
    this.qs = event.qishu;
    const { title, targetsTab, figure } = this.#looks;
    showScenery(this, seven_day);
    showScenery({ spineComp: this.spineComp }, figure);
    this.baseBg.title = title;
    this.baseBg.setData([GIFTS_TAB, targetsTab]);
    this.#selectPage(Page.Targets);
    this.lastIndex = 0;
    this.#countdown.startUntil(event.endTime);
    this.updateView();
  }

  /** The next period has days of its own. */
  refresh(): void {
    // With no event running the periods differ as well, and opening then returns without drawing
    // anything.
    if (runningEvent()?.qishu === this.qs) this.updateView();
    else this.open();
  }

  close(): void {
    this.#countdown.stop();
    this.spineComp.clearData();
    // The dots have followed the chosen day; others may wait, too.
    KaiFuQingDianCtrl.gInst().updateSevenRed();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.seven_days, this.updateView, this);
    GameWorld.control.register(on, MsgType.task_update, this.#followTasks, this);
    // The keys go to the tabs by position, so gifts must come first, as in the order of the pages.
    ReddotMgr.registerRows(on, [ReddotEnum.seven_buy, ReddotEnum.seven_task], this.baseBg.tabList);
  }

  updateView(): void {
    this.#drawPrizes();
    this.#drawDays();
    this.#drawRows();
    // These have to follow the rows just drawn, so they are set on every redraw and after each
    // choice of a day.
    ReddotMgr.setValue(ReddotEnum.seven_task, this.#isWaiting(this.#day, Page.Targets));
    ReddotMgr.setValue(ReddotEnum.seven_buy, this.#isWaiting(this.#day, Page.Gifts));
  }

  get #looks(): (typeof LOOKS)[number] {
    return LOOKS[this.qs - 1] ?? LOOKS[0];
  }

  /** Since the server's opening. */
  get #day(): number {
    return this.#dayAt(this.lastIndex);
  }

  #dayAt(index: number): number {
    // In the second period index 0 gives 0 + 1 + 7 = 8, the day that its first tab shows.
    return index + 1 + DAYS * (this.qs - 1);
  }

  #followTasks(news?: { readonly sysId?: number }): void {
    // Other systems send task news too, and news without a system is ignored.
    if (news?.sysId === seven_day) this.updateView();
  }

  #drawPrizes(): void {
    const { point = 0 } = KaiFuQingDianCtrl.gInst().sevenData ?? {};
    const prizes = DBRecord.fetchKvs('kfqdmb_244', { qs: this.qs });
    CommonManager.setItemIconUrl(this.pointsImg, `100${this.qs}`);
    this.pointsLb.text = point;
    this.prizeList.show(prizes, (cell, prize) => cell.setData(prize));
    this.updateBar(
      point,
      prizes.map(({ jf }) => jf),
    );
  }

  updateBar(points: number, goals: readonly number[]): void {
    this.bar.max = 1;
    // The bar runs from 0 to 1. It has a segment for each of five cells, so goals beyond the fifth
    // are left out.
    this.bar.value = alongMilestones(points, goals.slice(0, CELLS.length), SEGMENTS);
  }

  #drawDays(): void {
    this.dayList.show(Array.from({ length: DAYS }), (tab, _, index) => {
      const day = this.#dayAt(index);
      const isWaiting = [Page.Targets, Page.Gifts].some((page) => this.#isWaiting(day, page));
      // A target of a later day can be finished early, but its row refuses the tap until that day,
      // so no dot is shown before then.
      tab.setData(day, isDayLocked(index), isWaiting && !isStillToCome(day));
    });
    // Redrawing the tabs must not lose the player's choice.
    this.dayList.selectedIndex = this.lastIndex;
  }

  #drawRows(): void {
    // Gifts without a task rank like running targets, below or above others as the comparison of
    // states says.
    const state = ({ task }: TargetVo) => task?.state ?? TaskState.Running;
    // Sorting changes the array in place, which is harmless to the table because the rows were
    // newly mapped. Equal states keep the order of the table.
    const rows = this.#rowsOf(this.#day, this.fy).sort((a, b) => compareStates(state(a), state(b)));
    this.list.show(rows, (row, vo) => row.setData(vo));
  }

  #rowsOf(js: number, fy: Page): TargetVo[] {
    const rows = DBRecord.fetchKvs('kfqd_244', { qs: this.qs, fy, js });
    return rows.map((cfg) => ({ cfg, task: TaskCtrl.gInst().getTaskData(seven_day, cfg.id) }));
  }

  #isWaiting(day: number, page: Page): boolean {
    // Rows without a task do not count, so an unclaimed free gift lights no dot.
    return this.#rowsOf(day, page).some(({ task }) => task?.state === TaskState.Done);
  }

  #selectPage(page: Page): void {
    this.fy = page;
    this.baseBg.tabList.selectedIndex = PAGES.indexOf(page);
    this.list.scrollTo(0);
  }

  #turnPage(): void {
    const page = PAGES[this.baseBg.tabList.selectedIndex] ?? Page.Targets;
    // Gifts of a locked day stay closed; the tab is put back to the targets before the tip
    // appears.
    const isLocked = page === Page.Gifts && isDayLocked(this.lastIndex);
    this.#selectPage(isLocked ? Page.Targets : page);
    if (isLocked) ViewMgr.gInst().showTips('尚未解锁');
    this.updateView();
  }

  #chooseDay(): void {
    const { selectedIndex } = this.dayList;
    if (isDayLocked(selectedIndex)) {
      // The click has already moved the selection, so it is set back to the last open day. Rows
      // and dots still belong to that day and need no redraw.
      this.dayList.selectedIndex = this.lastIndex;
      ViewMgr.gInst().showTips('尚未解锁');
      return;
    }
    this.lastIndex = selectedIndex;
    this.list.scrollTo(0);
    this.updateView();
  }
}
