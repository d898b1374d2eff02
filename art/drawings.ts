/** A vector, shadow included: "items/jade" is `art/items/jade.svg`, and "pop" the toolkit's `art/toolkit/pop.svg`. */
export interface SpriteDrawing {
  readonly sprite: string;
  /** The length of its longer side, if not as it was drawn. */
  readonly size?: number;
}

/** A silhouette of the free set. All of them get the same bevel. */
export interface IconDrawing {
  readonly icon: string;
  /** In design pixels; outline and shadow come on top. */
  readonly size: number;
  readonly color: string;
}

/** Drawings on top of each other, the lowest first, all with the same middle. */
export interface Stack {
  readonly layers: readonly Drawing[];
}

/** A detail of a larger picture, in a square with bevelled corners. */
export interface CloseUp {
  readonly side: number;
  readonly pieces: readonly {
    readonly drawing: Drawing;
    readonly at: readonly [x: number, y: number];
    /** It fills the square, alone or with others. */
    readonly isWanted: boolean;
  }[];
}

interface Piece {
  readonly drawing: Drawing;
  readonly at: readonly [x: number, y: number];
  /** Only what lies within this path is seen. */
  readonly within?: string;
}

/** Pieces at their places, as large as the box allows, on its lower edge. */
export interface Whole {
  readonly box: readonly [width: number, height: number];
  readonly parts: readonly Piece[];
}

/** A part of a larger scene, with its pieces at their places: what reaches over its edges is cut off. */
export interface Cutting {
  readonly cut: readonly [width: number, height: number];
  readonly parts: Whole['parts'];
  /** How large the pieces are drawn, if not as they are. */
  readonly scale?: number;
}

export type Drawing = SpriteDrawing | IconDrawing | Stack | CloseUp | Whole | Cutting;

/**
 * What a feature gives as the default export of its `Feature.pictures.ts`: by bundle and path, as the game asks
 * for them. Under the bundle "" stand further names for layouts.
 */
export type PictureTable = Readonly<Record<string, Readonly<Record<string, Drawing>>>>;

/** As large as items are drawn. */
const THING_SIZE = 96;

export function sprite(name: string): SpriteDrawing {
  return { sprite: name };
}

/** Something large as an item in a cell. */
export function thing(name: string): SpriteDrawing {
  return { sprite: name, size: THING_SIZE };
}

/** A silhouette for skills, functions and attributes, in the colour that goes with its ground. */
export function glyph(icon: string, options: { size?: number; on?: 'dark' | 'paper' } = {}): IconDrawing {
  const { size = 40, on = 'dark' } = options;
  return { icon, size, color: on === 'dark' ? '#fff6d6' : '#7cc7a8' };
}

export function stack(...layers: Drawing[]): Stack {
  return { layers };
}
