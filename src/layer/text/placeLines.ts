/*
 * Gives each line of a typeset block its corner in the box, and finds the letter under a point by
 * walking the same widths.
 */
import type { Letter } from './Letter';
import { isOneLineHigh, type TextStyle } from './TextStyle';
import type { Line, TextBlock } from './typeset';

/** A line and its top left corner in the text's box. */
export interface PlacedLine {
  readonly line: Line;
  readonly x: number;
  readonly y: number;
}

const SHARES = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

export function placeLines(block: TextBlock, width: number, height: number, style: TextStyle): PlacedLine[] {
  const vertical = style.verticalAlign ?? (isOneLineHigh(height, style) ? 'middle' : 'top');
  // Spare height is shared out: a block of 60 in a box of 100 starts at 20 in the middle. A block
  // taller than its box gets a negative y there and sticks out evenly on both sides.
  let y = (height - block.height) * SHARES[vertical];
  return block.lines.map((line) => {
    const placed = { line, x: (width - line.width) * SHARES[style.align], y };
    y += line.height;
    return placed;
  });
}

/** The letter at a point of the text's box. */
export function letterAt(lines: readonly PlacedLine[], x: number, y: number): Letter | null {
  const hit = lines.find((placed) => y >= placed.y && y < placed.y + placed.line.height);
  if (!hit || x < hit.x) return null;
  let right = hit.x;
  for (const letter of hit.line.letters) {
    right += letter.width;
    // The right edge belongs to the next letter, so one without width is never hit.
    if (x < right) return letter;
  }
  return null;
}
