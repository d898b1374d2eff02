/*
 * Fills one row of the star list with heading and text, marks whether the current star has reached
 * it, and then makes the row as high as the text needs. The text has to be set before any height
 * is read, since the heights of the row and its background derive from it.
 */
import { component } from '@/layer/layout/component';
import { replace6HexTo6Hex } from '../common/texts';
import type * as Fabao from '../Fabao.pkg';
import { explainTerms } from '../terms/explainTerms';

/** What a star gives. */
export interface StarBonus {
  readonly star: number;
  readonly tips: string;
  /** Either marks a trait. */
  readonly sftx?: number;
  readonly label?: number;
}

/** The row's height by the least height of its text. */
const HEIGHTS = [
  [92, 116],
  [64, 86],
  [37, 60],
  [0, 34],
] as const;
const TALL = 135;
const FRAME = 3;

/** The bonus of one star. */
export class FabaoStarAttrItem extends component<typeof Fabao.FabaoStarAttrItem>(
  'Fabao',
  'FabaoStarAttrItem',
) {
  override onConstruct(): void {
    explainTerms(this.contentLb);
  }

  setData({ star, tips, sftx, label }: StarBonus, currentStar: number): void {
    const isReached = currentStar >= star;
    const trait = sftx || label ? '【特性】' : '';
    const text = `${trait}${star ? `【${star}星激活】` : '【初始激活】'}${tips}`;
    this.c1.selectedIndex = isReached ? 0 : 1;
    this.contentLb.text = isReached ? text : replace6HexTo6Hex(text);
    const { height } = this.contentLb;
    // `find` takes the first match, so HEIGHTS must run from the largest least height down: a text
    // 84 high gives 86, while one of 140 passes TALL and keeps 140.
    this.height = height >= TALL ? height : (HEIGHTS.find(([least]) => height >= least)?.[1] ?? height);
    this.bg.height = this.height + FRAME;
  }
}
