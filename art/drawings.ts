/** A vector, shadow included: "items/jade" is `art/items/jade.svg`, and "pop" the toolkit's `art/toolkit/pop.svg`. */
export interface SpriteDrawing {
  readonly sprite: string;
}

/** An icon of a free set. All of them get the same bevel. */
export interface IconDrawing {
  readonly set: 'fluent-emoji' | 'game-icons';
  readonly icon: string;
  /** In design pixels; outline and shadow come on top. */
  readonly size: number;
  /** Fills a silhouette. */
  readonly color?: string;
  readonly mirrored?: boolean;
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

export type Drawing = SpriteDrawing | IconDrawing | Stack | CloseUp;

/**
 * What a feature gives as the default export of its `Feature.pictures.ts`: by bundle and path, as the game asks
 * for them. Under the bundle "" stand further names for layouts.
 */
export type PictureTable = Readonly<Record<string, Readonly<Record<string, Drawing>>>>;

export function sprite(name: string): SpriteDrawing {
  return { sprite: name };
}

/** A thing, food or an animal in its own colours; as large as a cell shows it, unless said otherwise. */
export function emoji(icon: string, options: { size?: number; mirrored?: boolean } = {}): IconDrawing {
  return { set: 'fluent-emoji', icon, size: 68, ...options };
}

/** A silhouette for skills, functions and attributes, in the colour that goes with its ground. */
export function glyph(icon: string, options: { size?: number; on?: 'dark' | 'paper' } = {}): IconDrawing {
  const { size = 40, on = 'dark' } = options;
  return { set: 'game-icons', icon, size, color: on === 'dark' ? '#fff6d6' : '#7cc7a8' };
}

export function stack(...layers: Drawing[]): Stack {
  return { layers };
}
