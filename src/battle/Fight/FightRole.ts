/*
 * Keeps the state of one unit in battle and redraws its bars as the values change. The setters of
 * life, shield and anger store a value and pass it to dataGroup, so other methods write through
 * them and not to the private fields. Buffs are held three ways: ids by kind, effects by kind, and
 * stacks by buff for the icons. clearOldInfo belongs between two units, since setData leaves buffs
 * and their effects as they are.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { Config, type Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { BuffStacks } from './BuffStacks';
import { battleEffect } from './battleEffect';
import type { FormStrut } from './Fight.messages';
import { EBuffActType } from './FightConst';
import { FightFloatMgr } from './FightFloatMgr';
import { layEffect } from './layEffect';
import { isArtefact } from './modelOf';
import { RoleBody } from './RoleBody';

const ARTEFACT_LIFE = 100;
const SHIELD = 1801;
/** The buff that takes its unit out of the field. */
const AWAY = 5421;

/** A seat of the field with the unit that stands there in this battle: its values, buffs and effects. */
export class FightRole extends RoleBody {
  yscfg: Row<'yishou_209'> | undefined;
  roleName = '';

  #curHp = 0;
  #maxHp = 0;
  #curShield = 0;
  #anger = 0;
  #clientId = 0;
  /**
   * Made at the first shield of a battle, then only shown and hidden until clearOldInfo drops it.
   */
  #shieldEffect: SpineEffComp | null = null;
  /** By what they do: the buffs on the unit, each by its own id, and the effects that show them. */
  readonly #buffs = new Map<number, readonly number[]>();
  /**
   * Effects are not tied to single buffs: removeBuffEffect ends those of a kind together.
   * removeBuff doesn't call it, but its result tells when the last buff of the kind is gone.
   */
  readonly #buffEffects = new Map<number, readonly SpineEffComp[]>();
  readonly #stacks = new BuffStacks();

  override onConstruct(): void {
    this.#clientId = FightFloatMgr.gInst().newClient();
  }

  setData(unit: FormStrut): void {
    // Set before the values, because the setter of life and setTopNodeVisible ask it whether the
    // unit is an artefact.
    this.pro = unit;
    this.setBody(unit);
    this.setTopNodeVisible(true);
    if (isArtefact(unit)) {
      // The maximum goes first: curHp is capped by it, and would otherwise be cut to that of the
      // former unit.
      this.maxHp = ARTEFACT_LIFE;
      this.curHp = ARTEFACT_LIFE;
    } else this.#showPet(unit);
    this.setPlayScale(LoginParams.gInst().globalSpeed);
    this.playIdle();
  }

