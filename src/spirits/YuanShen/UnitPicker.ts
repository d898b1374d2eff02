import type { ItemVo } from '@/core/items/ItemVo';
import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import { singly, stacked } from './units';

/** Single units in a list, of which the player picks some, up to a limit. */
export class UnitPicker {
  units: readonly ItemVo[] = [];

  constructor(private readonly list: Pick<UIList, 'selection' | 'indexOf'>) {}

  /** What is picked stays so, unless there is something else to pick from. */
  offer(stacks: readonly ItemVo[]): void {
    const units = singly(stacks);
    if (idsOf(units) !== idsOf(this.units)) this.clear();
    this.units = units;
  }

  clear(): void {
    this.list.selection.clear();
  }

  get count(): number {
    return this.list.selection.indexes.length;
  }

  /** As stacks again. */
  get picked(): ItemVo[] {
    return stacked(this.units.filter((_, index) => this.list.selection.has(index)));
  }

  /** The first free ones, until so many are picked. */
  fill(limit: number): void {
    const { selection } = this.list;
    const free = [...this.units.keys()].filter((index) => !selection.has(index));
    for (const index of free.slice(0, Math.max(0, limit - this.count))) selection.add(index);
  }

  /** Takes back what was tapped beyond the limit, and tells whether it has. */
  refuses(row: UIObject, limit: number): boolean {
    const isOver = this.count > limit;
    if (isOver) this.list.selection.remove(this.list.indexOf(row));
    return isOver;
  }
}

const idsOf = (units: readonly ItemVo[]) => units.map(({ id }) => id).join();
