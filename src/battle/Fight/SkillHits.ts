/*
 * Turns the events of a skill's animation into damage, healing, effects and shakes. hear sorts
 * them by name; blows and heals carry the number of their hit, by which shareOf works out the part
 * of a target's total that is due. The hit whose number equals frame_count is the last: it brings
 * the values that the server has sent. finish deals it if no event has, so it must be called when
 * the animation is over.
 */
import { NBoneFrameName } from '@/core/enums/EntityConst';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import type { Row } from '@/tables/Config';
import { EffectManager } from '@/ui/framework/effects/EffectManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { EntityMgr } from './EntityMgr';
import type { TargetStruct } from './Fight.messages';
import { EBuffActType, EShowType, useTime } from './FightConst';
import type { FightRole } from './FightRole';
import { floatChange, floatKind } from './floats';
import { EAttrType } from './NFightFloatConst';
import type { SkillListener } from './RoleBody';
import { react } from './reactions';
import { shareOf } from './shareOf';
import { playEffect } from './skillEffects';

/** How long the unit is in which events tell the length of shakes and of moves of the camera. */
const UNIT_MS = 33;

/**
 * Values of the field dodge, where 0 means that the target has dodged and 1 that it is hit. Blows
 * pass over targets with other values.
 */
const DODGED = 0;
const HIT = 1;

export interface Target {
  readonly actor: FightRole;
  readonly target: TargetStruct;
}

/** Lets the hits of a skill land as its animation tells them. */
export class SkillHits {
  /**
   * Shared by blows and heals, so a last heal also keeps finish from dealing a blow.
   */
  #hasLanded = false;

  constructor(
    private readonly skill: Row<'skill_001'>,
    private readonly attacker: FightRole,
    private readonly targets: readonly Target[],
    /** Plays what the hits set off in others. */
    private readonly setOff: (phase: useTime) => void,
  ) {}

  /**
   * An arrow function in a field, so that it can be handed over as a listener and still know its
   * object.
   */
  readonly hear: SkillListener = (name, first = 0, second = 0, third = '') => {
    switch (name) {
      case NBoneFrameName.atkHurt:
        this.#hurt(Number(first), Number(second));
        break;
      case NBoneFrameName.treat:
        this.#heal(Number(first));
        break;
      case NBoneFrameName.hitEffect:
      case NBoneFrameName.treatEffect:
        for (const id of this.#effectsIn(String(first))) {
          for (const { actor } of this.targets) playEffect(id, actor);
        }
        break;
      case NBoneFrameName.shock:
        // An int of 10 shakes for 330 ms. The text "10#20" becomes the two numbers 10 and 20.
        EntityMgr.gInst().field?.fightShock(Number(first) * UNIT_MS, pairOf(second));
        break;
      case NBoneFrameName.cam:
        if (GlobalCtrl.gInst().sysId === UIConstEnum.MainLineChallenge) {
          // The camera takes seconds: 30 units are 30 * 33 / 1000 = 0.99. A text that isn't a pair
          // adds no further arguments.
          EffectManager.gInst().cameraEff((Number(first) * UNIT_MS) / 1000, Number(second), ...pairOf(third));
        }
    }
  };

  /** Whatever the animation has left out. */
  finish(): void {
    if (!this.#hasLanded) this.#hurt(this.skill.frame_count, EShowType.none);
  }

  #hurt(hit: number, reaction: EShowType): void {
    // Numbers beyond the hits of the skill are ignored: with a frame_count of 3, a hit 4 does
    // nothing.
    if (hit > this.skill.frame_count) return;
    const isLast = this.#landsLast(hit);
    // Passives of this phase are set off before the last blow changes any life.
    if (isLast) this.setOff(useTime.skill_use);
    const total = { amount: 0, heals: false };
    for (const { actor, target } of this.targets.toReversed()) {
      if (target.dodge === DODGED) {
        floatKind(actor, EAttrType.ShanBi, 1);
        actor.hBodyAvoid();
      }
      if (target.dodge !== HIT) continue;
      if (hit === 1) tellInvincible(actor, target);
      const damage = shareOf(target.damage, hit, this.skill);
      const shield = shareOf(target.changeHudun, hit, this.skill);
      changeHp(actor, damage);
      floatChange(actor, target.critical ? 'critical' : 'hp', damage);
      if (shield) actor.setCurShield(shield);
      floatChange(actor, 'shield', shield);
      total.amount += Math.abs(damage) + Math.abs(shield);
      // The sign decides how the total is shown, and the shield goes before the damage: damage -30
      // with shield 50 counts as healing. With several targets, the last one that changes decides.
      if (damage || shield) total.heals = (shield || damage) > 0;
      // The final values are set before react is called, so the reaction to the last hit meets the
      // unit's final life.
      if (isLast) settle(actor, target);
      if (actor !== this.attacker) react(actor, reaction, isLast);
    }
    showTotal(total.amount, total.heals);
  }

  #heal(hit: number): void {
    if (hit > this.skill.frame_count) return;
    const isLast = this.#landsLast(hit);
    let total = 0;
    for (const { actor, target } of this.targets) {
      // Unlike a blow, a heal doesn't look at dodge; it passes over targets whose life and shield
      // stay the same.
      if (!target.damage && !target.changeHudun) continue;
      const share = Math.max(0, shareOf(target.damage, hit, this.skill));
      changeHp(actor, share);
      floatChange(actor, 'hp', share);
      total += share;
      // Sets the life alone; shield and rage stay as they are, unlike after a blow.
      if (isLast) actor.curHp = target.leftHp;
    }
    showTotal(total, true);
  }

  /** An event that names no effects means those of the skill. */
  #effectsIn(text: string): readonly number[] {
    // "3;5" gives the effects 3 and 5.
    return text ? text.split(';').map(Number) : this.skill.sj_effect.flat();
  }

  #landsLast(hit: number): boolean {
    // Hits count from 1. A 0 is reported in debug mode, but it is still dealt.
    if (!hit && LoginParams.gInst().isDebugModel) {
      CommonUtils.print({ title: '帧事件错误', stringFormat: `技能Id${this.skill.ID}` });
    }
    this.#hasLanded ||= hit === this.skill.frame_count;
    return this.#hasLanded;
  }
}

function changeHp(actor: FightRole, change: number): void {
  // A loss is handed over as a positive amount: -30 becomes skillCutHp(30).
  if (change > 0) actor.addCurHp(change);
  else actor.skillCutHp(-change);
}

/** What the server says in the end. */
function settle(actor: FightRole, { leftHp, hudun, changeAnger }: TargetStruct): void {
  actor.curHp = leftHp;
  actor.curShield = hudun;
  actor.anger += changeAnger;
  floatChange(actor, 'anger', changeAnger);
}

function tellInvincible(actor: FightRole, { damage, changeHudun }: TargetStruct): void {
  // Told when the hit takes nothing from life or shield and the target carries the buff that
  // explains it.
  if (damage || changeHudun || !actor.isBuffExist(EBuffActType.wudi)) return;
  floatKind(actor, EAttrType.WuDi, undefined, -actor.height);
}

function showTotal(amount: number, heals: boolean): void {
  if (amount) EntityMgr.gInst().m_roundFightNode?.setAllFloatVisible(true, !heals, amount);
}

/** "10#20" */
function pairOf(text: number | string): [x: number, y: number] | [] {
  // Fewer than two parts give an empty list, so spreading it adds no arguments.
  const [x, y] = String(text).split('#').map(Number);
  return x === undefined || y === undefined ? [] : [x, y];
}
