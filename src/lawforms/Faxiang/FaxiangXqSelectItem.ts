/*
 * Shows one rune with its name and gains, and inlays it when its button is clicked.
 */
import { describeGain } from '@/core/enums/attributes';
import type { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';

/** A rune that fits. */
export class FaxiangXqSelectItem extends component<typeof Faxiang.FaxiangXqSelectItem>(
  'Faxiang',
  'FaxiangXqSelectItem',
) {
  /**
   * Does nothing until setData puts the request for a rune here.
   */
  #inlay = () => {};

  override onConstruct(): void {
    // Bound once and reading the field at each click, so a row that gets another rune sends that
    // one and does not gather handlers.
    this.chuanBtn.onClick(() => this.#inlay());
  }

  setData(rune: ItemVo, formId: number, pos: number): void {
    const { id = 0, cfg, quality } = rune;
    this.#inlay = () => FaxiangCtrl.gInst().CS_10413(formId, id, pos);
    this.grid.setData(rune);
    this.nameLb.text = cfg?.name;
    this.nameLb.color = ColorUtil.ofQuality(quality);
    // A rune without a row in the table gets an empty text.
    const attributes = Config.fxdw_618[id]?.attr ?? [];
    this.contentLb.text = attributes.map(describeGain).join(' ');
  }
}
