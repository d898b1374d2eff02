import { findInstance } from '@/layer/classes';

interface FightState {
  getFightType(): number;
}

/** The game type of the battle that runs now; 0 without one. */
export function fightType(): number {
  return findInstance<FightState>('FightCtrl')?.getFightType() ?? 0;
}
