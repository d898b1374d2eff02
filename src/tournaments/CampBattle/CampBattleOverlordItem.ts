/*
 * Shows the overlord of one camp, looked up through overlordOf, next to the camp's picture.
 */
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import type * as CampBattle from './CampBattle.pkg';
import { overlordOf } from './overlordOf';
import { showCamp } from './showCamp';

/** A new overlord. */
export class CampBattleOverlordItem extends component<typeof CampBattle.CampBattleOverlordItem>(
  'CampBattle',
  'CampBattleOverlordItem',
) {
  /**
   * With no overlord the zone is blank and the name says that the place is free, so a reused cell
   * keeps nothing of the last one.
   */
  setData(camp: number): void {
    const player = overlordOf(camp);
    showCamp(this.campImg, camp);
    showHead(this.head, player);
    this.lab_zone.text = player ? `[S${player.zoneId}]` : '';
    this.lab_name.text = player?.name ?? '虚位以待';
  }
}
