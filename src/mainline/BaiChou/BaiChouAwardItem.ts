/*
 * Draws one of the online gifts: the minutes it asks for, or whether it can be claimed or has
 * been.
 */
import { MINUTE } from '@/core/time/duration';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as BaiChou from './BaiChou.pkg';
import { BaiChouCtrl, GiftState } from './BaiChouCtrl';
import { showGift } from './showGift';

/** A gift for time online. */
export class BaiChouAwardItem extends component<typeof BaiChou.BaiChouAwardItem>(
  'BaiChou',
  'BaiChouAwardItem',
  NoticeButton,
) {
  setData(row: Row<'bchl_226'>): void {
    showGift(this, row);
    const state = BaiChouCtrl.gInst().getRewardStatus(row.id);
    if (state === GiftState.Waiting) this.lab_time.text = `${row.value}分钟`;
    else this.lab_time.text = state === GiftState.Claimed ? '已领取' : '可领取';
    // The seconds run on between two draws, so the tap compares the current count instead of the
    // state that was drawn.
    this.onClick(() => {
      const isReached = (BaiChouCtrl.gInst().data?.onlineTime ?? 0) >= MINUTE * row.value;
      if (isReached) BaiChouCtrl.gInst().CS_21103(row.id);
    });
  }
}
