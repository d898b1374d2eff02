/*
 * Fills one selectable pet cell, passing the pet's stars and the skin worn by its kind on to the
 * grid.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { YiShouSkinCtrl } from '../YiShouSkin/YiShouSkinCtrl';
import type * as Common from './Common.pkg';
import type { YiShouVo } from './YiShouVo';

/** A pet to choose; the chosen one has a tick. */
export class YiShouSelectComp extends component<typeof Common.YiShouSelectComp>(
  'Common',
  'YiShouSelectComp',
  UIButton,
) {
  vo: YiShouVo | null = null;

  /**
   * Without a page the controller returns to 0, whatever the cell showed before.
   */
  setData(vo: YiShouVo, page = 0): void {
    this.vo = vo;
    this.c1.selectedIndex = page;
    this.grid.setData(vo, vo.star, YiShouSkinCtrl.gInst().getWearSkinId(vo.base_id));
  }
}
