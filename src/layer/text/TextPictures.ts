import type { Container } from 'pixi.js';
import { drawInto, type PictureSprite, spriteFor } from '../pictures/drawPicture';
import type { PlacedPicture } from './Ink';

/** The pictures among a text's letters, held as long as they are shown. */
export class TextPictures {
  #shown: readonly PlacedPicture[] = [];
  #sprites: PictureSprite[] = [];

  /** Calls back when a picture has come that could not be shown yet. */
  show(pictures: readonly PlacedPicture[], container: Container, arrived: () => void): void {
    for (const { picture } of pictures) picture.addRef();
    this.clear();
    this.#shown = pictures;
    for (const placed of pictures) {
      const { picture, greyed } = placed;
      const texture = greyed ? picture.greyedTexture : picture.texture;
      if (texture) {
        const sprite = spriteFor(picture, null, container);
        drawInto(placed, sprite, picture, texture);
        this.#sprites.push(sprite);
      } else picture.load((error) => error ?? arrived());
    }
  }

  clear(): void {
    for (const { picture } of this.#shown) picture.decRef();
    for (const sprite of this.#sprites) sprite.destroy();
    this.#shown = [];
    this.#sprites = [];
  }
}
