import { award } from '@/player/Bag/Bag.zone';
import { JADE } from '@/tables/GoodsList';
import { type Goods, times } from '../goods';
import type { Player } from '../Player';
import { dailyState } from '../states';

interface Terms {
  readonly ticket: () => readonly Goods[];
  /** In jade. */
  readonly price: () => number;
  /** How many a player can buy a day. */
  readonly forSale: (player: Player) => number;
  /** How many fights a day cost nothing. */
  readonly free?: () => number;
}

/** The tickets of a mode: some free fights a day, and then one ticket each. */
export class Tickets {
  readonly #today = dailyState(() => ({ used: 0, bought: 0 }));

  constructor(private readonly terms: Terms) {}

  freeOf(player: Player): number {
    return (this.terms.free?.() ?? 0) - this.#today(player).used;
  }

  boughtBy(player: Player): number {
    return this.#today(player).bought;
  }

  /** What so many fights take. */
  for(fights: number): Goods[] {
    return times(this.terms.ticket(), fights);
  }

  /** Takes what a fight costs, or refuses. */
  payFight(player: Player): boolean {
    if (!this.freeOf(player)) return player.charge(this.for(1));
    this.#today(player).used++;
    return true;
  }

  buy(player: Player, count: number): boolean {
    const state = this.#today(player);
    const { price, forSale } = this.terms;
    if (count < 1 || state.bought + count > forSale(player)) return false;
    if (!player.charge([[JADE, 0, count * price()]])) return false;
    state.bought += count;
    award(player, this.for(count), false);
    return true;
  }
}
