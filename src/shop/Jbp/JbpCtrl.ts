/*
 * Holds the claims left by kind as the server tells them. Sending a claim changes nothing here:
 * the map, the red dot and the listeners follow when the answer arrives and `#update` runs.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './Jbp.messages';

const FREE = 1;

/** Keeps how often the treasure bowl still yields today. */
@controller
export class JbpCtrl extends CtrlBase<typeof messages> {
  /** By kind of claim. */
  readonly infoMap = new Map<number, number>();

  override regNetLit(): void {
    super.regNetLit();
    // The dot of the city's icon.
    ReddotMgr.gInst().initKey(UIConstEnum.jbp, [ReddotEnum.jbp]);
  }

  SC_30250({ info }: Of<typeof messages.SC_30250>): void {
    // The message brings the whole list, so a kind it lacks must not keep an old count.
    this.infoMap.clear();
    for (const { key, value } of info) this.infoMap.set(key, value);
    this.#update();
  }

  CS_30251(type: number): void {
    this.sendSocket(NProtoNum.CS_30251, { type });
  }

  SC_30252({ info }: Of<typeof messages.SC_30252>): void {
    if (!info) return;
    this.infoMap.set(info.key, info.value);
    this.#update();
  }

  #update(): void {
    // The dot depends on the free claim alone; paid claims left over do not light it.
    ReddotMgr.setValue(ReddotEnum.jbp, (this.infoMap.get(FREE) ?? 0) > 0);
    this.notifyGlobal(MsgType.jbp);
  }
}
