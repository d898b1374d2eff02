import type { ColorSource } from 'pixi.js';

/** How a text looks where no markup says otherwise. */
export interface TextStyle {
  /** "text" for reading, "title" for brush script; any other name means pictures "name/letter". */
  readonly font: string;
  /** Height of the letters in pixels. */
  readonly fontSize: number;
  readonly bold: boolean;
  readonly color: ColorSource;
  /** The line under links that markup gives no colour; null for none. */
  readonly linkLine: ColorSource | null;
  /** Colour and width of the line around the letters, the half of which that they cover included. */
  readonly outline: readonly [color: ColorSource, width: number] | null;
  /** 1.4 times the height of the letters when it isn't said. */
  readonly lineHeight: number | null;
  readonly letterSpacing: number;
  readonly align: 'left' | 'center' | 'right';
  /** When it isn't said, the middle of a box for a single line, else the top. */
  readonly verticalAlign: 'top' | 'middle' | 'bottom' | null;
}

export const PLAIN: TextStyle = {
  font: 'text',
  fontSize: 24,
  bold: false,
  color: 0x000000,
  linkLine: null,
  outline: null,
  lineHeight: null,
  letterSpacing: 0,
  align: 'left',
  verticalAlign: null,
};

const LEADING = 1.4;

export function lineHeightOf({ lineHeight, fontSize }: Pick<TextStyle, 'lineHeight' | 'fontSize'>): number {
  return lineHeight ?? Math.round(fontSize * LEADING);
}

/** Whether a box of this height has room for a single line only. */
export function isOneLineHigh(height: number, style: TextStyle): boolean {
  return height < 2 * lineHeightOf(style);
}
