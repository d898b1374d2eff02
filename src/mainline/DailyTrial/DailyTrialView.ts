/*
 * Shows one trial line at a time, chosen by tab: its difficulties, its node rewards and its
 * remaining sweeps. Opening the view, clicking a tab and the two trial messages all lead to
 * refresh, which redraws from the controller's trialMap. Refresh also stores the shown line as the
 * controller's curType, and the challenge and sweep buttons work from that value rather than from
 * the tab.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { claimState } from '@/ui/widgets/items/claimState';
import type { DailyTrialStruct } from './DailyTrial.messages';
import type * as DailyTrial from './DailyTrial.pkg';
import { DailyTrialCtrl } from './DailyTrialCtrl';
import { LINES } from './lines';
import { difficultiesOf, nodesOf } from './rows';
import { sweepAll } from './sweepAll';

const { daily_trial, daily_trial_linshi, daily_trial_exp, daily_trial_equip, daily_trial_soul } = UIConstEnum;
const RULES = 1601;
const MORE_ROWS = 200903;
/**
 * Has to match the number of reward cells and labels that #showNodes fills.
 */
const NODES = 4;
/**
 * The tab index counts through this reversed order, so 元神 is 0 and 灵石 is 3. Tab labels, red dots
 * and the daily icons all rely on the same index.
 */
const TABS = LINES.toReversed();

/** Four lines of trials, of which every tab shows one. */
@OrvaneViewReg(daily_trial)
@OrvaneViewReg(daily_trial_linshi, null, daily_trial_linshi)
@OrvaneViewReg(daily_trial_exp, null, daily_trial_exp)
@OrvaneViewReg(daily_trial_equip, null, daily_trial_equip)
@OrvaneViewReg(daily_trial_soul, null, daily_trial_soul)
export class DailyTrialView extends component<typeof DailyTrial.DailyTrialView>(
  'DailyTrial',
  'DailyTrialView',
) {
  override onConstruct(): void {
    this.baseBg.setData(
      TABS.map(({ tab }) => tab),
      'DailyTrialBg',
    );
    this.baseBg.tabList.on(UIEvent.CLICK_ITEM, this.refresh, this);
    this.challengeBtn.onClick(fight);
    this.saoDangBtn.onClick(sweepAll);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.tqBt.onClick(() => ViewMgr.open(UIConstEnum.meiri_tequan));
  }

  /**
   * The list is subscribed to clicks, so a tab selected by code is drawn by the explicit refresh.
   * Without an id the 灵石 tab opens.
   */
  open(id: number = daily_trial_linshi): void {
    this.baseBg.tabList.selectedIndex = TABS.findIndex(({ tab }) => tab === id);
    this.refresh();
  }

  refresh(): void {
    const unlocked = FuncOpenCtrl.gInst();
    this.tqBt.visible = unlocked.isOpen(UIConstEnum.meiri_tequan);
    showSomeTabs(this.baseBg, (index) => unlocked.isOpen(TABS[index]?.tab ?? 0));
    const tab = this.baseBg.tabList.selectedIndex;
    const type = TABS[tab]?.type ?? 0;
    const line = DailyTrialCtrl.gInst().trialMap.get(type);
    // Returning here leaves curType and the previous content as they were; a later trial message
    // runs refresh again.
    if (!line) {
      console.log('没有试炼数据', type);
      return;
    }
    DailyTrialCtrl.gInst().curType = type;
    CommonManager.setTrialUrl(this.trialIcon, `daily${tab}`);
    this.#showDifficulties(line);
    this.#showNodes(line);
    this.#showSweeps(line);
  }

  /**
   * Called with true and false for the same method and owner, so that what was registered can be
   * removed again.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.trial, this.refresh, this);
    GameWorld.control.register(on, MsgType.trial_sweep, this.refresh, this);
    const dots = TABS.map(({ dot }) => dot);
    ReddotMgr.registerRows(on, dots, this.baseBg.tabList);
  }

  /** The latest one cleared and those that follow, or the last ones. */
  #showDifficulties({ type, level }: DailyTrialStruct): void {
    const rows = difficultiesOf(type);
    // Rows lie at pass - 1, so level 5 starts at index 4, the difficulty cleared last. At level 0
    // the maximum prevents -1, which slice would count from the end.
    const from = Math.max(0, level - 1);
    const shown =
      level >= rows.length - 1
        ? rows.slice(-3)
        : rows.slice(from, level + CommonUtils.getConstNum(MORE_ROWS) + 2);
    this.list.show(shown, (row, cfg) =>
      row.setData({ cfg, statue: Number(level >= cfg.pass), maxLv: rows.length, curLv: level, type }),
    );
    if (level >= rows.length) this.c1.selectedPage = 'cleared';
    else this.c1.selectedPage = level ? 'begun' : 'new';
  }

  /** The group in which the next reward waits, or the last one. */
  #showNodes({ type, level, getNodeList }: DailyTrialStruct): void {
    const nodes = nodesOf(type);
    const next = nodes.findIndex(({ jd }) => !getNodeList.includes(jd));
    // Rounds down to a multiple of four: if index 6 is the first unclaimed, the group starts at 4.
    // When all are claimed, the last four are shown, for 12 nodes from index 8 on.
    const first = next < 0 ? nodes.length - NODES : next - (next % NODES);
    const cells = [this.reward2, this.reward4, this.reward6, this.reward8];
    const names = [this.nodeLb1, this.nodeLb2, this.nodeLb3, this.nodeLb4];
    let reached = 0;
    for (const [index, cell] of cells.entries()) {
      const node = nodes[first + index];
      const name = names[index];
      // A group can run past the last node; its spare cells are hidden and their labels emptied.
      cell.visible = !!node;
      if (name) name.text = node?.name;
      if (!node) continue;
      cell.setData(node, claimState(getNodeList.includes(node.jd), level >= node.jd));
      if (level >= node.jd) reached++;
    }
    // Counts two for a reached node and one for an odd level, which fits nodes two difficulties
    // apart. With nodes at 2, 4, 6 and 8, level 5 has reached two and gives 2 * 2 + 1 = 5.
    this.bar.value = 2 * reached + (level % 2);
  }

  #showSweeps({ level, residueFreeNum, residueBuyNum }: DailyTrialStruct): void {
    this.timesLb.text = residueFreeNum ? '免费扫荡次数：' : '仙玉扫荡次数：';
    // A free count of 0 falls through to the paid count, in step with the label above.
    this.numLb.text = residueFreeNum || residueBuyNum;
    this.saoDangBtn.checkNotice = level > 0 && residueFreeNum > 0;
  }
}

/**
 * The formation view gets the line as its key, so refresh must have set curType first.
 */
function fight(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.DailyTrial,
    deploymentStatus: BuzhenViewState.attack,
    key: DailyTrialCtrl.gInst().curType,
  });
}
