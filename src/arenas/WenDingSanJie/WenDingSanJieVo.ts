import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import type { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type * as messages from './WenDingSanJie.messages';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

declare module '@/layer/classes' {
  interface Classes {
    WenDingSanJieVo: typeof WenDingSanJieVo;
  }
}

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;
const { Registration, Grouping, Matching } = WenDingSanjieEventStage;
const [UNCLAIMED, CLAIMED] = [0, 2];

/** The weekly ladder as the server tells it. */
@registered
export class WenDingSanJieVo extends Singleton {
  wenDingSanJie: Partial<messages.SC_23000> = {};
  pipeiInfo: Partial<messages.SC_23004> = {};
  /** The player's battles, and everybody on the ladder. */
  recordArr: readonly messages.SanJieReportStruct[] = [];
  rankArr: readonly messages.SanJieRankStrut[] = [];
  /** The tasks that are claimed. */
  readonly taskMap = new Map<number, true>();

  setDataInfo(message: messages.SC_23000): void {
    this.wenDingSanJie = message;
    this.taskMap.clear();
    for (const id of message.getTaskRewards) this.updateTaskMap(id);
  }

  /** The present stage; nothing before the server has told it. */
  getWenDingSanJieOpenState(): WenDingSanjieEventStage | undefined {
    return this.wenDingSanJie.stage;
  }

  /** When the stage ends. */
  getSaijiTime(): number {
    return this.wenDingSanJie.endTime ?? 0;
  }

  /** Whether the reward for signing up is claimed. */
  getRewardState(): boolean {
    return this.wenDingSanJie.getReward ?? false;
  }

  /** The tier for which the player has signed up; 0 for none. */
  getBaoMingPos(): number {
    return this.wenDingSanJie.signUp ?? 0;
  }

  getRankListData(): readonly messages.SanJieRankStrut[] {
    return this.wenDingSanJie.ranks ?? [];
  }

  getScoreData(): number {
    return this.wenDingSanJie.score ?? 0;
  }

  /** 0 or less without a place. */
  getRankData(): number {
    return this.wenDingSanJie.rank ?? 0;
  }

  /** Whether the player waits for the matches to begin. */
  getIsYiJingBaoMing(): boolean {
    return this.#isSignUpTime && this.getBaoMingPos() !== 0;
  }

  setPipeiPlayer(message: messages.SC_23004): void {
    this.pipeiInfo = message;
  }

  /** The opponent. */
  getPipeiPlayer(): messages.SanJieRankStrut | null | undefined {
    return this.pipeiInfo.player;
  }

  saveRecord({ reportList }: Of<typeof messages.SC_23010>): void {
    this.recordArr = reportList;
  }

  getRecord(): readonly messages.SanJieReportStruct[] {
    return this.recordArr;
  }

  saveRankInfo({ ranks }: messages.SC_23008): void {
    this.rankArr = ranks;
  }

  getRankInfo(): readonly messages.SanJieRankStrut[] {
    return this.rankArr;
  }

  /** What the places of the player's tier bring. */
  getRankDataByConfig(): Row<'wdsjpm_254'>[] {
    return DBRecord.fetchKvs('wdsjpm_254', { fz: this.getBaoMingPos() });
  }

  updateTaskMap(id: number): void {
    this.taskMap.set(id, true);
  }

  getTaskById(id: number): Partial<TaskStruct> {
    return TaskCtrl.gInst().getTaskData(SYSTEM, id) ?? {};
  }

  getTaskLinQuState(id: number): number {
    return this.taskMap.has(id) ? CLAIMED : UNCLAIMED;
  }

  /** The player can sign up. */
  BaoMingRed(): void {
    lightDot(SYSTEM, ReddotEnum.wdsjBaomingRed, () => this.#isSignUpTime && this.getBaoMingPos() <= 0);
  }

  /** The reward for that waits. */
  BaoMingRwardRed(): void {
    lightDot(
      SYSTEM,
      ReddotEnum.wdsjBaomingRawardRed,
      () => this.#isSignUpTime && this.getBaoMingPos() > 0 && !this.getRewardState(),
    );
  }

  /** Matches are fought, and the player hasn't come to them today. */
  MeiRePipeiRed(): void {
    lightDot(SYSTEM, ReddotEnum.wdsjpipeiRed, () => {
      const hasCome = MainManager.gInst().saveDataManager.getJson(visitToday()) === true;
      return this.getWenDingSanJieOpenState() === Matching && !hasCome;
    });
  }

  /** The player has come today. */
  noteVisit(): void {
    MainManager.gInst().saveDataManager.set(visitToday(), 'true');
    this.MeiRePipeiRed();
  }

  get #isSignUpTime(): boolean {
    const stage = this.getWenDingSanJieOpenState();
    return stage === Registration || stage === Grouping;
  }
}

const visitToday = () => `${LOCAL_STORE_KEY.wendingsahnjiedengluRed}${DateUtil.getOppositeDays()}`;
