/*
 * Lists the buffs kept in the store, looked up in the table by id. The list is drawn in open
 * alone, so it shows the buffs as they were at that moment.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/** The buffs that the player has kept in this run. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_effect, LayerType.tipsLayer)
export class ZhuXianJianEffectView extends component<typeof ZhuXianJianZhen.ZhuXianJianEffectView>(
  'ZhuXianJianZhen',
  'ZhuXianJianEffectView',
) {
  static readonly uiRes = ['XiXingZhilu'];

  open(): void {
    // An id without a row in the table adds nothing, so the rows below receive real buffs only.
    const buffs = ZhuXianJianZhenCtrl.gInst().buffs.flatMap((id) => Config.zxbuff_219[id] ?? []);
    // The talking figure stands in for an empty list.
    this.roleTalk.visible = !buffs.length;
    this.list.show(buffs, (row, buff) => row.setData(buff));
  }
}
