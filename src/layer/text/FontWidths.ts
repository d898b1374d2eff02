import type { Cut } from './fonts';

/** Room that each letter takes, in thousandths of the font's size. Letters not listed take all of it. */
export type WidthTable = Readonly<Record<string, number>>;

const FULL = 1000;
/** Accents, joiners and the like, and the mark that escaping puts behind a character. */
const WITHOUT_ROOM = /^[\r\p{M}\u200b-\u200f\u2060\ufeff]/u;

/** What the build writes into `fonts/widths.json`. */
export type WidthTables = Partial<Readonly<Record<Cut, WidthTable>>>;

let tables: WidthTables = {};

/**
 * Widths read from the font files themselves, so that texts take the same room everywhere: canvases of
 * different systems measure the same file differently.
 */
export class FontWidths {
  static provide(widths: WidthTables): void {
    tables = widths;
  }

  static of(letter: string, cut: Cut, size: number): number {
    const share = tables[cut]?.[letter] ?? (WITHOUT_ROOM.test(letter) ? 0 : FULL);
    return (share * size) / FULL;
  }
}