  /** Ends what was left of the former battle. */
  clearOldInfo(): void {
    this.clearBody();
    this.pro = null;
    this.anger = 0;
    // Forgotten before the shield is set to 0, so that the setter leaves the old effect alone. The
    // effect itself ends with the others in the layers below.
    this.#shieldEffect = null;
    this.curShield = 0;
    this.roleGroup.visible = true;
    this.setScale(1, 1);
    this.alpha = 1;
    this.#buffs.clear();
    this.#buffEffects.clear();
    this.#stacks.clear();
    this.dataGroup.showBuffs(this.#stacks);
    for (const layer of [this.m_effectDownNode, this.m_effectUpNode]) {
      for (const effect of layer.children) (effect as SpineEffComp).removeEff();
    }
    // Texts still floating from the former battle stay under the old number, so those of the next
    // unit don't push them up.
    this.#clientId = FightFloatMgr.gInst().newClient();
  }

  getHandler(): number | undefined {
    return this.pro?.puid;
  }

  /** Under which its floating numbers go; a new one in each battle. */
  getClientIndex(): number {
    return this.#clientId;
  }

  /**
   * A seat without a unit is not dead, even though its life may be 0.
   */
  override getIsDead(): boolean {
    return this.pro !== null && this.#curHp <= 0;
  }

  get curHp(): number {
    return this.#curHp;
  }
  set curHp(value: number) {
    const isFatal = value <= 0;
    // Bosses and artefacts can't be brought to 0 this way: the value is dropped whole, and life
    // stays at what it was, not at 1.
    if (isFatal && (this.isBuffExist(EBuffActType.BOSS) || (this.pro && isArtefact(this.pro)))) return;
    if (value !== this.#curHp) this.#logHp(value);
    // Capped above only: with a maximum of 500, 700 becomes 500. Callers that subtract keep it
    // from going below 0 themselves, as skillCutHp does.
    this.#curHp = Math.min(value, this.#maxHp);
    this.#draw();
  }

  get maxHp(): number {
    return this.#maxHp;
  }
  set maxHp(value: number) {
    this.#maxHp = value;
    this.#draw();
  }

  get curShield(): number {
    return this.#curShield;
  }
  set curShield(value: number) {
    this.#curShield = value;
    this.#draw();
    // A value of 0 makes no effect, it only hides one that is there.
    if (value > 0) this.#shieldEffect ??= this.#makeShield();
    if (this.#shieldEffect) this.#shieldEffect.visible = value > 0;
  }

  get anger(): number {
    return this.#anger;
  }
  set anger(value: number) {
    this.#anger = Math.max(0, value);
    this.dataGroup.showAnger(this.#anger);
  }

  /**
   * Takes a difference, unlike the setter: a shield of 30 changed by -50 ends at 0, and what is
   * left over is not taken from life.
   */
  setCurShield(change: number): void {
    this.curShield = Math.max(0, this.#curShield + change);
  }

  /**
   * Healing doesn't bring back a unit whose life is 0.
   */
  addCurHp(amount: number): void {
    if (this.#curHp) this.curHp = Math.min(this.#maxHp, this.#curHp + amount);
  }

  /**
   * Amounts of 0 or less are ignored, so this can't heal. The cut ends at 0: 80 less 100 gives 0.
   * For a boss it stops at once, even when the blow would not be fatal.
   */
  skillCutHp(amount: number): void {
    if (amount > 0 && this.#curHp > 0 && !this.isBuffExist(EBuffActType.BOSS))
      this.curHp = Math.max(0, this.#curHp - amount);
  }

  /** Its bars; the figure of artefacts has none. */
  setTopNodeVisible(on: boolean): void {
    this.dataGroup.visible = on && !(this.pro && isArtefact(this.pro));
  }

  addEffect(effect: SpineEffComp, isUp: boolean): void {
    layEffect(isUp ? this.m_effectUpNode : this.m_effectDownNode, effect);
  }

  addBuff(actType: number, uid: number, buffId: number, stacks: number): void {
    this.#buffs.set(actType, [...(this.#buffs.get(actType) ?? []), uid]);
    // A buff without an icon still counts for isBuffExist, but not among the stacks that are
    // shown. A missing row gives NaN, which is taken as no icon.
    if (Number(Config.buff_003[buffId]?.icon)) this.#stacks.add(buffId, stacks);
    this.dataGroup.showBuffs(this.#stacks);
    if (buffId === AWAY) this.roleGroup.visible = false;
  }

  /** Says whether none of its kind is left. */
  removeBuff(actType: number, uid: number, buffId: number, stacks: number): boolean {
    const uids = this.#buffs.get(actType);
    // For a kind the unit never had, stacks and visibility stay untouched.
    if (!uids) return true;
    const place = uids.indexOf(uid);
    // Takes out one entry even if the id is there twice: 7, 7, 9 without 7 leaves 7, 9. An id that
    // isn't found gives place -1, which matches no index, so the list stays whole.
    this.#buffs.set(
      actType,
      uids.filter((_, index) => index !== place),
    );
    this.changeStack(buffId, stacks);
    if (buffId === AWAY) this.roleGroup.visible = true;
    return !this.isBuffExist(actType);
  }

  changeStack(buffId: number, taken: number): void {
    this.#stacks.take(buffId, taken);
    this.dataGroup.showBuffs(this.#stacks);
  }

  isBuffExist(actType: number): boolean {
    // The length is asked, not the key, because removeBuff leaves an empty list behind when the
    // last buff goes.
    return Boolean(this.#buffs.get(actType)?.length);
  }

  addBuffEffect(actType: number, effect: SpineEffComp, isUp: boolean): void {
    this.#buffEffects.set(actType, [...(this.#buffEffects.get(actType) ?? []), effect]);
    this.addEffect(effect, isUp);
  }

  isBuffEffectExist(actType: number): boolean {
    return Boolean(this.#buffEffects.get(actType)?.length);
  }

  removeBuffEffect(actType: number): void {
    for (const effect of this.#buffEffects.get(actType) ?? []) effect.removeEff();
    this.#buffEffects.delete(actType);
  }

  #showPet({ gid, hpMax, nowHp, hudun, anger }: FormStrut): void {
    this.yscfg = Config.yishou_209[gid];
    this.roleName = this.yscfg?.name ?? '';
    // Before nowHp, for the same cap as with artefacts; shield and life are both drawn as shares
    // of it.
    this.maxHp = hpMax;
    this.curHp = nowHp;
    this.curShield = hudun;
    this.anger = anger;
    this.dataGroup.y = this.modelH - this.dataGroup.height;
    this.dataGroup.showSide(this.isSelf, this.yscfg?.zhenying);
  }

  #draw(): void {
    // Until a maximum is known there is nothing to divide by. With a maximum of 200, a life of 50
    // is drawn as 0.25.
    if (this.#maxHp <= 0) return;
    this.dataGroup.showLife(this.#curHp / this.#maxHp);
    this.dataGroup.showShield(this.#curShield / this.#maxHp);
  }

  #makeShield(): SpineEffComp {
    const effect = battleEffect(SHIELD);
    effect.setAniId(SHIELD, true);
    // The effect's own isUpChild chooses the layer, upper if above 0.
    this.addEffect(effect, effect.isUpChild > 0);
    return effect;
  }

  /**
   * Called before the new life is stored and capped, so a healing beyond the maximum is printed in
   * full.
   */
  #logHp(value: number): void {
    if (!LoginParams.gInst().isDebugModel) return;
    const side = this.isSelf ? '攻击方' : '防守方';
    CommonUtils.print({ title: '当前气血', stringFormat: `${side}${this.roleName}当前气血${value}` });
  }
}
