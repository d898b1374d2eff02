/*
 * Lists the levels of one resonance, whose group is the argument of `open`, and marks those
 * reached. The mark compares `ysgm`: with 12 reached, rows numbered 12 or lower are marked. A
 * group without an entry in `gmData` counts as 0.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';

/** What each level of a resonance gives. */
@OrvaneViewReg(UIConstEnum.yuanshen_gongming_attr, LayerType.tipsLayer)
export class YuanShenGmAttr extends component<typeof YuanShen.YuanShenGmAttr>('YuanShen', 'YuanShenGmAttr') {
  open(group: number): void {
    const spirits = YuanShenCtrl.gInst();
    const reached = spirits.gmData.get(group) ?? 0;
    this.list.show(spirits.getGmCfgArrByGroupId(group), (row, level) => {
      row.setData(level, reached >= level.ysgm);
    });
  }
}
