/*
 * Turns the shared slot grid into a radio button for the choosing window: the slot and the pet go
 * straight on to the grid, whose name group is hidden once, on construction.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Row } from '@/tables/Config';
import type * as YuanShen from '../YuanShen.pkg';

/** One of a pet's slots, as a tab. */
export class YuanShenTab extends component<typeof YuanShen.YuanShenTab, UIButton>(
  'YuanShen',
  'YuanShenTab',
  UIButton,
) {
  override onConstruct(): void {
    this.comp.nameGroup.visible = false;
  }

  setData(slot: Row<'yscw_108'>, pet: YiShouVo): void {
    this.comp.setData(slot, pet);
  }
}
