/*
 * Shows the first item of the next node's reward, with its count, its state and the number of
 * waves still to go.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** Whether the reward of a node can be claimed. */
export enum NodeState {
  Ready,
  Ahead,
}

/** The next node's reward, during a battle. */
export class ComXiXingZhiLuWarLingqu extends component<typeof XiXingZhilu.ComXiXingZhiLuWarLingqu>(
  'XiXingZhilu',
  'ComXiXingZhiLuWarLingqu',
  UIButton,
) {
  /**
   * Further items are ignored. An empty list gives an empty icon and no count. A caller with a
   * reward that is ready can leave wavesLeft out.
   */
  setData([item]: readonly AnyItem[], state: NodeState, wavesLeft = 0): void {
    CommonManager.setItemIconUrl(this.iconImg, item?.cfg?.icon ?? '');
    this.txt_count.text = item?.count;
    this.c1.selectedPage = state === NodeState.Ready ? 'ready' : 'ahead';
    // Written in both states: 3 waves left give 还差3波.
    this.txt_boshu.text = StringUtil.format1('还差%s波', wavesLeft);
  }
}
