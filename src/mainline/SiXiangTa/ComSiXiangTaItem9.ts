/*
 * Shows the prize that waits after a gaze, or an empty place, and flashes when the prize is new.
 */
import { component } from '@/layer/layout/component';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as SiXiangTa from './SiXiangTa.pkg';

const FLASH = 202;

/** What the stars give. */
export class ComSiXiangTaItem9 extends component<typeof SiXiangTa.ComSiXiangTaItem9>(
  'SiXiangTa',
  'ComSiXiangTaItem9',
) {
  setData(prize: AnyItem | undefined, isNew: boolean): void {
    this.c1.selectedPage = prize ? 'waiting' : 'none';
    // Without a prize the old one stays set, and the page 'none' stands in its stead.
    if (prize) this.com_reward.setData(prize);
    this.com_texiao.visible = isNew;
    if (isNew) this.com_texiao.setUIEff(FLASH, false);
  }
}
