/*
 * Turns the status into one line of text: a fixed one when all is over, a countdown to startTime
 * when announced, otherwise the time left in the current round. Rounds that share a status are
 * told apart by the clock alone, so ROUNDS has to stay sorted by their ends.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TournamentState } from './TournamentState';
import type { WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

const EVENING = 21;
const { getDaySecond: DAY } = DateUtil;

/** The constants that say when each round ends, in minutes after 21:00. */
const ROUNDS = [
  [TournamentState.Groups, 212_408, '小组赛8进4'],
  [TournamentState.Groups, 212_409, '小组赛4进2'],
  [TournamentState.Groups, 212_410, '小组冠军赛'],
  [TournamentState.Finals, 212_411, '决赛四强赛'],
  [TournamentState.Finals, 212_412, '决赛冠军赛'],
] as const;

/** What goes on, and for how long; nothing after the last round of an evening. */
export function timeLineOf({
  status,
  startTime,
}: Pick<WanJieBaZhuCtrl, 'status' | 'startTime'>): string | undefined {
  if (status === TournamentState.Over) return '活动已结束';
  if (status === TournamentState.Announced) {
    const left = Math.max(0, startTime - ServerTime.gInst().serverTime);
    return `开赛倒计时：${DateUtil.formatUsedTime(left)}`;
  }
  const sinceEvening = DAY - DateUtil.getSecondsTarget(EVENING);
  for (const [state, constant, title] of ROUNDS) {
    // A constant without a row, or without a second number, counts as ending at minute 0.
    const [[, end = 0] = []] = CommonUtils.getConstCfg(constant)?.other ?? [];
    // With an end of 15 and 600 seconds gone since 21:00, 900 - 600 leaves 300; at 0 or less the
    // loop tries the next round.
    const left = 60 * end - sinceEvening;
    if (state === status && left > 0) return `${title} ${DateUtil.formatUsedTime(left)}`;
  }
  return undefined;
}
