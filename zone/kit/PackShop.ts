import { award } from '@/player/Bag/Bag.zone';
import type { GoodsList } from '@/tables/GoodsList';
import { sell } from '../core/payments';
import type { Player } from '../Player';
import { playerState } from '../states';
import type { Zone } from '../Zone';

/** Something that a player can have so many times. */
export interface Pack {
  readonly id: number;
  readonly limit: number;
  /** The number of the present day, week or whatever else the limit holds for. */
  readonly period: number;
  /** The product that is paid with money, or 0. */
  readonly product: number;
  readonly cost?: GoodsList;
  readonly reward: GoodsList;
  /** On a ladder the pack that has to be had before. */
  readonly after?: number;
}

interface Row {
  readonly id: number;
  /** 1 for a limit a day, else a week. */
  readonly czlx: number;
  readonly xgcs: number;
  readonly czsp: number;
  readonly cost: GoodsList;
  readonly reward: GoodsList;
}

const DAILY = 1;

/** The packs of a draw, as its table lists them. */
export function packsOf({ zone: { calendar } }: Player, rows: readonly Row[]): Pack[] {
  return rows.map(({ id, czlx, xgcs, czsp, cost, reward }) => {
    const period = czlx === DAILY ? calendar.openDays : calendar.week;
    return { id, limit: xgcs, period, product: czsp, cost, reward };
  });
}

/** Sells packs for money or goods, and counts them. */
export class PackShop {
  readonly #counts = playerState(() => new Map<string, number>());

  /** `tell` says what the player has bought. */
  constructor(
    private readonly offeredTo: (player: Player) => readonly Pack[],
    private readonly tell: (player: Player, pack: Pack) => void,
  ) {}

  /** For those that cost money. */
  serve(zone: Zone): void {
    sell(zone, {
      rowsFor: this.offeredTo,
      product: 'product',
      canBuy: (player, pack) => this.#isLeft(player, pack),
      give: (player, pack) => this.#give(player, pack),
    });
  }

  /** For those that cost goods or nothing; says whether the player has got one. */
  take(player: Player, id: number): boolean {
    const pack = this.offeredTo(player).find((one) => one.id === id);
    const canTake = pack && !pack.product && this.#isLeft(player, pack) && player.charge(pack.cost ?? []);
    if (canTake) this.#give(player, pack);
    return !!canTake;
  }

  /** How often the player has had each pack that is offered, by its id. */
  countsOf(player: Player): [id: number, count: number][] {
    return this.offeredTo(player).map((pack) => [pack.id, this.countOf(player, pack)]);
  }

  /** The ids of what the player has had, each as often as its limit allows. */
  takenBy(player: Player): number[] {
    return this.offeredTo(player).flatMap((pack) =>
      Array<number>(Math.min(pack.limit, this.countOf(player, pack))).fill(pack.id),
    );
  }

  countOf(player: Player, pack: Pack): number {
    return this.#counts(player).get(keyOf(pack)) ?? 0;
  }

  #isLeft(player: Player, pack: Pack): boolean {
    const before = this.offeredTo(player).find(({ id }) => id === pack.after);
    return this.countOf(player, pack) < pack.limit && (!before || this.countOf(player, before) > 0);
  }

  #give(player: Player, pack: Pack): void {
    this.#counts(player).set(keyOf(pack), this.countOf(player, pack) + 1);
    award(player, pack.reward);
    this.tell(player, pack);
  }
}

const keyOf = ({ id, period }: Pack) => `${id} ${period}`;
