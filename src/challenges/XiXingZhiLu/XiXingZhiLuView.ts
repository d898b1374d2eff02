/*
 * Shows the stages of one difficulty beside the top ranks, and leads into the next battle.
 * CurKunNanDu decides which difficulty the stones, the reward dot and the reward window refer to;
 * the challenge button ignores it. Opening sets it from the player's progress and draws
 * everything, a click on a tab may change it, and messages redraw just the parts they concern. The
 * progress itself is read from XiXingZhiLuVo at each drawing, so no copy of it is kept here.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { DIFFICULTIES, SYSTEMS } from './road';
import { DOTS, XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** The difficulties of the tabs. */
const TABS = DIFFICULTIES.toReversed();
/**
 * A position in the tab list, not a difficulty: TABS runs in reverse, and difficulties count from
 * 1.
 */
const NIGHTMARE = 0;
const AFTER_NORMAL = 2;
/**
 * Keyed by the difficulty that is refused, while the text names the one to clear first. Difficulty
 * 1 has no entry.
 */
const LOCKED: Readonly<Record<number, string>> = {
  2: '通关普通难度解锁困难难度',
  3: '通关困难难度解锁噩梦难度',
};
const RULES = 1701;
const PLACES = [1, 2, 3];

/** Where the player stands on the westward road, and what comes next. */
@OrvaneViewReg(UIConstEnum.XixingZhiluPutong)
export class XiXingZhiLuView extends component<typeof XiXingZhilu.XiXingZhiLuView>(
  'XiXingZhilu',
  'XiXingZhiLuView',
) {
  /** The difficulty shown, from 1 on. */
  CurKunNanDu = 1;

  override onConstruct(): void {
    CommonManager.setBg(this.img_bg, 'XixingzhiluBg');
    this.baseBg.setData(TABS.map((difficulty) => SYSTEMS[difficulty] ?? 0));
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_openRank.onClick(() => ViewMgr.open(UIConstEnum.rank_loadWest));
    this.btn_jlyl.onClick(() => ViewMgr.open(UIConstEnum.XiXingZhiLuRewardPre, this.CurKunNanDu));
    this.btn_challenge.onClick(this.#challenge, this);
  }

  open(): void {
    // Must come before refresh, which selects the tab and draws the stages from this value.
    // Refresh alone keeps the difficulty that was chosen.
    this.CurKunNanDu = XiXingZhiLuVo.gInst().getDifficultyLevelByBoshuId();
    this.com_scroll.startNodeScroll();
    this.refresh();
  }

  refresh(): void {
    const road = XiXingZhiLuVo.gInst();
    // Judged by the player's progress, not by the tab shown. The comparison is strict: state 2
    // still hides the tab, state 3 shows it.
    const hasNightmare = road.getDifficultylevelState(road.getDifficultyLevelByBoshuId()) > AFTER_NORMAL;
    showSomeTabs(this.baseBg, (tab) => tab !== NIGHTMARE || hasNightmare);
    this.#selectTab();
    this.#drawStages();
    this.#drawLeaders();
    // The leaders above were drawn from what rankMap held already; the rank message draws them
    // again.
    RankCtrl.gInst().CS_1451(rankType.loadWest, 1);
    this.com_scroll.askForPets();
  }

  close(): void {
    this.com_scroll.clearInfo();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.xxzlChallenge_up, this.#drawStages, this);
    control.register(on, MsgType.xxzlshoutongReward_up, this.#drawDot, this);
    control.register(on, MsgType.xixizhiluMeireReaward_up, this.#drawDot, this);
    control.register(on, MsgType.rank, this.#drawLeaders, this);
    // In the order of the tabs. A difficulty without an entry in DOTS adds nothing here, so the
    // dots after it would move up by one.
    const dots = TABS.flatMap((difficulty) => DOTS[difficulty] ?? []);
    ReddotMgr.registerRows(on, dots, this.baseBg.tabList);
    EventUtil.register(on, this.baseBg.tabList, UIEvent.CLICK_ITEM, this.#chooseTab, this);
  }

  #selectTab(): void {
    // With TABS as 3, 2, 1, difficulty 1 selects index 2.
    this.baseBg.tabList.selectedIndex = TABS.indexOf(this.CurKunNanDu);
  }

  #chooseTab(): void {
    const difficulty = TABS[this.baseBg.tabList.selectedIndex] ?? 0;
    // The click has already moved the selection. If the difficulty is refused, CurKunNanDu stays
    // as it was and #selectTab moves the selection back to it.
    if (this.#mayShow(difficulty)) this.CurKunNanDu = difficulty;
    this.#selectTab();
    this.#drawStages();
  }

  #mayShow(difficulty: number): boolean {
    if (!FuncOpenCtrl.gInst().isOpen(SYSTEMS[difficulty] ?? 0, true)) return false;
    // Any state above 0 counts as locked. This is asked only once the system is open, so its tip
    // never appears for a closed system.
    const isLocked = XiXingZhiLuVo.gInst().touchitemState(difficulty) > 0;
    if (isLocked) ViewMgr.gInst().showTips(LOCKED[difficulty] ?? '');
    return !isLocked;
  }

  #drawStages(): void {
    const road = XiXingZhiLuVo.gInst();
    const shown = road.getCurShowArrBykunNandu(this.CurKunNanDu);
    const stones = [this.com_guanka0, this.com_guanka1, this.com_guanka2, this.com_guanka3];
    for (const [index, stone] of stones.entries()) {
      const row = Config.xxzl_216[shown[index] ?? 0];
      // A stone without a row is passed over and keeps what it showed before.
      if (!row) continue;
      const isPassed = road.getGuankaState(this.CurKunNanDu, row.id) === 1;
      // The last argument marks the stage to fight next; a passed stage never gets the mark, even
      // if its id matches.
      stone.setData(row, isPassed, !isPassed && row.id === road.getChallengeGuankaId());
    }
    this.#drawDot();
  }

  #drawDot(): void {
    // The check also writes the red dots of this difficulty and of the daily reward, so drawing
    // the button updates those too.
    this.btn_jlyl.redImg.visible = XiXingZhiLuVo.gInst().checkShouTongRed(this.CurKunNanDu);
  }

  #drawLeaders(): void {
    const leaders = RankCtrl.gInst().rankMap.get(rankType.loadWest)?.rankList;
    // With two leaders, the third row still gets its place, but undefined for the player. Without
    // a list the rows stay untouched.
    if (leaders) this.list_rank.show(PLACES, (row, place) => row.setData(place, leaders[place - 1]));
  }

  /** Always the next stage, whatever tab is shown. */
  #challenge(): void {
    const road = XiXingZhiLuVo.gInst();
    // The difficulty comes from the row of the next stage, so the system checked below may differ
    // from the tab shown. Without a row it is 0.
    const { nd = 0 } = Config.xxzl_216[road.getChallengeGuankaId()] ?? {};
    if (!FuncOpenCtrl.gInst().isOpen(SYSTEMS[nd] ?? 0, true)) return;
    if (road.isTongGuan()) {
      ViewMgr.gInst().showTips('已达到最大关数');
      return;
    }
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.XiXingzhilu,
      deploymentStatus: BuzhenViewState.attack,
      skipArray: false,
      multiPageName: 'XiXingZhiLuBuZhenCom',
    });
  }
}
