import type { GoodsList } from '@/tables/GoodsList';
import { sell } from '../core/payments';
import type { Player } from '../Player';
import { dailyState, weeklyState } from '../states';
import type { Zone } from '../Zone';

interface Pack {
  readonly id: number;
  /** 1 for a limit a day, else a week. */
  readonly czlx: number;
  readonly xgcs: number;
  /** The product that is paid with money, or 0. */
  readonly czsp: number;
  readonly cost: GoodsList;
}

const DAILY = 1;

/** Counts the packs that players take from a table, each in its day or week. */
export class PackShop<P extends Pack> {
  readonly #today = dailyState(() => new Map<number, number>());
  readonly #thisWeek = weeklyState(() => new Map<number, number>());

  constructor(private readonly packsFor: (player: Player) => readonly P[]) {}

  /** Those for money; `give` hands them over. */
  sellIn(zone: Zone, give: (player: Player, pack: P) => void): void {
    sell(zone, {
      rowsFor: this.packsFor,
      product: 'czsp',
      canBuy: (player, pack) => this.#isLeft(player, pack),
      give: (player, pack) => give(player, this.#count(player, pack)),
    });
  }

  boughtOf(player: Player, pack: Pack): number {
    return this.#counts(player, pack).get(pack.id) ?? 0;
  }

  /** What the player gets for goods, or for nothing. */
  sell(player: Player, id: number): P | undefined {
    const pack = this.packsFor(player).find((one) => one.id === id);
    if (!pack || pack.czsp || !this.#isLeft(player, pack)) return undefined;
    return player.charge(pack.cost) ? this.#count(player, pack) : undefined;
  }

  #isLeft(player: Player, pack: P): boolean {
    return this.boughtOf(player, pack) < pack.xgcs;
  }

  #counts(player: Player, { czlx }: Pack): Map<number, number> {
    return czlx === DAILY ? this.#today(player) : this.#thisWeek(player);
  }

  #count(player: Player, pack: P): P {
    this.#counts(player, pack).set(pack.id, this.boughtOf(player, pack) + 1);
    return pack;
  }
}
