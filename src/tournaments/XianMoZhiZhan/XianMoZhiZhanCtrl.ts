import { isDemonWar } from '@/battle/Fight/demonWar';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './XianMoZhiZhan.messages';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

declare module '@/layer/classes' {
  interface Classes {
    XianMoZhiZhanCtrl: typeof XianMoZhiZhanCtrl;
  }
}

const { XianMoZhiZhan_cjzhudui: TEAM, XianMoZhiZhan_hongBao: RAIN } = UIConstEnum;
const ASSISTS = 1;
const NEXT_BATTLE = 1;

/** The God-Demon war: teams of three climb a tower, at their captain's speed. */
@controller
export class XianMoZhiZhanCtrl extends CtrlBase<typeof messages> {
  /** Rains of packets that wait for the player to come to the city. */
  popData: object[] = [];

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.speed_changed, this.changeSpeed);
    this.onGlobal(MsgType.main_city_isShow, this.#rainInCity);
  }

  /** A team that has broken up meanwhile would keep the player out of all other fights. */
  override reqDataBeforeEnter(): void {
    XianMoZhiZhanVo.gInst().clearMyTeamInfo();
  }

  /** Claims the gift of the day before the war. */
  CG31601(): void {
    this.sendSocket(NProtoNum.CS_31601);
  }

  /** Asks for the open teams; 1 for others than before. */
  CG31603(fresh: number): void {
    this.sendSocket(NProtoNum.CS_31603, { fresh });
  }

  /** Forms a team. */
  CG31605(): void {
    this.sendSocket(NProtoNum.CS_31605);
  }

  CG31607(oldOrder: number, newOrder: number): void {
    this.sendSocket(NProtoNum.CS_31607, { oldOrder, newOrder });
  }

  /** 1 to assist, 0 to fight. */
  CG31609(helpWar: number): void {
    this.sendSocket(NProtoNum.CS_31609, { helpWar });
  }

  /** Leaves the team. */
  CG31611(): void {
    this.sendSocket(NProtoNum.CS_31611);
  }

  /** Removes who sits there. */
  CG31613(warOrder: number): void {
    this.sendSocket(NProtoNum.CS_31613, { warOrder });
  }

  /** Asks for members in the chat. */
  CG31615(): void {
    this.sendSocket(NProtoNum.CS_31615);
  }

  /** Begins a climb with 0. With 1 it asks for the next battle, without which the climb would end. */
  CG31617(type: number): void {
    if (type === NEXT_BATTLE) this.insistSocket(NProtoNum.CS_31617, { type });
    else this.sendSocket(NProtoNum.CS_31617, { type });
  }

  /** Asks who has reached the top. */
  CG31619(): void {
    this.sendSocket(NProtoNum.CS_31619);
  }

  /** Grabs a packet, each time another one. */
  CG31623(): void {
    this.sendSocket(NProtoNum.CS_31623);
  }

  CG31625(teamId: number): void {
    this.sendSocket(NProtoNum.CS_31625, { teamId });
  }

  /** Asks for the season's ranks. */
  CG31627(): void {
    this.sendSocket(NProtoNum.CS_31627);
  }

  CG31635(rate: number): void {
    this.sendSocket(NProtoNum.CS_31635, { rate });
  }

  /** Asks for the support tasks. */
  CG31637(): void {
    this.sendSocket(NProtoNum.CS_31637);
  }

  /** The whole team skips the battle. */
  CG31639(): void {
    this.sendSocket(NProtoNum.CS_31639);
  }

  /** The captain's game goes to the background with 1, and is back with 0. */
  CG31641(type: number): void {
    this.sendSocket(NProtoNum.CS_31641, { type });
  }

  /** The captain has seen the battle to its end. */
  CG31643(guanKa: number): void {
    this.insistSocket(NProtoNum.CS_31643, { guanKa });
  }

  /** The captain's speed is that of his whole team. */
  changeSpeed(): void {
    if (XianMoZhiZhanVo.gInst().isCaptainForMe()) this.CG31635(FightCtrl.gInst().curSpeedIndex);
  }

  SC_31600(message: messages.SC_31600): void {
    console.log('SC_31600', message);
    XianMoZhiZhanVo.gInst().setData(message);
    XianMoZhiZhanVo.gInst().updateRedDot();
    this.notifyGlobal(MsgType.xianmozhizhan_update);
  }

  SC_31602({ hasReward }: Of<typeof messages.SC_31602>): void {
    XianMoZhiZhanVo.gInst().XianMoZhiZhanInfo.hasReward = hasReward;
    XianMoZhiZhanVo.gInst().updateRedDot();
    this.notifyGlobal(MsgType.xianmozhizhan_yurejiangli_update);
  }

  SC_31604(message: messages.SC_31604): void {
    XianMoZhiZhanVo.gInst().setTeamList(message);
    if (XianMoZhiZhanVo.gInst().isInTeam) ViewMgr.open(TEAM);
    else if (!XianMoZhiZhanVo.gInst().isForming) ViewMgr.close(TEAM);
    this.notifyGlobal(MsgType.xianmozhizhan_zuduilist_update);
  }

  SC_31606(message: messages.SC_31606): void {
    XianMoZhiZhanVo.gInst().setMyTeamInfo(message);
    this.notifyGlobal(MsgType.xianmozhizhan_cjduiwu_update);
  }

  SC_31608(message: messages.SC_31606): void {
    XianMoZhiZhanVo.gInst().upTeamList(message);
    this.#tellTeam(MsgType.xianmozhizhan_jiaohuanduiwu_update);
  }

  SC_31612(): void {
    XianMoZhiZhanVo.gInst().setMyTeamInfo();
    this.notifyGlobal(MsgType.xianmozhizhan_tuichuduiwuSuc_update);
  }

  SC_31614(message: messages.SC_31606): void {
    XianMoZhiZhanVo.gInst().upTeamList(message);
    this.#tellTeam(MsgType.xianmozhizhan_tichuduiwu_update);
  }

  SC_31618({ changeCount }: Of<typeof messages.SC_31618>): void {
    console.log('剩余挑战次数更新', changeCount);
    XianMoZhiZhanVo.gInst().XianMoZhiZhanInfo.changeCount = changeCount;
    XianMoZhiZhanVo.gInst().updateRedDot();
    this.notifyGlobal(MsgType.xianmozhizhan_update);
  }

  SC_31620({ topTeams }: Of<typeof messages.SC_31620>): void {
    XianMoZhiZhanVo.gInst().setdengDingTeamList(topTeams);
    this.notifyGlobal(MsgType.xianmozhizhan_DengDing_update);
  }

  /** Packets rain over the city. */
  SC_31622(message: object): void {
    if (ViewMgr.gInst().isShowById(UIConstEnum.main_city)) ViewMgr.open(RAIN);
    else this.popData.push(message);
  }

  SC_31624(message: messages.SC_31624): void {
    XianMoZhiZhanVo.gInst().setRedPacketInfo(message);
    ViewMgr.open(UIConstEnum.XianMoZhiZhan_lqhongBaoItem, message);
    this.notifyGlobal(MsgType.xianmozhizhan_RedPacket_update);
  }

  SC_31626(message: messages.SC_31606): void {
    XianMoZhiZhanVo.gInst().upTeamList(message);
    ViewMgr.open(TEAM);
    this.#tellTeam(MsgType.xianmozhizhan_zuduilist_jion_update);
  }

  SC_31628(message: messages.SC_31628): void {
    XianMoZhiZhanVo.gInst().setRankData(message);
    this.notifyGlobal(MsgType.xianmozhizhan_rank_update);
  }

  SC_31630(message: messages.SC_31630): void {
    XianMoZhiZhanVo.gInst().setWarComInfo(message);
    this.notifyGlobal(MsgType.xianmozhizhan_WarComList_update);
  }

  /** Members have come or gone. */
  SC_31632({ teamMember }: messages.SC_31632): void {
    const { myTeamInfo } = XianMoZhiZhanVo.gInst();
    if (!myTeamInfo) return;
    const before = myTeamInfo.teamMembers;
    const stay = new Set(teamMember.map(({ baseStruct }) => baseStruct?.rid));
    const leaver = before.find(({ baseStruct }) => !stay.has(baseStruct?.rid));
    if (before.length === 2 && teamMember.length > 2) ViewMgr.open(TEAM);
    myTeamInfo.teamMembers = teamMember;
    if (leaver && teamMember.every(({ state }) => state === ASSISTS))
      this.notifyGlobal(MsgType.xianmozhizhan_isTishi_update, leaver.baseStruct?.name);
    this.notifyGlobal(MsgType.xianmozhizhan_WarComList_update);
  }

  SC_31634(message: messages.SC_31606): void {
    XianMoZhiZhanVo.gInst().danduUpTeamList(message);
    this.notifyGlobal(MsgType.xianmozhizhan_zuduilist_update);
  }

  /** Only the war's battles follow the captain: the player's own speed stays as it is. */
  SC_31636({ rate }: Of<typeof messages.SC_31636>): void {
    console.log('同步倍速', rate);
    if (isDemonWar()) FightCtrl.gInst().setCurSpeed(rate);
  }

  SC_31638(message: Of<typeof messages.SC_31638>): void {
    console.log('查看任务返回', message);
    this.notifyGlobal(MsgType.xianmozhizhan_ZhuLiBuffList_update);
  }

  SC_31640(): void {
    console.log('同步跳过');
    this.#endBattle();
  }

  SC_31642({ type }: Of<typeof messages.SC_31642>): void {
    console.log('队伍在后台', type);
    XianMoZhiZhanVo.gInst().setHoutaiInfo(type);
  }

  SC_31644(): void {
    console.log('结算同步返回');
    this.#endBattle();
  }

  /** The rain is over, also for who hasn't seen it. */
  SC_31646(): void {
    this.popData = [];
    ViewMgr.close(RAIN);
  }

  #rainInCity(): void {
    if (this.popData.shift()) ViewMgr.open(RAIN);
  }

  #tellTeam(event: MsgType): void {
    this.notifyGlobal(event);
    this.notifyGlobal(MsgType.xianmozhizhan_zuduilist_update);
  }

  #endBattle(): void {
    ViewMgr.close(UIConstEnum.XianMoZhiZhan_houtaiTips);
    if (isDemonWar()) EntityMgr.gInst().backEndlessQuit(true);
    XianMoZhiZhanVo.gInst().xianMoZhizhanFinishFightChuli(false);
  }
}
