/*
 * Fills a row of the ranking, either from an entry that the caller passes or, for the player's own
 * row, from the stored rank and score and the role's data.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { showPlace } from '../Ladder/showPlace';
import type { SanJieRankStrut } from './WenDingSanJie.messages';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieVo } from './WenDingSanJieVo';

const NO_LEVEL = 0;

/** A place of the ladder, or the player's own one. */
export class ComWenDingSanJieItem3 extends component<typeof WenDingSanJie.ComWenDingSanJieItem3>(
  'WenDingSanJie',
  'ComWenDingSanJieItem3',
) {
  /**
   * A place nobody holds comes with `undefined`: it still shows its number, with a placeholder
   * name, a score of 0 and head icon 0.
   */
  setData(place: number, entry: SanJieRankStrut | undefined): void {
    const player = entry?.player;
    showPlace(this, place);
    this.txt_name.text = player?.name ?? '虚位以待';
    this.txt_num.text = entry?.score ?? 0;
    // The spread makes a copy, so setting the level to 0 for the head leaves the entry itself
    // unchanged.
    if (player) showHead(this.head, { ...player, level: NO_LEVEL });
    else this.head.setIcon(0);
  }

  showOwn(): void {
    this.own.selectedPage = 'yes';
    showPlace(this, WenDingSanJieVo.gInst().getRankData());
    this.txt_num.text = WenDingSanJieVo.gInst().getScoreData();
    const role = RoleCtrl.gInst().getRoleInfo();
    this.txt_name.text = role?.name;
    if (role) this.head.setData(role.icon, role.frame, role.level);
  }
}
