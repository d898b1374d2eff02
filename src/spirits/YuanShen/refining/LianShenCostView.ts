import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { item_type } from '@/core/enums/ComConst';
import type { ItemVo } from '@/core/items/ItemVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { asRecord, singly, stacked } from '../units';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import type { LianShenGrid } from './LianShenGrid';

const GAINS = ['生命', '攻击', '防御'];

interface Opening {
  /** The quality. */
  readonly color: number;
  /** How many were offered, and how many are needed. */
  readonly num: number;
  readonly max: number;
}

/** Chooses what is offered of a quality. */
@OrvaneViewReg(UIConstEnum.lianshen_fanxu_selectCost, LayerType.tipsLayer)
export class LianShenCostView extends component<typeof YuanShen.LianShenCostView>(
  'YuanShen',
  'LianShenCostView',
) {
  #opening!: Opening;
  #units: readonly ItemVo[] = [];

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
    this.keyBt.onClick(this.#fillUp, this);
    this.okBt.onClick(this.#offer, this);
  }

  open(opening: Opening): void {
    this.#opening = opening;
    this.list.selection.clear();
    this.refresh();
    this.list.scroll.toStart();
  }

  /** What is chosen stays so, unless there is something else to choose from. */
  refresh(): void {
    const { color } = this.#opening;
    const units = singly(offerableOf(color));
    if (units.length !== this.#units.length) this.list.selection.clear();
    this.#units = units;
    this.list.show(units, (cell, unit, order) => cell.setData(unit, order));
    this.emptyTip.visible = !units.length;
    this.#drawQuality(color);
    this.#drawCount();
  }

  get #chosen(): number {
    return this.list.selection.indexes.length;
  }

  get #missing(): number {
    return this.#opening.max - this.#opening.num - this.#chosen;
  }

  #drawQuality(quality: number): void {
    const { item, sx } = rowIn(Config.lspzsx_259, quality);
    CommonManager.setItemIconUrl(this.iconImg, rowIn(Config.daoju_201, item).icon);
    this.tipLb.setVar('name', ColorUtil.getColorName(quality));
    [this.attr0, this.attr1, this.attr2].forEach((label, index) => {
      label.text = sx[index] && `${GAINS[index]}+${AttrNameConst.getValByType(...sx[index])}`;
    });
  }

  #drawCount(): void {
    const { num, max } = this.#opening;
    this.numLb.text = `${num + this.#chosen}/${max}`;
  }

  #tap(cell: LianShenGrid): void {
    if (this.#missing < 0) this.list.selection.remove(cell.order);
    this.#drawCount();
  }

  #fillUp(): void {
    const { selection } = this.list;
    const free = [...this.#units.keys()].filter((index) => !selection.has(index));
    for (const index of free.slice(0, Math.max(0, this.#missing))) selection.add(index);
    this.#drawCount();
  }

  #offer(): void {
    const chosen = this.#units.filter((_, index) => this.list.selection.has(index));
    YuanShenCtrl.gInst().CS_10511(stacked(chosen).map(asRecord));
    ViewMgr.close(UIConstEnum.lianshen_fanxu_selectCost);
  }
}

/** Copies of perfect spirits come before the material. Without a perfect spirit of the quality nothing counts. */
function offerableOf(quality: number): ItemVo[] {
  const spirits = YuanShenCtrl.gInst();
  if (!spirits.checkMaxByColor(quality)) return [];
  const copies = BagCtrl.gInst()
    .findGoodsTypeAndColor(item_type.yuanshen, 0, quality)
    .filter(({ id = 0 }) => spirits.getVoById(id)?.isMax());
  const material = BagCtrl.gInst().itemData[rowIn(Config.lspzsx_259, quality).item];
  return material ? [...copies, material] : copies;
}
