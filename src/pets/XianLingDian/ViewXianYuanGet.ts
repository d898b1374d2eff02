/*
 * Turns the pets of one message into rows of goods, one row for each item a pet brought, and sorts
 * them before they are shown. goodsOf looks the goods up in the tables; a pet without a matching
 * row yields an empty list and so drops out in flatMap.
 */
import { hundun_realm } from '@/core/enums/ComConst';
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SC_538, XianLingGetInfo } from './XianLingDian.messages';
import type * as XianLingDian from './XianLingDian.pkg';

type Pet = Of<typeof XianLingGetInfo>;

/** Shows what pets have brought to the hall. */
@OrvaneViewReg(UIConstEnum.xianlingdian_get, LayerType.tipsLayer)
export class ViewXianYuanGet extends component<typeof XianLingDian.ViewXianYuanGet>(
  'XianLingDian',
  'ViewXianYuanGet',
) {
  override onConstruct(): void {
    this.okBt.onClick(() => ViewMgr.close(UIConstEnum.xianlingdian_get));
  }

  /** Currencies first, then by what the pets have reached. */
  open({ xianLingGetInfo }: Of<typeof SC_538>): void {
    const yields = xianLingGetInfo.flatMap((pet) => goodsOf(pet).map((goods) => ({ pet, goods })));
    // The higher item id comes first, so 12 stands before 11.
    yields.sort(
      (a, b) =>
        b.goods[0] - a.goods[0] || b.pet.saintLevel - a.pet.saintLevel || b.pet.starLevel - a.pet.starLevel,
    );
    this.list.scroll.toStart();
    this.list.show(yields, (row, { pet, goods }) => row.setData(pet, goods));
  }
}

function goodsOf({ gid, starLevel, saintLevel }: Pet) {
  // A kind that is not in the table counts as grade 0.
  const { qiangdu = 0, zhenying = 0 } = Config.yishou_209[gid] ?? {};
  // Grade 4 with 7 stars reads row 407; a pet of the chaos realm at grade 5 and stage 2 reads row
  // 502, whatever its stars.
  return Config.ysxlhq_209[100 * qiangdu + (zhenying === hundun_realm ? saintLevel : starLevel)]?.item ?? [];
}
