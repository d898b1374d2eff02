/*
 * Holds what changes about one warrior during a battle, while its `Warrior` stays as given. The
 * constructor turns the pet's table row into plans and sets the starting life and shield; `suffer`
 * and `heal` then move `life`, from which `isAlive` and `health` are worked out anew at each call.
 */
import { SKILL_PLANS, type SkillPlan } from '@/battle/Fight/skillPlans';
import { table } from '../tables';
import type { Warrior } from './Team';

const SHIELD_OF_THE_TOUGH = 0.15;

/** A warrior while it fights. */
export class Unit {
  readonly normal: SkillPlan;
  readonly great: SkillPlan;
  readonly talent: SkillPlan['sort'] | undefined;
  life: number;
  shield: number;
  anger = 0;
  /** It rises from the dead only once. */
  hasRisen = false;
  /** The buffs on it: their own ids, and the rounds that they last. */
  readonly marks = new Map<number, { readonly uid: number; rounds: number }>();
  readonly counts = { damage: 0, taken: 0, healing: 0 };

  constructor(
    readonly id: number,
    readonly camp: number,
    readonly warrior: Warrior,
  ) {
    const pet = table('yishou_209')[warrior.gid];
    this.normal = planOf(pet?.normal);
    this.great = planOf(pet?.anger);
    // Without this check a pet with no talent would get the sort of the first plan, to which
    // `planOf` falls back.
    this.talent = pet?.talent ? planOf(pet.talent).sort : undefined;
    this.life = warrior.left ?? warrior.life;
    this.shield = this.talent === 'tough' ? Math.round(warrior.life * SHIELD_OF_THE_TOUGH) : 0;
  }

  get isAlive(): boolean {
    return this.life > 0;
  }

  /** From 0 to 1. */
  get health(): number {
    return this.life / this.warrior.life;
  }

  heal(amount: number): number {
    const healed = Math.min(amount, this.warrior.life - this.life);
    this.life += healed;
    return healed;
  }

  /** The shield goes first. */
  suffer(amount: number): { shield: number; life: number } {
    // With a shield of 150 and 1000 life, 200 takes 150 and then 50; only the 50 counts as taken.
    const shield = Math.min(this.shield, amount);
    const life = Math.min(this.life, amount - shield);
    this.shield -= shield;
    this.life -= life;
    this.counts.taken += life;
    return { shield, life };
  }
}

function planOf(id = 0): SkillPlan {
  return SKILL_PLANS.find((plan) => plan.id === id) ?? (SKILL_PLANS[0] as SkillPlan);
}
