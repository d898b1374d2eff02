import type { Bone, BonePose, Pose } from './SkeletonData';
import type { Track } from './Track';

export const REST: Readonly<Required<BonePose>> = {
  x: 0,
  y: 0,
  rotation: 0,
  scaleX: 1,
  scaleY: 1,
  alpha: 0,
  redness: 0,
};
const VALUES = Object.keys(REST) as (keyof BonePose)[];

/** What the tracks make of a bone now. Where several move it, the last of them decides. */
export function poseOf(bone: Bone, tracks: readonly (Track | null)[]): Required<BonePose> {
  const pose = { ...REST };
  for (const track of tracks) {
    const around = track && posesAround(bone.name, track);
    if (!around) continue;
    for (const value of VALUES) {
      const [before, from, to, after] = around.poses.map((one) => one?.[value] ?? pose[value]);
      pose[value] = smooth(before ?? 0, from ?? 0, to ?? 0, after ?? 0, around.share);
    }
  }
  return pose;
}

/** The two poses that the bone is between, with one more on either side, and how far it has come. */
function posesAround(bone: string, { animation, position, loop }: Track) {
  const poses = animation?.poses ?? [];
  if (!animation || !poses.some((pose) => pose[bone])) return null;
  const last = poses.length - 1;
  const at = (position / animation.seconds) * (loop ? poses.length : last);
  const first = Math.floor(at);
  const pick = (index: number): Pose | undefined =>
    poses[loop ? (index + poses.length) % poses.length : Math.min(last, Math.max(0, index))];
  return {
    share: at - first,
    poses: [first - 1, first, first + 1, first + 2].map((index) => pick(index)?.[bone]),
  };
}

/** A curve from the second value to the third that passes all four without a corner. */
function smooth(before: number, from: number, to: number, after: number, share: number): number {
  const leave = (to - before) / 2;
  const arrive = (after - from) / 2;
  const way = from - to;
  return (
    from + share * (leave + share * (-3 * way - 2 * leave - arrive + share * (2 * way + leave + arrive)))
  );
}
