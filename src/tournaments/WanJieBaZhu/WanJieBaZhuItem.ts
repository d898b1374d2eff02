/*
 * Shows one place of honour: portrait, zone with name, and strength. Without a player it turns to
 * the vacant page and shows a fixed text instead of the name.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showPerson } from './showPerson';
import type { PlayerInfo } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** Somebody who has come far. */
export class WanJieBaZhuItem extends component<typeof WanJieBaZhu.WanJieBaZhuItem>(
  'WanJieBaZhu',
  'WanJieBaZhuItem',
) {
  setData(player: PlayerInfo | undefined): void {
    this.c1.selectedPage = player ? 'held' : 'vacant';
    showPerson(this.head1, player);
    this.nameLb.text = player ? `${zoneMark(player.zoneid)}${player.name}` : '虚位以待';
    // `player &&` keeps the strength from being read when the place is vacant.
    this.powerLb.text = player && `战力：${StringUtil.convertNumber(player.strength, 0)}`;
  }
}
