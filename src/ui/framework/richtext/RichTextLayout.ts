import { Pictures } from '@/layer/pictures/Pictures';
import { FontWidths } from '@/layer/text/FontWidths';
import { type Cut, cutOf } from '@/layer/text/fonts';
import { tintOf } from '@/layer/text/tint';
import { RichPage } from './RichPage';
import type { RichTextStyle } from './RichTextStyle';
import { piecesOf } from './richTextCodes';

/** How far letters reach below their base, as a share of their size. */
const DESCENT = 0.15;

/** What codes have changed about the letters that follow. */
interface Pen {
  readonly color: number;
  readonly font: string;
  readonly size: number;
  readonly bold: boolean;
  readonly line: 'none' | 'through' | 'under';
  /** What a tap on the letters gives; null when it gives nothing. */
  readonly link: string | null;
}

/** Lays out one coded text in rows of equal height, as many to a page as its node has room for. */
export class RichTextLayout {
  readonly pages = [new RichPage()];
  readonly rowH: number;
  readonly viewHeight: number;
  #pen: Pen;
  /** An underline was asked for and none drawn yet: a link that follows takes it. */
  #linku = false;
  /** The bottom of the current row, and how much of it is taken. */
  #cellY: number;
  #rowW = 0;

  constructor(
    private readonly style: RichTextStyle,
    private readonly viewWidth: number,
    private readonly nodeHeight: number,
  ) {
    this.rowH = style.fontSize + style.rowDis;
    this.viewHeight = Math.max(1, Math.floor(nodeHeight / this.rowH)) * this.rowH;
    this.#cellY = this.rowH;
    this.#pen = this.#plainPen();
  }

  add(text: string): void {
    for (const piece of piecesOf(text)) {
      if ('text' in piece) this.#write(piece.text);
      else this.#codes[piece.code]?.(piece.value);
    }
    if (this.#page.isEmpty) this.pages.pop();
  }

  get #page(): RichPage {
    return this.pages.at(-1) as RichPage;
  }

  readonly #codes: Readonly<Record<string, (value: string) => void>> = {
    n: () => this.#addRow(),
    t: () => this.#takeRoom(this.#pen.size),
    b: () => this.#change({ bold: true }),
    d: () => this.#change({ line: 'through', link: null }),
    u: () => {
      this.#linku = true;
      this.#change({ line: 'under' });
    },
    s: (value) => Number(value) > 0 && this.#change({ size: Number(value) }),
    f: (value) => this.#change({ font: value }),
    c: (value) => this.#change({ color: tintOf(`#${value}`) }),
    0: () => {
      this.#pen = this.#plainPen();
    },
    k: (value) => this.#change({ link: value, line: this.#linku ? 'under' : 'none' }),
    i: (value) => this.#addIcon(value),
    p: () => this.#addPlaceholder(),
  };

  #plainPen(): Pen {
    const { color, fontName, fontSize } = this.style;
    return { color: tintOf(color), font: fontName, size: fontSize, bold: false, line: 'none', link: null };
  }

  #change(pen: Partial<Pen>): void {
    this.#pen = { ...this.#pen, ...pen };
  }

  #write(text: string): void {
    let run: string[] = [];
    let from = this.#rowW;
    for (const letter of text) {
      const width = this.#widthOf(letter);
      if (this.#isTooWide(width)) {
        this.#draw(run, from);
        this.#addRow();
        run = [];
        from = 0;
      }
      run.push(letter);
      this.#rowW += width;
    }
    this.#draw(run, from);
  }

  #widthOf(letter: string): number {
    return FontWidths.of(letter, this.#cut, this.#pen.size);
  }

  /** Fonts that the game doesn't have show as the one for reading. */
  get #cut(): Cut {
    const { font, bold } = this.#pen;
    return cutOf(font, bold) ?? (bold ? 'bold' : 'text');
  }

  #isTooWide(width: number): boolean {
    return this.#rowW > 0 && this.#rowW + width > this.viewWidth;
  }

  /** Moves on in the row, or in the next one when this is full, and gives the place where the room starts. */
  #takeRoom(width: number): number {
    if (this.#isTooWide(width)) this.#addRow();
    this.#rowW += width;
    return this.#rowW - width;
  }

  #addRow(): void {
    this.#rowW = 0;
    this.#cellY += this.rowH;
    if (this.#cellY <= this.viewHeight) return;
    this.pages.push(new RichPage());
    this.#cellY = this.rowH;
  }

  #draw(run: readonly string[], from: number): void {
    if (!run.length) return;
    const { size, color, line, link } = this.#pen;
    const cut = this.#cut;
    const y = this.#cellY - size * DESCENT - this.style.rowDis / 2;
    let x = from;
    for (const text of run) {
      this.#page.letters.push({ text, cut, size, color, x, y });
      x += this.#widthOf(text);
    }
    const width = x - from;
    if (line !== 'none') this.#drawLine(from, y, width);
    if (link !== null) this.#page.links.push({ x: from, y: this.#cellY, width, param: link });
  }

  #drawLine(x: number, base: number, width: number): void {
    const { size, line } = this.#pen;
    const height = Math.max(Math.floor(size / 8), this.style.strokeWidth);
    const y = (line === 'through' ? base - size / 2 : base) + height / 2;
    this.#page.strokes.push({ x, y, width, height, color: tintOf(this.style.strokeColor) });
    if (line === 'under') this.#linku = false;
  }

  /** As high as the row; an unknown one leaves a square. */
  #addIcon(path: string): void {
    const picture = Pictures.gInst().find(path, 'icon');
    const height = this.rowH;
    const natural = picture ? (picture.width * height) / picture.height : height;
    const width = Math.min(natural, this.viewWidth);
    const x = this.#takeRoom(width);
    if (picture) {
      this.#page.pictures.push({ picture, x, y: this.#cellY - height, width, height, greyed: false });
    }
  }

  /** Takes a row of its own. */
  #addPlaceholder(): void {
    if (this.#rowW > 0) this.#addRow();
    this.#page.placeholders.push({ x: this.viewWidth / 2, y: this.#cellY - this.nodeHeight / 2 });
    this.#rowW = this.viewWidth;
  }
}
