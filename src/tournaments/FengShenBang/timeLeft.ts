import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import type { UILabel } from '@/layer/widgets/UILabel';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** What the tournament's clock counts, and how long still; nothing before it is known. */
export function timeLeft(): readonly [caption: string, left: string] | undefined {
  const store = FengShenBangCtrl.gInst();
  if (!store.data31102) return undefined;
  const { nextTime, nextTimeEnd } = store.data31102;
  const { serverTime } = ServerTime.gInst();
  if (store.isOpen()) return ['比赛进行中', DateUtil.formatUsedTime2(nextTimeEnd - serverTime)];
  return ['开赛倒计时', DateUtil.formatUsedTime1(nextTime - serverTime)];
}

/** Shows it in a label, which stays away as long as nothing is known. */
export function showTimeLeft(label: UILabel, colon = ':'): void {
  const line = timeLeft();
  label.visible = line !== undefined;
  if (line) label.title = line.join(colon);
}
