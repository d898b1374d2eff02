/*
 * Draws the damage done in a trial: the total as text, a cell for each goal and a bar that runs
 * between the cells. It keeps nothing itself, so it must be called again after a fight or a claim.
 */
import { Handler } from '@/core/utils/Handler';
import { StringUtil } from '@/core/utils/StringUtil';
import type { UIList } from '@/layer/list/UIList';
import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { alongMilestones } from '@/ui/widgets/items/alongMilestones';
import { claimState } from '@/ui/widgets/items/claimState';
import { Constant } from './constants';
import type { Milestone } from './milestones.layout';

interface Parts {
  readonly dmgLb: UIText;
  readonly bar: UIBar;
  readonly list: UIList<Milestone>;
}

interface Goal {
  /**
   * Looked up in the list of claimed goals.
   */
  readonly ID: number;
  /** The damage that it takes. */
  readonly shz: number;
  readonly reward: GoodsList;
}

/**
 * The gaps between five cells, in thousandths of the bar. The first cell begins 50 into a bar of
 * 648, hence 77, and ends at 126, hence 194, where the second stretch starts. Moving the cells or
 * the bar in the layout means working these out anew.
 */
const SEGMENTS = { starts: [0, 194, 394, 593, 792], ends: [77, 276, 475, 674, 873] };

/** How far the damage has come in a trial, and what can be claimed for it. */
export function showMilestones(
  { dmgLb, bar, list }: Parts,
  damage: number,
  goals: readonly Goal[],
  claimed: readonly number[],
  claim: () => void,
): void {
  const fights = CommonUtils.getConstNum(Constant.TrialFights);
  // Without a number of fights the hint is left out.
  const limit = fights ? `　每日可挑战${fights}次` : '';
  dmgLb.text = `累计伤害 ${StringUtil.convertNumber(damage)}${limit}`;
  list.show(goals, ({ grid, lb }, { ID, shz, reward }) => {
    const state = claimState(claimed.includes(ID), damage >= shz);
    // A cell has room for the first item of a reward only. The claim is the same for each cell and
    // is not told which goal was tapped.
    grid.setData(CommonUtils.makeItemListArr(reward)[0], state, false, Handler.create(null, claim));
    lb.text = StringUtil.convertNumber(shz);
  });
  const steps = goals.map(({ shz }) => shz);
  bar.value = alongMilestones(damage, steps, SEGMENTS);
}
