/*
 * Names the level that the next stage asks for and offers quick idles as the way there. Their
 * answers come back as a message that redraws the price and the remaining times, while a new level
 * closes the view once the stage is in reach. A clock runs from open to close and writes the time
 * idled so far.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { IdleClock } from './IdleClock';
import { MainLineGuajiCtrl } from './MainLineGuajiCtrl';
import { isNextInReach, nextStage } from './progress';
import { quickIdlesLeft, showQuickIdle } from './showQuickIdle';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

const MISSING = '#f66767';

/** The next stage asks for a higher level, which idling brings. */
@OrvaneViewReg(UIConstEnum.MainLineSugges, LayerType.tipsLayer)
export class MainLineGameSuggesView extends component<typeof ZhuxianGuaji.MainLineGameSuggesView>(
  'ZhuxianGuaji',
  'MainLineGameSuggesView',
) {
  /**
   * Only a type: declare creates no field here that could overwrite the one set elsewhere.
   */
  declare base: ViewFguiBase;
  /**
   * The opposite of the condition on which #hearOfLevel closes the view.
   */
  static checkOpen = () => !isNextInReach();

  /**
   * The callback first runs when open starts the clock, so txt_time need not exist yet. No limit
   * is given, so the time runs on.
   */
  readonly #clock = new IdleClock((time) => {
    this.txt_time.title = `已挂机 ${time}`;
  });

  override onConstruct(): void {
    this.btn_mianfeiget.onClick(() => MainLineGuajiCtrl.gInst().CG557());
    // The request carries no price, so the free and the paid button can send the same one.
    this.btn_yuanbaoget.onClick(() => MainLineGuajiCtrl.gInst().CG557());
    this.btn_lenque.onClick(() => ViewMgr.gInst().showTips('冷却中'));
    this.btn_open.onClick(openIncome);
  }

  open(): void {
    const level = StringUtil.formatColorString(`${nextStage()?.level ?? 0}级`, MISSING);
    this.txt_desc.text = `${level}可继续挑战`;
    this.#showQuickIdle();
    this.#clock.start();
  }

  close(): void {
    this.#clock.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.mainlineGuajiguanka_kuaisuguaji, this.#showQuickIdle, this);
    GameWorld.control.register(on, MsgType.role_level_update, this.#hearOfLevel, this);
  }

  /** Idling quickly has brought what was missing: more of it would be paid in vain. */
  #hearOfLevel(): void {
    if (isNextInReach()) this.base.closeView();
  }

  #showQuickIdle(): void {
    showQuickIdle(this.c2, this.btn_yuanbaoget);
    this.txt_reminCount.text = quickIdlesLeft();
  }
}

/**
 * The income is asked for only if idling has begun, as there is nothing to earn before.
 */
function openIncome(): void {
  if (MainLineGuajiVo.gInst().getGuajiInfo().rewardStartTime) MainLineGuajiCtrl.gInst().CG561();
  ViewMgr.open(UIConstEnum.MainLineGuaji);
  ViewMgr.close(UIConstEnum.MainLineSugges);
}
