/*
 * Turns the controller's state and the pass table into what the shared pass widget needs. The
 * widget gets the points as its count, the highest claimed step of the free and the paid track,
 * and a callback for claiming. Nothing is kept here, so each event simply draws all of it again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import { FaxiangCtrl } from '../Faxiang/FaxiangCtrl';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';

/** The pass of the score game. */
@OrvaneViewReg(UIConstEnum.faxiang_game_zl, LayerType.tipsLayer)
export class FaxiangGameZlView extends component<typeof Faxiang.FaxiangGameZlView>(
  'Faxiang',
  'FaxiangGameZlView',
) {
  static readonly uiRes = ['ZhanLing'];

  /**
   * The same condition that shows the button on the main screen: a season id above 0 and an end
   * time still ahead of the server's.
   */
  static checkOpen(): boolean {
    return FaxiangGameCtrl.gInst().hasPass;
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // One event follows claims and the purchase, the other a whole new state from the server.
    GameWorld.control.register(on, MsgType.faxian_game_zl, this.#draw, this);
    GameWorld.control.register(on, MsgType.faxian_game_update, this.#draw, this);
  }

  #draw(): void {
    const store = FaxiangGameCtrl.gInst();
    const { point, orderBuyState, orderEndTime, orderRewardId, orderHighRewardId } = store.state;
    // The widget expects a floor in points, while the state holds lists of claimed step ids, so
    // highestOf translates them.
    showCountedPass(this.zhanling, {
      screen: UIConstEnum.faxiang_game_zl,
      id: FaxiangCtrl.gInst().ZlId,
      count: point,
      order: {
        buy: orderBuyState,
        freeFloor: highestOf(orderRewardId),
        pubFloor: highestOf(orderHighRewardId),
        endTime: orderEndTime,
      },
      steps: Object.values(Config.slzl_618).map(({ cs: need, reward: free, reward2: paid }) => {
        return { need, free, paid };
      }),
      // Passes no step, since one request covers everything that is ready.
      claim: () => store.CS_10483(),
    });
    this.numLb.text = point;
  }
}

/** Claims take all that is reached, so none is left below. */
function highestOf(steps: readonly number[]): number {
  // Claimed steps needing 100 and 300 points give 300. The leading 0 covers an empty list, for
  // which Math.max would return -Infinity, and an id without a row counts as 0.
  return Math.max(0, ...steps.map((id) => Config.slzl_618[id]?.cs ?? 0));
}
