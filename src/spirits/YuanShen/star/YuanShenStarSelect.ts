/*
 * Lets the player pick units for one entry of a star's cost. open takes the entry and its place,
 * candidatesFor lists what may pay for it, and a UnitPicker keeps the choice while taps and the
 * buttons change it. Nothing reaches the shared costData before the confirm button, which stores
 * the picked stacks at the entry's place and sends yuanshen_upstar_select_update, so that closing
 * in any other way leaves the earlier choice as it was.
 */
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
import { UnitPicker } from '../UnitPicker';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { materialsOf, OWN_COPIES, type YuanShenVo } from '../YuanShenVo';

interface Opening {
  /** The entry of the cost, and its place. */
  readonly data: readonly [kind: number, count: number];
  /**
   * Serves as the key into costData, so it must be the entry's position in the cost list.
   */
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
  /** The spirit with its present star. */
  #spirit = 0;
  #picker!: UnitPicker;

  override onConstruct(): void {
    this.#picker = new UnitPicker(this.list);
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
    this.cancelBt.onClick(this.#chooseFirst, this);
    this.okBt.onClick(this.#confirm, this);
  }

  /** Earlier choices are forgotten. */
  open(opening: Opening): void {
    this.#opening = opening;
    // Kept as a copy of the number, because refresh compares it with the id that vo holds by then.
    this.#spirit = opening.vo.book_id;
    // Has to come before refresh, which draws the count of what is picked.
    this.#picker.clear();
    this.refresh();
    this.list.scroll.toStart();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yuanshen_update, this.refresh, this);
  }

  /** On a slow line the star may come meanwhile, for what had been chosen before. */
  refresh(): void {
    // A changed id means that the cost shown here belongs to a star already gained, so the window
    // closes before anything is drawn or stored.
    if (this.#opening.vo.book_id !== this.#spirit) {
      ViewMgr.close(UIConstEnum.yuanshen_cost_select);
      return;
    }
    this.#picker.offer(candidatesFor(this.#opening));
    this.emptyTip.visible = !this.#picker.units.length;
    this.#draw();
  }

  get #limit(): number {
    return this.#opening.data[1];
  }

  #draw(): void {
    // Marks are read from the list's own selection by index, so they are right only while the list
    // and the picker's units keep the same order.
    const { selection } = this.list;
    this.list.show(this.#picker.units, (cell, unit, index) => {
      cell.setData(unit, selection.has(index) ? ClaimState.Taken : ClaimState.Idle);
      cell.grid.isShowTips = false;
    });
    this.costLb.text = `已选择：${this.#picker.count}/${this.#limit}`;
  }

  #tap(cell: GridComStatue): void {
    if (this.#picker.refuses(cell, this.#limit)) ViewMgr.gInst().showTips('选择数量已达上限');
    // Redrawn after a refusal as well, so that marks and count agree with the picker again.
    this.#draw();
  }

  #chooseFirst(): void {
    // Starting from nothing makes the button replace the taps made so far instead of adding to
    // them.
    this.#picker.clear();
    this.#picker.fill(this.#limit);
    this.#draw();
  }

  #confirm(): void {
    YuanShenCtrl.gInst().costData[this.#opening.index] = this.#picker.picked;
    GameWorld.control.notify(MsgType.yuanshen_upstar_select_update);
    ViewMgr.close(UIConstEnum.yuanshen_cost_select);
  }
}

/** Spirits come before what stands in for them. */
function candidatesFor({ data: [kind], vo }: Opening): ItemVo[] {
  if (kind !== OWN_COPIES) return materialsOf(kind % 10);
  const copies = BagCtrl.gInst().itemData[vo.cfg.ystb];
  // A spirit without copies in the bag has no stack, and the empty list brings up emptyTip.
  return copies ? [copies] : [];
}
