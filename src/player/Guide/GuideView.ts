import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainManager } from '@/core/start/MainManager';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { EventUtil } from '@/core/utils/EventUtil';
import type { Pair } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIGroup } from '@/layer/tree/UIGroup';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { fingerPlace, isTargetCovered } from './fingerTargets';
import type * as Guide from './Guide.pkg';
import { HOLDING_STEPS, SIDE_STEPS } from './GuideConst';
import { GuideCtrl } from './GuideCtrl';
import { isOpen } from './isOpen';
import { GO_ON, STEP_ACTIONS } from './stepActions';
import { endsWithTap, isUnderWay } from './stepFacts';

type Step = Row<'xszy_231'>;

const QUESTIONS = [UIConstEnum.com_alert, UIConstEnum.loginMaintainServer, UIConstEnum.login_loading];
/** Meanwhile it stands still. */
const PAUSES = [UIConstEnum.load_ui, UIConstEnum.reconnect];
const TAP_HERE = 131;
const SECONDS_TO_POINT = 0.4;
const SECONDS_BETWEEN_TAPS = 0.5;
/** Whoever has left what a step is about is led there again after so many frames. */
const FRAMES_AWAY = 60;
const PLAYER = '1';

/** One step of the tutorial: a finger, some words, and a tap anywhere that does what the finger points at. */
@OrvaneViewReg(UIConstEnum.guide, LayerType.tipsLayer)
export class GuideView extends component<typeof Guide.GuideView>('Guide', 'GuideView') {
  declare base: ViewFguiBase;
  /** What is seen, or was seen last. */
  #step: Step | undefined;
  /** Instead of the present step of a lesson. */
  #sideStep: Step | undefined;
  #framesAway = 0;
  #pointing: ScheduleEntry | undefined;
  #quick: ScheduleEntry | undefined;

  open(id: number): void {
    this.base.showMask = false;
    this.base.maskClickLimit = 1;
    // What opens from now on lies below it.
    this.base.order = Infinity;
    this.visible = false;
    this.#rest();
    const row = Config.xszy_231[id];
    this.#sideStep = SIDE_STEPS.includes(id) ? row : undefined;
    if (row && !this.#sideStep) GuideCtrl.gInst().step = id;
    if (row) this.refresh();
    else ViewMgr.close(UIConstEnum.guide);
  }

  close(): void {
    this.#rest();
    ViewMgr.gInst().setTouchBg(true);
  }

  registerEvent(on: boolean): void {
    EventUtil.register(on, this.clickBg, EventUtil.TOUCH, this.clickNextFunc, this);
  }

  override onUpdate(): void {
    this.refresh();
  }

  /** Shows the present step as long as it can be done. Unseen, the guide leaves the player alone. */
  refresh(): void {
    if (PAUSES.some(isOpen)) return;
    const step = this.#sideStep ?? GuideCtrl.gInst().leadOn();
    if (!step) {
      ViewMgr.close(UIConstEnum.guide);
      return;
    }
    const place = fingerPlace(step.id);
    const isAway = step.finger > 0 && !place && !isUnderWay(step);
    // The guide itself lies over its target.
    this.touchable = false;
    this.visible = !isAway && !isUnderWay(step) && !isInterrupted(step);
    this.touchable = true;
    ViewMgr.gInst().setTouchBg(!this.visible || !HOLDING_STEPS.includes(step.id));
    if (this.visible && step !== this.#step) this.updateView(step);
    // A reward that is put away first isn't what she speaks of.
    this.c1.selectedIndex = isOpen(UIConstEnum.reward_show) ? 0 : step.text_type;
    if (place) this.#pointAt(step, place);
    this.#framesAway = isAway ? this.#framesAway + 1 : 0;
    if (this.#framesAway === FRAMES_AWAY) GuideCtrl.gInst().goBack();
  }

  updateView(row: Step): void {
    this.#rest();
    this.#step = row;
    if (row.finger) this.#pointing = after(SECONDS_TO_POINT, () => this.spineComp.setUIEff(TAP_HERE));
    if (!this.#sideStep) GuideCtrl.gInst().CS_195(row.id);
    this.#speak(row);
    if (row.voice) MainManager.gInst().soundManager.playEffect(`xinshou/${row.voice}`);
  }

  #pointAt({ deviation: [byX = 0, byY = 0] }: Step, [x, y]: Pair): void {
    const place = this.fromRoot({ x, y });
    this.spineComp.setPosition(place.x + byX, place.y - byY);
  }

  #speak({ describe, name, pic, head, text_dev }: Step): void {
    this.oneLb.text = describe;
    this.twoLb.text = describe;
    this.nameLb.text = name === PLAYER ? RoleCtrl.gInst().getRoleInfo()?.name : name;
    CommonManager.setHeroCardUrl(this.roleImg, pic);
    this.head.setIcon(head);
    for (const words of [this.oneGro, this.twoGro]) moveBy(words, text_dev);
  }

  clickNextFunc(): void {
    if (PAUSES.some(isOpen)) {
      console.log('点击嘿嘿');
      return;
    }
    console.log('点击', this.#step?.id);
    if (this.#quick || !this.#step) return;
    this.#quick = after(SECONDS_BETWEEN_TAPS, () => {
      this.#quick = undefined;
    });
    this.#perform(this.#step);
    ViewMgr.close(UIConstEnum.itemTips);
  }

  #perform(step: Step): void {
    const next = Config.xszy_231[step.hzzy];
    const isOver = this.#sideStep !== undefined || endsWithTap(step);
    if (this.#sideStep) this.#sideStep = next;
    else if (isOver) GuideCtrl.gInst().passStep();
    // What the last tap leads to may begin another lesson.
    if (isOver && !next) ViewMgr.close(UIConstEnum.guide);
    if (STEP_ACTIONS[step.id]?.() === GO_ON && next) this.#perform(next);
  }

  #rest(): void {
    this.#step = undefined;
    this.#framesAway = 0;
    this.spineComp.clearSpineEff();
    SchedulerManager.gInst().unschedule(this.#pointing);
  }
}

/** The player has something to answer or to leave first. */
function isInterrupted({ id }: Step): boolean {
  return QUESTIONS.some((screen) => ViewMgr.gInst().isShowById(screen)) || isTargetCovered(id);
}

const after = (seconds: number, then: () => void) => SchedulerManager.gInst().scheduleOnce(seconds, then);

function moveBy(words: UIGroup, [x = 0, y = 0]: readonly number[]): void {
  words.setPosition(words.laidOut.x + x, words.laidOut.y + y);
}
