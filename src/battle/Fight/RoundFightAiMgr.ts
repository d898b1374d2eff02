/*
 * Plays the entries of a battle report. executeOneFrame either changes values on the spot or
 * begins a Strike, which aiTick then takes further step by step. Both ways end in #goOn, which
 * forgets the strike and, after a pause, lets EntityMgr continue with the remaining frames. The
 * tick must have been started with startAi, or a strike stays at its first step.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Singleton } from '@/layer/run';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { BuffPlayback } from './BuffPlayback';
import { EntityMgr } from './EntityMgr';
import type { SkillStruct } from './Fight.messages';
import { reportType } from './FightConst';
import type { FightRole } from './FightRole';
import { Strike } from './Strike';
import { changeTargets, playBuffEffects } from './valueChanges';

/** Between two frames, at any speed. */
const PAUSE_SECONDS = 0.1;

/** Plays one frame of a report at a time, and asks for the next when all is quiet again. */
export class RoundFightAiMgr extends Singleton {
  readonly #buffs = new BuffPlayback();
  #strike: Strike | undefined;
  /** A skill whose unit still runs or falls. */
  #waiting: SkillStruct | undefined;
  #tick: ScheduleEntry | undefined;
  #pause: ScheduleEntry | undefined;

  startAi(): void {
    // An interval of 0 is meant to run with each update. A second call keeps the schedule that
    // already runs.
    this.#tick ??= SchedulerManager.gInst().schedule(() => this.aiTick(), 0);
  }

  stopAi(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
    this.#tick = undefined;
    // The strike has to be stopped before resetMgr, which drops the reference to it.
    this.#strike?.stop();
    this.resetMgr();
    this.#buffs.clear();
  }

  resetMgr(): void {
    // Cancelling the pause here means that #goOn, which resets first, leaves one pending pause
    // even if it is called twice.
    SchedulerManager.gInst().unschedule(this.#pause);
    this.#strike = undefined;
    this.#waiting = undefined;
  }

  executeOneFrame(frame: SkillStruct): void {
    EntityMgr.gInst().m_roundFightNode?.hideSkillNames();
    const { reportType: kind } = frame;
    if (kind === reportType.skill) {
      this.#strikeWith(frame);
      return;
    }
    if (kind === reportType.buff) this.#buffs.change(frame.buffChangeInfo);
    if (kind === reportType.buff || kind === reportType.attr) playBuffEffects(frame);
    else if (kind in reportType) changeTargets(frame);
    // Buffs, attributes and other kinds need no ticks, so the report goes on directly. A kind that
    // reportType doesn't know changes no targets but doesn't halt the report either.
    this.#goOn();
  }

  aiTick(): void {
    // A waiting skill is tried again at each tick and passes all checks anew, so an attacker that
    // has died meanwhile is skipped.
    if (this.#waiting) this.#strikeWith(this.#waiting);
    else if (this.#strike?.step()) this.#goOn();
  }

  /** A unit that has fallen before strikes no more. */
  #strikeWith(frame: SkillStruct): void {
    const attacker = EntityMgr.gInst().getHeroById(frame.releaser);
    if (!attacker || attacker.getIsDead() || !frame.skillId) {
      log(attacker ? '死亡' : '攻击角色不存在', `释放技能Id${frame.skillId}`);
      // A skill that can't be played still has to go on, or the report would stand still here.
      this.#goOn();
    } else if (attacker.getIsShowing()) this.#waiting = frame;
    else {
      this.#waiting = undefined;
      // Creating the strike already applies its first changes of values; the ticks do the rest.
      this.#strike = new Strike(frame, attacker);
      logSkill(frame, attacker, this.#strike);
    }
  }

  #goOn(): void {
    this.resetMgr();
    this.#pause = SchedulerManager.gInst().scheduleOnce(PAUSE_SECONDS, () =>
      EntityMgr.gInst().executeRemainFrames(),
    );
  }
}

function logSkill({ skillId }: SkillStruct, { isSelf, roleName }: FightRole, { targets }: Strike): void {
  const names = targets.map(({ actor }) => `${actor.roleName},`).join('');
  const aims = names ? `，攻击目标${names}` : '，无攻击目标';
  log('释放技能', `${isSelf ? '攻击方' : '防守方'}${roleName}释放技能Id${skillId}${aims}`);
}

function log(title: string, stringFormat: string): void {
  if (LoginParams.gInst().isDebugModel) CommonUtils.print({ title, stringFormat });
}
