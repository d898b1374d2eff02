/*
 * Shows what one star does, marked as reached or still ahead, in a row as tall as its text.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import type * as Tips from '../Tips.pkg';
import type { YuanShenVo } from '../YuanShenVo';

/** What one star of a spirit does. */
export class YuanShenTipsItem extends component<typeof Tips.YuanShenTipsItem>('Tips', 'YuanShenTipsItem') {
  override onConstruct(): void {
    explainTerms(this.desLb);
  }

  setData({ desc, ysid }: Row<'ysjcdj_110'>, { activateState, book_id }: YuanShenVo): void {
    // Ids rise with the stars: a spirit at 110_012 has reached 110_010 to 110_012. Without an
    // activation state none is reached.
    const isReached = activateState !== undefined && book_id >= ysid;
    this.stateCtrl.selectedPage = isReached ? 'reached' : 'ahead';
    this.desLb.text = desc;
    // Measured after the text is set, as the text decides it.
    this.height = this.desLb.y + this.desLb.height;
  }
}
