/*
 * Draws one of the six small days on the page. The page hands in the day, whether it is chosen and
 * what a tap does, and the cell keeps only the last of these.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Transfer from './Transfer.pkg';
import { TransferCtrl } from './TransferCtrl';

/** A day with the first of its rewards. */
export class TransferLoginItem extends component<typeof Transfer.TransferLoginItem, UIButton>(
  'Transfer',
  'TransferLoginItem',
  UIButton,
) {
  /**
   * Replaced by every setData, since a virtual list reuses its cells; the click handler is set
   * once and looks it up at the tap.
   */
  #choose!: () => void;

  override onConstruct(): void {
    this.onClick(() => this.#choose());
  }

  setData(day: Row<'zddl_269'>, isSelected: boolean, choose: () => void): void {
    const [item] = CommonUtils.makeItemListArr(day.reward);
    this.#choose = choose;
    this.dayLb.text = `第${day.ts}天`;
    this.grid.setData(item, TransferCtrl.gInst().dayState(day));
    this.nameLb.text = item?.cfg?.name ?? '';
    this.c1.selectedPage = isSelected ? 'selected' : 'other';
  }
}
