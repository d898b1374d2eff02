import { Singleton } from '@/layer/run';

/** Somebody's place on a ladder, counted from 1 on. */
interface Place {
  readonly rank: number;
}

/** Some places of a ladder, as the server tells them. */
interface RankPage<Entry extends Place> {
  readonly page: number;
  readonly ranks: readonly Entry[];
  readonly myRank: Entry | null;
}

/** The state of a mode whose ladder is too long for one message: the pages that have come so far. */
export abstract class RankPages<Entry extends Place> extends Singleton {
  readonly pageMap = new Map<number, RankPage<Entry>>();
  /** The player's own place, as the latest page told it. */
  myRank: Entry | null = null;
  readonly rankMap = new Map<number, Entry>();
  /** Every rank that has ever stood on a page. */
  readonly recordId = new Map<number, Set<number>>();

  saveRankListInfo(message: RankPage<Entry>): void {
    const { page, ranks, myRank } = message;
    const known = this.recordId.get(page) ?? new Set();
    this.pageMap.set(page, message);
    this.recordId.set(page, known);
    this.myRank = myRank;
    for (const rank of known) this.rankMap.delete(rank);
    for (const entry of ranks) {
      this.rankMap.set(entry.rank, entry);
      known.add(entry.rank);
    }
  }

  getRankInfoByid(rank: number): Entry | undefined {
    return this.rankMap.get(rank);
  }

  /** Everybody on all pages that have come. */
  getRankListData(): Entry[] {
    const pages = [...this.pageMap.values()].sort((a, b) => a.page - b.page);
    return pages.flatMap(({ ranks }) => ranks);
  }

  getMyRankData(): Entry | null {
    return this.myRank;
  }
}
