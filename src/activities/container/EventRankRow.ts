/*
 * Fills a row of an event's ranking, either with a player and his score or with the rewards of a
 * place. The controller `c1` picks between the two, and each method sets it, directly or through
 * `#showReward`. The methods for the player's own row also turn on `own`, which nothing here turns
 * off again, so such a row should stay his.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import type { PlayerBaseStrut } from '@/protocol/structs';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Common from './Common.pkg';

const NOBODY = 0;

/** A place of an event's ranking, or what a range of places brings. */
export class EventRankRow extends component<typeof Common.EventRankRow>('Common', 'EventRankRow') {
  /** The place may still be free. */
  showRank(place: number, player: PlayerBaseStrut | null | undefined, score: number | string): void {
    // Set each time, because the row may have shown rewards before.
    this.c1.selectedPage = 'rank';
    showPlace(this, place);
    if (player) showHead(this.head, player);
    else this.head.setIcon(NOBODY);
    this.nameLb.text = player?.name ?? '虚位以待';
    this.scoreLb.text = score;
  }

  /** Several places together have no medal. */
  showBracket([first = 0, last = first]: readonly number[], reward: GoodsList): void {
    this.#showReward(reward);
    // A range of [4, 10] is written as "4-10", with infinity standing for a place beyond all
    // medals. A single number, [3] or [3, 3], counts as place 3, since the end defaults to the
    // start.
    if (first === last) showPlace(this, first);
    else showPlace(this, Number.POSITIVE_INFINITY, `${first}-${last}`);
  }

  showOwn(place: number, score: number | string): void {
    // There may be no role yet; head and name then get undefined.
    const role = RoleCtrl.gInst().getRoleInfo();
    this.c1.selectedPage = 'rank';
    this.own.selectedPage = 'yes';
    showPlace(this, place);
    this.head.setData2(role?.icon, role?.frame, role?.level);
    this.nameLb.text = role?.name;
    this.scoreLb.text = score;
  }

  /** What the player's own place brings. */
  showOwnReward(place: number, reward: GoodsList): void {
    this.own.selectedPage = 'yes';
    this.#showReward(reward);
    showPlace(this, place);
  }

  #showReward(reward: GoodsList): void {
    this.c1.selectedPage = 'reward';
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
