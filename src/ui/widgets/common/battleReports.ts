import type { GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import { findClass } from '@/layer/classes';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { PositionStruct } from '@/protocol/structs';

type PetStruct = Pick<PositionStruct, 'general' | 'generalOnlyKey' | 'feature'>;

const OWN_CAMP = 1;
const DAMAGE = 1;

/** Whether the player's side has won; nothing without a report. */
export function getWinInfo(report: Pick<SC_690, 'battleResultStruct'> | null | undefined) {
  return report?.battleResultStruct.some(({ camp, isWin }) => camp === OWN_CAMP && isWin === 1);
}

/** The unit of a side that did most damage, or else its first. */
export function getMVPInfoBySelf(
  report: Pick<SC_690, 'battleCountStruct'>,
  camp = OWN_CAMP,
): GeneralCountStruct | undefined {
  const units = report.battleCountStruct.find((side) => side.camp === camp)?.generalCountStruct ?? [];
  let best: GeneralCountStruct | undefined;
  for (const unit of units) {
    if (unit.gid && damageOf(unit) > (best ? damageOf(best) : -1)) best = unit;
  }
  return best ?? units[0];
}

/** −1 for a unit that did not count any. */
function damageOf({ countStruct }: GeneralCountStruct): number {
  const damage = countStruct.find(({ countType }) => countType === DAMAGE);
  return damage ? Math.abs(damage.countValue) : -1;
}

/** A pet as a report names it. */
export function yishouVoByStruct(struct: PetStruct): YiShouVo {
  const Pet = findClass('YiShouVo') as typeof YiShouVo;
  const pet = Pet.create(Number(struct.general));
  pet.id = Number(struct.generalOnlyKey);
  pet.parseNpcFeatureStruct(struct.feature);
  return pet;
}
