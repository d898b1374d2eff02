import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './Bytedance.messages';

/** Keeps which of Douyin's one-time rewards the player has claimed: 0 for those that wait. */
@controller
export class BytedanceCtrl extends CtrlBase<typeof messages> {
  /** For coming from the sidebar. */
  rewardSt = 0;
  /** For adding the desktop shortcut. */
  addReward = 0;
  /** For logging in by it. */
  loginReward = 0;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.bytedance_update, this.checkNot);
  }

  SC_24100({ reward }: Of<typeof messages.SC_24100>): void {
    this.rewardSt = reward;
    this.notifyGlobal(MsgType.bytedance_update);
  }

  CS_24101(): void {
    this.sendSocket(NProtoNum.CS_24101);
  }

  SC_24102({ addReward, loginReward }: Of<typeof messages.SC_24102>): void {
    this.addReward = addReward;
    this.loginReward = loginReward;
    this.notifyGlobal(MsgType.bytedance_update);
  }

  CS_24103(type: messages.ShortcutReward): void {
    this.sendSocket(NProtoNum.CS_24103, { type });
  }

  /** Lights the dots of the rewards that can be claimed. */
  checkNot(): void {
    const { isBytedanceReward, isAddShortcut } = LoginParams.gInst();
    const isSidebarLit = isBytedanceReward === 0 && this.rewardSt === 0;
    const isShortcutLit = isAddShortcut && (this.addReward === 0 || this.loginReward === 0);
    ReddotMgr.setValue(UIConstEnum.bytedance_cebianlan, isSidebarLit);
    ReddotMgr.setValue(UIConstEnum.bytedance_addshort, isShortcutLit);
  }
}
