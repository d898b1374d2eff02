/*
 * Writes one place of the ladder as two texts, the holder's name and the stage he has reached. The
 * holder's value is the key of the config row that gives difficulty and stage number.
 */
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { Config } from '@/tables/Config';
import { DifficultType } from './DifficultType';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

const NOBODY = '虚位以待';

/** Who holds a place on the ladder, and how far he has come. */
export class ComXiXingZhiLuAttr extends component<typeof XiXingZhilu.ComXiXingZhiLuAttr>(
  'XiXingZhilu',
  'ComXiXingZhiLuAttr',
) {
  setData(place: number, holder: RankStruct | undefined): void {
    const { nd = 0, gk = 0 } = Config.xxzlbs_216[holder?.value ?? 0] ?? {};
    // Place 3 without a holder reads 3.虚位以待. A holder without player info gets the same name, but
    // his progress is still shown below.
    this.txt_name.text = `${place}.${holder?.playerInfo?.name ?? NOBODY}`;
    this.txt_desc.text = holder ? `${DifficultType[nd]}第${gk}难` : NOBODY;
  }
}
