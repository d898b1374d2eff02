import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { registered } from '@/layer/classes';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './XianDingYuanShen.messages';

declare module '@/layer/classes' {
  interface Classes {
    XianDingYuanShenCtrl: typeof XianDingYuanShenCtrl;
  }
}

/** Claims what the limited spirit's tasks bring, and remembers whether the city shows that spirit. */
@registered
export class XianDingYuanShenCtrl extends CtrlBase<typeof messages> {
  /** The city's large icon has its turn with the spirit: the celebration shows nothing else. */
  isXinading = false;

  CG31531(actId: number, taskId: number): void {
    this.sendSocket(NProtoNum.CS_31531, { actId, taskId });
  }
}
