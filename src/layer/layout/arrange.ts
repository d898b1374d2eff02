import type { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import type { Pair, Part } from './layout';

/** Children laid one after the other instead of each at a place of its own. */
export interface Arrangement {
  /** Top left corner of the whole. */
  readonly at: Pair;
  /** Between two neighbours; a second number is for the lines of a grid. */
  readonly gap?: number | Pair;
  /** How many stand in a line; all when it isn't said. */
  readonly perLine?: number;
  readonly down?: boolean;
  /** The room to share: neighbours are spread over it, or kept in its middle or at its end. */
  readonly room?: number;
  readonly align?: 'start' | 'middle' | 'end' | 'spread';
}

type Parts = Readonly<Record<string, Part>>;
type Options = Omit<Arrangement, 'down'>;

/** Children beside each other: `children: { ...row({ at: [24, 600], gap: 16 }, { cancelBtn, okBtn }) }`. */
export function row<const P extends Parts>(options: Options, parts: P): P {
  return arranged({ ...options, down: false }, parts);
}

/** Children below each other. */
export function column<const P extends Parts>(options: Options, parts: P): P {
  return arranged({ ...options, down: true }, parts);
}

/**
 * Children that keep their distance from the foot, whatever the height of the phone, while their places count from
 * the top as the design has them: `children: { bg, title, ...foot({ panel, list, okBtn }) }`.
 */
export function foot<const P extends Parts>(parts: P): P {
  return sinking(1, parts);
}

/** Children that stay in the middle between what stands at the top and at the foot. */
export function middle<const P extends Parts>(parts: P): P {
  return sinking(0.5, parts);
}

function sinking<const P extends Parts>(sinks: number, parts: P): P {
  return Object.fromEntries(
    Object.entries(parts).map(([name, part]) => [name, { ...part, sinks }]),
  ) as unknown as P;
}

function arranged<const P extends Parts>(arrangement: Arrangement, parts: P): P {
  return Object.fromEntries(
    Object.entries(parts).map(([name, part]) => [name, { ...part, arranged: arrangement }]),
  ) as unknown as P;
}

/** Lays out the children that stand in rows and columns. */
export function arrangeChildren(component: UIComponent, parts: Parts): void {
  const lines = new Map<Arrangement, UIObject[]>();
  for (const [name, { arranged: arrangement }] of Object.entries(parts)) {
    const child = component.getChild(name);
    if (arrangement && child) lines.set(arrangement, [...(lines.get(arrangement) ?? []), child]);
  }
  for (const [arrangement, children] of lines) arrange(arrangement, children);
}

function arrange(arrangement: Arrangement, children: readonly UIObject[]): void {
  const { at, gap = 0, perLine = children.length, down = false } = arrangement;
  const [along, across] = typeof gap === 'number' ? [gap, gap] : gap;
  let depth = 0;
  for (let first = 0; first < children.length; first += perLine) {
    const line = children.slice(first, first + perLine);
    const lengths = line.map((child) => (down ? child.height : child.width));
    const spare = (arrangement.room ?? 0) - lengths.reduce((sum, length) => sum + length, 0);
    const between = arrangement.align === 'spread' && line.length > 1 ? spare / (line.length - 1) : along;
    let offset = startOf(arrangement, spare - between * (line.length - 1));
    line.forEach((child, index) => {
      const [x, y] = down ? [depth, offset] : [offset, depth];
      child._corner = { x: at[0] + x, y: at[1] + y };
      offset += (lengths[index] ?? 0) + between;
    });
    depth += Math.max(...line.map((child) => (down ? child.width : child.height))) + across;
  }
}

function startOf({ room, align }: Arrangement, spare: number): number {
  if (room === undefined) return 0;
  if (align === 'middle') return spare / 2;
  return align === 'end' ? spare : 0;
}
