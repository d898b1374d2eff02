import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './DaShenZhenRong.messages';
import { DaShenZhenRongVo } from './DaShenZhenRongVo';
import { isMuted } from './muting';

/** Shows the strongest players in the first days of a zone, and takes votes for pets. */
@controller
export class DaShenZhenRongCtrl extends CtrlBase<typeof messages> {
  CG23401(): void {
    this.sendSocket(NProtoNum.CS_23401);
  }

  /** Votes for a kind of pet. */
  CG23403(gid: number): void {
    this.sendSocket(NProtoNum.CS_23403, { gid });
  }

  SC_23400(info: messages.SC_23400): void {
    DaShenZhenRongVo.gInst().setDataInfo(info);
    // The day may be told after it.
    Requests.gInst().whenAnswered(openOnItsDays);
    this.#tell();
  }

  SC_23404(result: messages.SC_23404): void {
    DaShenZhenRongVo.gInst().updateInfo(result);
    this.#tell();
  }

  #tell(): void {
    DaShenZhenRongVo.gInst().upRed();
    this.notifyGlobal(MsgType.dashenzhenrong_update);
  }
}

function openOnItsDays(): void {
  if (!isMuted() && DaShenZhenRongVo.gInst().isServerDay()) ViewMgr.open(UIConstEnum.DaShenZhenRong_Main);
}
