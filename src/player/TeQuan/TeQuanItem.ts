/*
 * Draws one card from its table row and sends the request when the player activates it. setData
 * must run before a tap, because #activate reads the row it stored.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as TeQuan from './TeQuan.pkg';
import { TeQuanCtrl } from './TeQuanCtrl';

/** A privilege card: what it does and brings, and how to get it. */
export class TeQuanItem extends component<typeof TeQuan.TeQuanItem>('TeQuan', 'TeQuanItem') {
  #row!: Row<'zstq_231'>;

  override onConstruct(): void {
    this.activateBtn.onClick(this.#activate, this);
  }

  setData(row: Row<'zstq_231'>): void {
    this.#row = row;
    const isHeld = TeQuanCtrl.gInst().getTqIsEffect(row.id);
    this.nameLb.text = row.name;
    this.descLb.text = row.ms;
    // bq counts from 1 and the pages from 0, so bq 2 selects bargain at index 1. tsbq needs no
    // shift, as its 0 is a page of its own.
    this.labelCtrl.selectedIndex = row.bq - 1;
    this.tagCtrl.selectedIndex = isHeld ? 0 : row.tsbq;
    this.rewardList.show(CommonUtils.makeItemListArr(row.jlzs), (cell, item) => cell.setData(item));
    TeQuanCtrl.gInst().getTeQuanIcon(this.portrait, row.pic);
    TeQuanCtrl.gInst().getTeQuanIcon(this.bg, row.id);
    // Being held outranks both prices, so a running card offers no button.
    this.buyCtrl.selectedPage = isHeld ? 'held' : row.czsp ? 'money' : 'goods';
    if (row.czsp) this.buyBtn.setProduct(row.czsp);
    else this.activateBtn.setCost(row.cost);
  }

  #activate(): void {
    const { id, cost } = this.#row;
    if (CommonUtils.canPay(cost.slice(0, 1), true)) TeQuanCtrl.gInst().CS_20103(id);
  }
}
