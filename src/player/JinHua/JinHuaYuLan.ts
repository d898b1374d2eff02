/*
 * Lists the stages of the player's figure and scrolls to the one that contains his rank, giving
 * each row what it needs to compare itself with the present figure.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

/** What the player will look like. */
@OrvaneViewReg(UIConstEnum.jinhua_yulan, LayerType.tipsLayer)
export class JinHuaYuLan extends component<typeof JinHua.JinHuaYuLan>('JinHua', 'JinHuaYuLan') {
  open(): void {
    const { rank } = JinHuaCtrl.gInst();
    const stages = [...JinHuaCtrl.gInst().getMxData().values()].reverse();
    const present = stages.findIndex((ranks) => ranks.some(({ id }) => id === rank));
    const model = stages[present]?.[0]?.gjmx ?? 0;
    this.list.show(stages, (row, [first], index) => {
      // The order is reversed, so index + 1 is the stage before this one; the lowest stage gets an
      // empty array.
      if (first) row.setData(stages[index + 1] ?? [], first, index, model);
    });
    this.list.scrollTo(present);
  }
}
