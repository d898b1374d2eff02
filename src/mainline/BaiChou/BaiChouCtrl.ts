import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { MINUTE } from '@/core/time/duration';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './BaiChou.messages';

export enum GiftState {
  Waiting = 1,
  Claimed,
  Due,
}

export enum ChapterState {
  Ahead,
  Due,
  Claimed,
}

enum Counts {
  Minutes = 1,
  Days,
}

/** Then a new role's first day of login counts. */
const FIRST_DAY_AFTER = 300;
/** At these seconds online a gift may have become due. */
const TOLD_AT = [60, 180, FIRST_DAY_AFTER];
const MOST_LISTED = 4;

/** The gifts of the early game: for time online, for days of login, and for cleared stages. */
@controller
export class BaiChouCtrl extends CtrlBase<typeof messages> {
  /** Missing until a screen has asked for it. */
  data: Of<typeof messages.SC_21102> | undefined;
  /** The stages whose reward is claimed. */
  readonly chapterLingquId = new Set<number>();
  #clock: ScheduleEntry | undefined;

  CS_21101(): void {
    this.sendSocket(NProtoNum.CS_21101);
  }

  CS_21103(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_21103, { cfgId });
  }

  /** The reward of a stage, or with 0 all that are due. */
  CS21201(chapterId: number): void {
    this.sendSocket(NProtoNum.CS_21201, { chapterId });
  }

  SC_21102(message: Of<typeof messages.SC_21102>): void {
    this.data = { ...message };
    SchedulerManager.gInst().unschedule(this.#clock);
    if (!message.loginDay || message.onlineTime < FIRST_DAY_AFTER) this.#startClock();
    this.#tellGifts();
  }

  SC_21104({ getList }: Of<typeof messages.SC_21104>): void {
    if (this.data) this.data.getList = getList;
    this.#tellGifts();
  }

  SC_21200({ getList }: Of<typeof messages.SC_21200>): void {
    for (const stage of getList) this.chapterLingquId.add(stage);
    this.upMainlineZjjlRed();
    this.notifyGlobal(MsgType.baichou_zj_reward);
  }

  /** The gift's id when it is claimed. */
  getAwardData(id: number): number | null {
    return this.data?.getList.includes(id) ? id : null;
  }

  getRewardStatus(id: number): GiftState {
    if (this.getAwardData(id) !== null) return GiftState.Claimed;
    const row = Config.bchl_226[id];
    if (!row || !this.data) return GiftState.Waiting;
    const { onlineTime, loginDay } = this.data;
    const isDue = row.ly === Counts.Minutes ? onlineTime >= MINUTE * row.value : loginDay >= row.value;
    return isDue ? GiftState.Due : GiftState.Waiting;
  }

  /** The next gift that isn't claimed. */
  getCurGearConfig(): Row<'bchl_226'> | undefined {
    return gifts().find(({ id }) => this.getRewardStatus(id) !== GiftState.Claimed);
  }

  /** Whether every gift is claimed. */
  getAwardAllRec(): boolean {
    return this.data !== undefined && this.data.getList.length >= gifts().length;
  }

  /** The days of login that the last gift asks for. */
  getMaxNeedTime(): number {
    return gifts().findLast(({ ly }) => ly === Counts.Days)?.value ?? 0;
  }

  isChapterLingqu(stage: number): boolean {
    return this.chapterLingquId.has(stage);
  }

  getChapterIdState(stage: number): ChapterState {
    if ((MainLineGuajiVo.gInst().getGuajiInfo().insId ?? 0) < stage) return ChapterState.Ahead;
    return this.isChapterLingqu(stage) ? ChapterState.Claimed : ChapterState.Due;
  }

  /** The next rewards for cleared stages. */
  getChapterArrInfo(): Row<'zjjl_227'>[] {
    const rows = Object.values(Config.zjjl_227);
    return rows.filter(({ gk }) => this.getChapterIdState(gk) !== ChapterState.Claimed).slice(0, MOST_LISTED);
  }

  isAllGetChapter(): boolean {
    return this.getChapterArrInfo().length === 0;
  }

  upMainlineZjjlRed(): void {
    lightDot(UIConstEnum.MainLineChapterReward_entry, ReddotEnum.mainLinezjjlRed, () =>
      this.getChapterArrInfo().some(({ gk }) => this.getChapterIdState(gk) === ChapterState.Due),
    );
  }

  /** The server counts the first minutes only when it is asked. */
  #startClock(): void {
    this.#clock = SchedulerManager.gInst().schedule(() => this.#countOnline(), 1);
    this.#countOnline();
  }

  #countOnline(): void {
    if (!this.data) return;
    this.data.onlineTime = Math.min(this.data.onlineTime + 1, FIRST_DAY_AFTER);
    if (this.data.onlineTime === FIRST_DAY_AFTER) {
      SchedulerManager.gInst().unschedule(this.#clock);
      this.data.loginDay = Math.max(1, this.data.loginDay);
    }
    if (TOLD_AT.includes(this.data.onlineTime)) this.#tellGifts();
  }

  #tellGifts(): void {
    const isDue = gifts().some(({ id }) => this.getRewardStatus(id) === GiftState.Due);
    ReddotMgr.setValue(UIConstEnum.baichou_haoli, isDue);
    this.notifyGlobal(MsgType.baichou_haoli);
  }
}

const gifts = () => Object.values(Config.bchl_226);
