import type { Keeper } from './goods';
import { playerState } from './states';

const START: readonly [currency: number, amount: number][] = [
  [4, 5_000],
  [5, 200_000],
];

/** The player's currencies by id. */
export const purseOf = playerState(() => new Map(START));

export const purse: Keeper = {
  count: (player, id) => purseOf(player).get(id) ?? 0,
  change(player, amounts) {
    const changed = [...amounts].map(([id, by]) => [id, purse.count(player, id) + by] as const);
    for (const [id, amount] of changed) purseOf(player).set(id, amount);
    player.tellAttributes(Object.fromEntries(changed));
  },
};
