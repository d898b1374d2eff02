import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as pkg from './ZongZuTuTeng.pkg';
import { jadesInBag } from './ZongZuTuTengCtrl';

interface Opening {
  readonly type: number;
  readonly bsType: number;
  /** The jade in the slot. */
  readonly cfg?: Row<'zzttby_217'>;
}

/** Chooses a jade for a slot. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_baoyu_equip, LayerType.tipsLayer)
export class TuTengByEquipView extends component<typeof pkg.TuTengByEquipView>(
  'ZongZuTuTeng',
  'TuTengByEquipView',
) {
  open({ type, bsType, cfg }: Opening): void {
    const others = jadesInBag(bsType).sort((a, b) => a.level - b.level);
    const jades = cfg ? [cfg, ...others] : others;
    this.list.show(jades, (row, jade, index) => row.setData(type, jade, cfg !== undefined && index === 0));
    this.emptyTip.visible = !jades.length;
  }
}
