/*
 * Shows the chosen pet with its stars, or an empty place. The button and the picture both open the
 * choice.
 */
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ZiXuanShenXing from './ZiXuanShenXing.pkg';

/** Shows the chosen pet, and leads to the choice. */
export class ComZiXuanShenXingItem0 extends component<typeof ZiXuanShenXing.ComZiXuanShenXingItem0>(
  'ZiXuanShenXing',
  'ComZiXuanShenXingItem0',
) {
  override onConstruct(): void {
    for (const button of [this.btn_change, this.img_touch])
      button.onClick(() => ViewMgr.open(UIConstEnum.zixuan_shengxing_select));
  }

  setData(pet: YiShouVo | undefined, star: number): void {
    this.c1.selectedPage = pet ? 'chosen' : 'nobody';
    this.com_grid.setData(pet, star);
    // The caption tells a first choice from a change.
    this.btn_change.title = pet ? '更 换' : '选 择';
    // The notice urges the player only while no pet is chosen.
    this.btn_change.checkNotice = !pet;
  }
}
