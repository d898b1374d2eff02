import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as BaiChou from './BaiChou.pkg';
import { BaiChouCtrl, GiftState } from './BaiChouCtrl';
import { showGift } from './showGift';

/** The gifts for days begin with the second one, behind the three for time online. */
const BEFORE_FIRST_DAY = 2;

/** A gift for a day of login. */
export class BaiChouDayItem extends component<typeof BaiChou.BaiChouDayItem, NoticeButton>(
  'BaiChou',
  'BaiChouDayItem',
  NoticeButton,
) {
  setData(row: Row<'bchl_226'>): void {
    showGift(this, row);
    const state = BaiChouCtrl.gInst().getRewardStatus(row.id);
    this.lab_day.text = `第${row.id - BEFORE_FIRST_DAY}天`;
    this.group_mask.visible = state === GiftState.Claimed;
    this.state.selectedPage = state === GiftState.Due ? 'due' : 'waiting';
    this.checkNotice = state === GiftState.Due;
    this.onClick(state === GiftState.Due ? () => BaiChouCtrl.gInst().CS_21103(row.id) : null);
  }
}
