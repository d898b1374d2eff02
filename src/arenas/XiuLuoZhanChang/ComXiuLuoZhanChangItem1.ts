/*
 * Fills one row of the ladder from a rank and an entry that may be missing. showOwn builds on
 * setData and then repairs what an absent entry leaves blank.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { showHead } from '@/player/Rank/showPlayer';
import { showPlace } from '../Ladder/showPlace';
import { zoneMark } from '../Ladder/zoneMark';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';

/** A place of the ladder, or the player's own one. */
export class ComXiuLuoZhanChangItem1 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem1>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem1',
) {
  /**
   * Without a player the row still gets every field: a placeholder name, zone 0, strength 0 and
   * icon 0, so nothing of an earlier entry remains.
   */
  setData(rank: number, entry: RankStruct | null | undefined): void {
    showPlace(this, rank);
    const player = entry?.playerInfo;
    this.txt_name.text = player?.name ?? '虚位以待';
    this.txt_serverName.text = zoneMark(player?.zoneId ?? 0);
    this.txt_num.text = StringUtil.convertNumber(player?.fight ?? 0);
    if (player) showHead(this.head, player);
    else this.head.setIcon(0);
  }

  showOwn(entry: RankStruct | null): void {
    this.own.selectedPage = 'yes';
    this.setData(entry?.rank ?? 0, entry);
    const role = RoleCtrl.gInst().getRoleInfo();
    // An unranked player has no entry, and setData has just written the placeholder. His own role
    // data must therefore come after it.
    if (entry || !role) return;
    this.txt_name.text = role.name;
    this.txt_num.text = StringUtil.convertNumber(role.totalStrendth);
    this.head.setData(role.icon, role.frame, role.level);
  }
}
