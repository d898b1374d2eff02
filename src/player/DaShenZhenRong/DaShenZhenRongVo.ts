import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { HeatRankStruct, SC_23400, SC_23404, StrengthRankStruct } from './DaShenZhenRong.messages';

declare module '@/layer/classes' {
  interface Classes {
    DaShenZhenRongVo: typeof DaShenZhenRongVo;
  }
}

/** The constant with the days on which the showcase opens by itself. */
const DAYS = 212901;

/** The showcase as the server has told it last. */
@registered
export class DaShenZhenRongVo extends Singleton {
  dashenZhenRongInfo: SC_23400 | null = null;
  /** By kind; a pet that has dropped off the board keeps its last heat. */
  readonly rankMap = new Map<number, HeatRankStruct>();

  setDataInfo(info: SC_23400): void {
    this.dashenZhenRongInfo = info;
    this.#keepHeat(info.rankList);
  }

  /** The votes can come before the showcase. */
  updateInfo({ like, rankList }: SC_23404): void {
    this.dashenZhenRongInfo = { strengthRankList: [], ...this.dashenZhenRongInfo, like, rankList };
    this.#keepHeat(rankList);
  }

  #keepHeat(entries: readonly HeatRankStruct[]): void {
    for (const entry of entries) this.rankMap.set(entry.gid, entry);
  }

  getHeatByYishouId(gid: number): number {
    return this.rankMap.get(gid)?.heat ?? 0;
  }

  getDataInfo(): SC_23400 | null {
    return this.dashenZhenRongInfo;
  }

  getZhanLiTop(): readonly StrengthRankStruct[] {
    return this.dashenZhenRongInfo?.strengthRankList ?? [];
  }

  getRankData(): readonly HeatRankStruct[] {
    return this.dashenZhenRongInfo?.rankList ?? [];
  }

  isDianZan(): boolean {
    return Boolean(this.dashenZhenRongInfo?.like);
  }

  isServerDay(): boolean {
    const [first = 0, last = 0] = CommonUtils.getConstCfg(DAYS)?.other[0] ?? [];
    const { openDays } = GlobalCtrl.gInst();
    return openDays >= first && openDays <= last;
  }

  upRed(): void {
    lightDot(UIConstEnum.DaShenZhenRong_Main, ReddotEnum.DashenZhnRong_Red, () => !this.isDianZan());
  }
}
