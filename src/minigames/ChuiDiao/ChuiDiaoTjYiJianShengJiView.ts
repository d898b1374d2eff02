/*
 * Previews what raising a whole water area would add up to, and starts it on a tap. The same
 * fishes are summed twice, at their present levels and at the levels ahead, and the two lists are
 * shown side by side. The figures are taken when the view opens.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

const store = () => ChuiDiaoCtrl.gInst();

/** Raises all fishes of a water area as far as they can. */
@OrvaneViewReg(UIConstEnum.chuidiao_yu_keyuplevel, LayerType.tipsLayer)
export class ChuiDiaoTjYiJianShengJiView extends component<typeof ChuiDiao.ChuiDiaoTjYiJianShengJiView>(
  'ChuiDiao',
  'ChuiDiaoTjYiJianShengJiView',
) {
  open(area: number): void {
    const fishes = store().fishesIn(area);
    const now = gainsOf(fishes, (fish) => store().levelOf(fish));
    const next = gainsOf(fishes, (fish) => store().levelAhead(fish));
    // Pairs the lists by position, which works because both are built from the same fishes and
    // attributes. A missing partner repeats the present value, so no gain is shown.
    this.attrList.show(now, (row, [id, value], index) => row.setData(id, value, next[index]?.[1] ?? value));
    const canRise = fishes.some((fish) => store().canRise(fish));
    this.upBtn.redImg.visible = canRise;
    this.upBtn.onClick(() => {
      if (canRise) raiseAll(area);
      else ViewMgr.gInst().showTips('暂无可升级的鱼类');
    });
  }
}

type LevelOf = (fish: Row<'cdfish_255'>) => number;

/**
 * An attribute worth 10 a level gives 30 at level 3. Level 0 gives a zero entry and not a gap,
 * which keeps the two lists parallel.
 */
function gainsOf(fishes: readonly Row<'cdfish_255'>[], levelOf: LevelOf) {
  return AttrNameConst.getSortAttr(
    fishes.flatMap((fish) => fish.sx.map(([id, value]) => [id, value * levelOf(fish)] as const)),
  );
}

function raiseAll(area: number): void {
  // The minus sign marks an area: -2 stands for area 2, while a positive number is the ID of one
  // fish.
  store().CS_23109(-area);
  ViewMgr.close(UIConstEnum.chuidiao_yu_keyuplevel);
}
