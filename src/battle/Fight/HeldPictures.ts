import { loadPictures, picturesNamed } from '@/layer/pictures/layoutPictures';
import type { Picture } from '@/layer/pictures/Picture';
import type { SkeletonData } from '@/layer/skeleton/SkeletonData';

/** Keeps the pictures of figures at hand, also while none of them is seen. */
export class HeldPictures {
  #held: ReadonlySet<Picture> = new Set();

  /** Takes the place of what was held before. */
  async hold(figures: readonly SkeletonData[]): Promise<void> {
    const bones = figures.flatMap((figure) => figure.bones);
    const pictures = picturesNamed(bones.flatMap(({ picture }) => picture?.sprite ?? []));
    for (const picture of pictures) picture.addRef();
    this.release();
    this.#held = pictures;
    await new Promise<void>((done) => loadPictures(pictures, done));
  }

  release(): void {
    for (const picture of this.#held) picture.decRef();
    this.#held = new Set();
  }
}
