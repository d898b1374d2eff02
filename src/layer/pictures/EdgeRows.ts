import { type Container, Sprite, type Texture } from 'pixi.js';
import { tintOf } from '../text/tint';
import type { Box } from './drawPicture';
import type { Picture } from './Picture';

/** More than any phone is taller than its scenery. */
const REACH = 480;
const ROW = 1;

/** Draws the first and the last row of a picture on, above and below it. */
export class EdgeRows {
  readonly #above: Sprite;
  readonly #below: Sprite;

  constructor(parent: Container) {
    this.#above = parent.addChild(new Sprite());
    this.#below = parent.addChild(new Sprite());
  }

  draw(picture: Picture | null, box: Box | null, color: string | number): void {
    for (const sprite of [this.#above, this.#below]) {
      sprite.visible = Boolean(picture?.valid);
      sprite.tint = tintOf(color);
    }
    if (!picture?.valid || !box) return;
    // The outermost rows may be mixed with what lies beside them in the sheet.
    lay(this.#above, rowOf(picture, ROW), box, box.y + ROW - REACH);
    lay(this.#below, rowOf(picture, picture.height - 2 * ROW), box, box.y + box.height - ROW);
  }
}

function rowOf(picture: Picture, y: number): Texture | null {
  return picture.part({ x: 0, y, width: picture.width, height: ROW }).texture;
}

function lay(sprite: Sprite, row: Texture | null, { x, width }: Box, y: number): void {
  if (!row) return;
  sprite.texture = row;
  sprite.position.set(x, y);
  sprite.setSize(width, REACH);
}
