/*
 * Turns placed lines into flat lists of letters, underline strokes and pictures. Along each line x
 * starts at the line's left edge and grows by every letter's width, so what is drawn stands where
 * letterAt finds it. One tint function serves letters, strokes and rim; pictures carry the greyed
 * flag instead.
 */
import type { Box } from '../pictures/drawPicture';
import type { Ink, PlacedLetter, PlacedPicture, Stroke } from './Ink';
import type { InlineBox } from './Letter';
import type { PlacedLine } from './placeLines';
import { greyOf } from './tint';

/** The line under letters, as shares of their height. */
const UNDERLINE = { below: 0.18, thickness: 0.06 };

/** Letters that bring their own colours. */
const EMOJI = /\p{Emoji_Presentation}|\uFE0F/u;
const WHITE = 0xffffff;

/** What lines of letters look like. */
export function inkOf(lines: readonly PlacedLine[], rim: Ink['rim'], greyed: boolean): Ink {
  const letters: PlacedLetter[] = [];
  const strokes: Stroke[] = [];
  const pictures: PlacedPicture[] = [];
  const tint = greyed ? greyOf : (color: number) => color;
  for (const placed of lines) {
    let { x } = placed;
    const y = placed.y + placed.line.base;
    for (const { text, width, look, inline } of placed.line.letters) {
      const { cut, size, underline } = look;
      const color = tint(EMOJI.test(text) ? WHITE : look.color);
      // Asked before the cut, because a picture within text of a file's font has a cut too and
      // would be pushed as an empty letter.
      if (inline) pictures.push({ ...pictureBox(inline, x, placed), picture: inline.picture, greyed });
      else if (cut) letters.push({ text, cut, size, color, x, y });
      if (underline !== undefined) {
        const height = Math.ceil(size * UNDERLINE.thickness);
        strokes.push({ x, y: y + size * UNDERLINE.below, width, height, color: tint(underline) });
      }
      x += width;
    }
  }
  return { letters, strokes, pictures, rim: rim && { ...rim, color: tint(rim.color) } };
}

function pictureBox({ picture, height, offset }: InlineBox, x: number, { line, y }: PlacedLine): Box {
  // Centred, then lowered by a positive offset: 30 high in a line of 40 with offset 5 gives 5 + 5
  // = 10.
  const top = (line.height - height) / 2 + offset;
  return { x, y: y + top, width: (picture.width * height) / picture.height, height };
}
