/*
 * Lists the attributes of the bond's current level, looked up in the table of levels each time the
 * window opens.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanVo } from './XianYuanVo';

/** What the bond's level gives. */
@OrvaneViewReg(UIConstEnum.xianYuan_attr, LayerType.tipsLayer)
export class XianYuanAttrView extends component<typeof XianYuan.XianYuanAttrView>(
  'XianYuan',
  'XianYuanAttrView',
) {
  open(): void {
    // A level without a row gives an empty list, so the window opens without lines instead of
    // failing.
    const attributes = Config.xydj_270[XianYuanVo.gInst().getJieYuanLv()]?.attr ?? [];
    this.list.show(attributes, (row, attribute) => row.setData(attribute));
  }
}
