import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** A pet and what is left of its life; a fallen one is grey. */
export class ComXiXingZhiLuzengyi extends component<typeof XiXingZhilu.ComXiXingZhiLuzengyi>(
  'XiXingZhilu',
  'ComXiXingZhiLuzengyi',
) {
  setData(pet: YiShouVo | undefined, left: number, whole: number): void {
    this.com_yishou.setData(pet);
    this.bar_hp.max = whole;
    this.bar_hp.value = left;
    this.greyed = left <= 0;
  }
}
