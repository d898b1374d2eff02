import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { fightType } from '@/core/server/fightType';
import { whenHome } from '@/core/server/whenHome';
import { ServerTime } from '@/core/time/ServerTime';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './FengShenBang.messages';
import type {
  ChampionBattleData,
  ChampionRedPacket,
  GroupRedRecord,
  MyGuessStruct,
} from './FengShenBang.messages';
import { GUESS_SECONDS, OwnMatches, PLACES, Stage } from './FengShenBangConst';

const {
  fengshenbang,
  fengshenbang_jingcai,
  fengshenbang_goBattle,
  fengshenbang_winfail,
  fengshenbang_rank3,
} = UIConstEnum;

/** Seconds between two messages, and the open day from which other zones take part. */
const [CHAT_PAUSE, CROSS_DAY] = [200_101, 202_015];
/** Of matches that are announced. */
const ABOUT_TO_BEGIN = 1;
const SEMI_FINAL = 4;

/** Follows the tournament of the 64 best, which goes on by itself. */
@controller
export class FengShenBangCtrl extends CtrlBase<typeof messages> {
  readonly nameData: Readonly<Record<number, string>> = {
    64: '64强赛',
    32: '32强赛',
    16: '16强赛',
    8: '8强赛',
    4: '4强赛',
    2: '季军赛',
    1: '冠军赛',
  };
  readonly groupNameData = ['', 'A', 'B', 'C', 'D', 'E', 'F', 'G', 'H'];

  data31102: Of<typeof messages.SC_31102> | null = null;
  data31104: Of<typeof messages.SC_31104> | null = null;
  /** The match on which everybody can bet. */
  data31114: ChampionBattleData | null = null;
  /** The player's own matches, the latest first. */
  battleData: readonly ChampionBattleData[] = [];
  /** Those on which he has bet, the latest first. */
  myGussData: readonly ChampionBattleData[] = [];
  /** By group; 0 has the last eight. */
  readonly groupData = new Map<number, readonly ChampionBattleData[]>();
  redPacketData: ChampionRedPacket | null = null;
  myRedData: readonly ChampionRedPacket[] = [];
  redLogData: readonly GroupRedRecord[] = [];
  /** The report of the betting match, until the betting page has shown it. */
  lookReportId = 0;
  chatTime = 0;

