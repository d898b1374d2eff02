/*
 * Fills one line of the ladder with place, name, head and tier, either for a listed player or,
 * through `showOwn`, for the player himself. `showOwn` lets `setData` fill everything first and
 * then corrects what a missing entry has left.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { CREAM } from '@/ui/look';
import { showPlace } from '../Ladder/showPlace';
import type { TopRankStruct } from './DianFengDuiJue.messages';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { showTier } from './showTier';
import { FIRST_SCORE } from './tiers';

const NO_LEVEL = 0;

/** A place of the ladder, or the player's own one. */
export class ComDianFengDuiJueItem1 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem1>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem1',
) {
  setData(rank: number, entry: TopRankStruct | null | undefined): void {
    showPlace(this, rank);
    const player = entry?.base;
    this.txt_name.text = player?.name ?? '虚位以待';
    if (player) showHead(this.head, { ...player, level: NO_LEVEL });
    else this.head.setIcon(0);
    showTier(entry?.score ?? FIRST_SCORE, this.tier);
  }

  showOwn(entry: TopRankStruct | null): void {
    this.own.selectedPage = 'yes';
    this.tier.img_duanwei.color = CREAM;
    this.setData(entry?.rank ?? 0, entry);
    const role = RoleCtrl.gInst().getRoleInfo();
    // Without an entry the line has place 0 and the tier of `FIRST_SCORE`; name and head are then
    // taken from the local role.
    if (entry || !role) return;
    this.txt_name.text = role.name;
    this.head.setData(role.icon, role.frame, role.level);
  }
}
