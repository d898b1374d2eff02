/*
 * Lists the rows of the camp aura table and scrolls to the one whose id was handed over, passing
 * each row whether it is a different one.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as BuZhen from './BuZhen.pkg';

/** All camp auras, the one that a side has in its colours. */
@OrvaneViewReg(UIConstEnum.buzhenFormation, LayerType.tipsLayer)
export class BuzhenFormationView extends component<typeof BuZhen.BuzhenFormationView>(
  'BuZhen',
  'BuzhenFormationView',
) {
  open(auraId = 0): void {
    const auras = Object.values(Config.zhenying_603);
    // An id without a row gives -1, which Math.max turns into 0, so the list starts at its top.
    const own = auras.findIndex(({ id }) => id === auraId);
    this.list_zhenyin.show(auras, (row, { id }) => row.setData(id, id !== auraId));
    this.list_zhenyin.scrollTo(Math.max(0, own));
  }
}
