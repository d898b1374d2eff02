/*
 * Lets the player pick goods of one quality and send them as an offering. The method open sets the
 * quality and the need, drops earlier picks and draws; refresh reads the bag again and hands the
 * goods to the picker, whose units fill the list. Taps and the fill button give the picker the
 * amount still missing, and confirming sends the picks and closes the window.
 */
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
import { UnitPicker } from '../UnitPicker';
import { asRecord } from '../units';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import type { LianShenGrid } from './LianShenGrid';

/**
 * Matched by place with the first three entries of sx, so the table must keep this order.
 */
const GAINS = ['生命', '攻击', '防御'];

interface Opening {
  /** The quality. */
  readonly color: number;
  /** How many are needed. */
  readonly max: number;
}

/** Chooses what is offered of a quality. */
@OrvaneViewReg(UIConstEnum.lianshen_fanxu_selectCost, LayerType.tipsLayer)
export class LianShenCostView extends component<typeof YuanShen.LianShenCostView>(
  'YuanShen',
  'LianShenCostView',
) {
  #opening!: Opening;
  #picker!: UnitPicker;

  override onConstruct(): void {
    this.#picker = new UnitPicker(this.list);
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
    this.keyBt.onClick(this.#fillUp, this);
    this.okBt.onClick(this.#offer, this);
  }

  open(opening: Opening): void {
    this.#opening = opening;
    // Picks belong to one opening, so they are cleared before refresh offers the goods of the new
    // quality. A later refresh does not call this.
    this.#picker.clear();
    this.refresh();
    this.list.scroll.toStart();
  }

  refresh(): void {
    const { color } = this.#opening;
    this.#picker.offer(offerableOf(color));
    const { units } = this.#picker;
    this.list.show(units, (cell, unit) => cell.setData(unit));
    this.emptyTip.visible = !units.length;
    this.#drawQuality(color);
    this.#drawCount();
  }

  /** On a slow line an earlier offering counts only now. */
  get #offered(): number {
    return YuanShenCtrl.gInst().qualityCostMap.get(this.#opening.color) ?? 0;
  }

  get #limit(): number {
    // With 10 needed and 4 offered, 6 may still be picked.
    return this.#opening.max - this.#offered;
  }

  #drawQuality(quality: number): void {
    const { item, sx } = rowIn(Config.lspzsx_259, quality);
    CommonManager.setItemIconUrl(this.iconImg, rowIn(Config.daoju_201, item).icon);
    this.tipLb.setVar('name', ColorUtil.getColorName(quality));
    [this.attr0, this.attr1, this.attr2].forEach((label, index) => {
      // When sx has fewer entries, the label left over gets no text.
      label.text = sx[index] && `${GAINS[index]}+${AttrNameConst.getValByType(...sx[index])}`;
    });
  }

  #drawCount(): void {
    // Picks count as if they were offered already: 4 offered and 3 picked of 10 read 7/10.
    this.numLb.text = `${this.#offered + this.#picker.count}/${this.#opening.max}`;
  }

  #tap(cell: LianShenGrid): void {
    this.#picker.refuses(cell, this.#limit);
    this.#drawCount();
  }

  #fillUp(): void {
    this.#picker.fill(this.#limit);
    this.#drawCount();
  }

  #offer(): void {
    // The window closes without waiting for an answer, and the offered count is not touched here.
    YuanShenCtrl.gInst().CS_10511(this.#picker.picked.map(asRecord));
    ViewMgr.close(UIConstEnum.lianshen_fanxu_selectCost);
  }
}

/** Copies of perfect spirits come before the material. Without a perfect spirit of the quality nothing counts. */
function offerableOf(quality: number): ItemVo[] {
  const spirits = YuanShenCtrl.gInst();
  if (!spirits.checkMaxByColor(quality)) return [];
  // A copy counts if the player's own record of that spirit is at its maximum; an id without a
  // record drops out.
  const copies = BagCtrl.gInst()
    .findGoodsTypeAndColor(item_type.yuanshen, 0, quality)
    .filter(({ id = 0 }) => spirits.getVoById(id)?.isMax());
  const material = BagCtrl.gInst().itemData[rowIn(Config.lspzsx_259, quality).item];
  // A bag without the material yields the copies alone.
  return material ? [...copies, material] : copies;
}
