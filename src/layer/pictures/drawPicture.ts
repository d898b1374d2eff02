import { type Container, NineSliceSprite, Sprite, Texture } from 'pixi.js';
import type { Picture } from './Picture';

export interface Box {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export type PictureSprite = Sprite | NineSliceSprite;

/** The sprite that draws this kind of picture: the one given if it can, else a new one in its place. */
export function spriteFor(picture: Picture, old: PictureSprite | null, parent: Container): PictureSprite {
  const sliced = picture.slice !== null;
  if (old && sliced === old instanceof NineSliceSprite) return old;
  old?.destroy();
  const sprite = sliced ? new NineSliceSprite({ texture: Texture.EMPTY }) : new Sprite();
  return parent.addChildAt(sprite, 0);
}

/** Fills the box with the picture and lays its shadow around. */
export function drawInto(box: Box, sprite: PictureSprite, picture: Picture, texture: Texture): void {
  sprite.texture = texture;
  const [left, top, right, bottom] = picture.margin;
  if (sprite instanceof NineSliceSprite) {
    [sprite.leftWidth, sprite.topHeight, sprite.rightWidth, sprite.bottomHeight] =
      picture.slice ?? picture.margin;
    sprite.position.set(box.x - left, box.y - top);
    sprite.setSize(box.width + left + right, box.height + top + bottom);
    return;
  }
  const scaleX = box.width / picture.width;
  const scaleY = box.height / picture.height;
  sprite.position.set(box.x - left * scaleX, box.y - top * scaleY);
  sprite.scale.set(scaleX, scaleY);
}
