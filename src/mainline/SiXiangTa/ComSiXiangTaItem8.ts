/*
 * Writes one line of a tower's ranking: place and name, and the floor reached.
 */
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { Config } from '@/tables/Config';
import type * as SiXiangTa from './SiXiangTa.pkg';

const NOBODY = '虚位以待';

/** One of the highest climbers; a place that nobody holds is free. */
export class ComSiXiangTaItem8 extends component<typeof SiXiangTa.ComSiXiangTaItem8>(
  'SiXiangTa',
  'ComSiXiangTaItem8',
) {
  setData(place: number, holder: RankStruct | undefined): void {
    this.txt_name.text = `${place}.${holder?.playerInfo?.name ?? NOBODY}`;
    // The board's value is a floor's id, turned here into its number in the tower. No holder, or a
    // value of 0, gives the same words as a free place.
    this.txt_desc.text = holder?.value ? `第${Config.sxt_261[holder.value]?.chapter ?? 0}层` : NOBODY;
  }
}
