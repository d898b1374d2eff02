/*
 * Carries the values of a battle report over to the units on the field and floats the changes
 * above them. Passives set off by a skill, entries without a skill and buffs each have their own
 * way in, and all of them find their units by id and skip those that are gone. Hp comes as the
 * value that is left, next to the change that is floated, so the two are not worked out from each
 * other. Death is judged only after the values are set.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { battleEffect } from './battleEffect';
import { EntityMgr } from './EntityMgr';
import type { BeiDongPart, BuffEffectInfo, SkillPart, SkillStruct, TargetStruct } from './Fight.messages';
import { BuffChange, reportType, useTime } from './FightConst';
import type { FightRole } from './FightRole';
import { floatChange, floatKind } from './floats';
import { EAttrType } from './NFightFloatConst';
import { fall, revive } from './reactions';

const REBIRTH = 3201;

const actorOf = (id: number) => EntityMgr.gInst().getHeroById(id);

/** What changes in a unit besides the hits of a skill; its caller sees to its death. */
export function changeValues(actor: FightRole, part: SkillPart | BeiDongPart): void {
  // Hp and shield are set to what the report says is left, so playing a part again gives the same
  // result; only the anger would count twice.
  actor.curHp = part.leftHp;
  floatChange(actor, 'hp', part.changeHp);
  actor.curShield = part.leftHudun;
  floatChange(actor, 'shield', part.changeHudun);
  changeAnger(actor, part.changeAnger);
}

/** Plays what the hits of a skill set off in any unit. Who is still to be hit lives until then. */
export function setOffPassives(
  phase: useTime,
  { targetStruct, releaser }: SkillStruct,
  isHit: (actor: FightRole) => boolean,
): void {
  // Passives are gathered from all targets in the order of the report, and the unit that changes
  // is the part's own `targetId`, which need not be the target that it is listed under.
  for (const part of targetStruct.flatMap(({ beiDongPart }) => beiDongPart)) {
    // Parts of another phase are passed over, so the caller has to come once for each phase that
    // it wants played.
    const actor = part.type === phase ? actorOf(part.targetId) : undefined;
    if (!actor) continue;
    changeValues(actor, part);
    if (!actor.getIsDead()) continue;
    // A unit killed by a passive while a hit is still on its way keeps 1 hp, or it would fall
    // before that hit lands. The releaser is not felled here either, which leaves its death to the
    // caller.
    if (phase === useTime.skill_use && isHit(actor)) actor.curHp = 1;
    else if (part.targetId !== releaser) fall(actor);
  }
}

/** Changes of values that belong to no skill. */
export function changeTargets({ reportType: kind, releaser, changeAnger: anger, targetStruct }: SkillStruct) {
  const acting = actorOf(releaser);
  // The releaser's anger changes even if the entry has no targets.
  if (acting) changeAnger(acting, anger);
  for (const target of targetStruct) {
    const actor = actorOf(target.beAttack);
    if (actor) changeTarget(kind, actor, target);
    else if (LoginParams.gInst().isDebugModel) {
      CommonUtils.print({ title: 'targetStructHandler', stringFormat: '目标不存在', arg: target.beAttack });
    }
  }
}

function changeTarget(kind: reportType, actor: FightRole, target: TargetStruct): void {
  const { damage, leftHp, changeHudun } = target;
  if (kind === reportType.revive) revive(actor);
  // Damage of 0 leaves the hp alone, except in a `curHp` entry, which sets it in any case and
  // floats no number for it.
  if (damage || kind === reportType.curHp) actor.curHp = leftHp;
  if (kind !== reportType.curHp) floatChange(actor, 'hp', damage);
  if (changeHudun) actor.setCurShield(changeHudun);
  floatChange(actor, 'shield', changeHudun);
  changeAnger(actor, target.changeAnger);
  if (actor.getIsDead()) fall(actor);
}

function changeAnger(actor: FightRole, change: number): void {
  // Anger comes as a difference, unlike hp: 50 with a change of -20 becomes 30. Each part must
  // therefore be played exactly once.
  actor.anger += change;
  floatChange(actor, 'anger', change);
}

type Change = (info: BuffEffectInfo, carrier: FightRole | undefined) => void;

/**
 * Where the unit's id stands depends on the type: `value4` for life and shield, `value1` for
 * anger, `value2` for words. The others act on the carrier, and types without an entry are
 * skipped.
 */
const CHANGES: Readonly<Record<number, Change>> = {
  [BuffChange.Life]: ({ value, value2, value3, value4 }) => {
    const actor = actorOf(value4);
    if (!actor) return;
    actor.curHp = value2;
    // The buff's row may name its own kind of number to float; without one, or with a value of 0,
    // the usual hp number is used.
    const [kind] = Config.buff_003[value3]?.pzid ?? [];
    if (kind && value) floatKind(actor, kind, value);
    else floatChange(actor, 'hp', value);
  },
  [BuffChange.Shield]: ({ value, value2, value4 }) => {
    const actor = actorOf(value4);
    if (!actor) return;
    actor.curShield = value2;
    floatChange(actor, 'shield', value);
  },
  [BuffChange.Anger]: ({ value, value1 }) => {
    const actor = actorOf(value1);
    if (actor) changeAnger(actor, value);
  },
  [BuffChange.Places]: ({ value, value1 }, carrier) => {
    const other = actorOf(value);
    // Here `value` is the other unit, and any `value1` but 0 makes the two swap.
    if (carrier && other) changePlaces(carrier, other, value1 !== 0);
  },
  [BuffChange.Place]: ({ value }, carrier) => {
    const place = carrier && EntityMgr.gInst().field?.getPosDataByPos(value, carrier.isSelf);
    if (place) carrier.setPosition(place.x, place.y);
  },
  [BuffChange.Word]: ({ value, value1, value2 }) => {
    const actor = actorOf(value2);
    if (!actor) return;
    floatKind(actor, value, value1);
    if (value === EAttrType.NiePan) showRebirth(actor);
  },
  [BuffChange.AddedShield]: ({ value }, carrier) => carrier?.setCurShield(value),
};

/** What buffs do to values and places. */
export function playBuffEffects({ buffEffectInfo, beReleaser }: SkillStruct): void {
  const carrier = actorOf(beReleaser);
  // A missing carrier doesn't stop the loop, since several changes name their unit themselves.
  for (const info of buffEffectInfo) CHANGES[info.type]?.(info, carrier);
  // Checked once after all entries, so a carrier that one entry brings to 0 and a later one raises
  // again doesn't fall.
  if (carrier?.getIsDead()) fall(carrier);
}

function changePlaces(carrier: FightRole, other: FightRole, isSwap: boolean): void {
  if (isSwap) {
    // The places are exchanged before anyone moves, because both calls below read the new ones.
    [carrier.posData, other.posData] = [other.posData, carrier.posData];
    other.setPosition(other.posData.x, other.posData.y);
    carrier.setPosition(carrier.posData.x, carrier.posData.y);
    return;
  }
  const place = EntityMgr.gInst().field?.getPosDataByPos(other.pro?.site ?? 0, other.isSelf);
  if (!place) return;
  carrier.setPosition(place.x, place.y);
  other.posData = place;
}

function showRebirth(actor: FightRole): void {
  const effect = battleEffect(REBIRTH);
  actor.addEffect(effect, effect.isUpChild > 0);
  effect.setAniId(REBIRTH, false);
}
