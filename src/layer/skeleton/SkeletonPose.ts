/*
 * Computes the state of a figure's bones from the tracks at play. Bones are made and updated
 * parents first, yet kept at their places in the data's list, so that one index fits bones,
 * parents and motions alike.
 */
import { BonePose } from './BonePose';
import type { SkeletonData } from './SkeletonData';
import type { Track } from './Track';

/** All bones of a figure at one moment. */
export class SkeletonPose {
  readonly bones: readonly BonePose[];

  constructor(private readonly data: SkeletonData) {
    const bones: BonePose[] = [];
    for (const index of data.fromRoot) {
      const bone = data.bones[index];
      if (bone) bones[index] = new BonePose(bone, bones[data.parents[index] ?? -1] ?? null);
    }
    this.bones = bones;
  }

  take(tracks: readonly (Track | null)[]): void {
    const playing = tracks.flatMap((track) =>
      track?.animation ? [{ motions: this.data.motionsOf(track.animation), position: track.position }] : [],
    );
    for (const index of this.data.fromRoot) {
      const bone = this.bones[index];
      if (!bone) continue;
      // Starting from rest keeps motions from piling up over draws; later tracks are applied on
      // top of earlier ones.
      bone.rest();
      for (const { motions, position } of playing) motions[index]?.apply(bone, position);
      bone.place();
    }
  }

  /** How much is seen of the figure as a whole. */
  get opacity(): number {
    return this.bones.find(({ isWhole }) => isWhole)?.opacity ?? 1;
  }
}
