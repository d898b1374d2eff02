/*
 * Shows who leads the ranking, or a vacant place with a blank head.
 */
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { showHead } from '@/player/Rank/showPlayer';
import type * as PengLaiGe from './PengLaiGe.pkg';

const NO_LEVEL = 0;

/** The first place of the ranking. */
export class ComPengLaiGeItem10 extends component<typeof PengLaiGe.ComPengLaiGeItem10>(
  'PengLaiGe',
  'ComPengLaiGeItem10',
) {
  setData(first: RankStruct | undefined): void {
    const player = first?.playerInfo;
    // The page follows the player data, not the entry: an entry without playerInfo still counts as
    // empty. The level is overridden with NO_LEVEL when the head is drawn.
    this.c1.selectedPage = player ? 'ranked' : 'empty';
    this.txt_name.text = player?.name ?? '虚位以待';
    if (player) showHead(this.head, { ...player, level: NO_LEVEL });
    else this.head.setIcon(0);
    this.txt_number.text = `建造${first?.value}次`;
  }
}
