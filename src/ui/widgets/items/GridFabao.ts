/*
 * Shows an artefact's frame, icon and stars by its number in `fabao_250`.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { drawStars } from '../heads/drawStars';

/** An artefact by its number; none leaves an empty cell. */
export class GridFabao extends component<typeof Common.GridFabao>('Common', 'GridFabao', UIButton) {
  faId = 0;
  star = 0;

  setData(faId: number | null | undefined, star = 0): void {
    this.faId = faId ?? 0;
    this.star = star;
    // Page 0 is a filled cell, page 1 an empty one; null, undefined and 0 all count as empty.
    this.c1.selectedIndex = faId ? 0 : 1;
    if (!faId) {
      this.#showFrame(1);
      return;
    }
    this.c2.selectedIndex = star ? 1 : 0;
    const row = Config.fabao_250?.[faId];
    // An unknown number is logged, and the former frame, icon and stars stay.
    if (!row) {
      console.log('没有这个法宝：', faId);
      return;
    }
    this.#showFrame(row.pinzhi);
    CommonManager.setFabaoIcon(this.iconImg, row.icon);
    // Reached with 0 stars too, which empties the list.
    drawStars(this.starList, star);
  }

  #showFrame(quality: number): void {
    this.gridBg.url = CommonManager.getCommonUrl(`grid${quality}`) ?? '';
  }
}
