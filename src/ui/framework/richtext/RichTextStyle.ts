import type { ColorSource } from 'pixi.js';

/** How a rich text looks where no code says otherwise. */
export interface RichTextStyle {
  readonly color: ColorSource;
  /** Width of the line around letters; 0 for none. */
  readonly strokeWidth: number;
  /** Also that of lines under and through letters. */
  readonly strokeColor: ColorSource;
  readonly fontName: string;
  readonly fontSize: number;
  /** Between two rows. */
  readonly rowDis: number;
}

export const DEFAULT_STYLE: RichTextStyle = {
  color: 0xffffff,
  strokeWidth: 0,
  strokeColor: 0x000000,
  fontName: 'Simhei',
  fontSize: 50,
  rowDis: 10,
};
