import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { MsgType } from '@/core/events/MsgType';
import { registered } from '@/layer/classes';
import type { Block } from './Block';

/** Tells the board which tile a finger comes down on, and over which one it is lifted. */
@registered
export class XiaoXiaoLeCtrl extends CtrlBase {
  touchStart_send(tile: Block): void {
    this.notifyGlobal(MsgType.xiaoxiaole_TOUCH_START, tile);
  }

  touchEnd_send(tile: Block): void {
    this.notifyGlobal(MsgType.xiaoxiaole_TOUCH_END, tile);
  }
}
