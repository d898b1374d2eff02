/*
 * Runs the figure of one unit: its poses, its way across the field and the events told during its
 * skills. Each action goes through #play, which keeps the action and its callback and starts the
 * animation. The skeleton answers through the two callbacks that setBody installs: frame events go
 * by #tell to the skill's listener, and a completed animation goes to #end, which may return to
 * idle and then calls the callback. While no skeleton is loaded, #play calls #end itself, so
 * callers can wait for the callback either way.
 */
import {
  ACTOR_MOVE_SPEED,
  EBonesActorDir,
  NBoneFrameName,
  NBonesActNameGroup,
} from '@/core/enums/EntityConst';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { component } from '@/layer/layout/component';
import type { FrameEvent } from '@/layer/skeleton/SkeletonData';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { PosData } from '@/ui/widgets/frames/PosData';
import type { FormStrut } from './Fight.messages';
import type * as Fight from './Fight.pkg';
import { isArtefact, modelOf } from './modelOf';

type Done = () => void;

/** Hears what happens within a skill's animation: the event's name and its values. */
export type SkillListener = (name: string, ...values: (number | string)[]) => void;

const BODY_SCALE = 0.6;
const USUAL_HEIGHT = 140;
/**
 * Added to the x at which the bones are laid out: the own side slips 50 towards smaller x, the
 * other side 74 towards larger x.
 */
const DODGE_WAY = { own: -50, enemy: 74 };
const DODGE_SECONDS = 1;

const { ATTACK1, DEATH, HIT, IDLE, IDLE2, Move, RESTAND, none } = NBonesActNameGroup;
/** Goes on when its unit is hit. */
const UNDISTURBED = new Set([ATTACK1, DEATH, RESTAND]);

/** What belongs to each event, in the order in which it is told. */
const VALUES: Readonly<Record<string, (event: FrameEvent) => (number | string)[]>> = {
  // An int of 2 with the text "3" is told as 2 and 3; a missing or empty text becomes 0.
  [NBoneFrameName.atkHurt]: ({ int = 0, text }) => [int, Number(text || 0)],
  [NBoneFrameName.treat]: ({ int = 0 }) => [int],
  [NBoneFrameName.hitEffect]: ({ text = '' }) => [text],
  [NBoneFrameName.treatEffect]: ({ text = '' }) => [text],
  [NBoneFrameName.shock]: ({ int = 0, text = '' }) => [int, text],
  [NBoneFrameName.cam]: ({ int = 0, float = 0, text = '' }) => [int, float, text],
};

/** The body of a unit and all that it does. Without a body, everything is over as soon as it begins. */
export abstract class RoleBody extends component<typeof Fight.FightRole>('Fight', 'FightRole') {
  /**
   * Read when idling, to give an artefact its own pose; null means the ordinary one. setBody
   * doesn't fill it.
   */
  pro: FormStrut | null = null;
  /** Its draw index in the scene, its home there and its side, which the scene knows. */
  oldLayer = 0;
  posData = new PosData();
  isSelf = false;
  /** From the feet to the head, upwards. */
  modelH = -USUAL_HEIGHT;

  /**
   * Keeps its value after the animation has ended. That is how a fallen unit still counts as DEATH
   * and ignores further hits.
   */
  #action = none;
  /**
   * Holds one callback. Starting another action replaces it without calling it.
   */
  #done: Done | null = null;
  #listener: SkillListener | null = null;
  /** It runs or was thrown: whoever needs it waits. */
  #isShowing = false;

  abstract getIsDead(): boolean;

  isExistBody(): boolean {
    return this.roleBones.skeleton.data !== null;
  }

  /**
   * Negative for a positive scale, since modelH points upwards: -140 at a scaleY of 0.5 gives -70.
   */
  getModelHeight(): number {
    return this.modelH * this.scaleY;
  }

  getIsShowing(): boolean {
    return this.#isShowing;
  }

  setIsShowing(on: boolean): void {
    this.#isShowing = on;
  }

  setSkillFrameCb(listener: SkillListener | null): void {
    this.#listener = listener;
  }

  setPlayScale(factor: number): void {
    this.roleBones.setPlayScale(factor);
  }

  playIdle(): void {
    this.#play(IDLE, this.pro && isArtefact(this.pro) ? IDLE2 : IDLE, true);
  }

