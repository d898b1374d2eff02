/*
 * Draws a group as a row: the pet as it is, what is given for it, and the pet with its new star.
 * The check box and indexArr in FuSangShuCtrl are tied together by the row's place, which setData
 * reads and a click adds or takes out.
 */
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import type { StarGroup } from '../starGroups';

const RAISED_TO = 5;
const A_LINE = 3;

/** A pet that can be raised, and the kinds that are given for it. */
export class YiJianShengXIngItem extends component<typeof FuSangShu.YiJianShengXIngItem>(
  'FuSangShu',
  'YiJianShengXIngItem',
) {
  /**
   * The list is virtual and reuses its rows, so the click handler looks up the place when it runs.
   */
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
    const pets = given.flat();
    // With two of the main pet's kind and five of its camp there are at most 1 + 5 = 6 kinds, one
    // for each cell. Pets A, A, B, B, C, D, D make four cells with counts 2, 2, 1, 2, which need
    // the second line.
    const kinds = [...new Set(pets.map(({ base_id }) => base_id))];
    this.lines.selectedIndex = Number(kinds.length > A_LINE);
    const cells = [this.comp2, this.comp3, this.comp4, this.comp5, this.comp6, this.comp7];
    fillParts(cells, kinds, (cell, kind) => {
      const same = pets.filter(({ base_id }) => base_id === kind);
      cell.setVoNumber(same[0], same.length);
    });
  }
}
