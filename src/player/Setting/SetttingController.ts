import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { canActivate, LOOK_KINDS, looksOfKind, type ZhuangBanEnum } from '../ZhuangBan/looks';
import type * as messages from './Setting.messages';

declare module '@/layer/classes' {
  interface Classes {
    SetttingController: typeof SetttingController;
  }
}

/** The bubble of those who have chosen none. */
const PLAIN_BUBBLE = 5001;

/** Keeps the role's looks and its name up to date, and sends what the player sets. */
@controller
export class SetttingController extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.Setting_ChangeZhuanbanComplete, this.checkReddot);
    this.onGlobal(MsgType.msg_bag_item_update, this.checkReddot);
    const dots = Object.values(LOOK_KINDS).map(({ dot }) => dot);
    ReddotMgr.gInst().initKey(UIConstEnum.ZhuangBan, dots);
  }

  /** Wears looks. */
  CSChange_CS_1321(worn: Of<typeof messages.CS_1321>): void {
    this.sendSocket(NProtoNum.CS_1321, worn);
  }

  changeName_CS_143(fields: Of<typeof messages.CS_143>): void {
    this.sendSocket(NProtoNum.CS_143, fields);
  }

  /** Keeps a setting on the server, by `pro_433_key`. */
  CS_433(setting: Of<typeof messages.CS_433>): void {
    this.sendSocket(NProtoNum.CS_433, setting);
  }

  /** Redeems a code. */
  CS_23301(cdkey: string): void {
    this.sendSocket(NProtoNum.CS_23301, { cdkey });
  }

  SC_1320(message: Of<typeof messages.SC_1320>): void {
    RoleCtrl.gInst().getRoleInfo()?.setPlayerInfo(message);
    this.notifyGlobal(MsgType.Setting_ChangeZhuanbanComplete);
  }

  SC_1322(message: Of<typeof messages.SC_1322>): void {
    RoleCtrl.gInst().getRoleInfo()?.setIconinfo(message);
    this.notifyGlobal(MsgType.ZhuangBanChange);
    this.notifyGlobal(MsgType.Setting_ChangeZhuanbanComplete);
  }

  SC_144({ name }: Of<typeof messages.SC_144>): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!name || !role) return;
    role.name = name;
    this.notifyGlobal(MsgType.Setting_ChangeNameComplete, name);
    ViewMgr.gInst().showTips('改名成功');
  }

  SC_1324({ titleObjData }: Of<typeof messages.SC_1324>): void {
    RoleCtrl.gInst().getRoleInfo()?.setTitles(titleObjData);
  }

  /** The name of the picture behind a player's words in the chat. */
  getBubbleBg(frame = 0): string {
    return String(Config.shezhi_210[frame || PLAIN_BUBBLE]?.resource[1] ?? '');
  }

  checkReddot(): void {
    for (const type of Object.keys(LOOK_KINDS)) this.checkType(Number(type));
  }

  /** The dot of a kind is lit while one of its looks waits for the item that the player has. */
  checkType(type: ZhuangBanEnum): void {
    ReddotMgr.setValue(LOOK_KINDS[type].dot, looksOfKind(type).some(canActivate));
  }
}
