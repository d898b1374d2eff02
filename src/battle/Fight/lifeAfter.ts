/*
 * Goes through a report's frames and gathers pairs of a unit and its remaining life, of which the
 * last for each unit counts.
 */
import type { RoundSkillStruct, SkillStruct, TargetStruct } from './Fight.messages';
import { BuffChange, reportType } from './FightConst';

const HIT = 1;

type Life = readonly [unit: number, left: number];

/** What a fight leaves of the life of each unit that it has changed, also when nobody has watched it to its end. */
export function lifeAfter(rounds: readonly RoundSkillStruct[]): Map<number, number> {
  // A later pair overwrites an earlier one of the same unit, so the order of the frames, and of
  // the parts that `changesIn` joins, matters.
  return new Map(rounds.flatMap(({ skillStruct }) => skillStruct.flatMap(changesIn)));
}

function changesIn({
  reportType: kind,
  releaser,
  skillPart,
  targetStruct,
  buffEffectInfo,
}: SkillStruct): Life[] {
  return [
    ...skillPart.map(({ leftHp }): Life => [releaser, leftHp]),
    ...targetStruct
      .flatMap(({ beiDongPart }) => beiDongPart)
      .map((part): Life => [part.targetId, part.leftHp]),
    ...targetStruct
      .filter((target) => isChanged(kind, target))
      .map((one): Life => [one.beAttack, one.leftHp]),
    ...buffEffectInfo.flatMap(({ type, value2, value4 }): Life[] =>
      type === BuffChange.Life ? [[value4, value2]] : [],
    ),
  ];
}

function isChanged(kind: reportType, { dodge, damage }: TargetStruct): boolean {
  if (kind === reportType.skill) return dodge === HIT;
  // An anger frame without damage is left out, or its `leftHp` would pass for the unit's life; a
  // `curHp` frame counts even when its damage is 0.
  return damage !== 0 || kind === reportType.curHp;
}
