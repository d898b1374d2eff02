import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import type { ItemVo } from '@/core/items/ItemVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { singly, stacked } from '../units';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { materialsOf, OWN_COPIES, type YuanShenVo } from '../YuanShenVo';

interface Opening {
  /** The entry of the cost, and its place. */
  readonly data: readonly [kind: number, count: number];
  readonly index: number;
  readonly vo: YuanShenVo;
}

/** Chooses what is given for one entry of a star's cost. */
@OrvaneViewReg(UIConstEnum.yuanshen_cost_select, LayerType.tipsLayer)
export class YuanShenStarSelect extends component<typeof YuanShen.YuanShenStarSelect>(
  'YuanShen',
  'YuanShenStarSelect',
) {
  #opening!: Opening;
  #units: readonly ItemVo[] = [];

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
    this.cancelBt.onClick(this.#chooseFirst, this);
    this.okBt.onClick(this.#confirm, this);
  }

  /** Earlier choices are forgotten. */
  open(opening: Opening): void {
    this.#opening = opening;
    this.list.selection.clear();
    this.refresh();
    this.list.scroll.toStart();
  }

  /** What is chosen stays so, unless there is something else to choose from. */
  refresh(): void {
    const units = singly(candidatesFor(this.#opening));
    if (units.length !== this.#units.length) this.list.selection.clear();
    this.#units = units;
    this.emptyTip.visible = !units.length;
    this.#draw();
  }

  get #limit(): number {
    return this.#opening.data[1];
  }

  #draw(): void {
    const { selection } = this.list;
    this.list.show(this.#units, (cell, unit, index) => {
      cell.setData(unit, selection.has(index) ? ClaimState.Taken : ClaimState.Idle);
      cell.grid.isShowTips = false;
    });
    this.costLb.text = `已选择：${selection.indexes.length}/${this.#limit}`;
  }

  #tap(cell: GridComStatue): void {
    const { selection } = this.list;
    if (selection.indexes.length > this.#limit) {
      selection.remove(this.list.indexOf(cell));
      ViewMgr.gInst().showTips('选择数量已达上限');
    }
    this.#draw();
  }

  #chooseFirst(): void {
    this.list.selection.clear();
    for (const [index] of this.#units.slice(0, this.#limit).entries()) this.list.selection.add(index);
    this.#draw();
  }

  #confirm(): void {
    const chosen = this.#units.filter((_, index) => this.list.selection.has(index));
    YuanShenCtrl.gInst().costData[this.#opening.index] = stacked(chosen);
    GameWorld.control.notify(MsgType.yuanshen_upstar_select_update);
    ViewMgr.close(UIConstEnum.yuanshen_cost_select);
  }
}

/** Spirits come before what stands in for them. */
function candidatesFor({ data: [kind], vo }: Opening): ItemVo[] {
  if (kind !== OWN_COPIES) return materialsOf(kind % 10);
  const copies = BagCtrl.gInst().itemData[vo.cfg.ystb];
  return copies ? [copies] : [];
}
