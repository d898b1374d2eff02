/*
 * Shows the pass that rewards searches by their number, in a free and a paid row. The store
 * supplies the order, the count and the steps, showCountedPass lays them out in the shared part,
 * and claiming goes out through PengLaiGeCtrl.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import { during } from '../container/during';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { PengLaiGeVo } from './PengLaiGeVo';

/** The pass that is shown when the server names none. */
const USUAL_PASS = 8002;

/** Rewards for searches, free and paid. */
@OrvaneViewReg(UIConstEnum.PengLaiGe_ZhanLing, LayerType.tipsLayer)
@during(UIConstEnum.PengLaiGe_XunXian)
export class PengLaiGeZhanLingView extends component<typeof PengLaiGe.PengLaiGeZhanLingView>(
  'PengLaiGe',
  'PengLaiGeZhanLingView',
) {
  /**
   * The part named comp comes from the ZhanLing package and not from PengLaiGe, so that package
   * has to be listed.
   */
  static readonly uiRes = ['ZhanLing'];

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // A search changes the count and a pass message the order; both are drawn together, so either
    // one redraws everything.
    GameWorld.control.register(on, MsgType.penglaigeXunXian_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.penglaigeXXZhanlin_update, this.#draw, this);
  }

  #draw(): void {
    const state = PengLaiGeVo.gInst();
    // The order may be missing; its qs then falls back to USUAL_PASS, as does a qs of 0.
    const { comOrder: order } = state.xuanXianInfo;
    const count = state.getXunXianCount();
    showCountedPass(this.comp, {
      screen: UIConstEnum.PengLaiGe_ZhanLing,
      id: order?.qs || USUAL_PASS,
      count,
      order,
      steps: state
        .getXunXianZlCfgData()
        .map(({ xxcs: need, reward: free, reward2: paid }) => ({ need, free, paid })),
      // No step is named in the request, so it is the same whichever one is clicked.
      claim: () => PengLaiGeCtrl.gInst().CG_31867(),
    });
    this.numLb.text = count;
  }
}
