/*
 * Fills a row of the ranking window in one of four ways: a place with its player, the own place, a
 * bracket of places with its rewards, or the own bracket. The page of c3 tells ranking from
 * bracket, and c1 marks the own row. TreasureHuntRankView picks the method and hands over the
 * data, while the own score comes from TreasureHuntCtrl.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { DragonRankStrut } from './TreasureHunt.messages';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

const NAMED_PLACES = 3;

/** A place of the ranking, or what a range of places brings. */
export class TreasureHuntRankItem extends component<typeof TreasureHunt.TreasureHuntRankItem>(
  'TreasureHunt',
  'TreasureHuntRankItem',
) {
  /**
   * The needed floor shows just while one of the first three places has no entry: an empty place 2
   * names the floor, an empty place 5 shows a score of 0.
   */
  showRank(place: number, entry?: DragonRankStrut, needed = 0): void {
    const isWaiting = !entry && place <= NAMED_PLACES;
    const player = entry?.player;
    const owner = player && { playerId: player.rid, zoneId: player.zoneId };
    this.c3.selectedPage = 'ranking';
    showPlace(this, place);
    this.head.setData2(player?.head, player?.headIcon, player?.level, owner);
    this.nameLb.text = player ? `[S${player.zoneId}]${player.name}` : '虚位以待';
    this.scoreLb.text = isWaiting ? '' : (entry?.cs ?? 0);
    this.scoreLb2.text = isWaiting ? neededText(needed) : '';
  }

  showOwn(place: number): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    this.c1.selectedPage = 'own';
    this.c3.selectedPage = 'ranking';
    showPlace(this, Math.max(0, place));
    this.head.setData2(role?.icon, role?.frame, role?.level);
    this.nameLb.text = role?.name;
    this.scoreLb.text = TreasureHuntCtrl.gInst().cs;
    this.scoreLb2.text = '';
  }

  /**
   * mc holds the first and last place: [4, 10] reads "4-10" and names no floor, since 4 is beyond
   * 3.
   */
  showBracket({ mc, ml2, reward }: Row<'lytbphjc_617'>): void {
    const [first = 0, last = 0] = mc;
    this.c3.selectedPage = 'bracket';
    showPlace(this, first, `${first}-${last}`);
    this.scoreLb.text = '';
    this.scoreLb2.text = first <= NAMED_PLACES ? neededText(ml2) : '';
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }

  /** Who has no place looks at the last bracket. */
  showOwnBracket(bracket: Row<'lytbphjc_617'> | undefined, place: number): void {
    this.c1.selectedPage = 'own';
    // Has to run first, because the lines below replace the bracket's range, score and needed
    // floor with the player's own.
    if (bracket) this.showBracket(bracket);
    showPlace(this, Math.max(0, place));
    this.scoreLb.text = TreasureHuntCtrl.gInst().cs;
    this.scoreLb2.text = '';
  }
}

const neededText = (floor: number) => `本轮层数需达到${floor}层`;
