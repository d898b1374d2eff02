/*
 * Sums up a realm's boxes in one button, with a notice as soon as one of them can be claimed.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

/** The boxes of a realm, and the last one that is earned. */
export class ComYaoLingMiJingItem7 extends component<
  typeof YaoLingMiJing.ComYaoLingMiJingItem7,
  NoticeButton
>('YaoLingMiJing', 'ComYaoLingMiJingItem7', NoticeButton) {
  setData(type: number): void {
    const boxes = YaoLingMiJingVo.gInst().getylmjTaskRewardArr(type);
    // Relies on the boxes coming in rising order. If the first two are past Open and the third is
    // not, the second one's level is shown; with none, 0.
    const last = boxes.findLast(({ state }) => state !== PrizeState.Open);
    CommonManager.setYaoLingMiJing(this.img_title, `ylBox_title${type}`);
    CommonManager.setYaoLingMiJing(this.img_box, `ylBox_${type}`);
    this.txt_lv.text = `${last?.bxdj ?? 0}级`;
    this.checkNotice = boxes.some(({ state }) => state === PrizeState.Ready);
  }
}
