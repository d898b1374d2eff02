/*
 * Fills a card of the podium with the picture of its place and then either the holder's head,
 * zone, name and tier or, if nobody holds it, the page `free` with an empty head.
 */
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { zoneMark } from '../Ladder/zoneMark';
import type { TopRankStruct } from './DianFengDuiJue.messages';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { showTier } from './showTier';

/** One of the first three places of the ladder. */
export class ComDianFengDuiJueItem6 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem6>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem6',
) {
  setData(rank: number, holder: TopRankStruct | undefined): void {
    // The pictures drawn for this are `rank_1` to `rank_3`, so `rank` has to be one of these
    // places.
    CommonManager.setDianFengDuiJueIcon(this.img_rankBg, `rank_${rank}`);
    const player = holder?.base;
    this.c1.selectedPage = player ? 'held' : 'free';
    if (!player) {
      this.com_myhead.setIcon(0);
      return;
    }
    showHead(this.com_myhead, player);
    this.txt_name.text = zoneMark(player.zoneId) + player.name;
    showTier(holder.score, this.tier, this.img_dw);
  }
}
