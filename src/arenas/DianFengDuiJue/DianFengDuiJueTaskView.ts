/*
 * Fills the list of tier rewards when it opens, and again each time the season's task update
 * arrives. Every drawing takes a fresh array from DianFengDuiJueVo, already sorted and with its
 * claim states, so this view keeps nothing between updates.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

/** What the tiers bring that the player reaches in a season. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_DwRward, LayerType.tipsLayer)
export class DianFengDuiJueTaskView extends component<typeof DianFengDuiJue.DianFengDuiJueTaskView>(
  'DianFengDuiJue',
  'DianFengDuiJueTaskView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // Both values of on pass the same method and owner, so a removal names exactly what was
    // registered.
    GameWorld.control.register(on, MsgType.DianFengDuiJue_saijiTaskUpdate, this.#draw, this);
  }

  #draw(): void {
    this.list_task.show(DianFengDuiJueVo.gInst().getTaskRewardArr(), (row, prize) => row.setData(prize));
  }
}
