/*
 * Shows the worn ring with icon and name, together with a list of all rings. open takes no
 * argument and reads everything from the store, which lets it serve as the handler of both update
 * messages too.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { allRings, itemOfRing } from './rings';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanVo } from './XianYuanVo';

const FIRST_RING = 1;

/** The rings of the bond, and what comes with them. */
@OrvaneViewReg(UIConstEnum.xianYuan_yuanjieshengji, LayerType.tipsLayer)
export class XianYuanJieziUplevelView extends component<typeof XianYuan.XianYuanJieziUplevelView>(
  'XianYuan',
  'XianYuanJieziUplevelView',
) {
  open(): void {
    // Without a bond or a ring the store gives 0, and || turns that into ring 1, which ?? would
    // not do. A worn ring 2 stays 2.
    const worn = itemOfRing(XianYuanVo.gInst().getYuanjieLv() || FIRST_RING)?.cfg;
    CommonManager.setItemIconUrl(this.img_jiezhi, worn?.icon ?? '');
    this.txt_curr.title = `当前：${worn?.name ?? ''}`;
    this.list.show(allRings(), (row, ring) => row.setData(ring));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianYuan_jeizhiUpLv_update, this.open, this);
    GameWorld.control.register(on, MsgType.xianYuan_update, this.open, this);
  }
}
