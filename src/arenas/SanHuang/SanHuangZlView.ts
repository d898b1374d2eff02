/*
 * Fills the shared pass panel with the merit steps of the running pass. The steps come from a
 * config table, the player's progress from the controller's sanhuangData. Opening the screen and
 * each sanhuang_zl message draw it anew, while a change of seats refreshes it through its base.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import { runningPass } from './runningPass';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';

/**
 * Below 0, so that having claimed nothing differs from having claimed a step that needs 0 merit.
 */
const NOTHING = -1;

/** Rewards for the merit of some weeks, free and paid. */
@OrvaneViewReg(UIConstEnum.sanhuang_zl, LayerType.tipsLayer)
export class SanHuangZlView extends component<typeof SanHuang.SanHuangZlView>('SanHuang', 'SanHuangZlView') {
  static readonly uiRes = ['ZhanLing'];

  /**
   * Declared for its type alone: no field is created here that could overwrite the one set by the
   * framework.
   */
  declare base: ViewFguiBase;

  static checkOpen(): boolean {
    return runningPass() !== undefined;
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sanhuang_zl, this.#draw, this);
    // It also comes with each seat that others take, when the player stays at the step that he looks at.
    GameWorld.control.register(on, MsgType.sanhuang_status_update, this.base.refresh, this.base);
  }

  /**
   * When no pass is running any more, the panel keeps what was drawn last.
   */
  #draw(): void {
    const pass = runningPass();
    if (!pass) return;
    const ctrl = SanHuangCtrl.gInst();
    const { orderMeritValue, orderRewardId, orderHighRewardId } = ctrl.sanhuangData;
    // The search below takes the last claimed step in table order, so the rows have to rise in
    // need. With steps of 100, 300 and 500 and the first two claimed, it gives 300.
    const steps = Object.values(Config.shwdzl_604);
    // All that is due is claimed at once, so that the claimed rows have no gaps.
    const claimedUpTo = (ids: readonly number[]) =>
      steps.findLast(({ id }) => ids.includes(id))?.gd ?? NOTHING;
    // A moment, not a duration: the seconds left until that day are added to the server's present
    // time.
    const end = ServerTime.gInst().serverTime + DateUtil.getSecsToTargetOpenDay(pass.jsts + 1);
    showCountedPass(this.zhanling, {
      screen: UIConstEnum.sanhuang_zl,
      id: pass.id,
      count: orderMeritValue,
      order: {
        buy: Number(ctrl.orderBuyState),
        freeFloor: claimedUpTo(orderRewardId),
        pubFloor: claimedUpTo(orderHighRewardId),
        endTime: end,
      },
      steps: steps.map(({ gd: need, reward: free, reward2: paid }) => ({ need, free, paid })),
      claim: () => ctrl.CS_10269(),
    });
    // The shared dot also lights for free rewards, so the purchase is asked for separately.
    this.zhanling.getBtn.redImg.visible =
      ctrl.orderBuyState && ReddotMgr.getValue(ReddotEnum.sanhuang_zl) > 0;
    this.numLb.text = orderMeritValue;
  }
}
