import type { Picture } from '../pictures/Picture';
import type { Cut } from './fonts';

/** What the letters of a run have in common. */
export interface LetterLook {
  /** Null for fonts made of pictures. */
  readonly cut: Cut | null;
  readonly size: number;
  readonly color: number;
  /** The colour of the line under it. */
  readonly underline?: number;
  readonly link?: string;
  readonly together?: number;
}

export interface InlineBox {
  readonly picture: Picture;
  readonly height: number;
  readonly offset: number;
}

/** A letter, or a picture among letters, with the room that it takes. */
export interface Letter {
  readonly text: string;
  readonly width: number;
  readonly look: LetterLook;
  readonly inline?: InlineBox;
}
