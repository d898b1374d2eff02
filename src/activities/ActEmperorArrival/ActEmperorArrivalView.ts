/*
 * Shows the great pet, the tasks that lead to it and the time left. Opening stores the activity,
 * starts the countdown and draws; closing stops the countdown and clears the pet. While
 * registered, the view draws itself anew from the controller's state after a change. Claims go out
 * through the controller, so nothing here marks a reward as taken.
 */
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Countdown } from '@/core/time/Countdown';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { isStillOn } from '../container/isStillOn';
import { termText } from '../container/termText';
import type * as ActEmperorArrival from './ActEmperorArrival.pkg';
import { ActEmperorArrivalCtrl, GREAT_REWARD } from './ActEmperorArrivalCtrl';
import { Constant } from './constants';

/**
 * The row of constants whose number is the kind of the pet.
 */
const PET = 201102;
/** The kind of battles that shows the pet. */
const SHOW_FIGHT = 10201;

/** Tasks, and the great pet to which they lead. */
@OrvaneViewReg(UIConstEnum.emperor_arrival, LayerType.tipsLayer)
export class ActEmperorArrivalView extends component<typeof ActEmperorArrival.ActEmperorArrivalView>(
  'ActEmperorArrival',
  'ActEmperorArrivalView',
) {
  #activity!: CustomActVo;
  /**
   * Made from the constant for display, so the player needn't own the pet.
   */
  readonly #pet = YiShouVo.create(CommonUtils.getConstNum(PET));
  readonly #countdown = new Countdown(() => {
    this.timeLb.title = termText(this.#activity, '活动倒计时：');
  });

  /**
   * Asked before the view opens; without an activity it gets undefined.
   */
  static checkOpen(activity?: CustomActVo): boolean {
    return isStillOn(activity?.getIsOpen());
  }

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'festivalBg');
    this.festival.setUIEff('festival');
    this.videoBtn.onClick(() => {
      const { luxiang } = Config.zdlx_011[SHOW_FIGHT] ?? {};
      // Without a row, or with 0 for no recording, the tap does nothing.
      if (luxiang) GlobalCtrl.gInst().CS_707(shi_wan, luxiang);
    });
    this.infoBtn.onClick(() => ViewMgr.open(UIConstEnum.yishou_look, { yihsou: this.#pet, isSystem: false }));
  }

  /**
   * The activity has to be stored first: both the countdown's text and the drawing read it.
   */
  open(activity: CustomActVo): void {
    this.#activity = activity;
    this.#countdown.startUntil(activity.endTime);
    this.spineComp.setData({ id: this.#pet.base_id });
    this.#draw();
  }

  close(): void {
    this.#countdown.stop();
    this.spineComp.clearData();
  }

  /**
   * Two events, because progress of the tasks and a full state from the zone are announced
   * separately; either one needs the same drawing.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.emperor_arrival_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.emperor_arrival_data_update, this.#draw, this);
  }

  #draw(): void {
    const { cfgId } = this.#activity;
    // Only the first item of the constant is shown. If there is none, the stars fall back to 0.
    const [reward] = CommonUtils.getConstItems(Constant.GreatReward);
    const state = ActEmperorArrivalCtrl.gInst().getBigRewardState(cfgId);
    // Id 0 claims the great reward; the activity's id is held from this drawing.
    const claim = Handler.create(null, () => ActEmperorArrivalCtrl.gInst().CS_21901(cfgId, GREAT_REWARD));
    this.list.show(Object.values(Config.rhjl_225), (row, task) => row.setData(task, this.#activity));
    this.grid.setData(reward, state, false, claim);
    drawStars(this.starList, reward?.cfg?.star ?? 0);
  }
}
