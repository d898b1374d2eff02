/*
 * Sums up a finished climb: the floor reached, the points with their sources, and the items won.
 * The result record given to open holds all of it, with the climb's own numbers unpacked by
 * detailsOf. The sure button hands over to the shared closeResult.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { BattleDetails } from './Climb';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** What a climb has brought. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_JieSuan)
export class XianMoZhiZhanJieSuanView extends component<typeof XianMoZhiZhan.XianMoZhiZhanJieSuanView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanJieSuanView',
) {
  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
  }

  open({ data }: ResultRecord): void {
    const details = detailsOf<BattleDetails>(data);
    this.txt_cengshu.text = StringUtil.format1('仙魔之战  （第%s层）', details.guanKa ?? 0);
    this.txt_jifen.text = pointsLine(details);
    // Entries are aggregated before they become cells, so the list shows totals and not every
    // single gain.
    const rewards = CommonUtils.makeItemListArr(CommonUtils.aggregateByArrElements(data.itemStruct));
    this.rewardList1.show(rewards, (cell, item) => cell.setData(item));
  }

  close(): void {
    // Takes down an alert that may still be open, so that it doesn't outlive the result.
    ViewMgr.close(UIConstEnum.com_alert1);
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_desc, txt_cengshu, txt_jifen, txt_desc1, rewardList1, btn_sure } = this;
    return [txt_desc, txt_cengshu, txt_jifen, txt_desc1, rewardList1, btn_sure];
  }
}

/** Support and great gods are named only if they have brought something. */
export function pointsLine({ point = 0, point2 = 0, point3 = 0 }: Partial<BattleDetails>): string {
  // A zero is falsy and drops out through the filter. With point 10, point2 5 and point3 0 the
  // line is 仙魔积分+10(助力积分+5); with both extras at zero the brackets go too.
  const parts = [point2 && `助力积分+${point2}`, point3 && `大神积分+${point3}`].filter(Boolean);
  return `仙魔积分+${point}${parts.length ? `(${parts.join('，')})` : ''}`;
}