  override reqDataBeforeEnter(): void {
    this.CS_31101();
    this.CS_31103();
  }

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(fengshenbang, [fengshenbang_jingcai]);
  }

  /** Where the tournament is. */
  CS_31101(): void {
    this.sendSocket(NProtoNum.CS_31101);
  }

  /** The guesses of the podium, and the chat. */
  CS_31103(): void {
    this.sendSocket(NProtoNum.CS_31103);
  }

  CS_31105(msg: string): SendResult {
    const { serverTime } = ServerTime.gInst();
    if (serverTime - this.chatTime < CommonUtils.getConstNum(CHAT_PAUSE)) {
      ViewMgr.gInst().showTips('发言冷却中，请稍后再试');
      return SendResult.Dropped;
    }
    const result = this.sendSocket(NProtoNum.CS_31105, { msg });
    if (result !== SendResult.Dropped) this.chatTime = serverTime;
    return result;
  }

  /** Guesses who takes a place. */
  CS_31107(hid: number, rank: number): void {
    this.sendSocket(NProtoNum.CS_31107, { hid, rank });
  }

  CS_31109(type: OwnMatches): void {
    this.sendSocket(NProtoNum.CS_31109, { type });
  }

  CS_31111(type: number, group: number): void {
    this.sendSocket(NProtoNum.CS_31111, { type, group });
  }

  /** The match on which everybody can bet. */
  CS_31113(): void {
    this.sendSocket(NProtoNum.CS_31113);
  }

  /** Bets on a side, 1 or 2. */
  CS_31115(guess: number, guessPoint: number): void {
    this.sendSocket(NProtoNum.CS_31115, { guess, guessPoint });
  }

  /** Joins the red packet. */
  CS_31123(): void {
    this.sendSocket(NProtoNum.CS_31123);
  }

  /** What the player has drawn from packets. */
  CS_31125(): void {
    this.sendSocket(NProtoNum.CS_31125);
  }

  /** What everybody has. */
  CS_31127(): void {
    this.sendSocket(NProtoNum.CS_31127);
  }

  SC_31102(message: Of<typeof messages.SC_31102>): void {
    this.data31102 = message;
    const city = CustomActCtrl.gInst();
    if (this.stage < Stage.Waiting) city.deleteCityIcon(fengshenbang);
    else city.addCityIcon({ sysId: fengshenbang, startTime: 0, endTime: message.nextTimeEnd });
    this.notifyGlobal(MsgType.fengshenbang_update);
    this.checkNot();
  }

  SC_31104(message: Of<typeof messages.SC_31104>): void {
    this.data31104 = message;
    this.notifyGlobal(MsgType.fengshenbang_chat_update);
    this.notifyGlobal(MsgType.fengshenbang_update);
    this.checkNot();
  }

  SC_31106(message: Of<typeof messages.SC_31106>): void {
    if (!this.data31104) return;
    this.data31104.chatMsg.push(message);
    this.notifyGlobal(MsgType.fengshenbang_chat_update);
  }

  SC_31108({ myGuss }: Of<typeof messages.SC_31108>): void {
    if (this.data31104) this.data31104.myGuss = myGuss;
    this.notifyGlobal(MsgType.fengshenbang_update);
    this.checkNot();
  }

  SC_31110({ type, battleData }: Of<typeof messages.SC_31110>): void {
    if (type === OwnMatches.Fought) this.battleData = battleData;
    else this.myGussData = battleData.toReversed();
    this.notifyGlobal(MsgType.fengshenbang_update);
  }

  SC_31112({ group, battleData }: Of<typeof messages.SC_31112>): void {
    this.groupData.set(group, battleData);
    this.notifyGlobal(MsgType.fengshenbang_update);
  }

  SC_31114({ battleData }: Of<typeof messages.SC_31114>): void {
    this.data31114 = battleData;
    // What was fought before is no news any more.
    if (!battleData?.reportId) this.lookReportId = 0;
    if (this.data31102 && battleData?.stageTime) this.data31102.stage = battleData.stageTime;
    this.notifyGlobal(MsgType.fengshenbang_update);
    this.checkNot();
  }

  SC_31116({ battleData, guessPoint }: Of<typeof messages.SC_31116>): void {
    this.data31114 = battleData;
    if (this.data31102?.personInfo) this.data31102.personInfo.guessPoint = guessPoint;
    this.notifyGlobal(MsgType.fengshenbang_update);
  }

  /** Whoever fights or is in the hall sees it there. */
  SC_31118({ type, battleData }: Of<typeof messages.SC_31118>): void {
    const isToCome = type === ABOUT_TO_BEGIN;
    if (!isToCome) ViewMgr.close(fengshenbang_goBattle);
    if (fightType() || ViewMgr.gInst().isShowById(fengshenbang)) return;
    ViewMgr.open(isToCome ? fengshenbang_goBattle : fengshenbang_winfail, battleData);
  }

  SC_31120({ ranks }: Of<typeof messages.SC_31120>): void {
    if (fightType()) return;
    const celebrate = () => ViewMgr.open(fengshenbang_rank3, ranks);
    if (!ViewMgr.gInst().isShowById(fengshenbang)) whenHome(celebrate);
    else ViewMgr.gInst().getViewById(fengshenbang)?.whenSeen(celebrate);
  }

  SC_31122(message: Of<typeof messages.SC_31122>): void {
    this.#takePacket(message);
  }

  SC_31124(message: Of<typeof messages.SC_31124>): void {
    this.#takePacket(message);
  }

  #takePacket({ redPacket }: Of<typeof messages.SC_31122>): void {
    this.redPacketData = redPacket;
    this.notifyGlobal(MsgType.fengshenbang_red_packet);
  }

  SC_31126({ packets }: Of<typeof messages.SC_31126>): void {
    this.myRedData = packets;
    this.notifyGlobal(MsgType.fengshenbang_red_packet);
  }

  SC_31128({ records }: Of<typeof messages.SC_31128>): void {
    this.redLogData = records;
    this.notifyGlobal(MsgType.fengshenbang_red_packet);
  }

  SC_31130({ reportId }: Of<typeof messages.SC_31130>): void {
    this.lookReportId = reportId;
    this.notifyGlobal(MsgType.fengshenbang_update);
  }

  SC_31132({ stage }: Of<typeof messages.SC_31132>): void {
    if (!this.data31102) return;
    this.data31102.stage = stage;
    this.notifyGlobal(MsgType.fengshenbang_update);
    this.checkNot();
  }

  /** Below `Stage.Waiting` there is no tournament, or none is known yet. */
  get stage(): number {
    return this.data31102?.stage?.stage ?? Stage.Off;
  }

  /** Whether a round is played. */
  isOpen(): boolean {
    return this.stage > Stage.Waiting;
  }

  /** Whether other zones take part. */
  isOpenCross(): boolean {
    return ServerTime.gInst().openDays >= CommonUtils.getConstNum(CROSS_DAY);
  }

  getNameByRound(round: number, group: number): string {
    const name = this.nameData[round] ?? '';
    return round === SEMI_FINAL ? `${name}${this.groupNameData[group] ?? ''}组` : name;
  }

  /** What the player has guessed for a place. */
  getJcDataByRank(rank: number): MyGuessStruct | undefined {
    return this.data31104?.myGuss.find(({ guessRank }) => guessRank === rank);
  }

  /** For which place he has guessed somebody. */
  getJingCaiRole(rid: number): MyGuessStruct | undefined {
    return this.data31104?.myGuss.find(({ guess }) => guess?.guessPeronData?.rid === rid);
  }

  /** Whether the podium can be guessed now. */
  get isGuessing(): boolean {
    const { nextTime = 0 } = this.data31102 ?? {};
    const { serverTime } = ServerTime.gInst();
    const isDay = serverTime >= nextTime - GUESS_SECONDS && serverTime <= nextTime;
    return isDay && this.stage === Stage.Waiting;
  }

  /** Lights the dot of the podium guess, for as long as one can be made. */
  checkNot(): void {
    if (!this.data31104) return;
    const isMissing = this.data31104.myGuss.length < PLACES.length;
    ReddotMgr.setValue(fengshenbang_jingcai, () => this.isGuessing && isMissing);
  }
}
