import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './GM.messages';

declare module '@/layer/classes' {
  interface Classes {
    GmCtrl: typeof GmCtrl;
  }
}

/** Sends developers' commands to the server, and keeps what they hide from the screens. */
@controller
export class GmCtrl extends CtrlBase<typeof messages> {
  /** The home screens hide all but the essential. */
  GMYingChangUI = false;
  /** Top bars that open hide the debug button. */
  GMYingChangGM = false;
  isConsoleOpen = false;

  CG_GM_CMD(gmType: number, sysType: number, content: string): void {
    this.sendSocket(NProtoNum.CS_99, { gmType, sysType, content });
  }

  SC_98(message: Of<typeof messages.SC_98>): void {
    this.notifyGlobal(MsgType.GMfuwuqiTime_complete, message);
  }
}
