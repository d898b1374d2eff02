/*
 * Writes one level of a resonance as a line: its condition, then its first gain, in green once
 * reached. A level whose `xj` is 0 gets the title for activating, which names no stars.
 */
import { describeGain } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as YuanShen from '../YuanShen.pkg';

export class YuanShenGmAttrItem extends component<typeof YuanShen.YuanShenGmAttrItem>(
  'YuanShen',
  'YuanShenGmAttrItem',
) {
  setData({ xj, sx: [first] }: Row<'ysgm_111'>, isReached: boolean): void {
    const title = xj ? `【元神共鸣至${xj}星激活】` : '【激活元神共鸣】';
    this.desLb.text = `${title}：${describeGain(first)}`;
    this.desLb.color = isReached ? ColorUtil.GREEN : ColorUtil.TEXT;
  }
}
