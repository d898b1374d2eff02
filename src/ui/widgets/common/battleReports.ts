import { findClass } from '@/layer/classes';

interface Count {
  readonly countType: number;
  readonly countValue?: number;
}

interface UnitCounts {
  readonly gid: number;
  readonly countStruct: readonly Count[];
}

/** What is read here of the server's report of a battle. */
interface BattleReport {
  readonly battleResultStruct: readonly { readonly camp: number; readonly isWin: number }[];
  readonly battleCountStruct: readonly {
    readonly camp: number;
    readonly generalCountStruct: readonly UnitCounts[];
  }[];
}

const OWN_CAMP = 1;
const DAMAGE = 1;

/** Whether the player's side has won; nothing without a report. */
export function getWinInfo(report: Pick<BattleReport, 'battleResultStruct'> | null | undefined) {
  return report?.battleResultStruct.some(({ camp, isWin }) => camp === OWN_CAMP && isWin === 1);
}

/** The unit of a side that did most damage, or else its first. */
export function getMVPInfoBySelf(
  report: Pick<BattleReport, 'battleCountStruct'>,
  camp = OWN_CAMP,
): UnitCounts | undefined {
  const units = report.battleCountStruct.find((side) => side.camp === camp)?.generalCountStruct ?? [];
  let best: UnitCounts | undefined;
  for (const unit of units) {
    if (unit.gid && damageOf(unit) > (best ? damageOf(best) : -1)) best = unit;
  }
  return best ?? units[0];
}

/** −1 for a unit that did not count any. */
function damageOf({ countStruct }: UnitCounts): number {
  const damage = countStruct.find(({ countType }) => countType === DAMAGE);
  return damage ? Math.abs(Number(damage.countValue ?? 0)) : -1;
}

interface PetStruct {
  readonly general: number;
  readonly generalOnlyKey: number;
  readonly feature?: unknown;
}

interface Pet {
  id: number;
  parseNpcFeatureStruct(feature: unknown): void;
}

interface PetClass {
  create(baseId: number): Pet;
}

/** A pet as a report names it. */
export function yishouVoByStruct(struct: PetStruct): Pet | undefined {
  const YiShouVo = findClass('YiShouVo') as unknown as PetClass | undefined;
  const pet = YiShouVo?.create(Number(struct.general));
  if (!pet) return undefined;
  pet.id = Number(struct.generalOnlyKey);
  pet.parseNpcFeatureStruct(struct.feature);
  return pet;
}
