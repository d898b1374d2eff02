/*
 * Fills a row of the battle records with the time, the result and both sides, and lets its button
 * ask the server for the replay by the report's id.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showFoes } from '../Ladder/showFoes';
import type { SanJieReportStruct } from './WenDingSanJie.messages';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

/** A battle of the past, which can be seen again. */
export class ComWenDingSanJieItem4 extends component<typeof WenDingSanJie.ComWenDingSanJieItem4>(
  'WenDingSanJie',
  'ComWenDingSanJieItem4',
) {
  setData({ time, isWin, player, bePlayer, reportId }: SanJieReportStruct): void {
    this.txt_time.text = DateUtil.formatTime(time);
    this.c1.selectedPage = isWin ? 'won' : 'lost';
    // Each side is a ladder entry with the player one level down. Either may be missing;
    // `undefined` then goes on to `showFoes`, so that a reused row drops the earlier name.
    showFoes(this, player?.player, bePlayer?.player);
    this.btn_huifang.onClick(() => GlobalCtrl.gInst().CS_707(UIConstEnum.WenDingSanJie_BaoMing, reportId));
  }
}
