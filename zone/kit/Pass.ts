import { award } from '@/player/Bag/Bag.zone';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { sell } from '../core/payments';
import type { Player } from '../Player';
import { Refusal } from '../Refusal';
import { type StateMaker, watch } from '../states';
import type { Zone } from '../Zone';
import { mailRest } from './mailRest';

type Offer = Pick<Row<'zl_010'>, 'id' | 'qs' | 'cz'>;

interface Step {
  /** How many points it takes. */
  readonly at: number;
  readonly free: GoodsList;
  /** What the paid tracks bring, by the offers that open them. */
  readonly paid: Readonly<Record<number, GoodsList>>;
}

/** What one track brings at one step. */
interface Gift {
  readonly at: number;
  readonly track: number;
  readonly goods: GoodsList;
}

interface Terms {
  /** What the mail calls it that brings the rest. */
  readonly name: string;
  /** What begins it anew: `monthlyState`, `activityState(id)`, …; with `playerState` it never ends. */
  readonly state: StateMaker;
  /** How far the player has come. */
  readonly pointsOf: (player: Player) => number;
  /** What the player has earned of them and not claimed when it ends. */
  readonly lastPointsOf?: (player: Player) => number;
  /** What is for sale now, and all that the pass brings. */
  readonly offersFor: (player: Player) => readonly Offer[];
  readonly stepsFor: (player: Player) => readonly Step[];
  /** The tracks that an offer opens, if there are others than its own. */
  readonly tracksOf?: (offer: Offer) => readonly number[];
}

interface Standing {
  readonly gifts: readonly Gift[];
  points: number;
  isOver: boolean;
  /** The claimed steps of each open track. */
  readonly tracks: Map<number, Set<number>>;
}

export const FREE = 0;

const goodsOf = (gifts: readonly Gift[]) => gifts.flatMap(({ goods }) => goods);

/** A pass with a free track and paid ones. When it ends, what was reached and not claimed comes by mail. */
export class Pass {
  readonly #latest: (player: Player) => Standing;

  constructor(private readonly terms: Terms) {
    const look = (player: Player) => this.#standing(player);
    const begin = (player: Player): Standing => {
      watch(player, look);
      const gifts = terms.stepsFor(player).flatMap(giftsAt);
      return { gifts, points: 0, isOver: false, tracks: new Map([[FREE, new Set()]]) };
    };
    this.#latest = terms.state(begin, (player, former) => {
      former.isOver = true;
      former.points += terms.lastPointsOf?.(player) ?? 0;
      this.#mailRest(player, former);
    });
  }

  /** `tell` sends the player what he has to know of the pass. */
  serve(zone: Zone, tell: (player: Player) => void): void {
    sell(zone, {
      rowsFor: (player) => {
        const standing = this.#standing(player);
        return this.terms.offersFor(player).map((offer) => ({ ...offer, standing }));
      },
      product: 'cz',
      canBuy: (player, { id }) => !this.isOpen(player, id),
      give: (player, offer) => {
        this.#open(player, offer.standing, offer);
        tell(player);
      },
    });
  }

  isOpen(player: Player, track: number): boolean {
    return this.#standing(player).tracks.has(track);
  }

  /** The claimed steps of a track. */
  claimedOf(player: Player, track = FREE): number[] {
    return [...(this.#standing(player).tracks.get(track) ?? [])];
  }

  /** The highest claimed step of a track. */
  claimedUpTo(player: Player, track = FREE): number {
    return Math.max(0, ...this.claimedOf(player, track));
  }

  /** Gives all that is due, or what is chosen of it, and says what that was. The player hears when there is nothing. */
  claim(player: Player, isChosen?: (gift: Gift) => boolean): Gift[] {
    const gifts = this.#take(this.#standing(player), isChosen);
    if (!gifts.length) player.refuse(Refusal.NothingReady);
    award(player, goodsOf(gifts));
    return gifts;
  }

  #standing(player: Player): Standing {
    const standing = this.#latest(player);
    if (standing.gifts.length) standing.points = this.terms.pointsOf(player);
    return standing;
  }

  #take({ gifts, points, tracks }: Standing, isChosen = (_: Gift) => true): Gift[] {
    const isDue = ({ at, track }: Gift) => at <= points && tracks.get(track)?.has(at) === false;
    const due = gifts.filter((gift) => isDue(gift) && isChosen(gift));
    for (const { at, track } of due) tracks.get(track)?.add(at);
    return due;
  }

  /** Who pays again gets all of it again, at once. */
  #open(player: Player, standing: Standing, offer: Offer): void {
    const { gifts, tracks, isOver } = standing;
    const opened = this.terms.tracksOf?.(offer) ?? [offer.id];
    if (tracks.has(offer.id)) award(player, goodsOf(gifts.filter(({ track }) => opened.includes(track))));
    for (const track of opened) if (!tracks.has(track)) tracks.set(track, new Set());
    if (isOver) this.#mailRest(player, standing);
  }

  #mailRest(player: Player, standing: Standing): void {
    mailRest(player, this.terms.name, goodsOf(this.#take(standing)));
  }
}

function giftsAt({ at, free, paid }: Step): Gift[] {
  const ofTracks = Object.entries(paid).map(([track, goods]) => ({ at, track: Number(track), goods }));
  return [{ at, track: FREE, goods: free }, ...ofTracks];
}
