/*
 * Shows what a new star has brought: the spirit with its former and its new star, the power of
 * both, and a row for each attribute.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { popInRows } from '@/ui/widgets/growth/popInRows';
import { STAGES } from './spirits';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

const NEW_STAR = 5;
const ROW_HEIGHT = 48;

/** Celebrates a new star. */
@OrvaneViewReg(UIConstEnum.yaoLingResult, LayerType.tipsLayer)
export class YaoLingResult extends component<typeof YaoLing.YaoLingResult>('YaoLing', 'YaoLingResult') {
  static readonly uiRes = ['Reward'];

  open({ id, star }: { readonly id: number; readonly star: number }): void {
    const store = YaoLingCtrl.gInst();
    // The former star is read at its last stage and the new one at its first, so for star 3 the
    // last step of star 2 is compared with the step right after it.
    const before = store.getCurStarConfig(id, star - 1, STAGES);
    const after = store.getCurStarConfig(id, star, 1);
    this.comp.setData(NEW_STAR);
    this.grid1.setData(id, star - 1);
    this.grid2.setData(id, star);
    this.lastLb.text = before?.power;
    this.curLb.text = after?.power;
    const gains = after?.attr ?? [];
    this.list.height = ROW_HEIGHT * gains.length;
    // Rows are paired by position and not by attribute, so both lists must name their attributes
    // in the same order.
    this.list.show(gains, (row, gain, index) => row.setData(before?.attr[index], gain));
    popInRows(this.list);
  }
}
