import { RankPages } from '@/arenas/Ladder/RankPages';
import { ServerTime } from '@/core/time/ServerTime';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import type { SC_31878 } from './PengLaiGe.messages';
import { periodOf } from './periodOf';

/** What the gate of the immortals shows. */
export enum Meeting {
  None,
  /** Somebody proposes something. */
  Pending,
  /** Somebody has given what he had. */
  Over,
}

/** The player's search for immortals, and its pass. */
export abstract class ImmortalSearch extends RankPages<RankStruct> {
  xuanXianInfo: Partial<SC_31878> = {};
  /** A search was sent, and its mist still has to close and part. */
  istouchXunXianBtn = false;

  updateXunXianData(record: SC_31878): void {
    this.xuanXianInfo = record;
  }

  getXuanxianQs(): number {
    return periodOf(this.xuanXianInfo.actId);
  }

  getXunXianId(): number {
    return this.xuanXianInfo.xunXianId ?? 0;
  }

  getXunXianEventId(): number {
    return this.xuanXianInfo.eventId ?? 0;
  }

  /** The searches of this period. */
  getXunXianCount(): number {
    return this.xuanXianInfo.totalTime ?? 0;
  }

  /** Those that are left. */
  getShengYuXunXianCount(): number {
    return this.xuanXianInfo.leftXunTime ?? 0;
  }

  gehuifuTime(): number {
    return this.xuanXianInfo.nextTime ?? 0;
  }

  getZhenXianLaifangCount(): number {
    return this.xuanXianInfo.puXunTime ?? 0;
  }

  getZhenXianBuyCount(): number {
    return this.xuanXianInfo.leftBuyTime ?? 0;
  }

  getXuanXianState(): Meeting {
    if (!this.getXunXianId() && !this.getXunXianEventId()) return Meeting.None;
    return this.getXunXianId() && this.getXunXianEventId() ? Meeting.Pending : Meeting.Over;
  }

  clearXuanXianIdAndEventId(): void {
    Object.assign(this.xuanXianInfo, { xunXianId: 0, eventId: 0 });
  }

  /** What has come back with the time: the server tells of it only when it is asked. */
  restoreSearches(): void {
    const most = CommonUtils.getConstNum(Constant.MostRestored);
    const wait = 60 * CommonUtils.getConstNum(Constant.MinutesToRestore);
    let [leftXunTime, nextTime] = [this.getShengYuXunXianCount(), this.gehuifuTime()];
    for (; nextTime && nextTime <= ServerTime.gInst().serverTime && leftXunTime < most; nextTime += wait)
      leftXunTime++;
    Object.assign(this.xuanXianInfo, { leftXunTime, nextTime });
  }

  /** The steps of the pass. */
  getXunXianZlCfgData(): Row<'plxxzl_263'>[] {
    return DBRecord.fetchKvs('plxxzl_263', { qs: this.getXuanxianQs() }).sort((a, b) => a.ID - b.ID);
  }

  /** Of a step of the pass, on a track that is claimed up to a count of searches. */
  getXunXianZLLingquState(claimed: number | undefined, count: number, need: number): ClaimState {
    return claimState((claimed ?? -1) >= need, count >= need);
  }

  upXuanXianRed(): void {
    lightDot(
      UIConstEnum.PengLaiGe_XunXian,
      ReddotEnum.penglaige_xuanxianCount_red,
      () => this.getShengYuXunXianCount() > 0,
    );
  }

  upXuanXianZhanLinRed(): void {
    const { freeFloor, pubFloor, buy } = this.xuanXianInfo.comOrder ?? {};
    const isReady = (claimed?: number) =>
      this.getXunXianZlCfgData().some(
        ({ xxcs }) =>
          this.getXunXianZLLingquState(claimed, this.getXunXianCount(), xxcs) === ClaimState.Ready,
      );
    lightDot(
      UIConstEnum.PengLaiGe_ZhanLing,
      ReddotEnum.penglaige_ZhanLing_red,
      () => !!this.xuanXianInfo.comOrder && (isReady(freeFloor) || (buy === 1 && isReady(pubFloor))),
    );
  }
}
