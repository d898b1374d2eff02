/*
 * Fills one row of either ranking, that of zones or that of players, from the same kind of entry.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { component } from '@/layer/layout/component';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { isOwn } from './isOwn';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/**
 * The optional fields let one row serve both lists.
 */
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
    showPlace(this, index + 1);
    // An entry without a name shows the mark of its zone; one with a name shows that.
    this.nameLb.text = name || zoneMark(zoneid);
    this.nameLb.color = isOwn(name, zoneid) ? ColorUtil.GREEN : ColorUtil.TEXT;
    this.scoreLb.text = point;
  }
}
