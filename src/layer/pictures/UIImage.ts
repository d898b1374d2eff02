/*
 * Shows a sprite found by name alone and holds one reference to it while it is shown.
 */
import type { Picture } from './Picture';
import { Pictures } from './Pictures';
import { UIPicture } from './UIPicture';

export interface ImageOptions {
  sprite: string;
  /** Multiplies the picture's colours. */
  tint?: string;
}

/** A sprite of the toolkit, stretched to its box. */
export class UIImage extends UIPicture {
  #sprite = '';

  get sprite(): string {
    return this.#sprite;
  }
  set sprite(name: string) {
    this.#sprite = name;
    this.picture = Pictures.gInst().find(name);
  }

  override _setUp({ sprite, tint }: ImageOptions): void {
    this.sprite = sprite;
    // The picture's size is known before it loads, so the box can take it at once.
    if (this.picture) this.setSize(this.picture.width, this.picture.height);
    if (tint) this.color = tint;
  }

  override dispose(): void {
    this.picture = null;
    super.dispose();
  }

  /**
   * Taking the new picture first keeps an atlas that both share from becoming unheld in between.
   */
  protected override _pictureChanged(former: Picture | null): void {
    this.picture?.addRef();
    former?.decRef();
  }
}
