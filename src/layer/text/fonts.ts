/** A font file: one family in one weight. */
export type Cut = 'text' | 'bold' | 'title';

interface FontFile {
  readonly family: string;
  readonly weight: number;
  readonly file: string;
}

export const FONT_FILES: Readonly<Record<Cut, FontFile>> = {
  text: { family: 'Game Text', weight: 500, file: 'text-500.woff2' },
  bold: { family: 'Game Text', weight: 700, file: 'text-700.woff2' },
  title: { family: 'Game Title', weight: 400, file: 'title.woff2' },
};

/** What callers call the font for reading. */
const READING = ['text', 'SimHei', 'Simhei'];

/** The file that a font's letters come from. Any other name is that of a font made of pictures: null. */
export function cutOf(font: string, bold: boolean): Cut | null {
  if (font === 'title') return 'title';
  if (!READING.includes(font)) return null;
  return bold ? 'bold' : 'text';
}

/**
 * The font as a canvas or a style sheet names it. What its file lacks comes from the font for reading, or else from
 * the device's own.
 */
export function cssFont(cut: Cut, size: number): string {
  const { family, weight } = FONT_FILES[cut];
  return `${weight} ${size}px "${family}", "${FONT_FILES.text.family}", sans-serif`;
}
