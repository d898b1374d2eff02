import { DOMAdapter } from 'pixi.js';
import { LetterSource } from './LetterSource';

const SIDE = 1024;
/** Letters of nearly the same height share a row. */
const ROW_STEP = 8;

interface Row {
  readonly y: number;
  readonly height: number;
  used: number;
}

/** Room for one letter. */
export interface Spot {
  readonly page: GlyphPage;
  readonly x: number;
  readonly y: number;
}

/** A canvas that fills with letters, row by row, and the texture made of it. */
export class GlyphPage {
  readonly context: CanvasRenderingContext2D;
  readonly source: LetterSource;
  #rows: Row[] = [];
  #used = 0;

  constructor() {
    const canvas = DOMAdapter.get().createCanvas(SIDE, SIDE);
    this.context = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
    this.context.fillStyle = 'white';
    this.context.strokeStyle = 'white';
    this.context.lineJoin = 'round';
    this.source = new LetterSource(this.context);
  }

  /** Null when the page is full. */
  take(width: number, height: number): Spot | null {
    const rowHeight = Math.ceil(height / ROW_STEP) * ROW_STEP;
    const row =
      this.#rows.find((open) => open.height === rowHeight && open.used + width <= SIDE) ??
      this.#openRow(rowHeight);
    if (!row) return null;
    row.used += width;
    return { page: this, x: row.used - width, y: row.y };
  }

  #openRow(height: number): Row | null {
    if (this.#used + height > SIDE) return null;
    const row = { y: this.#used, height, used: 0 };
    this.#used += height;
    this.#rows.push(row);
    return row;
  }
}
