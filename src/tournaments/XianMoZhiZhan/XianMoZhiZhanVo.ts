import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { Requests } from '@/core/ctrl/Requests';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { registered } from '@/layer/classes';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import type { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Climb } from './Climb';
import type * as messages from './XianMoZhiZhan.messages';

declare module '@/layer/classes' {
  interface Classes {
    XianMoZhiZhanVo: typeof XianMoZhiZhanVo;
  }
}

type Team = messages.GodDemonTeam;
type OwnTeam = messages.SC_31606;

const WAR = UIConstEnum.XianMoZhiZhan_porch;
const WARM_UP = 1;
const YES = 1;
/** The last one stands for all places behind it. */
const RANKS_WITH_REWARD = 11;

/** The God-Demon war, as far as the player knows it. */
@registered
export class XianMoZhiZhanVo extends Climb {
  XianMoZhiZhanInfo: Partial<messages.SC_31600> = {};
  myTeamInfo: Team | null = null;
  teamList: readonly Team[] = [];
  readonly rankMap = new Map<number, RankStruct>();
  myRank: RankStruct | null = null;
  /** The teams that have reached the top. */
  dengDingTeamList: readonly Team[] = [];
  redPacketInfo: messages.SC_31624 | null = null;
  warComInfo: messages.SC_31630 | null = null;
  duizhangIsHoutai = false;
  /** The day of the latest packet. */
  #packetDay = 0;

  setData(message: messages.SC_31600): void {
    this.XianMoZhiZhanInfo = message;
    this.myTeamInfo = message.myTeam;
    this.danduUpTeamList({ team: message.myTeam });
  }

  setRankData({ rankList, myRank }: messages.SC_31628): void {
    this.rankMap.clear();
    for (const entry of rankList) this.rankMap.set(entry.rank, entry);
    this.myRank = myRank;
  }

  setTeamList({ team, myTeam }: messages.SC_31604): void {
    this.teamList = team;
    this.myTeamInfo = myTeam;
  }

  /** The player's own team has changed, which the list may show as well. */
  upTeamList(message: OwnTeam): void {
    this.setMyTeamInfo(message);
    this.danduUpTeamList(message);
  }

  /** A team of the list has changed. */
  danduUpTeamList({ team }: OwnTeam): void {
    if (team) this.teamList = this.teamList.map((other) => (other.teamId === team.teamId ? team : other));
  }

  setMyTeamInfo(message?: OwnTeam): void {
    this.myTeamInfo = message?.team ?? null;
    if (this.myTeamInfo) return;
    ViewMgr.close(UIConstEnum.XianMoZhiZhan_cjzhudui);
    this.quitBattle();
  }

  clearMyTeamInfo(): void {
    this.myTeamInfo = null;
  }

  getMyTeamInfo(): Team | null {
    return this.myTeamInfo;
  }

  /** Who is in a team fights nowhere else. */
  get isInTeam(): boolean {
    return Boolean(this.myTeamInfo?.teamMembers.length);
  }

  /** Whether the player's new team is on its way. */
  get isForming(): boolean {
    return Requests.gInst().isWaiting(NProtoNum.CS_31605);
  }

  get myMember(): messages.GodDemonTeamMember | undefined {
    const { heroId } = RoleCtrl.gInst().getRoleInfo() ?? {};
    return this.myTeamInfo?.teamMembers.find(({ baseStruct }) => baseStruct?.rid === heroId);
  }

  isCaptainForMe(): boolean {
    return this.myMember?.leader === YES;
  }

  getTeamList(): readonly Team[] {
    return this.teamList;
  }

  setdengDingTeamList(teams: readonly Team[]): void {
    this.dengDingTeamList = teams;
  }

  getdengDingTeamList(): readonly Team[] {
    return this.dengDingTeamList;
  }

  setRedPacketInfo(message: messages.SC_31624): void {
    this.redPacketInfo = message;
    this.#packetDay = GlobalCtrl.gInst().open08Days;
  }

  getRedPacketInfo(): messages.SC_31624 | null {
    return this.redPacketInfo;
  }

  /** The day's packets are all grabbed; tomorrow there are new ones. */
  get isPacketCapReached(): boolean {
    return this.redPacketInfo?.leftNum === 0 && this.#packetDay === GlobalCtrl.gInst().open08Days;
  }

  setWarComInfo(message: messages.SC_31630): void {
    this.warComInfo = message;
  }

  getWarComInfo(): messages.SC_31630 | null {
    return this.warComInfo;
  }

  /** 1 when the captain's game goes to the background, 0 when it is back. */
  setHoutaiInfo(type: number): void {
    this.duizhangIsHoutai = type === YES;
  }

  /** Whether the captain's game is in the background. */
  getHoutaiInfo(): boolean {
    return this.duizhangIsHoutai;
  }

  getMyRankData(): RankStruct | null {
    return this.myRank;
  }

  getRankInfoByid(rank: number): RankStruct | null {
    return this.rankMap.get(rank) ?? null;
  }

  /** The announced activity. */
  get activity(): CustomActVo | undefined {
    return CustomActCtrl.gInst().getActVoByUid(this.XianMoZhiZhanInfo.actId ?? 0);
  }

  curQishu(): number {
    return this.activity?.qishu ?? 1;
  }

  /** Whether the war only begins tomorrow. */
  getHasYuLeData(): boolean {
    return this.XianMoZhiZhanInfo.state === WARM_UP;
  }

  hasLingquYuReRewardState(): boolean {
    return this.XianMoZhiZhanInfo.hasReward === YES;
  }

  /** What the places bring, from the first one on. */
  getRankRewardData(): Row<'xmpm_247'>[] {
    const rows = Object.values(Config.xmpm_247).filter(({ qs }) => qs === this.curQishu());
    const ranks = fromTo(1, RANKS_WITH_REWARD);
    return ranks.flatMap((rank) => rows.find(({ pm: [first, last] }) => first <= rank && rank <= last) ?? []);
  }

  /** The support tasks of the season; in the first one each day has its own. */
  getXianMoZhiZhanZhuliArr(): Row<'xmzl_247'>[] {
    const season = this.curQishu();
    const { openDays } = GlobalCtrl.gInst();
    return Object.values(Config.xmzl_247)
      .filter(({ qs, kfts }) => qs === season && (season > 1 || kfts === openDays))
      .sort((a, b) => a.id - b.id);
  }

  getTaskById(id: number): Partial<TaskStruct> {
    return TaskCtrl.gInst().getTaskData(WAR, id) ?? {};
  }

  /** 0 in progress, 1 reached, 2 claimed. */
  getXianMoZhiZhanZhuliItemState(id: number): number {
    const { state = 0 } = this.getTaskById(id);
    return state === 1 || state === 2 ? state : 0;
  }

  updateRedDot(): void {
    const { changeCount = 0 } = this.XianMoZhiZhanInfo;
    lightDot(WAR, WAR, () => (this.getHasYuLeData() ? !this.hasLingquYuReRewardState() : changeCount > 0));
  }
}
