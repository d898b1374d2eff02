import type { Letter } from './Letter';
import { breakLines, widthOf } from './lineBreaks';
import { lineHeightOf, type TextStyle } from './TextStyle';

export interface Line {
  readonly letters: readonly Letter[];
  readonly width: number;
  readonly height: number;
  /** From the top of the line down to the letters' base. */
  readonly base: number;
}

/** A text broken into lines. Its size is in whole units. */
export interface TextBlock {
  readonly lines: readonly Line[];
  readonly width: number;
  readonly height: number;
}

/** From the middle of a letter's box down to its base, as a share of its height. */
const MIDDLE_TO_BASE = 0.38;
const ROUNDING = 1e-6;

/** Sets letters in lines that are no wider than the room. */
export function typeset(letters: readonly Letter[], room: number, style: TextStyle): TextBlock {
  const lines = breakLines(letters, room + ROUNDING).map((line) => measure(line, style));
  return {
    lines,
    width: Math.ceil(Math.max(...lines.map((line) => line.width)) - ROUNDING),
    height: lines.reduce((height, line) => height + line.height, 0),
  };
}

function measure(letters: readonly Letter[], style: TextStyle): Line {
  const size = letters.length ? Math.max(...letters.map((letter) => letter.look.size)) : style.fontSize;
  const larger = size > style.fontSize ? lineHeightOf({ fontSize: size, lineHeight: null }) : 0;
  const pictures = letters.map((letter) => Math.ceil(letter.inline?.height ?? 0));
  const height = Math.max(lineHeightOf(style), larger, ...pictures);
  const width = letters.length ? widthOf(letters) - style.letterSpacing : 0;
  return { letters, width, height, base: height / 2 + size * MIDDLE_TO_BASE };
}
