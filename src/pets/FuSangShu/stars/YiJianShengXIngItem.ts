import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import type { StarGroup } from '../starGroups';

const RAISED_TO = 5;

/** A pet that can be raised, and the kinds that are given for it. */
export class YiJianShengXIngItem extends component<typeof FuSangShu.YiJianShengXIngItem>(
  'FuSangShu',
  'YiJianShengXIngItem',
) {
  #place = 0;

  override onConstruct(): void {
    this.box.onClick(() => {
      if (this.box.selected) FuSangShuCtrl.gInst().addIndexArr(this.#place);
      else FuSangShuCtrl.gInst().subIndexArr(this.#place);
    });
  }

  setData([[main], ...given]: StarGroup, place: number): void {
    this.#place = place;
    this.box.selected = FuSangShuCtrl.gInst().indexArr.includes(place);
    this.comp0.setData(main, RAISED_TO);
    this.comp1.setVoNumber(main, 1);
    const kinds = given.flat().map(({ base_id }) => base_id);
    const different = [...new Set(kinds)];
    for (const [index, cell] of [this.comp2, this.comp3, this.comp4].entries()) {
      const kind = different[index];
      cell.visible = kind !== undefined;
      if (kind) cell.setVoNumber(YiShouVo.create(kind), kinds.filter((other) => other === kind).length);
    }
  }
}
