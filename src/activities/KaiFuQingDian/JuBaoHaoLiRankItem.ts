/*
 * Fills one row of the ranking for a place, whether or not somebody holds it. Without an entry the
 * name says that the place is free and the value is 0, while the head and the evolution image are
 * still set, with undefined, rather than skipped.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { showEvolution } from '@/player/Rank/showPlayer';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';

/** A place among those who gather treasures, which may still be free. */
export class JuBaoHaoLiRankItem extends component<typeof KaiFuQingDian.JuBaoHaoLiRankItem>(
  'KaiFuQingDian',
  'JuBaoHaoLiRankItem',
) {
  setData(place: number, entry?: RankStruct): void {
    const player = entry?.playerInfo;
    showPlace(this, place);
    this.nameLb.text = player?.name ?? '虚位以待';
    this.valueLb.text = entry?.value ?? 0;
    this.head.setData2(player?.head, player?.headIcon, player?.level);
    showEvolution(this.jinhuaImg, player?.militaryRank);
  }
}
