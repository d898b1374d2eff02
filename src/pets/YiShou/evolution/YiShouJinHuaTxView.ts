/*
 * Plays the evolution of a pet. Taps raise the progress, a pause lowers it, and a tap that reaches
 * the goal sends the request to the server. The screen stays locked from `open` on: the update
 * message starts the closing effect, whose end unlocks it, while SC_250 unlocks it directly.
 * `refresh` does the same by looking at the store, and `#stop` ends the two timers, for the loss
 * and for the dots.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';

interface Opening {
  readonly oldhero: YiShouVo;
  /** The kind that it becomes. */
  readonly newGid: number;
}

/** What a tap adds, and what it takes altogether. */
const TAPS = 208001;
/** What is lost in a second without taps. */
const LOSS = 208002;
const SECONDS_A_DOT = 0.5;
const [TAP_HERE, SUCCESS, TAPPED] = [131, 207, 220];

/** Taps fill a bar, and the pet turns into another one. */
@OrvaneViewReg(UIConstEnum.yishou_jinhuaTx, LayerType.tipsLayer)
export class YiShouJinHuaTxView extends component<typeof YiShou.YiShouJinHuaTxView>(
  'YiShou',
  'YiShouJinHuaTxView',
) {
  /**
   * Has to be set before `open`, which already locks the screen through it.
   */
  base!: ViewFguiBase;
  #pet!: YiShouVo;
  /** What the pet turns into. */
  #goalKind = 0;
  /**
   * Never below 0, but not capped at the goal, so the last tap may overshoot it.
   */
  #progress = 0;
  #dots = 0;
  #loss?: ScheduleEntry;
  #waiting?: ScheduleEntry;

  override onConstruct(): void {
    this.btn_add.onClick(this.#add, this);
  }

  /**
   * Puts progress, lock and visible parts back to the start, so that nothing remains of an earlier
   * evolution.
   */
  open({ oldhero, newGid }: Opening): void {
    this.#pet = oldhero;
    this.#goalKind = newGid;
    this.#setLocked(true);
    this.spineCompOld.setData({ id: oldhero.base_id });
    this.spineCompNew.setData({ id: newGid });
    this.#showAsEvolved(false);
    this.bar_jindu.max = this.#goal;
    this.#setProgress(0);
    this.#drawDots();
    this.#waiting = SchedulerManager.gInst().schedule(() => this.#drawDots(), SECONDS_A_DOT);
    this.shouzhi_txComp.visible = true;
    this.shouzhi_txComp.setUIEff(TAP_HERE);
  }

  /** The answer may have been lost with the line. */
  refresh(): void {
    // The pet keeps its id when it evolves, so its kind tells whether the request went through.
    // The visible new figure marks an effect already begun, which must not start twice.
    const hasEvolved = YiShouCtrl.gInst().getVo(this.#pet.id)?.base_id === this.#goalKind;
    if (hasEvolved && !this.spineCompNew.visible) this.#celebrate();
    else if (!hasEvolved && this.#progress >= this.#goal) this.#letLeave();
  }

  close(): void {
    this.#stop();
    for (const effect of [this.shouzhi_txComp, this.jindu_txComp, this.txComp]) {
      effect.clearSpineEff();
      effect.visible = false;
    }
    this.spineCompOld.clearData();
    this.spineCompNew.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishoujinhua_update, this.#celebrate, this);
    GameWorld.control.register(on, NProtoNum.SC_250, this.#letLeave, this);
  }

  /**
   * Without a table row this is 0, and the first tap already sends the request.
   */
  get #goal(): number {
    return CommonUtils.getConstCfg(TAPS)?.other[0]?.[1] ?? 0;
  }

  /**
   * The loss timer starts over with each tap. Once the goal is reached none is scheduled, so the
   * full bar stays full while the answer is awaited.
   */
  #add(): void {
    SchedulerManager.gInst().unschedule(this.#loss);
    this.shouzhi_txComp.visible = false;
    this.#setProgress(this.#progress + (CommonUtils.getConstCfg(TAPS)?.other[0]?.[0] ?? 0));
    playOnce(this.jindu_txComp, TAPPED);
    if (this.#progress >= this.#goal) YiShouCtrl.gInst().CS_545(this.#pet.id);
    else this.#loss = SchedulerManager.gInst().schedule(() => this.#lose(), 1);
  }

  #lose(): void {
    this.#setProgress(Math.max(0, this.#progress - CommonUtils.getConstNum(LOSS)));
  }

  #setProgress(progress: number): void {
    this.#progress = progress;
    this.bar_jindu.value = progress;
  }

  /** One, two, three, four, and again. */
  #drawDots(): void {
    // With `#dots` at 2 the first three are bright and the last is at 0.25; then comes 3 with all
    // four bright, then 0 again.
    const dots = [this.dian_0, this.dian_1, this.dian_2, this.dian_3];
    for (const [index, dot] of dots.entries()) dot.alpha = index <= this.#dots ? 1 : 0.25;
    this.#dots = (this.#dots + 1) % dots.length;
  }

  /**
   * The lock outlasts the effect, so the player can't leave before the new pet has been shown.
   */
  #celebrate(): void {
    this.#stop();
    this.#showAsEvolved(true);
    playOnce(this.txComp, SUCCESS, () => this.#letLeave());
  }

  #showAsEvolved(isEvolved: boolean): void {
    const before = [this.img_jinhuazhong, this.dian_0, this.dian_1, this.dian_2, this.dian_3];
    for (const part of [...before, this.spineCompOld, this.bar_jindu, this.btn_add])
      part.visible = !isEvolved;
    this.spineCompNew.visible = isEvolved;
  }

  /** Also when the server refuses. */
  #letLeave(): void {
    this.#setLocked(false);
  }

  #setLocked(isLocked: boolean): void {
    this.base.maskClickLimit = Number(isLocked);
    this.hint.visible = !isLocked;
  }

  /**
   * Runs from `close` as well as `#celebrate`, so an entry may be cancelled already or, before the
   * first tap, undefined.
   */
  #stop(): void {
    SchedulerManager.gInst().unschedule(this.#loss);
    SchedulerManager.gInst().unschedule(this.#waiting);
    this.#dots = 0;
  }
}

/**
 * Clearing first lets the effect start over when taps come faster than it ends. It hides itself
 * before `done` runs.
 */
function playOnce(effect: SpineEffComp, id: number, done?: () => void): void {
  effect.clearSpineEff();
  effect.visible = true;
  effect.setUIEff(id, false);
  effect.seklton.listeners.complete = () => {
    effect.visible = false;
    done?.();
  };
}
