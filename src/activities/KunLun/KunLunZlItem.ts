/*
 * Fills one row of the pass from its table row and the state in KunLunCtrl. The free and advanced
 * cells each show the first item of their reward, while the luxury track lists the whole of
 * reward3. The inner show gives each cell its item, claim state, lock flag and claim handler.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl, Track } from './KunLunCtrl';

/** A step of the pass, with what it brings on each track. */
export class KunLunZlItem extends component<typeof KunLun.KunLunZlItem>('KunLun', 'KunLunZlItem') {
  setData(step: Row<'klzl_614'>): void {
    const store = KunLunCtrl.gInst();
    const firstOf = (goods: GoodsList) => CommonUtils.makeItemListArr(goods)[0];
    const show = (cell: GridComStatue, item: AnyItem | undefined, track: Track) => {
      // The request names neither step nor track, so a tap on any cell sends the same claim as the
      // view's getBtn.
      const claim = Handler.create(null, () => store.CS_31721());
      cell.setData(item, store.stateOf(step, track), !store.isUnlocked(track), claim);
    };
    this.scoreLb.text = step.jf;
    this.c1.selectedPage = store.kljfNum < step.jf ? 'ahead' : 'reached';
    show(this.grid1, firstOf(step.reward1), Track.Free);
    show(this.grid2, firstOf(step.reward2), Track.Advanced);
    this.list.show(CommonUtils.makeItemListArr(step.reward3), (cell, item) => show(cell, item, Track.Luxury));
  }
}
