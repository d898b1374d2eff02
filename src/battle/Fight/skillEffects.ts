import { showSkill } from '@/battle/SkillEffects/showSkill';
import { SKILL_EFFECTS } from '@/battle/SkillEffects/skillEffects';
import { EBonesActorDir, EEffectBindType } from '@/core/enums/EntityConst';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { Config } from '@/tables/Config';
import { battleEffect } from './battleEffect';
import { EntityMgr } from './EntityMgr';
import type { FightField } from './FightField';
import type { FightRole } from './FightRole';

type Name = keyof typeof SKILL_EFFECTS;

/** Plays an effect once, on a unit or on the scene, as its row says. What isn't loaded stays away. */
export function playEffect(id: number, actor: FightRole, targets: readonly FightRole[] = []): void {
  const row = Config.texiao_004[id];
  const url = `SkillEffect/${row?.ani_id}`;
  const skeletonData = MainManager.gInst().spineManager.getSkeletonData(url);
  const { field } = EntityMgr.gInst();
  if (!row || !skeletonData || !actor.isExistBody() || !field) return;
  if (Object.hasOwn(SKILL_EFFECTS, row.ani_id)) {
    playFromTo(row.ani_id as Name, field, actor, targets);
    return;
  }
  const isUp = row.floor_type > 0;
  const isOnUnit = row.bind_type === EEffectBindType.hero;
  const effect = battleEffect(id, isOnUnit ? 1 : directionOf(actor));
  if (isOnUnit) actor.addEffect(effect, isUp);
  else field.addSceneEffect(effect, isUp);
  effect.setSkeleData({ skeletonData, url, isLoop: false });
}

/** Effects on the scene are made for those who stand on the left. */
export function directionOf({ isSelf }: FightRole): number {
  return isSelf ? EBonesActorDir.right : EBonesActorDir.left;
}

/** What hits a single enemy is played for one after the other. */
function playFromTo(name: Name, field: FightField, actor: FightRole, targets: readonly FightRole[]): void {
  const places = targets.map(({ x, y }) => [x, y] as const);
  const lines = SKILL_EFFECTS[name];
  const isForOne =
    lines.some(([, , , way]) => /[VF]/.test(way)) && !lines.some(([piece]) => piece.endsWith('*'));
  for (const victims of isForOne ? places.map((place) => [place]) : [places]) {
    const scene = {
      caster: [actor.x, actor.y],
      victims,
      ground: field.groundOf(!actor.isSelf),
      isMirrored: !actor.isSelf,
      speed: LoginParams.gInst().globalSpeed,
    } as const;
    showSkill(name, scene, (effect, isAbove) => field.addSceneEffect(effect, isAbove));
  }
}
