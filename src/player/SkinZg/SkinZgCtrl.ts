import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as messages from './SkinZg.messages';

const { skin_zhigou } = UIConstEnum;

/** How many skins the player has bought, in the shop and in the event. */
@controller
export class SkinZgCtrl extends CtrlBase<typeof messages> {
  shopData: Record<number, number> = {};
  actData: Record<number, number> = {};

  getShopCfgData(): Row<'pfsc_613'>[] {
    return Object.values(Config.pfsc_613);
  }

  /** What the event sells in a period. */
  getCfgDataByQs(qs: number): Row<'yshj_612'>[] {
    return DBRecord.fetchKvs('yshj_612', { qs });
  }

  /** What the player can still buy of it. */
  leftIn(qs: number): Row<'yshj_612'>[] {
    return this.getCfgDataByQs(qs).filter(({ id, xg }) => (this.actData[id] ?? 0) < xg);
  }

  isSoldOut(qs: number): boolean {
    return this.getCfgDataByQs(qs).length > 0 && !this.leftIn(qs).length;
  }

  SC_31702({ buyList }: Of<typeof messages.SC_31702>): void {
    for (const { key, value } of buyList) this.actData[key] = value;
    const [event] = CustomActCtrl.gInst().getActVoBySysId(skin_zhigou);
    if (event && this.isSoldOut(event.qishu)) CustomActCtrl.gInst().deleteCityIcon(skin_zhigou);
    this.notifyGlobal(MsgType.skin_zhigou_update);
  }

  SC_31704({ buyList }: Of<typeof messages.SC_31704>): void {
    for (const { key, value } of buyList) this.shopData[key] = value;
    this.notifyGlobal(MsgType.skin_zhigou_update);
  }
}
