/*
 * Lists the goals of one board and claims what is ready. Opening stores the board's type and draws
 * what RankCtrl already holds; refresh asks for newer data, and the two rank messages draw again.
 * Drawing, asking and claiming all go by the stored type, so it has to be set first.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as Rank from './Rank.pkg';
import { RankCtrl } from './RankCtrl';
import type { RankItemVo } from './RankItemVo';

/** What is given to everybody as soon as somebody reaches a goal. */
@OrvaneViewReg(UIConstEnum.rank_reward, LayerType.tipsLayer)
export class RankRewardView extends component<typeof Rank.RankRewardView>('Rank', 'RankRewardView') {
  #type = 0;

  override onConstruct(): void {
    this.drawBt.onClick(this.#claim, this);
  }

  open({ type }: RankItemVo): void {
    this.#type = type;
    this.#draw();
    // Needs the drawn list, whose numItems sets the limit. With 2 rewards claimed of 4 goals it
    // scrolls to index 2; with all 4 claimed, min(4, 3) stays on the last row.
    const claimed = RankCtrl.gInst().getTankData(type)?.rewards.length ?? 0;
    this.list.scrollTo(Math.min(claimed, this.list.numItems - 1));
  }

  refresh(): void {
    RankCtrl.gInst().CS_1451(this.#type, 1);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.rank, this.#draw, this);
    GameWorld.control.register(on, MsgType.rank_reward, this.#draw, this);
  }

  #draw(): void {
    const goals = RankCtrl.gInst().goalsOf(this.#type);
    this.list.show(goals, (row, goal) => row.setData(goal));
    this.drawBt.checkNotice = goals.some(({ statue }) => statue === ClaimState.Ready);
  }

  #claim(): void {
    RankCtrl.gInst().CS_1455(this.#type);
    // Puts the notice out at once; the next draw sets it again from the goals' states.
    this.drawBt.checkNotice = false;
  }
}
