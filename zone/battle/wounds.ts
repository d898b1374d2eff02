import type { Team } from './Team';
import type { Unit } from './Unit';

/** What is left of the lives of a player's pets, from 0 to 1, by his ids of them. Who isn't named is whole. */
export type Wounds = Map<number, number>;

/** A team as its former battles have left it: the fallen stay away. */
export function woundedTeam(team: Team, wounds: Wounds): Team {
  const warriors = team.warriors
    .map((warrior) => ({ ...warrior, left: lifeLeft(warrior, wounds) }))
    .filter(({ left }) => left > 0);
  return { ...team, warriors };
}

/** In points. */
export function lifeLeft({ guid = 0, life }: Team['warriors'][number], wounds: Wounds): number {
  return Math.round(life * (wounds.get(guid) ?? 1));
}

export function keepWounds(units: readonly Unit[], wounds: Wounds): void {
  for (const { camp, warrior, health } of units)
    if (camp === 1 && warrior.guid) wounds.set(warrior.guid, health);
}
