/*
 * Shows a tier of the daily reward with yesterday's stars against its target, its goods and the
 * button that collects them. The caller decides the state.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TierState } from './TierState';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { ZhuluzhizhanCtrl } from './ZhuluzhizhanCtrl';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

/** A tier of the daily reward. */
export class ComZhuluzhizhanItem4 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem4>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem4',
) {
  setData({ id, zxs, reward }: Row<'zlmrjl_222'>, state: TierState): void {
    this.txt_limitNum.text = zxs;
    this.txt_limitdesc.text = StringUtil.format1('（%s/%s）', ZhuluzhizhanVo.gInst().getZuoReStar(), zxs);
    this.list_itemReward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    // The numbers of `TierState` are page numbers, so its members must keep the order of the
    // pages.
    this.c1.selectedIndex = state;
    this.btn_lingqu.checkNotice = state === TierState.Ready;
    // Set along with the data, since the id belongs to the tier shown.
    this.btn_lingqu.onClick(() => ZhuluzhizhanCtrl.gInst().CG30305(id));
  }
}
