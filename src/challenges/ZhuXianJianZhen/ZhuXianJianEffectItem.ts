/*
 * Fills a row of the buff list from its table row; the quality colours the name and is passed on
 * to the icon as well.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';

/** A buff of the run. */
export class ZhuXianJianEffectItem extends component<typeof ZhuXianJianZhen.ZhuXianJianEffectItem>(
  'ZhuXianJianZhen',
  'ZhuXianJianEffectItem',
) {
  setData({ name, pic, pz, ms }: Row<'zxbuff_219'>): void {
    this.titleLb.text = name;
    this.titleLb.color = ColorUtil.ofQuality(pz);
    this.contentLb.text = ms;
    this.com_buff.setData(pic, pz);
  }
}
