import type { Picture } from '@/layer/pictures/Picture';
import type { BattleFigures } from './battleAssets';
import { fetchPictures, picturesOf } from './figurePictures';

/** Keeps the pictures of figures at hand, also while none of them is seen. */
export class HeldPictures {
  #held: ReadonlySet<Picture> = new Set();

  /** Takes the place of what was held before. Ends when the fighters can be seen: they don't strike at once. */
  async hold({ fighters, effects }: BattleFigures): Promise<void> {
    const pictures = picturesOf([...fighters, ...effects]);
    for (const picture of pictures) picture.addRef();
    this.release();
    this.#held = pictures;
    const seen = fetchPictures(picturesOf(fighters));
    void fetchPictures(pictures);
    await seen;
  }

  release(): void {
    for (const picture of this.#held) picture.decRef();
    this.#held = new Set();
  }
}
