/*
 * Looks a picked buff up by its id and shows its name, description and icon.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** A buff that was picked. */
export class ComXiXingZhiLuyulanItem extends component<typeof XiXingZhilu.ComXiXingZhiLuyulanItem>(
  'XiXingZhilu',
  'ComXiXingZhiLuyulanItem',
) {
  setData(id: number): void {
    const buff = Config.xxbuff_216[id];
    this.txt_buffName.text = buff?.xgmc;
    this.txt_desc.text = buff?.ms;
    // An id without a row leaves the icon as it was.
    if (buff) this.com_buff.setData(buff.tb, buff.pz);
  }
}
