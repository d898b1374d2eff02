/*
 * Shows the name and icon of a buff, looked up in the config by its id.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

export class ComXiXingZhiLuBuff extends component<typeof XiXingZhilu.ComXiXingZhiLuBuff>(
  'XiXingZhilu',
  'ComXiXingZhiLuBuff',
) {
  setData(id: number): void {
    const buff = Config.xxbuff_216[id];
    this.txt_buffName.text = buff?.xgmc;
    // An id without a config row leaves the icon part as it was.
    if (buff) this.com_buff.setData(buff.tb, buff.pz);
  }
}
