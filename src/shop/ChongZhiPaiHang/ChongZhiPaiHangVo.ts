import { RankPages } from '@/arenas/Ladder/RankPages';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { Config, type Row } from '@/tables/Config';
import type { SC_31302 } from './ChongZhiPaiHang.messages';

/** Somebody's place by what he has paid. */
export interface Payer extends RankStruct {
  /** 1 when he hides who he is. */
  readonly hide?: number;
}

/** The places that the server has told of so far. */
export class ChongZhiPaiHangVo extends RankPages<Payer> {
  /** 1 while the player hides who he is. */
  getHideState = 0;

  setData({ page, myrank, rankList }: SC_31302): void {
    const ranks = rankList.flatMap(({ rank, hide }) => (rank ? [{ ...rank, hide }] : []));
    this.saveRankListInfo({ page, ranks, myRank: myrank });
  }

  /** The player's own place; 0 without one. */
  getMyRankValue(): number {
    return this.myRank?.rank ?? 0;
  }

  isMe(rid: number): boolean {
    return RoleCtrl.gInst().getRoleInfo()?.heroId === rid;
  }

  /** What a place brings today. */
  getcfgRankRaward(place: number): Row<'czph_237'> | undefined {
    const { open08Days } = GlobalCtrl.gInst();
    return Object.values(Config.czph_237).find(
      ({ kfts, pmqj }) => isWithin(open08Days, kfts) && isWithin(place, pmqj),
    );
  }
}

function isWithin(value: number, [first, last]: readonly [number, number]): boolean {
  return first <= value && value <= last;
}
