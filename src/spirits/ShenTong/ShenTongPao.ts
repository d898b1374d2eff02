import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';

/** A unit of an ability: grey until it is activated. */
export class ShenTongPao extends component<typeof ShenTong.ShenTongPao, UIButton>(
  'ShenTong',
  'ShenTongPao',
  UIButton,
) {
  setData(unitId: number, star = 0): void {
    const unit = ItemVo.create(unitId);
    const shown = star || (unit.cfg?.star ?? 0);
    this.grid.setData(unit);
    this.nameLb.text = unit.cfg?.name;
    drawStars(this.starList, shown);
    this.#dim(!shown);
    const rows = ShenTongCtrl.gInst().zujianCfg?.get(unitId) ?? [];
    const row = rows[shown];
    this.redImg.visible = !!row && shown < rows.length - 1 && ShenTongCtrl.gInst().checkZujianRed(row);
  }

  /** In the draws it is a prize, which nobody has to own, and which explains itself. */
  showPrize(unitId: number): void {
    this.setData(unitId);
    this.grid.touchable = true;
    this.#dim(false);
    this.redImg.visible = false;
  }

  #dim(isGrey: boolean): void {
    for (const part of [this.grid, this.nameLb]) part.greyed = isGrey;
  }
}
