/*
 * Cuts styled runs into single letters with their widths, which breaking, placing and hit tests
 * later add up. A run's marks go before the style, and its letters share one look. Widths come
 * from FontWidths where cutOf finds a file, else from a picture scaled to the font size.
 */
import { itemPicture } from '../pictures/findPicture';
import type { Picture } from '../pictures/Picture';
import { FontWidths } from './FontWidths';
import { cutOf } from './fonts';
import type { Letter, LetterLook } from './Letter';
import type { InlinePicture, Marks, Run } from './Run';
import type { TextStyle } from './TextStyle';
import { tintOf } from './tint';

/** One letter with its accents, or an emoji made of several. */
const LETTERS = /.(?:\p{M}|\p{Emoji_Modifier}|\u200d.)*/gsu;

/** The letters of the runs with the room that each takes. */
export function lettersOf(runs: readonly Run[], style: TextStyle): Letter[] {
  return runs.flatMap(({ text, marks, picture }) => {
    const { color = style.color, size = style.fontSize, bold = style.bold, link, together } = marks;
    const cut = cutOf(style.font, bold);
    const look = { cut, size, color: tintOf(color), underline: underlineOf(marks, style), link, together };
    // Each letter carries the spacing after it, the last one too; typeset takes that one off the
    // line's width again.
    const { letterSpacing } = style;
    if (picture) return [pictureLetter(itemPicture(picture.source), picture, look, letterSpacing)];
    // An empty text matches nothing and gives null, hence no letters. A line feed matches as a
    // letter of its own, which breakLines relies on to end a line.
    const letters = text.match(LETTERS) ?? [];
    return letters.map((letter) =>
      cut
        ? { text: letter, look, width: FontWidths.of(letter, cut, size) + letterSpacing }
        : pictureLetter(fontPicture(style.font, letter), { height: size }, look, letterSpacing),
    );
  });
}

function underlineOf({ color, underline, link }: Marks, style: TextStyle): number | undefined {
  // A link with a colour of its own doesn't get the style's link line; it is underlined only if
  // marked so.
  const isPlainLink = link !== undefined && color === undefined;
  if (isPlainLink && style.linkLine !== null) return tintOf(style.linkLine);
  return underline && tintOf(color ?? style.color);
}

/** A missing picture takes no room. */
function pictureLetter(
  picture: Picture | null,
  { height = picture?.height ?? 0, offset = 0 }: Omit<InlinePicture, 'source'>,
  look: LetterLook,
  letterSpacing: number,
): Letter {
  if (!picture) return { text: '', look, width: 0 };
  // Keeps the picture's proportions: 64 by 32 at height 16 becomes 32 wide, plus the spacing.
  const width = (picture.width * height) / picture.height + letterSpacing;
  return { text: '', look, width, inline: { picture, height, offset } };
}

/** Fonts made of pictures go by their sprites' folder, or by its address. */
function fontPicture(font: string, letter: string): Picture | null {
  return itemPicture(`${font}/${letter}`);
}
