/*
 * Offers a gift for a review in three steps: visit, claim, done. `#go` opens the page and starts a
 * countdown; when that runs out, the controller reports the visit, and the server's answer comes
 * back as an update that redraws the view. The step itself lives in the controller's `review`.
 * Closing stops the countdown, so an early leaver has to begin again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { platform } from '@/core/start/platformFront';
import { Countdown } from '@/core/time/Countdown';
import { ServerTime } from '@/core/time/ServerTime';
import { webAddress } from '@/layer/host/webAddress';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { PORTRAIT } from './portrait';
import { ReviewState } from './ReviewState';
import type * as ShanCeHuoDong from './ShanCeHuoDong.pkg';
import { ShanCeHuoDongCtrl } from './ShanCeHuoDongCtrl';

/**
 * The key of a constant, not a duration: the seconds are looked up under it in `#go`.
 */
const SECONDS_OF_A_VISIT = 214002;

/** Sends the player to a page where he can review the game, and thanks him for it. */
@OrvaneViewReg(UIConstEnum.HaoPingYouLi_QuDao, LayerType.tipsLayer)
export class HaoPingYouLiView extends component<typeof ShanCeHuoDong.HaoPingYouLiView>(
  'ShanCeHuoDong',
  'HaoPingYouLiView',
) {
  /** A visit counts when the pop-up has stayed open for so long. */
  readonly #visit = new Countdown(
    () => {},
    () => ShanCeHuoDongCtrl.gInst().CG23703(ReviewState.Visited),
  );

  override onConstruct(): void {
    this.btn_qianwang.onClick(this.#go, this);
    this.btn_lingqu.onClick(() => ShanCeHuoDongCtrl.gInst().CG23701());
  }

  open(): void {
    this.spineComp.setData({ id: PORTRAIT });
    this.list.show(CommonUtils.getConstItems(Constant.ReviewGift), (cell, item) => cell.setData(item));
    this.#draw();
  }

  close(): void {
    this.#visit.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.haopingyouli_update, this.#draw, this);
    ReddotMgr.registerEvent(on, UIConstEnum.HaoPingYouLi_QuDao, this.btn_lingqu.redImg);
  }

  #draw(): void {
    // The numbers of `ReviewState` must match the page order of `c1` in the layout. Before the
    // first message there is no `review`, which counts as waiting.
    this.c1.selectedIndex = ShanCeHuoDongCtrl.gInst().review?.reward ?? ReviewState.Waiting;
  }

  #go(): void {
    const page = webAddress(ShanCeHuoDongCtrl.gInst().review?.url ?? '');
    // Without a usable address neither the page opens nor the countdown starts, so no visit is
    // counted.
    if (!page) return;
    // Query and fragment stay out of the log: `review?game=jade` is logged as `review`.
    console.log('当前前往的网页url', page.replace(/[?#].*/, ''));
    this.#visit.startUntil(ServerTime.gInst().serverTime + CommonUtils.getConstNum(SECONDS_OF_A_VISIT));
    platform()?.openWeb(page);
  }
}
