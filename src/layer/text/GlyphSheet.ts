import { Rectangle, Texture } from 'pixi.js';
import type { GlyphPages } from './GlyphPages';

/** A letter's picture and where it lies, in units of the design, seen from the start of its base line. */
export interface Glyph {
  readonly texture: Texture;
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** Transparent, so that neighbours on a page don't show. */
const EDGE = 1;

/** The letters of one font and size, or their rims, each drawn when it is first asked for. */
export class GlyphSheet {
  #glyphs = new Map<string, Glyph | null>();

  constructor(
    private readonly pages: GlyphPages,
    private readonly font: string,
    private readonly rim: number,
    private readonly pixels: number,
  ) {}

  /** Null for a blank. */
  get(letter: string): Glyph | null {
    let glyph = this.#glyphs.get(letter);
    if (glyph === undefined) {
      glyph = this.#draw(letter);
      this.#glyphs.set(letter, glyph);
    }
    return glyph;
  }

  #draw(letter: string): Glyph | null {
    const ink = this.pages.measure(letter, this.font);
    if (ink.actualBoundingBoxLeft + ink.actualBoundingBoxRight <= 0) return null;
    const edge = EDGE + this.rim / 2;
    const left = Math.ceil(ink.actualBoundingBoxLeft + edge);
    const top = Math.ceil(ink.actualBoundingBoxAscent + edge);
    const width = left + Math.ceil(ink.actualBoundingBoxRight + edge);
    const height = top + Math.ceil(ink.actualBoundingBoxDescent + edge);

    const spot = this.pages.take(width, height);
    if (!spot) return null;
    const { page, x, y } = spot;
    page.context.font = this.font;
    page.context.lineWidth = this.rim;
    if (this.rim) page.context.strokeText(letter, x + left, y + top);
    else page.context.fillText(letter, x + left, y + top);
    page.source.add({ x, y, width, height });
    return {
      texture: new Texture({ source: page.source, frame: new Rectangle(x, y, width, height) }),
      left: -left / this.pixels,
      top: -top / this.pixels,
      width: width / this.pixels,
      height: height / this.pixels,
    };
  }
}
