/*
 * Fills one row of the library's level list from a row of `ysdj_109`: the level, its first two
 * attributes, and whether the library has got there. A row whose level equals the library's
 * present level already counts as reached.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';

/** A level of the library, and what it gives. */
export class YuanShenAttrItem extends component<typeof YuanShen.YuanShenAttrItem>(
  'YuanShen',
  'YuanShenAttrItem',
) {
  setData({ ysdj, attr: [first, second] }: Row<'ysdj_109'>): void {
    this.stateCtrl.selectedPage = YuanShenCtrl.gInst().level >= ysdj ? 'reached' : 'ahead';
    this.levelLb.text = `${ysdj}级`;
    this.lb0.text = AttrNameConst.getValByType(...first);
    this.lb1.text = AttrNameConst.getValByType(...second);
  }
}
