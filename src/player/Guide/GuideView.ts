import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { EventUtil } from '@/core/utils/EventUtil';
import { Utils } from '@/core/utils/Utils2';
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
import { SIDE_STEPS } from './GuideConst';
import { GuideCtrl } from './GuideCtrl';
import { STEP_ACTIONS, Then } from './stepActions';

type Step = Row<'xszy_231'>;

const QUESTIONS = [UIConstEnum.com_alert, UIConstEnum.loginMaintainServer, UIConstEnum.login_loading];
const TAP_HERE = 131;
const SECONDS_TO_LOOK_AGAIN = 0.05;
const SECONDS_TO_POINT = 0.4;
const SECONDS_BETWEEN_TAPS = 0.5;
const PLAYER = '1';
/** On the road of the main line these have nothing to lead to: the next step begins at once. */
const TO_THE_ROAD: Readonly<Record<number, number>> = {
  ...{ 14001: 14_002, 18001: 18_002 },
  // With these a lesson goes on after a login, which may lead straight to the road.
  ...{ 11007: 11_008, 13007: 13_008, 15008: 15_009, 16007: 16_008, 17007: 17_008, 18018: 18_019 },
};

/** One step of the tutorial: a finger, some words, and a tap anywhere that does what the finger points at. */
@OrvaneViewReg(UIConstEnum.guide, LayerType.tipsLayer)
export class GuideView extends component<typeof Guide.GuideView>('Guide', 'GuideView') {
  declare base: ViewFguiBase;
  #step!: Step;
  #waiting: ScheduleEntry | undefined;
  #quick: ScheduleEntry | undefined;

  open(id: number): void {
    this.base.showMask = false;
    this.base.maskClickLimit = 1;
    // What opens from now on lies below it.
    this.base.order = Infinity;
    this.#rest();
    const row = Config.xszy_231[id];
    const next = TO_THE_ROAD[id];
    if (!row) ViewMgr.close(UIConstEnum.guide);
    else if (next && GlobalCtrl.gInst().sysId === UIConstEnum.MainLineChallenge) {
      GuideCtrl.gInst().step = next;
      GuideCtrl.gInst().updateGuide();
    } else this.updateView(row);
  }

  close(): void {
    this.#rest();
  }

  registerEvent(on: boolean): void {
    EventUtil.register(on, this.clickBg, EventUtil.TOUCH, this.clickNextFunc, this);
  }

  /** It steps aside for what the player has to answer or to leave first. */
  override onUpdate(): void {
    this.touchable = false;
    this.visible = !isInterrupted(this.#step);
    this.touchable = true;
  }

  /** Shows a step as soon as what it is about is there. */
  updateView(row: Step): void {
    this.#step = row;
    this.#cancelWaiting();
    const isLesson = !SIDE_STEPS.includes(row.id);
    if (isLesson) GuideCtrl.gInst().step = row.id;
    this.spineComp.clearSpineEff();
    if (row.finger && !fingerPlace(row.id)) {
      this.#waiting = after(SECONDS_TO_LOOK_AGAIN, () => this.updateView(row));
      return;
    }
    if (row.finger) after(SECONDS_TO_POINT, () => this.#point(row));
    if (isLesson) GuideCtrl.gInst().CS_195(row.id);
    this.#speak(row);
    if (row.voice) Utils.getManager().soundManager.playEffect(`xinshou/${row.voice}`);
  }

  /** The screen has settled by now, or has left. */
  #point(row: Step): void {
    const place = fingerPlace(row.id);
    if (this.#step !== row || !place) return;
    const [byX = 0, byY = 0] = row.deviation;
    const { x, y } = this.fromRoot({ x: place[0], y: place[1] });
    this.spineComp.setPosition(x + byX, y - byY);
    this.spineComp.setUIEff(TAP_HERE);
  }

  #speak({ text_type, describe, name, pic, head, text_dev }: Step): void {
    this.c1.selectedIndex = text_type;
    this.oneLb.text = describe;
    this.twoLb.text = describe;
    this.nameLb.text = name === PLAYER ? RoleCtrl.gInst().getRoleInfo()?.name : name;
    CommonManager.setHeroCardUrl(this.roleImg, pic);
    this.head.setIcon(head);
    for (const words of [this.oneGro, this.twoGro]) moveBy(words, text_dev);
  }

  clickNextFunc(): void {
    if (ViewMgr.gInst().isShowById(UIConstEnum.load_ui)) {
      console.log('点击嘿嘿');
      return;
    }
    console.log('点击', this.#step.id);
    if (this.#quick) return;
    this.#quick = after(SECONDS_BETWEEN_TAPS, () => {
      this.#quick = undefined;
    });
    this.#goOn();
  }

  #goOn(): void {
    const { id, hzzy } = this.#step;
    const next = Config.xszy_231[hzzy];
    if (next) this.updateView(next);
    const then = STEP_ACTIONS[id]?.();
    if (then === Then.Stop) return;
    if (then === Then.GoOn) this.#goOn();
    else if (!next) ViewMgr.close(UIConstEnum.guide);
    ViewMgr.close(UIConstEnum.itemTips);
  }

  #cancelWaiting(): void {
    SchedulerManager.gInst().unschedule(this.#waiting);
    this.#waiting = undefined;
  }

  #rest(): void {
    this.#cancelWaiting();
    SchedulerManager.gInst().unschedule(this.#quick);
    this.#quick = undefined;
  }
}

/** Where taps beside a pop-up don't close it, only the lesson leads out of it. */
function isInterrupted({ id }: Step): boolean {
  const views = ViewMgr.gInst();
  return QUESTIONS.some((screen) => views.isShowById(screen)) || (views.closesBeside && isTargetCovered(id));
}

const after = (seconds: number, then: () => void) => SchedulerManager.gInst().scheduleOnce(seconds, then);

function moveBy(words: UIGroup, [x = 0, y = 0]: readonly number[]): void {
  words.setPosition(words.laidOut.x + x, words.laidOut.y + y);
}
