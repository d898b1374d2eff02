import { isMadeUp } from '../arenas/contestants';
import { train } from '../core/madeUpPets';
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
  for (const rival of matches.filter(isMadeUp)) grow(rival, own * talentOf(rival));
  const others = candidates.filter((rival) => !matches.includes(rival));
  return [...matches, ...others].slice(0, count).sort((a, b) => powerIn(a) - powerIn(b));
}

const powerIn = ({ role }: Player) => role.totalStrendth;

function talentOf({ id }: Player): number {
  return WEAKEST + ((STRONGEST - WEAKEST) * (id % TALENTS)) / (TALENTS - 1);
}

/** As far as he doesn't get stronger than that. */
function grow(rival: Player, power: number): void {
  const { role } = rival;
  while (role.totalStrendth < power) train(rival, role.level + 1);
  while (role.totalStrendth > power && role.level > 1) train(rival, role.level - 1);
}
