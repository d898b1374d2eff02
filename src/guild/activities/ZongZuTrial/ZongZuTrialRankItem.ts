/*
 * Draws one line of the damage ranking from a place sent by the server, with defaults for missing
 * player details.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { guildTitle } from './guildTitle';
import type { SectBeastRank } from './ZongZuTrial.messages';
import type * as ZongZuTrial from './ZongZuTrial.pkg';

const MEDALS = 3;

/** A player's place by his damage. */
export class ZongZuTrialRankItem extends component<typeof ZongZuTrial.ZongZuTrialRankItem>(
  'ZongZuTrial',
  'ZongZuTrialRankItem',
) {
  setData({ rank, totalDamage, playerBase }: SectBeastRank): void {
    const { head = 0, headIcon = 0, level = 0, name = '', gang = '', zoneId = 0 } = playerBase ?? {};
    this.head.setData(head, headIcon, level);
    // Ranks 1 to 3 show a medal icon, from 4 on the number page is chosen.
    this.c1.selectedPage = rank <= MEDALS ? 'medal' : 'number';
    if (rank <= MEDALS) CommonManager.setYijieIcon(this.rankImg, rank);
    this.rankLb.text = rank;
    this.nameLb.text = name;
    this.guild.selectedPage = gang ? 'yes' : 'no';
    // Without a guild this is the empty string, so no title with a bare zone is built.
    this.zongzuNameLb.text = gang && guildTitle(zoneId, gang);
    this.damageLb.text = totalDamage;
  }
}
