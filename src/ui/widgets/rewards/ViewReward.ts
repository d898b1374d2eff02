import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { popIn } from '../common/popIn';
import type { GridCom } from '../items/GridCom';
import type { YiShouCom } from '../pets/YiShouCom';
import type * as Reward from '../Reward.pkg';
import { type Gain, isItem } from './Gain';
import { areRewardsTouchable } from './touchableRewards';

const REWARDS = 2;
/** Three lines of cells, and half of the next one: so it is seen that there are more to scroll to. */
const MOST_HEIGHT = 404;
const FOOT = 68;

/** What the player has just received. */
@OrvaneViewReg(UIConstEnum.reward_show, LayerType.tipsLayer)
export class ViewReward extends component<typeof Reward.ViewReward>('Reward', 'ViewReward') {
  /** What comes while the pop-up stands joins the rest: on a slow line the player might never see the first. */
  #rewards: readonly Gain[] = [];
  /** While rewards are laid out, those from here on pop up. */
  #firstNew = Number.POSITIVE_INFINITY;

  override onConstruct(): void {
    this.list.rowUrl = (index) =>
      CommonManager.getCommonUrl(isItem(this.#rewards[index]) ? 'GridCom' : 'YiShouCom') ?? '';
    this.list.renderer = (index, cell) => this.#draw(index, cell);
  }

  open(rewards: readonly Gain[]): void {
    const shown = this.#rewards.length;
    this.comp.setData(REWARDS);
    this.#rewards = [...this.#rewards, ...rewards];
    this.#firstNew = shown;
    this.list.numItems = this.#rewards.length;
    this.list.fit(MOST_HEIGHT);
    this.list.scrollTo(shown);
    this.#firstNew = Number.POSITIVE_INFINITY;
    this.height = this.list.y + this.list.height + FOOT;
  }

  close(): void {
    this.#rewards = [];
    for (const cell of this.list.children) stopTweens(cell);
    MsgCenter.notify(MsgType.first_charge_close_Reward);
  }

  #draw(index: number, cell: UIObject): void {
    const reward = this.#rewards[index];
    if (isItem(reward)) (cell as GridCom).setData(reward);
    else if (reward) (cell as YiShouCom).setVoNumber(reward, reward.count);
    cell.touchable = areRewardsTouchable();
    if (index >= this.#firstNew) popIn(cell, index - this.#firstNew);
  }
}
