/*
 * Writes one line in the list of ZongZuByTips: a jade's level in Chinese numerals and what it
 * gives there.
 */
import { arabicToChineseNumber } from '@/core/utils/chineseNumber';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as pkg from './ZongZuTuTeng.pkg';

/** What a jade gives on one of its levels. */
export class ZongZuByTipItem extends component<typeof pkg.ZongZuByTipItem>(
  'ZongZuTuTeng',
  'ZongZuByTipItem',
) {
  setData({ level, tips }: Row<'zzttby_217'>, isShown: boolean): void {
    this.levelLb.text = `${arabicToChineseNumber(level)}级`;
    this.contentLb.text = tips;
    // Green marks the grade that the tooltip is about. The plain colour is set as well, so a row
    // used again for another grade does not stay green.
    this.levelLb.color = this.contentLb.color = isShown ? ColorUtil.GREEN : ColorUtil.TEXT;
  }
}
