import type { Place } from '../layout/layout';
import { UIObject } from '../tree/UIObject';
import type { Ink } from './Ink';
import { inkOf } from './inkOf';
import { Lettering } from './Lettering';
import { lettersOf } from './lettersOf';
import { escapeMarkup } from './markup';
import { parseMarkup } from './parseMarkup';
import { letterAt, type PlacedLine, placeLines } from './placeLines';
import type { Run } from './Run';
import { isOneLineHigh, lineHeightOf, PLAIN, type TextStyle } from './TextStyle';
import { tintOf } from './tint';
import { type TextBlock, typeset } from './typeset';

/** What follows the text: both sizes, the height at a fixed width, or neither. */
type Growth = 'both' | 'height' | 'none';

export interface TextOptions extends Partial<TextStyle> {
  /** Places like {name} are filled by code. */
  text?: string;
  /** By itself a text grows where the layout gives it no size. */
  grow?: Growth;
  /** Where a text that grows to the side as well breaks into lines. */
  maxWidth?: number;
  /** Reads colours, links and the like. What others have written is made safe with `escapeMarkup` first. */
  markup?: boolean;
}

/**
 * A text, with markup only where its layout says so. Its size is right as soon as the text is set. In a box of a
 * fixed size it breaks into lines when there is room for two, else it makes its letters smaller to fit.
 */
export class UIText extends UIObject {
  #text = '';
  #given: readonly Run[] | null = null;
  #variables = new Map<string, string>();
  #style: TextStyle = PLAIN;
  #hasMarkup = false;
  #grow: Growth = 'both';
  #maxWidth = Infinity;
  #block: TextBlock | null = null;
  #lettering = this.node.addComponent(Lettering);

  constructor() {
    super();
    this.#lettering.ink = () => inkOf(this.#lines, this.#rim, this.greyed);
  }

  /** As it was set, markup and places for variables included. */
  get text(): string {
    return this.#text;
  }
  set text(value: string | number | null | undefined) {
    const text = String(value ?? '');
    if (text === this.#text && !this.#given) return;
    this.#text = text;
    this.#given = null;
    this._textChanged();
  }

  /** Shows pieces as they are, without reading any markup: what players write, with pictures in between. */
  setRuns(runs: readonly Run[]): void {
    this.#text = runs.map(({ text }) => text).join('');
    this.#given = runs;
    this._textChanged();
  }

  get font(): string {
    return this.#style.font;
  }
  set font(font: string) {
    this.#restyle({ font });
  }

  get fontSize(): number {
    return this.#style.fontSize;
  }
  set fontSize(fontSize: number) {
    this.#restyle({ fontSize });
  }

  get bold(): boolean {
    return this.#style.bold;
  }
  set bold(bold: boolean) {
    this.#restyle({ bold });
  }

  get color(): TextStyle['color'] {
    return this.#style.color;
  }
  set color(color: TextStyle['color']) {
    this.#restyle({ color });
  }

  get outline(): TextStyle['outline'] {
    return this.#style.outline;
  }
  set outline(outline: TextStyle['outline']) {
    this.#restyle({ outline });
  }

  get align(): TextStyle['align'] {
    return this.#style.align;
  }
  set align(align: TextStyle['align']) {
    this.#restyle({ align });
  }

  /** The room that the text takes, whatever the size of its box. */
  get textWidth(): number {
    return this.#composed.width;
  }

  get textHeight(): number {
    return this.#composed.height;
  }

  /** Fills the places {name} of the text, and of those that follow. */
  setVar(name: string, value: string | number): void {
    this.#variables.set(name, String(value));
    this._textChanged();
  }

  /** What there is to read, without markup. */
  get _plainText(): string {
    return this._runs()
      .map((run) => run.text)
      .join('');
  }

  get _lineHeight(): number {
    return lineHeightOf(this.#style);
  }

  get _isOneLine(): boolean {
    return isOneLineHigh(this.height, this.#style);
  }

  override _linkAt(x: number, y: number): string | null {
    return letterAt(this.#lines, x, y)?.look.link ?? null;
  }

  override _setUp(spec: TextOptions & Place): void {
    this.#style = { ...PLAIN, ...spec };
    this.#hasMarkup = spec.markup ?? false;
    this.#grow = spec.grow ?? growthIn(spec);
    this.#maxWidth = spec.maxWidth ?? Infinity;
    this.#text = spec.text ?? '';
    this._textChanged();
  }

  /** What is shown: the pieces of the text, by their markup. */
  protected _runs(): readonly Run[] {
    if (this.#given) return this.#given;
    const fill = (write: (value: string) => string) =>
      this.#text.replace(/\{(\w+)\}/g, (place, name) => {
        const value = this.#variables.get(name);
        return value === undefined ? place : write(value);
      });
    return this.#hasMarkup ? parseMarkup(fill(escapeMarkup)) : [{ text: fill(String), marks: {} }];
  }

  protected _textChanged(): void {
    this.#block = null;
    this.#lettering.change();
    if (this.#grow === 'none') return;
    const { width, height } = this.#composed;
    this.setSize(this.#grow === 'both' ? width : this.width, height);
  }

  protected override _sizeChanged(): void {
    this._textChanged();
  }

  protected override _greyedChanged(): void {
    this.#lettering.change();
  }

  #restyle(change: Partial<TextStyle>): void {
    this.#style = { ...this.#style, ...change };
    this._textChanged();
  }

  get #composed(): TextBlock {
    this.#block ??= this.#compose();
    return this.#block;
  }

  #compose(): TextBlock {
    const runs = this._runs();
    const style = this.#style;
    const fixed = this.#grow === 'none';
    const wraps = this.#grow === 'height' || (fixed && !this._isOneLine);
    const room = this.#grow === 'both' ? this.#maxWidth : Infinity;
    const block = typeset(lettersOf(runs, style), wraps ? this.width : room, style);
    if (!fixed || wraps || block.width <= this.width) return block;
    const smaller = shrunk(style, this.width / block.width);
    return typeset(lettersOf(runs, smaller), Infinity, smaller);
  }

  get #lines(): PlacedLine[] {
    return placeLines(this.#composed, this.width, this.height, this.#style);
  }

  get #rim(): Ink['rim'] {
    const { outline } = this.#style;
    return outline && { color: tintOf(outline[0]), width: outline[1] };
  }
}

/** Where the layout fixes a side, the text keeps it. */
function growthIn({ size, fill, left = fill, right = fill, top = fill, bottom = fill }: Place): Growth {
  if (size) return 'none';
  if (left === undefined || right === undefined) return 'both';
  return top === undefined || bottom === undefined ? 'height' : 'none';
}

function shrunk(style: TextStyle, scale: number): TextStyle {
  const fontSize = Math.floor(style.fontSize * scale);
  return { ...style, fontSize, letterSpacing: style.letterSpacing * scale };
}
