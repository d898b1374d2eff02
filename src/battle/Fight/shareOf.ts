import type { Row } from '@/tables/Config';
import { EFrameType } from './FightConst';

type Split = Pick<Row<'skill_001'>, 'frame_type' | 'frame_count' | 'frame_param'>;

/** How much of an amount one hit of a skill brings; the last one brings what is left. */
export function shareOf(amount: number, hit: number, split: Split): number {
  const count = split.frame_count;
  const whole = Math.abs(amount);
  const each = Math.floor(earlierShare(whole, split));
  const share = hit === count ? whole - (count - 1) * each : each;
  return split.frame_type ? Math.sign(amount) * share : 0;
}

function earlierShare(whole: number, { frame_type, frame_count, frame_param }: Split): number {
  if (frame_type !== EFrameType.maxLast) return whole / frame_count;
  return frame_count > 1 ? (whole * (1 - frame_param / 100)) / (frame_count - 1) : 0;
}
