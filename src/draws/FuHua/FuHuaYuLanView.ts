import { hundun_realm } from '@/core/enums/ComConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FuHua from './FuHua.pkg';

/** Only the best grade comes as far. */
const STARS_OF_THE_BEST = 31;

/** The pets that everybody hopes for, camp by camp. */
@OrvaneViewReg(UIConstEnum.fuhuaYuLan, LayerType.tipsLayer)
export class FuHuaYuLanView extends component<typeof FuHua.FuHuaYuLanView>('FuHua', 'FuHuaYuLanView') {
  open(): void {
    const evolved = Object.values(Config.ysjh_209).map(({ new_hero }) => new_hero);
    // People have rows without a camp, and what pets evolve into never hatches.
    const pets = Object.values(Config.yishou_209).filter(
      ({ ID, zhenying }) => zhenying && zhenying !== hundun_realm && !evolved.includes(ID),
    );
    const camps = [...new Set(pets.map(({ zhenying }) => zhenying))].sort((a, b) => a - b);
    this.list_zhenyin.show(camps, (row, camp) => {
      const best = pets.filter((pet) => pet.zhenying === camp && pet.max_star === STARS_OF_THE_BEST);
      row.setData(
        camp,
        best.map(({ ID }) => ID),
      );
    });
  }
}
