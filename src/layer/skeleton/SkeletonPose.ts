import { Matrix } from 'pixi.js';
import { poseOf } from './poseOf';
import type { Bone, SkeletonData } from './SkeletonData';
import type { Track } from './Track';

/** Where a bone is drawn, counted from the feet of the figure, and how. */
export interface BonePlace {
  readonly matrix: Matrix;
  alpha: number;
  redness: number;
}

const DEGREE = Math.PI / 180;

/** The places of all bones at one moment. */
export class SkeletonPose {
  readonly places: readonly BonePlace[];

  constructor(private readonly data: SkeletonData) {
    this.places = data.bones.map(() => ({ matrix: new Matrix(), alpha: 1, redness: 0 }));
  }

  take(tracks: readonly (Track | null)[]): void {
    for (const index of this.data.fromRoot) {
      const bone = this.data.bones[index];
      const place = this.places[index];
      if (bone && place) this.#put(place, bone, this.data.parents[index] ?? -1, tracks);
    }
  }

  #put(place: BonePlace, bone: Bone, above: number, tracks: readonly (Track | null)[]): void {
    const pose = poseOf(bone, tracks);
    const [fromX, fromY] = this.data.bones[above]?.at ?? [0, 0];
    const [scaleX, scaleY] = bone.scale ?? [1, 1];
    place.matrix
      .identity()
      .scale(scaleX * pose.scaleX, scaleY * pose.scaleY)
      .rotate(((bone.rotation ?? 0) + pose.rotation) * DEGREE)
      .translate(bone.at[0] - fromX + pose.x, bone.at[1] - fromY + pose.y);
    const parent = this.places[above];
    if (parent) place.matrix.prepend(parent.matrix);
    const alpha = Math.min(1, Math.max(0, (bone.alpha ?? 1) + pose.alpha));
    place.alpha = alpha * (parent?.alpha ?? 1);
    place.redness = Math.max(pose.redness, parent?.redness ?? 0);
  }
}
