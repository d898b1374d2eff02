/*
 * One row that serves three purposes: a place in the ranking, the player's own line and a bracket
 * of rewards. `c3` switches between ranking and bracket, `c1` marks the own line. The own line
 * changes between these forms, so each form sets again what another may have left.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';

const NAMED_PLACES = 3;

/** A place of the ranking, or what a range of places brings. */
export class KunLunRanItem extends component<typeof KunLun.KunLunRanItem>('KunLun', 'KunLunRanItem') {
  showRank(place: number, entry?: RankStruct): void {
    this.#showPlayer(place, entry);
    const player = entry?.playerInfo;
    const owner = player && { playerId: player.rid, zoneId: player.zoneId };
    this.nameLb.text = player?.name ?? '虚位以待';
    // A free place has no player, and the head is then given undefined values.
    this.head.setData2(player?.head, player?.headIcon, player?.level, owner);
  }

  /** Who has no place is shown all the same. */
  showOwn(entry: RankStruct | null, place = entry?.rank ?? 0): void {
    this.c1.selectedPage = 'own';
    if (entry) {
      this.showRank(place, entry);
      return;
    }
    const role = RoleCtrl.gInst().getRoleInfo();
    // Without an entry the place is 0, and name and head come from the player's own role.
    this.#showPlayer(0);
    this.nameLb.text = role?.name;
    this.head.setData2(role?.icon, role?.frame, role?.level);
  }

  /** With a place it is the bracket in which the player stands. */
  showBracket({ s_rank, b_rank, award }: Row<'klzlph_614'>, ownPlace = 0): void {
    this.c1.selectedPage = ownPlace ? 'own' : 'other';
    this.c3.selectedPage = 'bracket';
    // The own bracket shows the exact place, another one its range, such as 4-10.
    showPlace(this, s_rank, ownPlace ? String(ownPlace) : `${s_rank}-${b_rank}`);
    this.scoreLb.text = this.scoreLb2.text = '';
    this.rewardList.show(CommonUtils.makeItemListArr(award), (cell, item) => cell.setData(item));
  }

  #showPlayer(place: number, entry?: RankStruct): void {
    const brackets = DBRecord.fetchKvs('klzlph_614', { qs: KunLunCtrl.gInst().curQs });
    // Place 0 passes this test too, but the index -1 finds no bracket, so no hint appears.
    const isWaiting = !entry && place <= NAMED_PLACES;
    // Takes the first three brackets as one place each: a free place 2 reads the second row, and a
    // limit of 500 there is shown as the points needed.
    const limit = isWaiting && brackets[place - 1]?.limit;
    this.c3.selectedPage = 'ranking';
    showPlace(this, place);
    this.scoreLb.text = entry?.value ?? '';
    this.scoreLb2.text = limit ? `${limit}积分可上榜` : '';
  }
}
