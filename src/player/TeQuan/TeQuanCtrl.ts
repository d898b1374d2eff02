import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { ServerTime } from '@/core/time/ServerTime';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as messages from './TeQuan.messages';

const FOREVER = -1;

/** Keeps which privilege cards the player holds, and until when. */
@controller
export class TeQuanCtrl extends CtrlBase<typeof messages> {
  /** By card: when it ends, in seconds of the server's time; -1 for never. */
  readonly teQuanData = new Map<number, number>();

  /** Buys a card that is paid with goods. */
  CS_20103(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_20103, { cfgId });
  }

  SC_20102({ infoList }: Of<typeof messages.SC_20102>): void {
    for (const { cfgId, time } of infoList) this.teQuanData.set(cfgId, time);
    this.notifyGlobal(MsgType.tequan_update);
  }

  getTqIsEffect(cfgId: number): boolean {
    const end = this.teQuanData.get(cfgId);
    return end !== undefined && (end === FOREVER || end > ServerTime.gInst().serverTime);
  }

  getTeQuanIcon(loader: UILoader, name: string | number): void {
    CommonManager.setTequan(loader, name);
  }
}
