import type { PlacedLetter, PlacedPicture, Stroke } from '@/layer/text/Ink';

/** A tappable part of a row, from its lower left corner. */
export interface LinkArea {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly param: string;
}

/** What some rows of a rich text show, from the page's top left corner, y down. */
export class RichPage {
  readonly letters: PlacedLetter[] = [];
  readonly strokes: Stroke[] = [];
  readonly pictures: PlacedPicture[] = [];
  readonly links: LinkArea[] = [];
  /** Middles of the places that are kept free. */
  readonly placeholders: { readonly x: number; readonly y: number }[] = [];

  get isEmpty(): boolean {
    return [this.letters, this.strokes, this.pictures, this.placeholders].every((parts) => !parts.length);
  }
}
