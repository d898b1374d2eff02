/*
 * Fills a cell from a rank entry, with an icon for the top three and a number for the ranks after
 * them.
 */
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { showHead } from '@/player/Rank/showPlayer';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as CampBattle from './CampBattle.pkg';

const MEDALS = 3;

/** One of the camp's best eight, or a free place. */
export class CampBattleHead2 extends component<typeof CampBattle.CampBattleHead2>(
  'CampBattle',
  'CampBattleHead2',
) {
  setData(entry: RankStruct | undefined): void {
    // No entry gives rank 0, which hides both rank displays. Rank 3 still gets the icon in
    // lab_rank, while rank 4 shows group_rank.
    const rank = entry?.rank ?? 0;
    this.lab_rank.visible = rank > 0 && rank <= MEDALS;
    this.group_rank.visible = rank > MEDALS;
    if (this.lab_rank.visible) CommonManager.setRankIcon(this.lab_rank, rank);
    this.lab_rank2.text = rank;
    this.lab_name.text = entry?.playerInfo?.name ?? '虚位以待';
    showHead(this.head, entry?.playerInfo);
  }
}
