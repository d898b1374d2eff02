/*
 * Lets the player gather stacks of items up to a fixed amount. Opening starts an empty map from
 * item id to amount taken; taps and the quick button change that map, then redraw the list and the
 * count. Confirming hands the map to the opener's handler and closes the page, so nothing is spent
 * here.
 */
import type { ItemVo } from '@/core/items/ItemVo';
import type { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { pickedIn } from './Picks';
import type * as ShenTong from './ShenTong.pkg';

interface Stacks {
  readonly itemArr: readonly ItemVo[];
  readonly maxCount: number;
  /** Hears how many are taken of each item. */
  readonly onOK: Handler;
}

/** Picks the fragments that pay for a star. */
@OrvaneViewReg(UIConstEnum.shenTong_skill_select_Item, LayerType.tipsLayer)
export class ShenTongSelectItemView extends component<typeof ShenTong.ShenTongSelectItemView>(
  'ShenTong',
  'ShenTongSelectItemView',
) {
  #stacks!: Stacks;
  #picks = new Map<number, number>();

  static showByParame(stacks: Stacks): void {
    ViewMgr.open(UIConstEnum.shenTong_skill_select_Item, stacks);
  }

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
    this.quickBtn.onClick(this.#pickAll, this);
    this.okBtn.onClick(this.#confirm, this);
  }

  open(stacks: Stacks): void {
    this.#stacks = stacks;
    // A new map, not a cleared one: the map confirmed last time went to its handler, and clearing
    // it would empty the picks kept there.
    this.#picks = new Map();
    this.emptyTip.visible = !stacks.itemArr.length;
    this.refresh();
  }

  refresh(): void {
    const { itemArr, maxCount } = this.#stacks;
    this.countLb.text = `已选择:${pickedIn(this.#picks)}/${maxCount}`;
    this.list.show(itemArr, (cell, item) => {
      cell.setData(item, this.#picks.has(idOf(item)) ? ClaimState.Taken : ClaimState.Idle);
      cell.grid.isShowTips = false;
    });
  }

  #tap(cell: GridComStatue): void {
    const item = this.#stacks.itemArr[this.list.indexOf(cell)];
    if (!item) return;
    // Deleting first makes the tap a toggle: a picked stack is dropped, and only one that was not
    // picked goes on to the test for room.
    if (!this.#picks.delete(idOf(item))) {
      if (this.#missing > 0) this.#take(item);
      else ViewMgr.gInst().showTips('以满足最大数量');
    }
    this.refresh();
  }

  get #missing(): number {
    return this.#stacks.maxCount - pickedIn(this.#picks);
  }

  /**
   * Takes the whole stack or what is still missing, whichever is less: with 4 wanted and stacks of
   * 3 and 5, picking all takes 3 and then 1.
   */
  #take(item: ItemVo): void {
    this.#picks.set(idOf(item), Math.min(item.count, this.#missing));
  }

  #pickAll(): void {
    this.#picks.clear();
    for (const item of this.#stacks.itemArr) if (this.#missing > 0) this.#take(item);
    this.refresh();
  }

  #confirm(): void {
    this.#stacks.onOK.runWith(this.#picks);
    ViewMgr.close(UIConstEnum.shenTong_skill_select_Item);
  }
}

const idOf = ({ id = 0 }: ItemVo) => id;
