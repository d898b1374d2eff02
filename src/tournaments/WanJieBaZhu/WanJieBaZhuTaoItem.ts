import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { isOwn } from './isOwn';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

const MEDALS = 3;

interface Entry {
  readonly point: number;
  readonly zoneid?: number;
  readonly name?: string;
}

/** A zone or a player in the rankings; the own ones stand out. */
export class WanJieBaZhuTaoItem extends component<typeof WanJieBaZhu.WanJieBaZhuTaoItem>(
  'WanJieBaZhu',
  'WanJieBaZhuTaoItem',
) {
  setData({ point, zoneid = 0, name = '' }: Entry, index: number): void {
    const hasMedal = index < MEDALS;
    this.c1.selectedPage = hasMedal ? 'medal' : 'number';
    if (hasMedal) CommonManager.setRankIcon(this.rankImg, index + 1);
    this.rankLb.text = index + 1;
    this.nameLb.text = name || zoneMark(zoneid);
    this.nameLb.color = isOwn(name, zoneid) ? ColorUtil.GREEN : ColorUtil.TEXT;
    this.scoreLb.text = point;
  }
}
