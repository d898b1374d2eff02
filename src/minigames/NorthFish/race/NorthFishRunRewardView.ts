/*
 * Opens on the tips layer with a line of text and the items won, and hands each item to a cell of
 * the list. Both come ready from the caller, so no place or prize is worked out here.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as NorthFish from '../NorthFish.pkg';

const GAINED = 2;

interface Prize {
  readonly arr: readonly AnyItem[];
  readonly str: string;
}

/** What the player's place in a race has brought. */
@OrvaneViewReg(UIConstEnum.north_fish_run_reward, LayerType.tipsLayer)
export class NorthFishRunRewardView extends component<typeof NorthFish.NorthFishRunRewardView>(
  'NorthFish',
  'NorthFishRunRewardView',
) {
  /**
   * The layout takes RewardComp from this package, not from NorthFish.
   */
  static readonly uiRes = ['Reward'];

  open({ arr, str }: Prize): void {
    this.comp.setData(GAINED);
    this.textLb.text = str;
    this.list.show(arr, (cell, item) => cell.setData(item));
  }
}
