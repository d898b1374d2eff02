/*
 * Empties a mode's formation, then seats the pets that the rules offer, strongest first, until the
 * limit is reached.
 */
import { TableUtil } from '@/core/utils/TableUtil';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { BuzhenType } from './BuzhenType';
import { BuzhenVo } from './BuzhenVo';
import { chooseType } from './chooseType';
import type { SeatRules } from './rules/SeatRules';
import { strongestFirst } from './strongestFirst';

/** Seats the strongest pets that the rules let into the current team, after emptying it. */
export function fillTeam(type: BuzhenType, rules: SeatRules): void {
  const vo = BuzhenVo.gInst();
  const team = vo.getCurTeamID();
  vo.clearBuzhenDataByBuzhenType(type);
  const pets = TableUtil.sortByMap([...rules.pets()], strongestFirst(rules.fillsByLevel));
  const isFree = (pet: YiShouVo) => {
    return vo.isChoose(pet.id, team)[0] === chooseType.noshengzhen && !vo.hasSameName(type, pet);
  };
  // A pet that one pass turns down gets another chance in the next.
  for (const takes of rules.fillPasses()) {
    for (const pet of pets) {
      if (vo.isChooseMax(rules.limit())) return;
      // isFree comes first because a pass may count whom it accepts, as in starCampaign; a pet
      // that can't be seated mustn't use up that count.
      if (isFree(pet) && takes(pet)) vo.addChoose(pet.id, pet, team);
    }
  }
}
