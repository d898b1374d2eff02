import { Config } from '@/tables/Config';
import { type Gain, gainsBetween } from '../GrowthRow';
import type { YiShouVo } from '../YiShouVo';

/** What a pet gains between a step and the next one. */
export function gainsOfStep({ cfg }: YiShouVo, step: number): Gain[] {
  const at = (number: number) => Config.ysjie_209[number]?.[`attr${cfg?.zhiye ?? 0}`] ?? [];
  return gainsBetween(at(step), at(step + 1));
}
