/*
 * Carries the master's level from the zone into ResonnaceVo and sends the request to raise it.
 * Both messages, on entering and after a rise, take the same path through #setLevel.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './GongMing.messages';
import { ResonnaceVo } from './ResonnaceVo';

/** Hears of the resonance master, and raises it. */
@controller
export class ResonnaceCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    // A pet that grows can bring the next level within reach while the master stays as it is.
    this.onGlobal(MsgType.yishou_update, () => ResonnaceVo.gInst().upResonnaceRed());
  }

  /** Raises the master by a level. */
  CG527(): void {
    this.sendSocket(NProtoNum.CS_527);
  }

  SC_526(message: Of<typeof messages.SC_526>): void {
    this.#setLevel(message);
  }

  SC_528(message: Of<typeof messages.SC_528>): void {
    this.#setLevel(message);
  }

  #setLevel(message: Of<typeof messages.SC_526>): void {
    // The level is set first, because the red dot compares it with the pets and the listeners of
    // the event draw from it.
    ResonnaceVo.gInst().setgmDashiLevel(message);
    ResonnaceVo.gInst().upResonnaceRed();
    this.notifyGlobal(MsgType.gongmingdashilevel_update);
  }
}
