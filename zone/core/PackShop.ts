import type { GoodsList } from '@/tables/GoodsList';
import type { Player } from '../Player';
import { dailyState, weeklyState } from '../states';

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

  constructor(private readonly packs: () => readonly P[]) {}

  boughtOf(player: Player, pack: Pack): number {
    return this.#counts(player, pack).get(pack.id) ?? 0;
  }

  /** What the player gets for goods, or for nothing. */
  sell(player: Player, id: number): P | undefined {
    const pack = this.packs().find((one) => one.id === id);
    if (!pack || pack.czsp || this.boughtOf(player, pack) >= pack.xgcs) return undefined;
    return player.charge(pack.cost) ? this.#count(player, pack) : undefined;
  }

  /** What the player has paid for with money. */
  deliver(player: Player, chargeId: number): P | undefined {
    const pack = this.packs().find(({ czsp }) => czsp === chargeId);
    return pack && this.#count(player, pack);
  }

  #counts(player: Player, { czlx }: Pack): Map<number, number> {
    return czlx === DAILY ? this.#today(player) : this.#thisWeek(player);
  }

  #count(player: Player, pack: P): P {
    this.#counts(player, pack).set(pack.id, this.boughtOf(player, pack) + 1);
    return pack;
  }
}
