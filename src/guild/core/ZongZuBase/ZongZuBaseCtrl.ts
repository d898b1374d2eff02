import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { afterBattle } from '@/core/server/afterBattle';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { GUILD_DOTS } from './guildDots';
import type * as messages from './ZongZuBase.messages';
import { type MemberStruct, UnionPersonStruct, UnionSimpleStruct } from './ZongZuBase.messages';

/** The player's guild as the server last told it. */
export interface GuildData extends Of<typeof messages.SC_30000> {
  union: UnionSimpleStruct;
  personData: UnionPersonStruct;
}

/** All of them read the guild, which is gone once the player has left it. */
const GUILD_SCREENS = Object.values(UIConstEnum).filter((id) => /^1005\d/.test(String(id))) as number[];

const JOINING_SCREENS = [UIConstEnum.zongzu_shouyao, UIConstEnum.zongzu_join_list];

/** Keeps the player's guild, and whom it could do with. */
@controller
export class ZongZuBaseCtrl extends CtrlBase<typeof messages> {
  /** Undefined without a guild. */
  myData: GuildData | undefined;
  /** The records of `myData.memberList` by role id. */
  readonly memData = new Map<number, MemberStruct>();
  /** The guilds of the server. */
  listData: messages.UnionApplyStruct[] = [];
  /** Who may be invited. */
  yaoqingData: readonly messages.InviteMemberStruct[] = [];
  /** The guilds that invite the player. */
  syData: readonly UnionSimpleStruct[] = [];
  /** The members' activity by role id, the highest first. */
  hyRankData: readonly { readonly key: number; readonly value: number }[] = [];

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.zongzu_update, this.checkRed);
    this.onGlobal(MsgType.task_SC_30200, this.#onTasks);
    this.onGlobal(MsgType.zongzu_yaoqing, this.checkRed);
    const { zongzu, zongzu_info, zongzu_main, zongzu_huoyue, zongzu_tuteng } = UIConstEnum;
    const { zongzu_jisi, zongzu_hongbao, zongzu_level_reward, zongzu_shenhe } = UIConstEnum;
    const { zongzu_dtlieyao, zongzu_trial } = ReddotEnum;
    const dots = ReddotMgr.gInst();
    dots.initKey(zongzu, [zongzu_info, zongzu_main, zongzu_huoyue, zongzu_tuteng]);
    dots.initKey(zongzu_main, [zongzu_jisi, zongzu_dtlieyao, zongzu_hongbao, zongzu_trial]);
    dots.initKey(zongzu_info, [zongzu_level_reward, zongzu_shenhe]);
  }

  /** The guild may be gone since the line was lost. */
  override reqDataBeforeEnter(): void {
    if (this.myData && !RoleCtrl.gInst().getRoleInfo()?.unionId) this.#leave();
  }

  getMemDataById(rid: number): MemberStruct | undefined {
    return this.memData.get(rid);
  }

  /** Who holds a position, by role id. */
  getRoleByPos(job: number): MemberStruct[] {
    const holders = [...this.memData].filter(([, member]) => member.job === job);
    return holders.sort(([a], [b]) => a - b).map(([, member]) => member);
  }

  getLevelData(): Row<'zzlv_217'>[] {
    return Object.values(Config.zzlv_217);
  }

  getJsCfgData(): Row<'zzljjs_217'>[] {
    return Object.values(Config.zzljjs_217);
  }

  getHyTaskCfgData(): Row<'zzhy_217'>[] {
    return Object.values(Config.zzhy_217);
  }

  getHyJlCfgData(): Row<'zzhyjl_217'>[] {
    return Object.values(Config.zzhyjl_217).sort((a, b) => a.zhyz - b.zhyz);
  }

  /** Founds a guild. */
  CS_30021(name: string, flag: number): void {
    this.sendSocket(NProtoNum.CS_30021, { name, flag });
  }

  /** Asks for the guilds of the server. */
  CS_30025(): void {
    this.sendSocket(NProtoNum.CS_30025);
  }

  /** Applies to a guild; 0 lets the server choose one. */
  CS_30027(id: number): void {
    this.sendSocket(NProtoNum.CS_30027, { id });
  }

  /** Admits applicants, or refuses them with 0. */
  CS_30029(applyIds: readonly number[], agree: number): void {
    this.sendSocket(NProtoNum.CS_30029, { applyIds, agree });
  }

  /** Calls for members. */
  CS_30031(): void {
    this.sendSocket(NProtoNum.CS_30031);
  }

  CS_30033(inviteIds: readonly number[]): void {
    this.sendSocket(NProtoNum.CS_30033, { inviteIds });
  }

  /** Accepts invitations, or refuses them with 0. */
  CS_30035(id: readonly number[], type: number): void {
    this.sendSocket(NProtoNum.CS_30035, { id, type });
  }

  /** Removes a member; the player's own id leaves the guild. */
  CS_30037(hid: number): void {
    this.sendSocket(NProtoNum.CS_30037, { hid });
  }

  CS_30039(memberId: number, job: number): void {
    this.sendSocket(NProtoNum.CS_30039, { memberId, job });
  }

  /** Renames the guild. */
  CS_30041(name: string, flag: number): void {
    this.sendSocket(NProtoNum.CS_30041, { name, flag });
  }

  /** Worships: 1 free, 2 paid. */
  CS_30043(type: number): void {
    this.sendSocket(NProtoNum.CS_30043, { type });
  }

  /** Claims a worship box. */
  CS_30045(id: number): void {
    this.sendSocket(NProtoNum.CS_30045, { id });
  }

  /** Claims the reward of a guild level. */
  CS_30047(level: number): void {
    this.sendSocket(NProtoNum.CS_30047, { level });
  }

  /** Asks for the log. */
  CS_30049(): void {
    this.sendSocket(NProtoNum.CS_30049);
  }

  /** Asks for the members. */
  CS_30051(): void {
    this.sendSocket(NProtoNum.CS_30051);
  }

  /** Asks who applies. */
  CS_30053(): void {
    this.sendSocket(NProtoNum.CS_30053);
  }

  /** Asks for some players who may be invited. */
  CS_30055(): void {
    this.sendSocket(NProtoNum.CS_30055);
  }

  /** Whether everybody who applies is admitted. */
  CS_30057(auto: number): void {
    this.sendSocket(NProtoNum.CS_30057, { auto });
  }

  /** Claims an activity task. */
  CS_30151(taskId: number): void {
    this.sendSocket(NProtoNum.CS_30151, { taskId });
  }

  /** Claims the reward of a threshold of activity. */
  CS_30153(activeRewardId: number): void {
    this.sendSocket(NProtoNum.CS_30153, { activeRewardId });
  }

  /** Asks for the members' activity. */
  CS_30155(): void {
    this.sendSocket(NProtoNum.CS_30155);
  }

  /** The whole guild; the first one after the player has joined leads him into its hall. */
  SC_30000(message: Of<typeof messages.SC_30000>): void {
    const union = message.union ?? UnionSimpleStruct.create();
    const personData = message.personData ?? UnionPersonStruct.create();
    // While the line was broken the role has learnt of it first, but the player still waits to be admitted.
    const isWaiting = !this.myData && JOINING_SCREENS.some((id) => ViewMgr.gInst().isShowById(id));
    const hasJoined = union.id !== 0 && (isWaiting || !RoleCtrl.gInst().getRoleInfo()?.unionId);
    if (hasJoined) for (const id of JOINING_SCREENS) ViewMgr.close(id);
    this.#setGuildOfRole(union);
    this.myData = { ...message, union, personData };
    this.#update({ memberList: message.memberList });
    lockDot(union.id === 0);
    if (hasJoined) afterBattle(() => this.myData && ViewMgr.open(UIConstEnum.zongzu_main));
  }

  SC_30002({ union }: Of<typeof messages.SC_30002>): void {
    if (union) this.#update({ union });
  }

  SC_30004({ godTime }: Of<typeof messages.SC_30004>): void {
    this.#update({ godTime });
  }

  SC_30006({ member }: Of<typeof messages.SC_30006>): void {
    const changed = new Map(member.map((record) => [record.info?.rid, record]));
    const memberList = this.myData?.memberList.map((record) => changed.get(record.info?.rid) ?? record) ?? [];
    this.#update({ memberList });
  }

  SC_30008({ invite }: Of<typeof messages.SC_30008>): void {
    if (invite) this.#setInvitations([...this.syData, invite]);
  }

  SC_30010({ personData }: Of<typeof messages.SC_30010>): void {
    if (personData) this.#update({ personData });
  }

  SC_30012({ playerBase }: Of<typeof messages.SC_30012>): void {
    if (playerBase) this.#update({ applyList: [...(this.myData?.applyList ?? []), playerBase] });
  }

  SC_30014({ invite }: Of<typeof messages.SC_30014>): void {
    this.#setInvitations(invite);
  }

  SC_30022(): void {
    ViewMgr.close(UIConstEnum.zongzu_join_list);
    ViewMgr.gInst().showTips('创建成功');
  }

  SC_30026({ list }: Of<typeof messages.SC_30026>): void {
    this.listData = list;
    this.notifyGlobal(MsgType.zongzu_update);
  }

  /** The list marks whom the player has asked; a card in the chat doesn't. */
  SC_30028({ union: entry }: Of<typeof messages.SC_30028>): void {
    if (entry?.apply) ViewMgr.gInst().showTips('已申请加入，请等待审核');
    this.listData = this.listData.map((known) =>
      entry && known.union?.id === entry.union?.id ? entry : known,
    );
    this.notifyGlobal(MsgType.zongzu_update);
  }

  SC_30030({ memberList, applyList }: Of<typeof messages.SC_30030>): void {
    this.#update({ memberList, applyList });
  }

  SC_30034({ inviteList }: Of<typeof messages.SC_30034>): void {
    this.SC_30056({ inviteList });
    ViewMgr.gInst().showTips('成功邀请成员加入宗族');
  }

  SC_30036({ inviteList }: Of<typeof messages.SC_30036>): void {
    this.#setInvitations(inviteList);
  }

  SC_30038({ hid, memberList }: Of<typeof messages.SC_30038>): void {
    if (hid === RoleCtrl.gInst().getRoleInfo()?.heroId) this.#leave();
    else {
      this.#update({ memberList });
      ViewMgr.gInst().showTips('成功请离该成员');
    }
  }

  SC_30040({ memberId, job }: Of<typeof messages.SC_30040>): void {
    const member = this.memData.get(memberId);
    if (member) member.job = job;
    if (memberId === RoleCtrl.gInst().getRoleInfo()?.heroId) this.#updatePerson({ job });
    else this.notifyGlobal(MsgType.zongzu_update);
  }

  SC_30042({ union }: Of<typeof messages.SC_30042>): void {
    if (!union) return;
    this.#setGuildOfRole(union);
    this.#update({ union });
  }

  SC_30044({ freeGodTime, godTime }: Of<typeof messages.SC_30044>): void {
    this.#updatePerson({ freeGodTime, godTime });
  }

  SC_30046({ id }: Of<typeof messages.SC_30046>): void {
    this.#updatePerson({ rewards: [...(this.myData?.personData.rewards ?? []), id] });
  }

  SC_30048({ level }: Of<typeof messages.SC_30048>): void {
    this.#updatePerson({ rewardLevels: [...(this.myData?.personData.rewardLevels ?? []), level] });
  }

  SC_30050({ logs }: Of<typeof messages.SC_30050>): void {
    if (this.myData) this.myData.logs = logs;
    this.notifyGlobal(MsgType.zongzu_log_update);
  }

  SC_30052({ memberList }: Of<typeof messages.SC_30052>): void {
    this.#update({ memberList });
  }

  SC_30054({ applyList }: Of<typeof messages.SC_30054>): void {
    this.#update({ applyList });
  }

  SC_30056({ inviteList }: Of<typeof messages.SC_30056>): void {
    this.yaoqingData = inviteList;
    this.notifyGlobal(MsgType.zongzu_yaoqing);
  }

  SC_30058({ auto }: Of<typeof messages.SC_30058>): void {
    this.#update({ auto });
  }

  SC_30090({ nextRecruitTime }: Of<typeof messages.SC_30090>): void {
    if (this.myData) this.myData.nextRecruitTime = nextRecruitTime;
  }

  SC_30150({ active }: Of<typeof messages.SC_30150>): void {
    this.#update({ active });
  }

  SC_30152({ active }: Of<typeof messages.SC_30152>): void {
    this.#updatePerson({ active });
  }

  SC_30154({ activeRewardId }: Of<typeof messages.SC_30154>): void {
    this.#updatePerson({ activeReward: [...(this.myData?.personData.activeReward ?? []), activeRewardId] });
  }

  SC_30156({ memberActive }: Of<typeof messages.SC_30156>): void {
    this.hyRankData = memberActive;
    this.notifyGlobal(MsgType.zongzu_update);
  }

  checkRed(): void {
    const { myData } = this;
    for (const [key, isLit] of GUILD_DOTS) ReddotMgr.setValue(key, !!myData && isLit(myData));
  }

  #onTasks({ sysId }: { readonly sysId: number }): void {
    if (sysId === UIConstEnum.zongzu_huoyue) this.checkRed();
  }

  /** Nothing changes while there is no guild. */
  #update(change: Partial<GuildData>): void {
    if (this.myData) Object.assign(this.myData, change);
    if (this.myData && change.memberList) this.#indexMembers(change.memberList);
    this.notifyGlobal(MsgType.zongzu_update);
  }

  #updatePerson(change: Partial<UnionPersonStruct>): void {
    Object.assign(this.myData?.personData ?? {}, change);
    this.notifyGlobal(MsgType.zongzu_update);
  }

  #indexMembers(members: readonly MemberStruct[]): void {
    this.memData.clear();
    for (const member of members) if (member.info) this.memData.set(member.info.rid, member);
  }

  #setInvitations(invitations: readonly UnionSimpleStruct[]): void {
    this.syData = invitations;
    this.notifyGlobal(MsgType.zongzu_shouyao);
  }

  #setGuildOfRole({ id, name }: Pick<UnionSimpleStruct, 'id' | 'name'>): void {
    Object.assign(RoleCtrl.gInst().getRoleInfo() ?? {}, { unionId: id, unionName: name });
  }

  #leave(): void {
    this.myData = undefined;
    this.memData.clear();
    this.#setGuildOfRole({ id: 0, name: '' });
    for (const id of GUILD_SCREENS) ViewMgr.close(id);
    this.notifyGlobal(MsgType.zongzu_update);
    lockDot(true);
  }
}

/** Without a guild its dot is out, whatever lights the dots below it. */
function lockDot(isLocked: boolean): void {
  ReddotMgr.gInst().getVoByKey(UIConstEnum.zongzu)?.setLock(isLocked);
}
