/*
 * Turns a skill's attack type into a point on the field, shifts it by the skill's offset, and
 * reckons the time of a dash between two points.
 */
import { EFightAtkType } from '@/core/enums/EntityConst';
import { LoginParams } from '@/core/start/LoginParams';
import type { Row } from '@/tables/Config';
import { PosData } from '@/ui/widgets/frames/PosData';
import { EntityMgr } from './EntityMgr';
import type { FightField } from './FightField';
import type { FightRole } from './FightRole';

/** Pixels that a dash covers in a frame. */
const ROUND_FRAME_PIXEL = 50;
const FRONT_SEATS = 3;

type Aim = (field: FightField, target: FightRole) => PosData;

const AIMS: Readonly<Record<number, Aim>> = {
  [EFightAtkType.middle]: ({ places }) => places.middle,
  [EFightAtkType.single]: (_, { x, y }) => new PosData(x, y),
  // Keeps the target's x and takes the y of its row: seats up to 3, or a unit without `pro`, give
  // `places.middle.y`, higher seats give `places.backRow`.
  [EFightAtkType.horizontal]: ({ places }, { x, pro }) =>
    new PosData(x, (pro?.site ?? 0) > FRONT_SEATS ? places.backRow : places.middle.y),
  [EFightAtkType.vertical]: ({ places }, { isSelf, y }) =>
    new PosData(isSelf ? places.ownFront : places.enemyFront, y),
};

/** Where an attacker strikes from; nothing when it stays in its place. */
export function strikePlace(
  { act_type, act_offset }: Pick<Row<'skill_001'>, 'act_type' | 'act_offset'>,
  attacker: FightRole,
  target: FightRole | undefined,
): PosData | undefined {
  const { field } = EntityMgr.gInst();
  const before = (place: PosData) =>
    new PosData(place.x + (attacker.isSelf ? -act_offset : act_offset), place.y);
  if (act_type === EFightAtkType.self) return act_offset ? before(attacker) : undefined;
  const aim = AIMS[act_type];
  // The aim at the middle is the one that doesn't read the target, so it alone may do without one;
  // this check is what lets the cast below hold.
  if (!field || !aim || (!target && act_type !== EFightAtkType.middle)) return undefined;
  return before(aim(field, target as FightRole));
}

/** In whole milliseconds. */
export function dashSeconds(from: PosData, to: PosData): number {
  const { frameTime, globalSpeed } = LoginParams.gInst();
  const frames = Math.hypot(to.x - from.x, to.y - from.y) / ROUND_FRAME_PIXEL;
  // Rounds up: 500 pixels are 10 frames, and with a `frameTime` of 1/30 and a speed of 1 they take
  // 333.3 ms, which gives 0.334.
  return Math.ceil((frames * frameTime * 1000) / globalSpeed) / 1000;
}
