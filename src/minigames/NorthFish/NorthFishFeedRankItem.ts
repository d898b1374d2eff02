/*
 * Draws one row in one of three ways: a place with its holder, a range of places with its reward,
 * or the player's own place. Each method sets the page it needs along with the texts, so a row can
 * be filled again with something else.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { NorthFishRankStrut } from './NorthFish.messages';
import type * as NorthFish from './NorthFish.pkg';
import { NorthFishCtrl } from './NorthFishCtrl';

const NOBODY = 0;

/** A place of the ranking by growth, or what a range of places brings. */
export class NorthFishFeedRankItem extends component<typeof NorthFish.NorthFishFeedRankItem>(
  'NorthFish',
  'NorthFishFeedRankItem',
) {
  /** A place that is still free says what growth it takes. */
  showRank(place: number, entry: NorthFishRankStrut | undefined, needed = 0): void {
    const player = entry?.player;
    this.c1.selectedPage = 'rank';
    showPlace(this, place);
    if (player) showHead(this.head, player);
    else this.head.setIcon(NOBODY);
    this.nameLb.text = player?.name ?? '虚位以待';
    // Uses ?? so that a growth of 0 is still shown as a number; the hint appears just when there
    // is no entry.
    this.scoreLb.text = entry?.num ?? `成长值达到${needed}可上榜`;
  }

  showBracket({ pm: [first = 0, last = 0], reward }: Row<'bmph_264'>, number: number): void {
    this.c1.selectedPage = 'reward';
    showPlace(this, number, `${first}-${last}`);
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }

  showOwn(place: number): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    this.own.selectedPage = 'yes';
    showPlace(this, place);
    this.head.setData2(role?.icon, role?.frame, role?.level);
    this.nameLb.text = role?.name;
    // Without a place, that is at 0 or below, the growth is left blank.
    this.scoreLb.text = place > 0 ? NorthFishCtrl.gInst().northFishGrowth : '';
  }
}
