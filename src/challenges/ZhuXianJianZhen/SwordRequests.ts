import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { Requests } from '@/core/ctrl/Requests';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './ZhuXianJianZhen.messages';

/** What the player can ask for in the sword formation. */
export abstract class SwordRequests extends CtrlBase<typeof messages> {
  /** The cell that is being acted on. */
  curCeil = 0;

  /** Uncovers a cell. */
  CS_31001(index: number): void {
    this.sendSocket(NProtoNum.CS_31001, { index });
  }

  /** Fights the enemy of a cell, once the last fight is known. */
  CS_31003(index: number): void {
    if (Requests.gInst().isWaiting(NProtoNum.CS_31003)) return;
    this.sendSocket(NProtoNum.CS_31003, { index });
  }

  /** Fights the guardian. */
  CS_31005(): void {
    this.sendSocket(NProtoNum.CS_31005);
  }

  /** Buys from the merchant. */
  CS_31007(id: number): void {
    this.sendSocket(NProtoNum.CS_31007, { index: id });
  }

  /** Raises a pet for the run. */
  CS_31009(index: number, guid: number): void {
    this.sendSocket(NProtoNum.CS_31009, { index, generalId: guid });
  }

  /** Clears the whole run at once. */
  CS_31011(): void {
    this.sendSocket(NProtoNum.CS_31011);
  }

  /** Claims an achievement. */
  CS_31013(tgcs: number): void {
    this.sendSocket(NProtoNum.CS_31013, { passCont: tgcs });
  }

  /** Keeps one of the buffs on offer. */
  CS_31015(buffId: number): void {
    this.insistSocket(NProtoNum.CS_31015, { index: this.curCeil, buffIndex: buffId });
  }

  /** Claims all that the pass has ready. */
  CS_31017(floor: number): void {
    ReddotMgr.setValue(ReddotEnum.zhuxian_zl, 0);
    this.sendSocket(NProtoNum.CS_31017, { floor });
  }

  /** Opens a box, heals or revives. */
  CS_31021(index: number): void {
    this.sendSocket(NProtoNum.CS_31021, { index });
  }

  /** Raises a spirit for the run. */
  CS_31027(index: number, spirtId: number): void {
    this.sendSocket(NProtoNum.CS_31027, { index, id: spirtId });
  }

  /** Looks at the run, and asks for its spirits. */
  CS_31029(): void {
    this.sendSocket(NProtoNum.CS_31029);
  }

  /** Enters the next layer. */
  CS_31031(): void {
    this.sendSocket(NProtoNum.CS_31031);
  }
}
