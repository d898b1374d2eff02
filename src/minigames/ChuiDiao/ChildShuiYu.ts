/*
 * Lists the waters and scrolls to the last one that the fishing level unlocks.
 */
import { component } from '@/layer/layout/component';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

/** The waters, in the order in which they are unlocked. */
export class ChildShuiYu extends component<typeof ChuiDiao.ChildShuiYu>('ChuiDiao', 'ChildShuiYu') {
  open(): void {
    const store = ChuiDiaoCtrl.gInst();
    const level = store.chuidiaoData?.lv ?? 0;
    const waters = store.getShuiYuCfg();
    this.list.show(waters, (row, water) => row.setData(water));
    // If waters needed levels 1, 5 and 12, level 7 would give index 1. When none is reached, -1
    // becomes 0.
    this.list.scrollTo(
      Math.max(
        0,
        waters.findLastIndex(({ cdlv }) => cdlv <= level),
      ),
    );
  }
}
