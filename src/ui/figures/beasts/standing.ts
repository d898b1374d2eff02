import type { Pair } from '@/layer/layout/layout';
import { within } from '@/layer/within';
import type { BoneValues } from '../poseAt';
import type { BodyPose } from './channels';
import type { Rig, RigPart } from './Rig';

const DEGREE = Math.PI / 180;
/** Raised this far, a foot doesn't carry. */
const RAISED = -16;
/** The length of a leg for which steps are given. */
const LEG = 118;
/** A leg that doesn't stand swings with its steps. */
const SWING = -0.4;
/** What a leg drawn upright may stretch to, and one drawn aslant, which changes as a whole. */
const UPRIGHT = [0.72, 1.18] as const;
const ASLANT = [0.8, 1.18] as const;
/** Under a lying body legs slip away rather than become shorter than this. */
const FOLDED = 0.88;

interface Trunk {
  readonly joint: Pair;
  /** The joint's place now, and the trunk's turn. */
  readonly place: Pair;
  readonly angle: number;
  readonly lies: boolean;
  /** From 0 to 1: raised feet come to the ground too. */
  readonly down: number;
}

/** Lets feet stay where the steps set them, whatever the trunk does: the legs turn and stretch. */
export function standing(
  { trunk, legs, ...others }: Readonly<Record<string, BodyPose>>,
  rig: Rig,
): Record<string, BoneValues> {
  const { fall = 0, ...rest } = trunk ?? {};
  const lowered = { ...rest, y: (rest.y ?? 0) - fall * (rig.belly ?? 0) };
  const joint = rig.parts.find(({ bone }) => bone === 'trunk')?.at ?? [0, 0];
  const body: Trunk = {
    joint,
    place: [joint[0] + (lowered.x ?? 0), joint[1] + lowered.y],
    angle: (lowered.rotation ?? 0) * DEGREE,
    lies: fall > 0,
    down: Math.max(legs?.down ?? 0, Math.min(1, fall * 2)),
  };
  const pose: Record<string, BoneValues> = { ...others, trunk: lowered };
  for (const part of rig.parts) {
    const { step = 0, lift = 0, ...own } = others[part.bone] ?? {};
    const free = (own.rotation ?? 0) + step * SWING;
    const isLeg = part.foot && part.parent === 'trunk' && !rig.arms?.includes(part.bone);
    const firmness = firmnessOf(part, body) * (1 - (legs?.hang ?? 0));
    if (isLeg) pose[part.bone] = { ...own, ...planted(part, body, [step, lift], firmness, free) };
    else if (part.bone in others) pose[part.bone] = { ...own, rotation: free };
  }
  return pose;
}

/** From 0 to 1: how much of a leg's place its foot decides. */
function firmnessOf({ foot }: RigPart, { down }: Trunk): number {
  return foot && foot[1] < RAISED ? down : 1;
}

function planted(part: RigPart, trunk: Trunk, step: Pair, firmness: number, free: number): BoneValues {
  const [footX, footY] = part.foot ?? part.at;
  const reach: Pair = [footX - part.at[0], footY - part.at[1]];
  const way = turned(wayTo(part, reach, trunk, step), -trunk.angle);
  const isAslant = Math.abs(reach[0]) > 0.45 * Math.abs(reach[1]);
  const stretch = isAslant
    ? within(Math.hypot(...way) / Math.hypot(...reach), ASLANT)
    : within(Math.sqrt(Math.max(1, way[0] ** 2 + way[1] ** 2 - reach[0] ** 2)) / Math.abs(reach[1]), UPRIGHT);
  const width = isAslant ? stretch : 1;
  const turn = Math.atan2(way[1], way[0]) - Math.atan2(reach[1] * stretch, reach[0] * width);
  return {
    rotation: (Math.atan2(Math.sin(turn), Math.cos(turn)) / DEGREE) * firmness + free * (1 - firmness),
    scaleX: 1 + (width - 1) * firmness,
    scaleY: 1 + (stretch - 1) * firmness,
  };
}

/** From the hip, where the trunk has brought it, to the foot's place on the ground. */
function wayTo({ at, foot = at }: RigPart, reach: Pair, trunk: Trunk, [step, lift]: Pair): Pair {
  const stride = Math.min(1, Math.hypot(...reach) / LEG);
  const isRaised = foot[1] < RAISED;
  const goalX = (isRaised ? at[0] + 0.3 * reach[0] : foot[0]) + step * stride;
  const goalY = (foot[1] < 0 ? foot[1] * (1 - trunk.down) : foot[1]) - lift * stride;
  const [hipX, hipY] = turned([at[0] - trunk.joint[0], at[1] - trunk.joint[1]], trunk.angle);
  const way: Pair = [goalX - trunk.place[0] - hipX, goalY - trunk.place[1] - hipY];
  const least = FOLDED * Math.hypot(...reach);
  if (!trunk.lies || Math.hypot(...way) >= least) return way;
  const aside = Math.sqrt(Math.max(0, least ** 2 - way[1] ** 2));
  return [at[0] > trunk.joint[0] ? aside : -aside, way[1]];
}

function turned([x, y]: Pair, angle: number): Pair {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return [x * cos - y * sin, x * sin + y * cos];
}
