/*
 * Keeps each player's activated units and the pets that hold an ability, and answers the requests
 * to raise a unit or give an ability away. Every change is stored first and then told back as the
 * whole ability, built by told. The attributes of the units' stars count towards the player's
 * strength.
 */
import { type Goods, ITEM } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { petsOf, tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SCROLL } from './abilities';
import { CS_31901, CS_31905, SC_31900, SC_31902, SC_31906, type TheurgyStruct } from './ShenTong.messages';

interface Ability {
  /** The stars of the activated units. */
  readonly units: Map<number, number>;
  /**
   * In the order of their places, without gaps. The array is replaced when a pet leaves.
   */
  pets: number[];
}

/** A row of the table of status texts. */
const NOT_ACTIVE = 31_901;

const abilities = playerState(() => new Map<number, Ability>());

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    // Abilities without an entry are left out; the controller fills them in with star 0.
    player.send(SC_31900, { theurgys: [...abilities(player).keys()].map((id) => told(player, id)) });
  });
  zone.on(CS_31901, raiseUnit);
  zone.on(CS_31905, giveToPet);
  strengthen(zone, UIConstEnum.shenTong, (player) =>
    [...abilities(player).values()].flatMap(({ units }) =>
      [...units].map(([unit, star]) => starsOf(unit)[star]?.attr ?? []),
    ),
  );
};

/**
 * Creates and stores an empty entry on first use, so callers can change what they get.
 */
function abilityOf(player: Player, id: number): Ability {
  const known = abilities(player).get(id) ?? { units: new Map(), pets: [] };
  abilities(player).set(id, known);
  return known;
}

/** The skill is as good as the weakest unit. */
function told(player: Player, id: number): TheurgyStruct {
  const { units, pets } = abilityOf(player, id);
  // A missing unit counts as 0 and holds the skill at 0. Stars of 3, 2, 2 and 1 make a skill of 1.
  const stars = rowIn(table('st_265'), id).group.map((unit) => units.get(unit) ?? 0);
  const tUnits = [...units].map(([unitId, star]) => ({ unitId, star }));
  return { id, star: Math.min(...stars), tUnits, generalIds: pets };
}

/** The rows of a unit, from no star on. */
function starsOf(unit: number): Row<'stsx_265'>[] {
  return allRows('stsx_265').filter(({ item }) => item === unit);
}

function raiseUnit(player: Player, { id, unitId, cost }: Of<typeof CS_31901>): void {
  // Checked before abilityOf, which would otherwise create an entry for an unknown id.
  if (!table('st_265')[id]?.group.includes(unitId)) return;
  const { units } = abilityOf(player, id);
  const star = units.get(unitId) ?? 0;
  const rows = starsOf(unitId);
  const row = rows[star];
  // The row of the present star holds the price, but the last star has no row after it to rise to.
  if (!row || !rows[star + 1]) return;
  const scrolls = cost.map(({ configId, num }): Goods => [ITEM, configId, num]);
  // The fragments are checked before the charge, so a wrong choice costs nothing.
  if (!pays(scrolls, row.cost2[0]) || !player.charge([...row.cost1, ...scrolls])) return;
  units.set(unitId, star + 1);
  tellStrength(player);
  player.send(SC_31902, { theurgy: told(player, id) });
}

/** Whether these are as many fragments of the right quality as a star needs. */
function pays(scrolls: readonly Goods[], [quality, count]: readonly [number, number] = [0, 0]): boolean {
  // Counts must be above 0, or 5 and -1 would pass for 4. Without a fragment price the sum must be
  // 0, so only an empty list will do.
  const areRight = scrolls.every(([, item, num]) => {
    const row = table('daoju_201')[item];
    return num > 0 && row?.leixing2 === SCROLL && row.quality === quality;
  });
  return areRight && scrolls.reduce((sum, [, , num]) => sum + num, 0) === count;
}

/** A pet holds one ability: it leaves the other one. */
function giveToPet(player: Player, { id, index, generalId }: Of<typeof CS_31905>): void {
  const row = table('st_265')[id];
  // Abilities for more than two pets are for all of them and can't be given to one.
  if (!row || index < 1 || index > row.num || row.num > 2 || !petsOf(player).has(generalId)) return;
  if (row.group.some((unit) => !abilityOf(player, id).units.has(unit))) {
    player.refuse(NOT_ACTIVE);
    return;
  }
  for (const [other, ability] of abilities(player)) {
    if (!ability.pets.includes(generalId)) continue;
    ability.pets = ability.pets.filter((pet) => pet !== generalId);
    // The ability being given is told once, at the end.
    if (other !== id) player.send(SC_31906, { theurgy: told(player, other) });
  }
  const { pets } = abilityOf(player, id);
  // A place beyond the end becomes the next free one: with no holder yet, index 2 fills the first
  // place. A taken place passes to the new pet.
  pets[Math.min(index - 1, pets.length)] = generalId;
  player.send(SC_31906, { theurgy: told(player, id) });
}
