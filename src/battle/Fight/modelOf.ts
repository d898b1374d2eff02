import { Config } from '@/tables/Config';
import { getCommonModelId } from '@/ui/widgets/common/settings';
import type { FormStrut } from './Fight.messages';
import { MAX_ACTOR_COUNT } from './FightConst';

/** The figure of a side's artefacts has the last seat. */
export function isArtefact({ site }: FormStrut): boolean {
  return site === MAX_ACTOR_COUNT;
}

/** What a unit looks like; 0 when the tables don't know it. */
export function modelOf(unit: FormStrut): number {
  if (isArtefact(unit)) return unit.battleType;
  if (unit.skinId) return getCommonModelId(unit.skinId, unit.skinStarLevel);
  return Config.yishou_209[unit.gid]?.model ?? 0;
}
