/*
 * Draws a totem's frame, head and stars from its kind and a number of stars.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as pkg from './ZongZuTuTeng.pkg';
import { starRow } from './ZongZuTuTengCtrl';

/** A totem's head, with its stars. */
export class TuTengGrid extends component<typeof pkg.TuTengGrid>('ZongZuTuTeng', 'TuTengGrid') {
  /**
   * The star is passed in and not read from the store, so TuTengUpStarSucc can show the same totem
   * before and after its rise.
   */
  setData(kind: number, star: number): void {
    CommonManager.setZongZuIcon(this.frameImg, `card${starRow({ type: kind, star })?.pzdk}`);
    CommonManager.setHeroHeadUrl(this.headImg, rowIn(Config.zzttlx_217, kind).tx);
    drawStars(this.starList, star);
  }
}
