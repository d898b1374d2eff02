/*
 * Fills one row of the list of group winners: name, zone and rank icon, with the zone in green
 * where `isOwn` holds for the entry.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { isOwn } from './isOwn';
import type { AwmZoneTop } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

const WINNER = 1;

/** Somebody who has won in a group. */
export class WanJieBaZhuGroupItem extends component<typeof WanJieBaZhu.WanJieBaZhuGroupItem>(
  'WanJieBaZhu',
  'WanJieBaZhuGroupItem',
) {
  setData({ name, zoneid }: AwmZoneTop, index: number, isLast: boolean): void {
    // Neighbouring rows alternate between two looks: indexes 0, 1, 2 take pages 0, 1, 0.
    this.c1.selectedIndex = index % 2;
    // The same icon whatever the index, since these are all winners.
    CommonManager.setRankIcon(this.rankImg, WINNER);
    this.nameLb.text = name;
    this.serLb.text = zoneMark(zoneid);
    this.serLb.color = isOwn(name, zoneid) ? ColorUtil.GREEN : ColorUtil.TEXT;
    this.line.visible = !isLast;
  }
}
