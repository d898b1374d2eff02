/*
 * Fills one row of the help list with its text, a colour that tells whether the player's step
 * reaches the row, and a background on every other row.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as HunDunAct from '../HunDunAct.pkg';

const AHEAD = '#787878';

/** A step of the help; those that are reached are green. */
export class HunDunZyItem extends component<typeof HunDunAct.HunDunZyItem>('HunDunAct', 'HunDunZyItem') {
  setData({ miaoshu, hyjs }: Row<'hdbuff_258'>, step: number, index: number): void {
    this.desLb.text = miaoshu;
    // With step 3 the rows whose `hyjs` is 1, 2 or 3 are green, and 4 and 5 stay grey.
    this.desLb.color = step >= hyjs ? ColorUtil.GREEN : AHEAD;
    this.bg.visible = index % 2 === 0;
  }
}
