/*
 * Fills a guild's row in the standings with its rank, server, name and rewards. The number shown
 * is the guild's own rank, while the rewards follow the place handed in by the list.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ClanCoinStruct } from './ZongZuLinDi.messages';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

/** The last row of rewards is for all who come later. */
const ROWS = 4;

/** A guild in the standings. */
export class ComZongZuLinDiItem4 extends component<typeof ZongZuLinDi.ComZongZuLinDiItem4>(
  'ZongZuLinDi',
  'ComZongZuLinDiItem4',
) {
  setData({ rank, zoneId, name }: ClanCoinStruct, place: number): void {
    this.indexLb.text = rank;
    this.txt_serverName.text = zoneMark(zoneId);
    this.txt_ghName.text = name;
    // Place 3 reads row 3, and place 9 reads row 4. A missing row gives an empty list.
    const { reward = [] } = Config.zzldjl_217[Math.min(place, ROWS)] ?? {};
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
