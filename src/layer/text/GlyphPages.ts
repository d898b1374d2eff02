import { Singleton } from '../run';
import { type Cut, cssFont } from './fonts';
import { GlyphPage, type Spot } from './GlyphPage';
import { GlyphSheet } from './GlyphSheet';

/** What several full screens of different letters need when a unit of the design is one pixel. */
const PAGES_KEPT = 3;

/**
 * The letters that texts have shown so far, drawn once at the screen's own pixels. They are white and get their
 * colour from the text, so that texts of all colours share them.
 */
export class GlyphPages extends Singleton {
  /** Another one when all letters were forgotten: what was drawn from them has to be drawn again. */
  edition = 1;
  #pixels = 1;
  #pages: GlyphPage[] = [];
  #sheets = new Map<string, GlyphSheet>();

  /** Called before the screen is drawn, with the pixels that a unit of the design takes there. */
  prepare(pixels: number): void {
    if (pixels === this.#pixels && this.#pages.length <= PAGES_KEPT * Math.ceil(pixels) ** 2) return;
    this.#pixels = pixels;
    this.forget();
  }

  forget(): void {
    this.edition++;
    for (const page of this.#pages) page.source.destroy();
    this.#pages = [];
    this.#sheets.clear();
  }

  endRun(): void {
    this.forget();
  }

  /** With a rim's width, the letters' rims alone. */
  sheet(cut: Cut, size: number, rim = 0): GlyphSheet {
    const key = `${cut} ${size} ${rim}`;
    let sheet = this.#sheets.get(key);
    if (!sheet) {
      const font = cssFont(cut, size * this.#pixels);
      sheet = new GlyphSheet(this, font, rim * this.#pixels, this.#pixels);
      this.#sheets.set(key, sheet);
    }
    return sheet;
  }

  measure(letter: string, font: string): TextMetrics {
    const { context } = this.#last();
    context.font = font;
    return context.measureText(letter);
  }

  /** Null only for a letter larger than a page. */
  take(width: number, height: number): Spot | null {
    return this.#last().take(width, height) ?? this.#open().take(width, height);
  }

  #last(): GlyphPage {
    return this.#pages.at(-1) ?? this.#open();
  }

  #open(): GlyphPage {
    const page = new GlyphPage();
    this.#pages.push(page);
    return page;
  }
}
