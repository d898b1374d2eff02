/*
 * Fills one row of the season's ranking. Rank, limit and rewards come from the arguments and the
 * prize row, so they show even for a vacant place; name, power and points need a player.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { limitText, pointsText } from './pointsText';
import { showMember } from './showMember';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

const LAST_NAMED = 10;
const APART = ColorUtil.GREEN;

/** A place of the season, and what it brings. */
export class ComXianMoZhiZhan5 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan5>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan5',
) {
  setData(rank: number, entry: RankStruct | null, prize: Row<'xmpm_247'> | undefined): void {
    const player = entry?.playerInfo;
    this.c1.selectedPage = player ? 'held' : 'vacant';
    // Rank 10 still shows its number, while 11 and beyond all read 10+.
    this.indexLb.text = rank > LAST_NAMED ? `${LAST_NAMED}+` : rank;
    this.txt_limitdesc.text = limitText(prize?.tj);
    this.list_reward.show(CommonUtils.makeItemListArr(prize?.reward ?? []), (cell, item) =>
      cell.setData(item),
    );
    // A vacant place passes null, as it has no rid or zone to ask with.
    this.onClick(player ? () => RoleCtrl.gInst().CS_191(player.rid, player.zoneId) : null);
    // Whatever must also be set for a vacant place belongs above this return; below it, texts keep
    // their former values.
    if (!player) return;
    showMember({ head: this.head, txt_name: this.txt_serverName, txt_power: this.txt_power }, player);
    this.txt_jifen.text = pointsText(entry, APART);
  }
}
