/*
 * Draws the reward for finishing a whole round, with progress and claim button, from counters in
 * PengLaiGeVo. Those are refreshed by getGeRenmubiaoSortArr, which has to run before draw.
 */
import { component } from '@/layer/layout/component';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { PengLaiGeVo } from './PengLaiGeVo';

/** What all targets of a round bring together. */
export class RoundReward extends component<typeof PengLaiGe.RoundReward>('PengLaiGe', 'RoundReward') {
  draw(): void {
    const state = PengLaiGeVo.gInst();
    const { round, geRenMubiaoTaskFinishNum: finished, geRenMubiaoTaskNum: all, isRoundDue } = state;
    // A round without targets reads 0/1 instead of 0/0, in line with isRoundDue, which demands at
    // least 1.
    const progress = `${HtmlUtil.font(finished, ColorUtil.GREEN)}/${Math.max(1, all)}`;
    this.txt_desc.text = `完成第${round}轮全部任务可领取(${progress})`;
    const prize = state.getZonglunciReward();
    if (!prize) return;
    const isClaimed = state.geRenMubiaoInfo.perRewardIds?.includes(prize.ID);
    this.c1.selectedPage = isClaimed ? 'claimed' : 'open';
    this.btn_lingqu.greyed = !isRoundDue;
    this.btn_lingqu.checkNotice = isRoundDue;
    // The handler holds the prize of this draw, so it has to be set again when the round changes.
    this.btn_lingqu.onClick(() => PengLaiGeCtrl.gInst().CG_31859(prize.ID));
    this.list_reward.show(CommonUtils.makeItemListArr(prize.reward), (cell, item) => cell.setData(item));
  }
}
