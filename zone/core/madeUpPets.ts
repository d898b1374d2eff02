import { madeUpTeam } from '@/battle/BuZhen/madeUpTeam';
import { usualPower } from '@/battle/BuZhen/usualAttributes';
import type { PositionStruct } from '@/protocol/structs';
import type { Player } from '../Player';

/** Until this level the pets of somebody made up are as far as he is; later they are ahead of him, more and more. */
const LAST_EVEN_LEVEL = 25;
const LEVELS_THAT_DOUBLE = 30;

/** The pets of somebody made up; in some modes he has several teams. */
export function madeUpPets({ id, role: { level } }: Player, team = 0): PositionStruct[] {
  const lead = 1 + Math.max(0, level - LAST_EVEN_LEVEL) / LEVELS_THAT_DOUBLE;
  return madeUpTeam(id + team, Math.round(level * lead));
}

/** Leads somebody made up to a level: his pets come along, and his power is theirs. */
export function train(player: Player, level: number): void {
  player.role.level = level;
  player.role.totalStrendth = usualPower(madeUpPets(player));
}

/** What somebody made up does to a beast that outlives him, as anybody of his power would. */
export function madeUpDamage({ id, role }: Player): number {
  return role.totalStrendth * (6 + (id % 5));
}
