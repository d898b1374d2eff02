import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import { commonRules } from './commonRules';
import type { SeatRules } from './SeatRules';

const road = () => findInstance('XiXingZhiLuVo');

/** The team is as large as the stage allows, and always the strongest. */
export const westwardRoad: Partial<SeatRules> = {
  limit: () => road()?.xixingZhiluBuzhenLimitNum() ?? commonRules.limit(),
  fillsByLevel: false,
  fillsAlways: true,
  markedSeats: () => Config.xxzl_216[road()?.getChallengeGuankaId() ?? 0]?.sxzw ?? [],
};
