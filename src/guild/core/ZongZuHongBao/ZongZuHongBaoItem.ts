/*
 * Fills a button with the text, icon and sum of one kind of packet, and opens the packet's window
 * on a click. The click passes the kind's configId, since no packet with an id exists yet.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showSum } from './showSum';
import type * as ZongZuHongBao from './ZongZuHongBao.pkg';

/** A packet that the player can hand out. */
export class ZongZuHongBaoItem extends component<typeof ZongZuHongBao.ZongZuHongBaoItem>(
  'ZongZuHongBao',
  'ZongZuHongBaoItem',
  UIButton,
) {
  setData(configId: number): void {
    this.tipsLb.text = Config.zzhb_217[configId]?.tips;
    showSum(this, configId);
    this.onClick(() => ViewMgr.open(UIConstEnum.zongzu_hongbao_show, { configId, isBag: false }));
  }
}
