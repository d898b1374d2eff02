import { Random } from '@/layer/Random';
import type { ChapterMap } from './chapterMaps';
import { PROPS, type Prop } from './props';
import type { Point } from './TileMap';

/** A thing at the place of its upper left corner. */
export interface Placed extends Point {
  readonly prop: Prop;
}

/** One thing stands in each. */
const LOT = { width: 330, height: 290 };

/** Spreads things over a map, the farthest first, where there is room. They come out the same every time. */
export function scatter(
  { props, seed }: Omit<ChapterMap, 'ground'>,
  { width, height }: { readonly width: number; readonly height: number },
  hasRoom: (placed: Placed) => boolean,
): Placed[] {
  const random = new Random();
  random.seed(seed);
  const placed: Placed[] = [];
  for (let y = 0, line = 0; y < height - LOT.height / 2; y += LOT.height, line++) {
    // Every second line is shifted, or they would stand in columns.
    for (let x = -(line % 2) * (LOT.width / 2); x < width - LOT.width / 2; x += LOT.width) {
      const prop = props[Math.floor(random.next() * props.length)] as Prop;
      placed.push({
        prop,
        x: Math.round(x + random.next() * (LOT.width - PROPS[prop][0])),
        y: Math.round(y + random.next() * (LOT.height - PROPS[prop][1])),
      });
    }
  }
  return placed.filter(hasRoom).sort((a, b) => a.y + PROPS[a.prop][1] - b.y - PROPS[b.prop][1]);
}
