/*
 * Shows one pet from the server's answer next to one entry of goods.
 */
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Of } from '@/protocol/message';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { XianLingGetInfo } from './XianLingDian.messages';
import type * as XianLingDian from './XianLingDian.pkg';

/** A pet and what it has brought. */
export class XianLingDianGrid extends component<typeof XianLingDian.XianLingDianGrid>(
  'XianLingDian',
  'XianLingDianGrid',
) {
  setData({ gid, starLevel, saintLevel }: Of<typeof XianLingGetInfo>, goods: GoodsList[number]): void {
    // The pet is built from its kind alone, so the star and stage of the message are laid over it
    // before the grid draws it.
    this.grid.setData(Object.assign(YiShouVo.create(gid), { star: starLevel, hy_lv: saintLevel }));
    this.costLb.setData(CommonUtils.makeItemVo(...goods), '{1}', true);
  }
}
