/*
 * Lists the past days of the event with their kept results, one row for each day. The rows come
 * from the store on opening and again whenever a claim for a past day has been answered. The
 * screen keeps no copy, so a redraw is enough to show the new state.
 */
import { isStillOn } from '@/activities/container/isStillOn';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { drawEvent } from './drawEvents';
import type * as FiveQianChou from './FiveQianChou.pkg';
import { FiveQianChouVo } from './FiveQianChouVo';

/** The results of past days, of which one a day can still be claimed. */
@OrvaneViewReg(UIConstEnum.FiveQianChou_LiShi, LayerType.tipsLayer)
export class FiveQianChouLishiView extends component<typeof FiveQianChou.FiveQianChouLishiView>(
  'FiveQianChou',
  'FiveQianChouLishiView',
) {
  static checkOpen(): boolean {
    return isStillOn(drawEvent().isOn);
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // The same call adds and removes the listener, depending on the flag, so method and owner have
    // to stay the same for both.
    GameWorld.control.register(on, MsgType.fiveqianchou_lishiListUp, this.#draw, this);
  }

  #draw(): void {
    const days = FiveQianChouVo.gInst().getLishiList();
    // The store gives an empty list before any state has arrived, so the tip shows then as well.
    this.emptyTip.visible = !days.length;
    this.list_lishixuanze.show(days, (row, day) => row.setData(day));
  }
}
