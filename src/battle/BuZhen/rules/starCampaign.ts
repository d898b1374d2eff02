import { Config } from '@/tables/Config';
import { BuzhenType } from '../BuzhenType';
import { BuzhenVo } from '../BuzhenVo';
import type { FillPass, SeatRules } from './SeatRules';
import { concerns, LOWER_LIMITS, type StarCondition, UPPER_LIMITS } from './starConditions';

/** First who is asked for, then whoever the limits leave room for. Either pass counts for all its conditions. */
export const starCampaign: Partial<SeatRules> = {
  fillPasses: () => [takeWanted(conditions(LOWER_LIMITS)), takeAllowed(conditions(UPPER_LIMITS))],
};

/** Of the stage that is to be fought. */
function conditions(kinds: readonly number[]): StarCondition[] {
  const stage = BuzhenVo.gInst().getMapConfigByBuzhenType(BuzhenType.zhuoluzhizhan)?.key ?? 0;
  const ids = Config.zlzzgk_222[stage]?.sxtj ?? [];
  return ids.flatMap((id) => Config.zlsx_222[id] ?? []).filter(({ tjlx }) => kinds.includes(tjlx));
}

function takeWanted(wanted: readonly StarCondition[]): FillPass {
  let taken = 0;
  return (pet) => {
    const before = taken;
    for (const condition of wanted) {
      if (taken >= condition.cs[1]) break;
      if (concerns(condition, pet.cfg)) taken++;
    }
    return taken > before;
  };
}

function takeAllowed(limits: readonly StarCondition[]): FillPass {
  let met = 0;
  return (pet) => {
    const limit = limits.find((condition) => concerns(condition, pet.cfg));
    return !limit || met++ < limit.cs[1];
  };
}
