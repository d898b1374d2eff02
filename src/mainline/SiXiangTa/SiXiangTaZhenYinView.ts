/*
 * Tells which bonus a floor gives to the camp of its tower, using the floor's row and the row of
 * its type.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as SiXiangTa from './SiXiangTa.pkg';

/** What the pets of a camp gain on a floor. */
@OrvaneViewReg(UIConstEnum.SixiangTa_ZhenYing, LayerType.tipsLayer)
export class SiXiangTaZhenYinView extends component<typeof SiXiangTa.SiXiangTaZhenYinView>(
  'SiXiangTa',
  'SiXiangTaZhenYinView',
) {
  open(floorId: number): void {
    const floor = Config.sxt_261[floorId];
    // An unknown floor leaves both texts undefined, and the && keeps rowIn from being asked for a
    // type that does not exist.
    this.txt_desc.text = floor && `${rowIn(Config.sxtkq_261, floor.type).zyName}阵营加成`;
    this.txt_neirong.text = floor?.buff_show;
  }
}
