import type { ItemVo } from '@/core/items/ItemVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';

/** What a message has changed in the bag. */
export class BagUpdateVo {
  readonly itemIdMap = new Set<number>();
  readonly #kinds = new Set<number>();
  readonly #systems = new Set<number>();

  addVo(vo: ItemVo | undefined): void {
    if (!vo?.cfg) return;
    const { id, leixing, tiaozhuan } = vo.cfg;
    this.itemIdMap.add(id);
    this.#kinds.add(leixing);
    if (tiaozhuan && FuncOpenCtrl.gInst().isOpen(tiaozhuan)) this.#systems.add(tiaozhuan);
  }

  /** Whether an item of one of these systems is among the changes; those of locked systems don't count. */
  checkSystem(...ids: readonly number[]): boolean {
    return ids.some((id) => this.#systems.has(id));
  }

  checkItemId(...ids: readonly number[]): boolean {
    return ids.some((id) => this.itemIdMap.has(id));
  }

  checkItemType(...kinds: readonly number[]): boolean {
    return kinds.some((kind) => this.#kinds.has(kind));
  }
}
