/*
 * Shows one place of the ranking, either taken, free or the player's own. Both entry points draw
 * the place first and hand an entry with player data to #show; they differ in what stands in when
 * there is none.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { showHead } from '@/player/Rank/showPlayer';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeVo } from './PengLaiGeVo';

const NO_LEVEL = 0;

/** A place of the ranking by builds, or the player's own one. */
export class ComPengLaiGeItem1 extends component<typeof PengLaiGe.ComPengLaiGeItem1>(
  'PengLaiGe',
  'ComPengLaiGeItem1',
) {
  /** A place that is still free says how many builds it takes. */
  setData(rank: number, entry: RankStruct | undefined): void {
    showPlace(this, rank);
    if (entry?.playerInfo) {
      this.#show(entry);
      return;
    }
    // A rank without a row in the table counts as needing 0 builds.
    const { tj = 0 } = PengLaiGeVo.gInst().getcfgRankRaward(rank) ?? {};
    this.txt_name.text = '虚位以待';
    this.head.setIcon(0);
    this.txt_number.text = `本轮建造次数${tj}`;
  }

  showOwn(entry: RankStruct | null): void {
    this.own.selectedPage = 'yes';
    // A player without an entry is passed on as place 0.
    showPlace(this, entry?.rank ?? 0);
    if (entry?.playerInfo) {
      this.#show(entry);
      return;
    }
    // Without ranking data the player's own role supplies name and head, and the builds read 0.
    const role = RoleCtrl.gInst().getRoleInfo();
    this.txt_name.text = role?.name;
    this.head.setData2(role?.icon, role?.frame, role?.level);
    this.txt_number.text = 0;
  }

  #show({ playerInfo, value }: RankStruct): void {
    this.txt_name.text = playerInfo?.name;
    // The level comes after the spread, so it replaces the player's own.
    if (playerInfo) showHead(this.head, { ...playerInfo, level: NO_LEVEL });
    this.txt_number.text = value;
  }
}