  /**
   * A hit during a run changes the animation alone: the tween moves on, and its callback is kept
   * apart from #done.
   */
  playHit(): void {
    if (!UNDISTURBED.has(this.#action)) this.#play(HIT, HIT);
  }

  /**
   * While the unit already lies in DEATH, the call is ignored together with its callback.
   */
  playDie(done?: Done): void {
    if (this.#action !== DEATH) this.#play(DEATH, DEATH, false, done);
  }

  /** Falls and gets up again. */
  playFall(done?: Done): void {
    this.#play(RESTAND, RESTAND, false, done);
  }

  playSkill({ skill_act }: { readonly skill_act: string }, done?: Done): void {
    this.#play(ATTACK1, skill_act, false, done);
  }

  playRun({ x, y }: PosData, done?: Done): void {
    const { frameTime, globalSpeed } = LoginParams.gInst();
    // From (0, 0) to (30, 40) the way is 50 long; at a speed of 10 that makes 5 frames, so 5 times
    // frameTime, and half of it at a globalSpeed of 2.
    const frames = Math.hypot(x - this.x, y - this.y) / ACTOR_MOVE_SPEED;
    this.#play(Move, Move, true);
    this.#isShowing = true;
    tween<RoleBody>(this)
      .to({ x, y }, (frames * frameTime) / globalSpeed)
      .onComplete(() => {
        // The flag and the idle pose come before the callback, so whatever the callback starts
        // isn't overwritten by idling.
        this.#isShowing = false;
        this.playIdle();
        done?.();
      });
  }

  /** Slips aside for a moment. */
  hBodyAvoid(): void {
    const { roleBones } = this;
    // A second dodge during the first starts anew. As the offset is added to the laid-out x and
    // not to the present one, repeated dodges don't add up.
    stopTweens(roleBones);
    const { x } = roleBones.laidOut;
    roleBones.x = x + (this.isSelf ? DODGE_WAY.own : DODGE_WAY.enemy);
    tween(roleBones).wait(DODGE_SECONDS).to({ x }, 0);
  }

  protected setBody(unit: FormStrut): void {
    const id = modelOf(unit);
    // The height from the table, or 140 for a model without one, turned negative because up is
    // negative here.
    this.modelH = -(Config.model_006?.[id]?.mxgd ?? USUAL_HEIGHT);
    const direction = this.isSelf ? EBonesActorDir.left : EBonesActorDir.right;
    for (const layer of [this.m_effectDownNode, this.m_effectUpNode]) layer.setScale(direction, 1);
    // Without loaded data the unit stays without a body, but its height and the direction of its
    // effect layers are already set.
    if (!MainManager.gInst().spineManager.getSkeletonData(`Monster/${id}`)) return;
    this.roleBones.setModel({ id, scaleX: BODY_SCALE * direction, scaleY: BODY_SCALE });
    this.roleBones.spineFrameCb = (event) => this.#tell(event);
    this.roleBones.spineCompleteCb = () => this.#end();
  }

  protected clearBody(): void {
    stopTweens(this);
    stopTweens(this.roleBones);
    // A dodge may have been stopped halfway, so the bones are put back in their place.
    this.roleBones.x = this.roleBones.laidOut.x;
    this.#action = none;
    this.#done = null;
    this.#listener = null;
    this.#isShowing = false;
    this.roleBones.removeBattleModel();
  }

  #play(action: NBonesActNameGroup, animation: string, isLoop = false, done: Done | null = null): void {
    // Both fields are set before anything plays: without a body, #end runs within this call and
    // reads them.
    this.#action = action;
    this.#done = done;
    const { skeleton } = this.roleBones;
    skeleton.resetPose();
    skeleton.clearTracks();
    if (this.isExistBody()) skeleton.play(animation, isLoop);
    else if (!isLoop) this.#end();
  }

  #end(): void {
    // Taken out first, because playIdle goes through #play and clears the field. It is called
    // last, so that a new action started by it stands.
    const done = this.#done;
    this.#done = null;
    // Skills and survived hits lead back to idle. A dead unit keeps its last pose, and so does one
    // that has just got up, until something else is played.
    if (this.#action === ATTACK1 || (this.#action === HIT && !this.getIsDead())) this.playIdle();
    done?.();
  }

  #tell(event: FrameEvent): void {
    // An event without an entry in VALUES is passed on by its name alone.
    this.#listener?.(event.name, ...(VALUES[event.name]?.(event) ?? []));
  }
}
