/*
 * Shows the player's creature, the time left and the races left, and lets the player start a race.
 * open starts the countdown and draws everything; later update_northFish_run events rewrite the
 * count alone, so name, growth and speed stay as they were at opening. Pressing start sends a
 * request while the store still counts a race, and otherwise shows a tip.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { fishPeriod } from '../fishPeriod';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';
import { showCreatureHead } from '../showCreatureHead';
import { showSwimmer } from '../showSwimmer';
import { speedText } from './speedText';

/**
 * Id of this race's rules in the shuoming_603 table.
 */
const RULES = 4103;

const store = () => NorthFishCtrl.gInst();

/** The player's creature races those of two others, a few times a day. */
@panel(UIConstEnum.north_fish_run)
export class NorthFishRunView extends component<typeof NorthFish.NorthFishRunView>(
  'NorthFish',
  'NorthFishRunView',
) {
  readonly #left = new Countdown((seconds) => {
    this.timeLb.title = DateUtil.formatUsedTime2(seconds);
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, Config.bmrk_264[fishPeriod()]?.bprkbg ?? '');
    this.startBtn.onClick(start);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open({ endTime }: CustomActVo): void {
    this.#left.startUntil(endTime);
    this.#drawCreature();
    this.updateView();
  }

  /**
   * The countdown ticks on its own until stopped, and a closed panel would still get its calls.
   */
  close(): void {
    this.#left.stop();
    this.spineComp.clearData();
  }

  /**
   * Turning off must name the same messages, key and handler as turning on, or a registration
   * would be left over.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.update_northFish_run, this.updateView, this);
    ReddotMgr.registerEvent(on, `${UIConstEnum.north_fish_run}_${fishPeriod()}`, this.startBtn.redImg);
  }

  /** How many races are left. */
  updateView(): void {
    this.countLb.text = `${store().runTime}次`;
  }

  #drawCreature(): void {
    const { northFishStatue, northFishGrowth } = store();
    const stage = NorthFishVo.gInst().qsAndysByCfg(fishPeriod(), northFishStatue);
    // Without a stage for this period and statue the labels stay untouched, while open still goes
    // on to the count.
    if (!stage) return;
    const { name, bpwb, spine } = stage;
    this.nameLb.text = `参赛${bpwb}：${name}`;
    this.growthLb.text = `成长值：${northFishGrowth}`;
    this.speedLb.text = `当前速度：${speedText(store().getSpeed(northFishGrowth))}`;
    this.hintLb.text = `提升养${bpwb}进度可提升${bpwb}速度`;
    showCreatureHead(this.head, stage);
    showSwimmer(this, spine);
  }
}

/**
 * Uses no `this`, so onClick can take the function as it is.
 */
function start(): void {
  if (store().runTime > 0) store().CS_23873();
  else ViewMgr.gInst().showTips('没有次数了');
}
