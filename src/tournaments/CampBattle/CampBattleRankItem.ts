/*
 * Fills one row of the ranking with place, points and player, where a place may have no player.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { showHead } from '@/player/Rank/showPlayer';
import type * as CampBattle from './CampBattle.pkg';

/** A place in the preliminaries. */
export class CampBattleRankItem extends component<typeof CampBattle.CampBattleRankItem>(
  'CampBattle',
  'CampBattleRankItem',
) {
  setData({ rank, playerInfo, value }: RankStruct): void {
    // The whole row is passed on, since showPlace works on the row's own controls.
    showPlace(this, rank);
    this.lab_point.text = value;
    showHead(this.head, playerInfo);
    this.lab_name.text = playerInfo ? `[S${playerInfo.zoneId}]${playerInfo.name}` : '虚位以待';
    // Without a player the power gets no text, while place and points are still shown.
    this.lab_power.text = playerInfo && `战力 ${StringUtil.convertNumber(playerInfo.fight)}`;
  }
}
