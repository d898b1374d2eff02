import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { Singleton } from '@/layer/run';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';

const FIRST_STAGE = 1001;

export enum PrivilegeByType {
  MainQuestAFKTimesPrivilege = 2,
}

/** The idle state as the server tells it. */
export interface GuajiInfo {
  /** The highest cleared stage, chapter × 1000 + stage; 0 when none is. */
  insId?: number;
  rewardStartTime?: number;
  receiveId?: number;
  fastOnHookTimes?: number;
  maxFastOnHookTimes?: number;
  loginRewardId?: number[];
  privilegesInfo?: Record<number, number>;
  /** What idling has earned, or what was just claimed of it. */
  guajiReward?: readonly ItemStruct[];
  /** The minutes that the latest claim paid for. */
  guajiRewardTime?: number;
  /** The income of the latest quick idle. */
  kuaisuguajireward?: readonly ItemStruct[];
}

/** How far the player has come on the idle main line. */
export class MainLineGuajiVo extends Singleton {
  guajiinfo: GuajiInfo = {};
  curGuankaid = 1;
  /** `false` for the finished chapter whose successor has been announced. */
  isNottouchtheChapter: Record<number, boolean> = {};

  initData(): void {
    Object.assign(this.guajiinfo, {
      insId: 0,
      rewardStartTime: 0,
      receiveId: 0,
      fastOnHookTimes: 0,
      maxFastOnHookTimes: 0,
      loginRewardId: [],
      privilegesInfo: {},
    });
  }

  getGuajiInfo(): GuajiInfo {
    return this.guajiinfo;
  }

  setGuajiInfo(message: GuajiInfo): void {
    const { insId = 0, rewardStartTime = 0, receiveId = 0, loginRewardId } = message;
    const { fastOnHookTimes = 0, maxFastOnHookTimes = 0 } = message;
    Object.assign(this.guajiinfo, {
      insId,
      rewardStartTime,
      receiveId,
      fastOnHookTimes,
      maxFastOnHookTimes,
      loginRewardId,
    });
    MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.mainlineGkid, insId);
  }

  /** The highest cleared stage; the first one also while none is cleared. */
  getCurGuankaId(): number {
    this.curGuankaid = this.guajiinfo.insId || FIRST_STAGE;
    return this.curGuankaid;
  }

  setCurGuankaId(id: number): void {
    this.guajiinfo.insId = id;
    this.curGuankaid = id;
  }

  /** The stage to fight next; the last one again when all are cleared. */
  getNextGuankaId(): number {
    const stages = Config.zhuxian_601 ?? {};
    const current = this.getCurGuankaId();
    const next = this.guajiinfo.insId ? current + 1 : FIRST_STAGE;
    if (stages[next]) return next;
    const chapter = stages[current]?.chapter;
    const nextChapter = chapter === undefined ? current : (chapter + 1) * 1000 + 1;
    return stages[nextChapter] ? nextChapter : current;
  }

  /** Whether the current stage ends its chapter. */
  isJunmzhangjie(): boolean {
    return !Config.zhuxian_601?.[this.getCurGuankaId() + 1];
  }

  getPrivilegeBytype(key: number): [has: boolean, value: number] {
    const value = this.guajiinfo.privilegesInfo?.[key] ?? 0;
    return value > 0 ? [true, value] : [false, 0];
  }
}
