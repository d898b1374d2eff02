/*
 * Keeps the players' currencies and turns experience into levels. A change is stored and told to
 * the client as new balances; if it touches experience, full levels are then worked off and their
 * rewards granted.
 */
import { EXPERIENCE } from '@/tables/GoodsList';
import type { Goods, Keeper } from './goods';
import type { Player } from './Player';
import { playerState } from './states';
import { table } from './tables';

const START: readonly [currency: number, amount: number][] = [
  [4, 5_000],
  [5, 200_000],
  [34, 2_000],
  // What single shops take.
  ...[6, 7, 11, 12, 17, 18, 19, 21, 22, 24, 25].map((id): [number, number] => [id, 600]),
];

/** The player's currencies by id. */
export const purseOf = playerState(() => new Map(START));

export const purse: Keeper = {
  count: (player, id) => purseOf(player).get(id) ?? 0,
  change(player, amounts) {
    // Balances, not differences; a currency the player lacks counts from 0.
    const changed = [...amounts].map(([id, by]) => [id, purse.count(player, id) + by] as const);
    for (const [id, amount] of changed) purseOf(player).set(id, amount);
    player.tellAttributes(Object.fromEntries(changed));
    if (amounts.has(EXPERIENCE)) levelUp(player);
  },
};

/** Full levels become the next ones, which bring something with them. */
function levelUp(player: Player): void {
  const levels = table('jiaose_101');
  const needed = () => levels[player.role.level]?.exp ?? Infinity;
  const gains: Goods[] = [];
  let experience = purse.count(player, EXPERIENCE);
  // The level rises only after the body, so the cost is that of the level being left. If levels 1
  // and 2 need 100 and 120, 250 experience ends at level 3 with 30 left. The last level in the
  // table stops the loop.
  for (; experience >= needed() && levels[player.role.level + 1]; player.role.level++) {
    experience -= needed();
    gains.push(...(levels[player.role.level + 1]?.jl ?? []));
  }
  if (!gains.length) return;
  purseOf(player).set(EXPERIENCE, experience);
  player.tellAttributes({ lv: player.role.level, [EXPERIENCE]: experience });
  // Granted once the reduced experience is stored, so rewards that reach the purse build on it.
  player.grant(gains);
}
