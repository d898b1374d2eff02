/*
 * Joins the player's pass order, the season's count of challenges and the sorted pass table into
 * one description for showCountedPass, which draws the shared pass component. Claiming sends a
 * request through the controller and changes nothing here; the screen follows when one of the two
 * registered events calls the drawing again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

const FIRST_PASS = 9001;

/** Rewards for the season's challenges, free and paid. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_ZhanLing, LayerType.tipsLayer)
export class DianFengDuiJueZhanLingView extends component<typeof DianFengDuiJue.DianFengDuiJueZhanLingView>(
  'DianFengDuiJue',
  'DianFengDuiJueZhanLingView',
) {
  /**
   * The layout takes its comp from the ZhanLing package, not from the view's own.
   */
  static readonly uiRes = ['ZhanLing'];

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.DianFengDuiJue_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.DianFengDuiJue_ZhanlingUpdate, this.#draw, this);
  }

  #draw(): void {
    const vo = DianFengDuiJueVo.gInst();
    // May be undefined before the info has come, which the fallback to FIRST_PASS covers, as it
    // does a qs of 0.
    const { topOderData: order } = vo.getInfo();
    const count = vo.getTiaoZhanCount();
    showCountedPass(this.comp, {
      screen: UIConstEnum.DianFengDuiJue_ZhanLing,
      id: order?.qs || FIRST_PASS,
      count,
      order,
      steps: vo.getZlCfgData().map(({ tzcs: need, reward: free, reward2: paid }) => ({ need, free, paid })),
      claim: () => DianFengDuiJueCtrl.gInst().CG31773(),
    });
    this.txt_count.text = count;
  }
}
