/*
 * Shows one picture in a sprite within the object's node and puts off loading it until the object
 * is seen. A new picture is drawn at once if its texture is there; otherwise a render callback
 * waits until the container is shown, asks for the load and draws again when it ends. Changes of
 * size and greying go through the same drawing.
 */
import { tintOf } from '../text/tint';
import { isShown } from '../tree/isShown';
import { UIObject } from '../tree/UIObject';
import { type Box, drawInto, type PictureSprite, spriteFor } from './drawPicture';
import { loadAtLast } from './loadAtLast';
import type { Picture } from './Picture';

/** An object that shows a picture. */
export abstract class UIPicture extends UIObject {
  #picture: Picture | null = null;
  #sprite: PictureSprite | null = null;
  #color: string | number = 0xffffff;

  get picture(): Picture | null {
    return this.#picture;
  }
  set picture(value: Picture | null) {
    if (this.disposed || value === this.#picture) return;
    const former = this.#picture;
    this.#picture = value;
    this._pictureChanged(former);
    this._draw();
    this.#awaitLook();
  }

  /** Multiplies the picture's own colours. */
  get color(): string | number {
    return this.#color;
  }
  set color(value: string | number) {
    this.#color = value;
    if (this.#sprite && !this.disposed) this.#sprite.tint = tintOf(value);
  }

  /** Where in this object the picture lies, its shadow apart. */
  protected _box(_picture: Picture): Box {
    return { x: 0, y: 0, width: this.width, height: this.height };
  }

  protected _pictureChanged(_former: Picture | null): void {}

  protected override _sizeChanged(): void {
    this._draw();
  }

  protected override _greyedChanged(): void {
    this._draw();
  }

  /** What nobody sees yet isn't fetched. */
  #awaitLook(): void {
    const { container } = this.node;
    const picture = this.#picture;
    // Drops the former picture's callback, which could otherwise still ask for a picture that was
    // replaced.
    container.onRender = null;
    if (!picture || picture.valid) return;
    let isAsked = false;
    // Stays afterwards: one that left during a frame would cost its neighbour his turn.
    container.onRender = () => {
      if (isAsked || !isShown(container)) return;
      isAsked = true;
      // Compares with the picture captured above, so a load that ends after a change or a disposal
      // neither draws nor is tried again.
      const isWanted = () => !this.disposed && picture === this.#picture;
      loadAtLast(picture, isWanted, () => {
        if (isWanted()) this._draw();
      });
    };
  }

  protected _draw(): void {
    if (this.disposed) return;
    const picture = this.#picture;
    const texture = this.greyed ? picture?.greyedTexture : picture?.texture;
    if (picture && texture) {
      this.#sprite = spriteFor(picture, this.#sprite, this.node.container);
      this.#sprite.tint = tintOf(this.#color);
      drawInto(this._box(picture), this.#sprite, picture, texture);
    }
    // While a new picture has no texture yet, the sprite is hidden, or it would go on showing the
    // former one.
    if (this.#sprite) this.#sprite.visible = Boolean(texture);
  }
}
