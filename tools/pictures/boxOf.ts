import type { Drawing, SpriteDrawing } from '@art/drawings';
import { SLICES } from '@art/slices';
import type { PictureEntry } from '@/layer/pictures/pictureIndex';
import { bevelFor } from './bevelFor';
import { readSprite } from './readVector';

/** A picture's size, shadow included, and how it stretches: known without drawing it. */
export type Box = Pick<PictureEntry, 'size' | 'slice' | 'margin'>;

export function boxOf(drawing: Drawing): Box {
  if ('sprite' in drawing) return boxOfSprite(drawing);
  if ('icon' in drawing) return boxOfIcon(drawing.size);
  if ('pieces' in drawing) return { size: [drawing.side, drawing.side] };
  if ('box' in drawing) return { size: drawing.box };
  if ('cut' in drawing) return { size: drawing.cut };
  return boxOfStack(drawing.layers.map(boxOf));
}

function boxOfSprite({ sprite, size }: SpriteDrawing): Box {
  const [width, height] = sizeOfSprite(sprite);
  if (!size) return { size: [width, height], ...(SLICES[sprite] ?? SLICES[sprite.replace(/\/.*/, '')]) };
  const scale = size / Math.max(width, height);
  return { size: [Math.round(width * scale), Math.round(height * scale)] };
}

/** It does not stretch, though a frame in it may: what lies on the frame would tear. */
function boxOfStack(layers: readonly Box[]): Box {
  const { size, margin } = layers.reduce((largest, box) => (box.size[0] > largest.size[0] ? box : largest));
  return { size, margin };
}

/** The middle of what the picture shows, its shadow apart. */
export function middleOf({ size: [width, height], margin = [0, 0, 0, 0] }: Box): [x: number, y: number] {
  const [left, top, right, bottom] = margin;
  return [(width + left - right) / 2, (height + top - bottom) / 2];
}

function boxOfIcon(size: number): Box {
  const { margin } = bevelFor(size);
  const [left, top, right, bottom] = margin;
  return { size: [size + left + right, size + top + bottom], margin };
}

function sizeOfSprite(name: string): [width: number, height: number] {
  const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(readSprite(name)) ?? [];
  return [Number(width), Number(height)];
}
