/*
 * Ties together the ids that belong to each of the four trial lines, so that views and red dots
 * can be built by walking one list. The order of LINES carries meaning: DailyTrialView reverses it
 * for its tabs, and a tab's index there also picks its icon.
 */
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { TrialType } from './DailyTrialConst';

/** A line of trials: its tab, the system that lets the player fight there, and its dots. */
export interface Line {
  readonly type: TrialType;
  readonly name: string;
  /**
   * The view id under which DailyTrialView finds the tab to select and asks whether it is
   * unlocked.
   */
  readonly tab: number;
  /**
   * Equals the tab except for 灵石, whose system is daily_trial itself.
   */
  readonly system: number;
  /** Of its tab: a further reward waits. */
  readonly dot: ReddotEnum;
  readonly sweepDot: ReddotEnum;
  readonly fightDot: ReddotEnum;
}

const { daily_trial, daily_trial_linshi, daily_trial_exp, daily_trial_equip, daily_trial_soul } = UIConstEnum;

export const LINES: readonly Line[] = [
  {
    type: TrialType.ling_shi,
    name: '灵石',
    tab: daily_trial_linshi,
    system: daily_trial,
    dot: ReddotEnum.trial_daily_lingshi,
    sweepDot: ReddotEnum.trial_daily_lingshi_sao,
    fightDot: ReddotEnum.trial_daily_lingshi_challenge,
  },
  {
    type: TrialType.exp,
    name: '经验',
    tab: daily_trial_exp,
    system: daily_trial_exp,
    dot: ReddotEnum.trial_daily_Exp,
    sweepDot: ReddotEnum.trial_daily_Exp_sao,
    fightDot: ReddotEnum.trial_daily_Exp_challenge,
  },
  {
    type: TrialType.equip,
    name: '装备',
    tab: daily_trial_equip,
    system: daily_trial_equip,
    dot: ReddotEnum.trial_daily_equip,
    sweepDot: ReddotEnum.trial_daily_equip_sao,
    fightDot: ReddotEnum.trial_daily_equip_challenge,
  },
  {
    type: TrialType.soul,
    name: '元神',
    tab: daily_trial_soul,
    system: daily_trial_soul,
    dot: ReddotEnum.trial_daily_soul,
    sweepDot: ReddotEnum.trial_daily_soul_sao,
    fightDot: ReddotEnum.trial_daily_soul_challenge,
  },
];
