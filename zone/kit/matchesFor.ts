import { ownTeam } from '@/battle/Fight/Fight.zone';
import { powerOf } from '@/pets/YiShou/growth';
import { isMadeUp } from '../arenas/contestants';
import type { Player } from '../Player';

/** What rivals have of the player's power, at least and at most. */
const [WEAKEST, STRONGEST] = [0.8, 1.3];
/** Some are always weaker than the player, some always stronger. */
const TALENTS = 31;

/**
 * So many rivals for a player, the weakest first. Candidates come in the order in which they are wanted, but whoever
 * is much stronger comes last. The others grow with the player if they are made up, so that he never outgrows them.
 */
export function matchesFor(player: Player, candidates: readonly Player[], count: number): Player[] {
  const own = powerIn(player);
  const isMatch = (rival: Player) => powerIn(rival) <= own * STRONGEST;
  const matches = candidates.filter(isMatch).slice(0, count);
  for (const rival of matches.filter(isMadeUp)) grow(rival, Math.floor(own * talentOf(rival)));
  const others = candidates.filter((rival) => !matches.includes(rival));
  return [...matches, ...others].slice(0, count).sort((a, b) => powerIn(a) - powerIn(b));
}

const powerIn = ({ role }: Player) => role.totalStrendth;

function talentOf({ id }: Player): number {
  return WEAKEST + ((STRONGEST - WEAKEST) * (id % TALENTS)) / (TALENTS - 1);
}

/** His level follows: his pets are as strong as he is said to be. */
function grow(rival: Player, power: number): void {
  const { role } = rival;
  if (role.totalStrendth === power) return;
  role.totalStrendth = power;
  role.level = 1;
  while (petPowerOf(rival) < power) role.level++;
}

function petPowerOf(rival: Player): number {
  const powers = ownTeam(rival).warriors.map(({ life, attack, defence }) =>
    powerOf([life, attack, defence, defence]),
  );
  return powers.reduce((sum, power) => sum + power, 0);
}
