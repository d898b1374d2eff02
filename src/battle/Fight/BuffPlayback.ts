/*
 * Plays buff changes onto the units and the field of a battle. Each change is resolved to a table
 * row and a unit, then adds the buff, removes it or passes on its lower stack. An effect bound to
 * a hero is handed to that unit; any other goes on the scene once for each side and is kept in a
 * map, so that it can be removed when the side's last carrier loses the buff, or by `clear`.
 */
import { EEffectBindType } from '@/core/enums/EntityConst';
import { Config, type Row } from '@/tables/Config';
import { getConstCfg } from '@/ui/widgets/common/settings';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { battleEffect } from './battleEffect';
import { EntityMgr } from './EntityMgr';
import type { BuffChangeInfo } from './Fight.messages';
import { BuffState } from './FightConst';
import type { FightRole } from './FightRole';
import { directionOf } from './skillEffects';

type Buff = Row<'buff_003'>;

/** Pairs of what a buff does and the battlefield that comes with it. */
const BATTLEFIELDS = 214701;

/** Lets buffs come and go, with all that shows them. */
export class BuffPlayback {
  /** Effects on the scene, by what the buff does and, as its sign, the side. */
  readonly sceneBuffAniMap = new Map<number, SpineEffComp>();

  change(changes: readonly BuffChangeInfo[]): void {
    for (const change of changes) {
      const buff = Config.buff_003[change.buffId];
      const actor = EntityMgr.gInst().getHeroById(change.beReleaser);
      // A change is dropped when its buff has no row or its unit isn't on the field; unit id 0
      // finds none either.
      if (!buff || !actor) continue;
      if (change.buffEffectState === BuffState.Added) this.#add(actor, buff, change);
      if (change.buffEffectState === BuffState.Removed) this.#remove(actor, buff, change);
      if (change.buffEffectState === BuffState.Fewer) actor.changeStack(change.buffId, change.buffFloorNum);
    }
  }

  clear(): void {
    for (const effect of this.sceneBuffAniMap.values()) effect.removeEff();
    this.sceneBuffAniMap.clear();
  }

  #add(actor: FightRole, buff: Buff, { buffUid, buffId, buffFloorNum }: BuffChangeInfo): void {
    actor.addBuff(buff.eff_type, buffUid, buffId, buffFloorNum);
    const battlefield = battlefieldOf(buff);
    if (battlefield) EntityMgr.gInst().field?.setBuffBg(battlefield);
    // Effects go by kind, not by buff, so a second buff of the same kind on this unit brings no
    // second effect.
    if (buff.effect && !actor.isBuffEffectExist(buff.eff_type)) this.#show(actor, buff);
  }

  #remove(actor: FightRole, buff: Buff, { buffUid, buffId, buffFloorNum }: BuffChangeInfo): void {
    const { eff_type: kind } = buff;
    if (!actor.removeBuff(kind, buffUid, buffId, buffFloorNum)) return;
    if (battlefieldOf(buff)) EntityMgr.gInst().field?.setBuffBg(0);
    actor.removeBuffEffect(kind);
    const key = kind * directionOf(actor);
    // Asked only after `removeBuff`, so that the buff just taken doesn't count: another carrier on
    // the same side keeps the shared effect.
    if (EntityMgr.gInst().getHeroHasBuff(actor.isSelf, kind)) return;
    this.sceneBuffAniMap.get(key)?.removeEff();
    this.sceneBuffAniMap.delete(key);
  }

  #show(actor: FightRole, { eff_type: kind, effect: id }: Buff): void {
    const row = Config.texiao_004[id];
    if (!row) {
      console.log('不存在的buff特效Id', id);
      return;
    }
    const isUp = row.floor_type > 0;
    if (row.bind_type === EEffectBindType.hero) {
      const effect = battleEffect(id);
      actor.addBuffEffect(kind, effect, isUp);
      effect.setAniId(row.ani_id, true);
      return;
    }
    // With kind 12 and directions 1 and -1 the keys are 12 and -12, so both sides can show the
    // same kind at once.
    const key = kind * directionOf(actor);
    if (this.sceneBuffAniMap.has(key)) return;
    const effect = battleEffect(id, directionOf(actor));
    this.sceneBuffAniMap.set(key, effect);
    EntityMgr.gInst().field?.addSceneEffect(effect, isUp);
    effect.setAniId(row.ani_id, true);
  }
}

function battlefieldOf({ eff_type }: Buff): number | undefined {
  return getConstCfg(BATTLEFIELDS)?.other.find(([kind]) => kind === eff_type)?.[1];
}
