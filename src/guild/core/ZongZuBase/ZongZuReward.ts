/*
 * Lists the guild's levels with the claim state of their rewards, drawn on opening and again on
 * zongzu_update. The view keeps no data of its own: a draw reads the controller, gets a state for
 * each level from stateOf, sorts by it and hands both to the rows.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { claimState, compareStates } from '@/ui/widgets/items/claimState';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { type GuildData, ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** What every member gets once for each level that the guild reaches. */
@OrvaneViewReg(UIConstEnum.zongzu_level_reward, LayerType.tipsLayer)
export class ZongZuReward extends component<typeof ZongZuBase.ZongZuReward>('ZongZuBase', 'ZongZuReward') {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const guild = ZongZuBaseCtrl.gInst();
    const { myData } = guild;
    if (!myData) return;
    const levels = guild.getLevelData().map((level) => ({ level, state: stateOf(level.lv, myData) }));
    // Equal states fall back to the level, lowest first. The sort is in place, but on the array
    // that map has just made, so the result of getLevelData keeps its order.
    levels.sort((a, b) => compareStates(a.state, b.state) || a.level.lv - b.level.lv);
    this.list.show(levels, (row, { level, state }) => row.setData(level, state));
  }
}

function stateOf(level: number, { union, personData }: GuildData): ClaimState {
  // The level itself counts as reached: at guild level 3 the second argument is true for level 3
  // and false for level 4.
  return claimState(personData.rewardLevels.includes(level), union.level >= level);
}
