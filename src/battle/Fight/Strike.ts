/*
 * Leads one skill from its first changes of values to the end of all reactions. The constructor
 * applies what comes before the skill; then each call of step handles the present status: name,
 * dash, attack, way back, later changes, waiting. While a tween or an animation runs, the status
 * is none and ticks do nothing, until a callback sets the next status. The blows land through
 * SkillHits, which listens to the attacker from the constructor until #return.
 */
import { EFightAtkType } from '@/core/enums/EntityConst';
import { MainManager } from '@/core/start/MainManager';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { PosData } from '@/ui/widgets/frames/PosData';
import { ERoundAiStatus } from './AiConst';
import { soundOf } from './battleAssets';
import { dashSeconds, strikePlace } from './dash';
import { EntityMgr } from './EntityMgr';
import type { SkillStruct } from './Fight.messages';
import { ESkillType, useTime } from './FightConst';
import type { FightRole } from './FightRole';
import { fall } from './reactions';
import { SkillHits, type Target } from './SkillHits';
import { playEffect } from './skillEffects';
import { changeValues, setOffPassives } from './valueChanges';

/**
 * The type admits undefined so that the type of an unknown skill can be looked up; it is simply
 * not found.
 */
const GREAT: readonly (number | undefined)[] = [ESkillType.anger, ESkillType.fabao];

/** A skill from its name to the moment when all that it has hit stand again. A tick takes it one step further. */
export class Strike {
  readonly targets: readonly Target[];
  #status = ERoundAiStatus.showSkiName;
  /** Where the attacker stood before its dash. */
  #from: PosData | undefined;
  #hits: SkillHits | undefined;
  /** Nothing for a skill that the tables don't know: it only changes values. */
  readonly #skill;

  constructor(
    private readonly frame: SkillStruct,
    private readonly attacker: FightRole,
  ) {
    const entities = EntityMgr.gInst();
    this.#skill = Config.skill_001[frame.skillId];
    // Targets whose unit isn't found are left out, so the rest of the class can rely on an actor.
    this.targets = frame.targetStruct.flatMap((target) => {
      const actor = entities.getHeroById(target.beAttack);
      return actor ? { actor, target } : [];
    });
    // Comes after the targets are set, because passives are set off with a test that looks into
    // them.
    this.#change(useTime.skill_before);
    if (this.#skill) {
      this.#hits = new SkillHits(this.#skill, attacker, this.targets, () => this.#setOff(useTime.skill_use));
      attacker.setSkillFrameCb(this.#hits.hear);
    }
    if (this.#isGreat) entities.field?.hideHero([attacker, ...this.targets.map(({ actor }) => actor)]);
  }

  /** Says whether it is over. */
  step(): boolean {
    switch (this.#status) {
      case ERoundAiStatus.showSkiName:
        this.#showName();
        break;
      case ERoundAiStatus.move:
        this.#dash();
        break;
      case ERoundAiStatus.atk:
        this.#attack();
        break;
      case ERoundAiStatus.attackBack:
        this.#stepBack();
        break;
      case ERoundAiStatus.attrChangeBack:
        this.#changeAfterwards();
        break;
      case ERoundAiStatus.waitFinish:
        // The attacker counts here just when it is among the targets. Without targets the strike
        // is over at once.
        return !this.targets.some(({ actor }) => actor.getIsShowing());
    }
    return false;
  }

  stop(): void {
    this.attacker.setSkillFrameCb(null);
    stopTweens(this.attacker);
    // Idling also replaces the callback kept for the skill's animation, so #return isn't called
    // later. Blows that haven't landed are not made up for.
    this.attacker.playIdle();
  }

  #showName(): void {
    const { frame, attacker } = this;
    if (this.#isGreat) {
      const voice = this.#skill?.voice;
      const sound = voice ? `skill/${voice}` : '';
      EntityMgr.gInst().m_roundFightNode?.showSkillNameEffect(attacker, frame.skillId, sound);
    }
    this.#status = ERoundAiStatus.move;
  }

  #dash(): void {
    const { attacker } = this;
    const { field } = EntityMgr.gInst();
    if (this.#isGreat) field?.startSkillShow();
    // No place means that the skill is unknown or is done from where the attacker stands; then the
    // attack follows at the next tick without a dash.
    const place = this.#skill && strikePlace(this.#skill, attacker, this.targets[0]?.actor);
    if (place || this.#skill?.act_type === EFightAtkType.self) field?.actorJump(attacker);
    if (!place) {
      this.#status = ERoundAiStatus.atk;
      return;
    }
    // Kept before the dash moves the attacker. #return reads it to decide whether there is a way
    // back.
    this.#from = new PosData(attacker.x, attacker.y);
    attacker.setTopNodeVisible(false);
    this.#go(place, ERoundAiStatus.atk);
  }

  #attack(): void {
    const { attacker } = this;
    // Without an animation nothing would report an end, so the way back begins directly; finish,
    // called there, still deals the blow.
    if (!this.#skill?.skill_act) {
      this.#return();
      return;
    }
    // Must be set before playSkill: an attacker without a body calls back within that call, and
    // setting none afterwards would wipe out the next status and halt the strike.
    this.#status = ERoundAiStatus.none;
    attacker.setTopNodeVisible(false);
    MainManager.gInst().soundManager.playSkillEff(soundOf(this.frame.skillId));
    const targets = this.targets.map(({ actor }) => actor);
    for (const id of this.#skill.skill_effect[0] ?? []) playEffect(id, attacker, targets);
    attacker.playSkill(this.#skill, () => this.#return());
  }

  #return(): void {
    // Deals the last hit if it is missing, while the attacker still stands at its target.
    this.#hits?.finish();
    this.attacker.setSkillFrameCb(null);
    if (this.#from) this.#go(this.#from, ERoundAiStatus.attackBack);
    else this.#status = ERoundAiStatus.attackBack;
  }

  #stepBack(): void {
    const { field, m_roundFightNode } = EntityMgr.gInst();
    if (this.#isGreat) field?.finishSkillShow();
    field?.finishCurJump();
    m_roundFightNode?.setAllFloatVisible(false);
    this.attacker.setTopNodeVisible(true);
    this.#status = ERoundAiStatus.attrChangeBack;
  }

  /** Whatever has killed the attacker meanwhile, it falls only now. */
  #changeAfterwards(): void {
    this.attacker.anger += this.frame.changeAnger;
    // Applied after the attacker is back, so that what these parts do to its life is known when
    // the next line asks whether it has died.
    this.#change(useTime.skill_back);
    if (this.attacker.getIsDead()) fall(this.attacker);
    this.#status = ERoundAiStatus.waitFinish;
  }

  get #isGreat(): boolean {
    return GREAT.includes(this.#skill?.type);
  }

  #go(place: PosData, next: ERoundAiStatus): void {
    // Keeps ticks from starting the next step while the attacker is on its way; the end of the
    // tween sets the status.
    this.#status = ERoundAiStatus.none;
    tween<FightRole>(this.attacker)
      .to({ x: place.x, y: place.y }, dashSeconds(this.attacker, place))
      .onComplete(() => {
        this.#status = next;
      });
  }

  #change(phase: useTime): void {
    // The skill's own parts of this phase come first, then the passives that belong to it.
    for (const part of this.frame.skillPart) if (part.type === phase) changeValues(this.attacker, part);
    this.#setOff(phase);
  }

  #setOff(phase: useTime): void {
    setOffPassives(phase, this.frame, (actor) => this.targets.some((target) => target.actor === actor));
  }
}
