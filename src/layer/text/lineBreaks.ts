import type { Letter } from './Letter';

/** Signs that begin no line, and signs that end none. */
const CLOSING = new Set('，。、！？；：）》」』】〕〉”’…—·～％,.!?;:)]}>%~');
const OPENING = new Set('（《「『【〔〈“‘([{<￥$#');
/** From here on scripts are written without blanks between words. */
const IDEOGRAPHS = 0x2e80;

/** Breaks letters into lines no wider than the room: between ideographs, else between words, else anywhere. */
export function breakLines(letters: readonly Letter[], room: number): Letter[][] {
  const lines: Letter[][] = [];
  let line: Letter[] = [];
  let width = 0;
  let breakAt = 0;
  const endLine = (length: number) => {
    lines.push(line.slice(0, length));
    line = line.slice(length);
    width = widthOf(line);
    breakAt = 0;
  };
  for (const letter of letters) {
    if (letter.text === '\n') {
      endLine(line.length);
      continue;
    }
    const before = line.at(-1);
    if (before && mayBreakBetween(before, letter)) breakAt = line.length;
    while (line.length && width + letter.width > room && letter.text !== ' ') endLine(breakAt || line.length);
    line.push(letter);
    width += letter.width;
  }
  lines.push(line);
  return lines;
}

export function widthOf(letters: readonly Letter[]): number {
  return letters.reduce((width, letter) => width + letter.width, 0);
}

function mayBreakBetween(before: Letter, after: Letter): boolean {
  if (before.look.together !== undefined && before.look.together === after.look.together) return false;
  if (before.text === ' ' || after.text === ' ') return before.text === ' ' && after.text !== ' ';
  if (OPENING.has(before.text) || CLOSING.has(after.text)) return false;
  return isIdeograph(before) || isIdeograph(after);
}

function isIdeograph({ text, inline }: Letter): boolean {
  return inline !== undefined || (text.codePointAt(0) ?? 0) >= IDEOGRAPHS;
}
