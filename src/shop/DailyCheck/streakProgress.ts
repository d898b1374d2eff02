import type { Row } from '@/tables/Config';

/** Where the bar shows between the rewards that stand on it. */
const SEGMENTS = [
  [0, 25],
  [40, 62],
  [76, 98],
] as const;
const FULL = 100;

/** How far the days in a row fill the bar, in hundredths; it jumps across each reward that is reached. */
export function streakProgress(rewards: readonly Row<'mrqdjl_114'>[], days: number): number {
  const next = rewards.findIndex(({ ljts }) => ljts > days);
  const [reward, segment] = [rewards[next], SEGMENTS[next]];
  if (!reward || !segment) return FULL;
  const [start, end] = segment;
  const from = rewards[next - 1]?.ljts ?? 0;
  return start + ((days - from) / (reward.ljts - from)) * (end - start);
}
