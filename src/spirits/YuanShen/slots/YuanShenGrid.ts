import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { OriginalSpiritInfo } from '@/protocol/structs';
import type { Row } from '@/tables/Config';
import type * as Common from '../Common.pkg';
import { SlotCell } from './SlotCell';

/** A slot that invites as soon as it is open. */
export class YuanShenGrid extends component<typeof Common.YuanShenGrid, SlotCell>(
  'Common',
  'YuanShenGrid',
  SlotCell,
) {
  /** The slot of another player's pet, with what it wears there. */
  setData2(slot: Row<'yscw_108'>, pet: YiShouVo, info?: OriginalSpiritInfo): void {
    this.show(slot, pet, info?.osId ?? 0);
  }

  protected override nameOfEmpty(isOpen: boolean): string {
    return isOpen ? '可添加' : super.nameOfEmpty(isOpen);
  }
}
