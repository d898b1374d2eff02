/*
 * Shows one unit's figure for the chosen tab, next to its pet, level and stars, on a bar that ends
 * at the unit's most.
 */
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { UnitRecord } from './UnitRecord';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

export class ComStatistiItem extends component<typeof ZhuxianGuaji.ComStatistiItem>(
  'ZhuxianGuaji',
  'ComStatistiItem',
) {
  setData(unit: UnitRecord, page: number, isWin: boolean): void {
    this.c1.selectedIndex = Number(isWin);
    this.c2.selectedIndex = page;
    this.nameLb.text = unit.name;
    this.lvLb.text = `等级：[color=#0b6000]${unit.level}[/color]`;
    this.grid.setData(YiShouVo.create(unit.kind), unit.star, unit.skinId);
    // Each page has its own bar. For a page outside 0 to 2 no bar is set, but the number still
    // shows.
    const bar = [this.bar0, this.bar1, this.bar2][page];
    if (bar) Object.assign(bar, { max: unit.most, value: unit.value });
    this.title.text = unit.value;
  }
}
