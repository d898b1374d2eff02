import type { TextOptions } from '@/layer/text/UIText';

/** The palette. Qualities and enough / not enough have colours of their own in `ColorUtil`. */
export const INK = '#384f45';
export const CREAM = '#f4eac3';
/** Ink on a disabled button. */
export const FADED = '#9a9c85';
const RIM = '#1b3a31';
const PAPER_RIM = '#fdf3d8';
const GOLD = '#c89b4a';
export const VEIL = '#16302a';

const text = { fontSize: 24, lineHeight: 34, color: INK, linkLine: GOLD } satisfies TextOptions;

/** The looks of texts, to be spread into layouts: `text({ ...look.body, at: [24, 80] })`. */
export const look = {
  /** To read on paper. */
  body: text,
  small: { ...text, fontSize: 20, lineHeight: 28 },
  label: { ...text, fontSize: 20, lineHeight: 28, bold: true },
  section: { ...text, lineHeight: 32, bold: true },
  itemName: { ...text, fontSize: 30, lineHeight: 38, bold: true },
  /** On dark jade. */
  cream: { ...text, color: CREAM },
  tab: { ...text, fontSize: 26, bold: true },
  button: {
    ...text,
    fontSize: 28,
    lineHeight: 36,
    bold: true,
    letterSpacing: 2,
    align: 'center',
    verticalAlign: 'middle',
  },
  /** Brush script on a plaque. */
  title: {
    font: 'title',
    fontSize: 46,
    lineHeight: 74,
    color: CREAM,
    letterSpacing: 6,
    align: 'center',
  },
  sign: { font: 'title', fontSize: 40, lineHeight: 56, color: INK, align: 'center' },
  /** On pictures: a rim keeps it readable. */
  onPicture: { ...text, fontSize: 22, lineHeight: 28, bold: true, color: CREAM, outline: [RIM, 4] },
  onLight: { ...text, fontSize: 22, lineHeight: 28, bold: true, outline: [PAPER_RIM, 4] },
  onBar: {
    ...text,
    fontSize: 20,
    lineHeight: 30,
    bold: true,
    color: CREAM,
    outline: [RIM, 3],
    align: 'center',
  },
} as const satisfies Record<string, TextOptions>;
