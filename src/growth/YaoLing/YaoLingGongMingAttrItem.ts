/*
 * Shows what one star gives a whole element, marked as reached once every spirit of that element
 * has it.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { inParts } from '@/tables/inParts';
import type * as YaoLing from './YaoLing.pkg';
import { spiritsOf } from './YaoLingBook';
import { YaoLingCtrl } from './YaoLingCtrl';

const PER_LINE = 2;
const FOOT = 16;

/** A star, and what it gives once a whole element has it. */
export class YaoLingGongMingAttrItem extends component<typeof YaoLing.YaoLingGongMingAttrItem>(
  'YaoLing',
  'YaoLingGongMingAttrItem',
) {
  setData({ type, star, attr }: Row<'ylxjgm_268'>): void {
    const store = YaoLingCtrl.gInst();
    // A spirit that isn't awake counts as star 0, so it alone holds the element back.
    const isReached = spiritsOf(type).every(({ ID }) => (store.getYaoLingData(ID)?.star ?? 0) >= star);
    this.lab_title.text = `全体妖灵${star}星`;
    this.list.show(inParts(attr, PER_LINE), (row, line) => row.setData(line, isReached));
    this.list.fit();
    // Measured after fit, since the list's height depends on its lines: five attributes make
    // three.
    this.height = this.list.y + this.list.height + FOOT;
  }
}
