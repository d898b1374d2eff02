import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { BuzhenType } from '../BuzhenType';
import { BuzhenVo } from '../BuzhenVo';
import type { FillPass, SeatRules } from './SeatRules';

type Condition = Row<'zlsx_222'>;

/** Kinds of conditions: so many pets of a camp or of a class. */
enum Kind {
  CampAtLeast = 3,
  ClassAtLeast = 5,
  CampAtMost = 6,
  ClassAtMost = 7,
}

const LOWER_LIMITS = [Kind.CampAtLeast, Kind.ClassAtLeast];
const UPPER_LIMITS = [Kind.CampAtMost, Kind.ClassAtMost];
const OF_CAMPS = [Kind.CampAtLeast, Kind.CampAtMost];

/** First who is asked for, then whoever the limits leave room for. Either pass counts for all its conditions. */
export const starCampaign: Partial<SeatRules> = {
  fillPasses: () => [takeWanted(conditions(LOWER_LIMITS)), takeAllowed(conditions(UPPER_LIMITS))],
};

/** Of the stage that is to be fought. */
function conditions(kinds: readonly Kind[]): Condition[] {
  const stage = BuzhenVo.gInst().getMapConfigByBuzhenType(BuzhenType.zhuoluzhizhan)?.key ?? 0;
  const ids = Config.zlzzgk_222[stage]?.sxtj ?? [];
  return ids.flatMap((id) => Config.zlsx_222[id] ?? []).filter(({ tjlx }) => kinds.includes(tjlx));
}

function concerns({ tjlx, cs: [target] }: Condition, { cfg }: YiShouVo): boolean {
  return target === (OF_CAMPS.includes(tjlx) ? cfg?.zhenying : cfg?.zhiye);
}

function takeWanted(wanted: readonly Condition[]): FillPass {
  let taken = 0;
  return (pet) => {
    const before = taken;
    for (const condition of wanted) {
      if (taken >= condition.cs[1]) break;
      if (concerns(condition, pet)) taken++;
    }
    return taken > before;
  };
}

function takeAllowed(limits: readonly Condition[]): FillPass {
  let met = 0;
  return (pet) => {
    const limit = limits.find((condition) => concerns(condition, pet));
    return !limit || met++ < limit.cs[1];
  };
}
