/*
 * Draws one row of the star window, for a pet or for a spirit, by switching the page of `c1`. Both
 * setters end in `#offer`, which shows the button if another star is possible, and on a tap sends
 * the request and closes the window.
 */
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { GeneralTempData, SpirtTempData } from './ZhuXianJianZhen.messages';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/** A pet or a spirit that can get a star. */
export class ZhuXianJianStarItem extends component<typeof ZhuXianJianZhen.ZhuXianJianStarItem>(
  'ZhuXianJianZhen',
  'ZhuXianJianStarItem',
) {
  /** The cell's star is for one of those on offer. */
  setPet({ generals: guid, star, generalHp }: GeneralTempData, isSeated: boolean, cell: number): void {
    const store = ZhuXianJianZhenCtrl.gInst();
    const pet = YiShouCtrl.gInst().getVo(guid);
    this.c1.selectedPage = 'pet';
    this.grid.setData(pet, star);
    this.grid.greyed = generalHp === 0;
    this.nameLb.text = pet?.cfg?.name;
    this.dieLb.text = generalHp ? '' : '阵亡';
    this.zhanIcon.visible = isSeated;
    // A pet that isn't found has 0 as its most stars, so its button is hidden.
    this.#offer('升2星', star < (pet?.cfgMaxStar ?? 0), () => {
      // Noted before the request goes out, so that it is there when the answer comes.
      store.curStarYiShou = pet;
      store.CS_31009(cell, guid);
    });
  }

  setSpirit({ spirtId, starSpirtId }: SpirtTempData, cell: number): void {
    // Without a row the name and quality are undefined, instead of the destructuring failing.
    const { ysmc, yspz } = Config.ysjcdj_110[starSpirtId] ?? {};
    this.c1.selectedPage = 'spirit';
    this.yuanGrid.setData(starSpirtId);
    this.yuanNameLb.text = ysmc;
    this.yuanNameLb.color = ColorUtil.ofQuality(yspz);
    // Stars of a spirit are consecutive row ids: 110_210 can grow if 110_211 exists.
    this.#offer('升 星', Boolean(Config.ysjcdj_110[starSpirtId + 1]), () =>
      ZhuXianJianZhenCtrl.gInst().CS_31027(cell, spirtId),
    );
  }

  #offer(title: string, canGrow: boolean, raise: () => void): void {
    this.upBtn.title = title;
    this.upBtn.visible = canGrow;
    this.upBtn.onClick(() => {
      raise();
      ViewMgr.close(UIConstEnum.zhuxianjian_star);
    });
  }
}
