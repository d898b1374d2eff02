import type { Box } from '../pictures/drawPicture';
import type { Picture } from '../pictures/Picture';
import type { Cut } from './fonts';

/** A letter and where its base line starts. */
export interface PlacedLetter {
  readonly text: string;
  readonly cut: Cut;
  readonly size: number;
  readonly color: number;
  readonly x: number;
  readonly y: number;
}

export interface Stroke extends Box {
  readonly color: number;
}

export interface PlacedPicture extends Box {
  readonly picture: Picture;
  readonly greyed: boolean;
}

/** All that there is to see of a text. */
export interface Ink {
  readonly letters: readonly PlacedLetter[];
  readonly strokes: readonly Stroke[];
  readonly pictures: readonly PlacedPicture[];
  /** Lies behind all letters, so that none covers another. */
  readonly rim: { readonly color: number; readonly width: number } | null;
}
