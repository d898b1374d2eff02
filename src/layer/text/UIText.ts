import { UIObject } from '../tree/UIObject';

export interface TextOptions {
  text?: string;
  /** "text" for reading, "title" for brush script. */
  font?: 'text' | 'title';
  /** Height of the letters in pixels. */
  fontSize?: number;
  bold?: boolean;
  color?: string;
  /** Colour and width of the rim. */
  outline?: readonly [color: string, width: number];
  lineHeight?: number;
  letterSpacing?: number;
  align?: 'left' | 'center' | 'right';
  verticalAlign?: 'top' | 'middle' | 'bottom';
  /** What follows the text: both sizes, the height only, or neither. */
  grow?: 'both' | 'height' | 'none';
  /** Shows markup as it was typed: for names and whatever else players write. */
  literal?: boolean;
}

/** A text with markup. Its size is right as soon as the text is set. */
export class UIText extends UIObject {
  #text = '';

  get text(): string {
    return this.#text;
  }
  set text(value: string | number) {
    this.#text = String(value);
  }
}
