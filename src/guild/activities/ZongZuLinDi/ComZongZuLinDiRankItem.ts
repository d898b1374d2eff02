/*
 * Lists a season's guilds by rank and shows a hint when there are none.
 */
import { TableUtil } from '@/core/utils/TableUtil';
import { component } from '@/layer/layout/component';
import { type Season, standingsOf } from './Season';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

/** The guilds of a season. */
export class ComZongZuLinDiRankItem extends component<typeof ZongZuLinDi.ComZongZuLinDiRankItem>(
  'ZongZuLinDi',
  'ComZongZuLinDiRankItem',
) {
  setData(way: Season): void {
    // Sorts a copy, so the standings that other views share keep their order.
    const guilds = TableUtil.sortByMap([...standingsOf(way).coinList], [{ key: 'rank' }]);
    this.list_rank.show(guilds, (row, guild, index) => row.setData(guild, index + 1));
    this.emptyTip.visible = !guilds.length;
  }
}
