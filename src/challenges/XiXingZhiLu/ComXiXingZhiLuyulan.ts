/*
 * Shows the reward of one stage as a row, built from the config, and marks the row that is the
 * player's own.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** What a stage brings every day. */
export class ComXiXingZhiLuyulan extends component<typeof XiXingZhilu.ComXiXingZhiLuyulan>(
  'XiXingZhilu',
  'ComXiXingZhiLuyulan',
) {
  setData(stage: number, isOwn: boolean): void {
    // A config row without a reward gives an empty list instead of failing.
    const { gk, reward = [] } = Config.xxzl_216[stage] ?? {};
    this.txt_guankaId.text = `第${gk}关`;
    this.img_me.visible = isOwn;
    // The raw reward entries are turned into items first, since the cells take items.
    this.list_itemReward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
