import { findInstance } from '@/layer/classes';

/** The game type of the battle that runs now; 0 without one. */
export function fightType(): number {
  return findInstance('FightCtrl')?.getFightType() ?? 0;
}
