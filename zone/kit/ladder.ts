import { sendMail } from '@/player/Email/Email.zone';
import { isMadeUp } from '../arenas/contestants';
import { onEnd } from '../core/activities';
import type { Goods } from '../goods';
import type { Player } from '../Player';
import type { Zone } from '../Zone';

export interface Place {
  readonly rank: number;
  readonly player: Player;
}

export interface RankedPlace extends Place {
  readonly value: number;
}

/** What some places of a ladder bring. */
export interface Prize {
  readonly places: readonly [first: number, last: number];
  /** What it takes to stand there: until somebody has it the place stays free. */
  readonly least?: number;
  readonly reward: readonly Goods[];
}

const PAGE = 10;

const prizeOf = (prizes: readonly Prize[], rank: number) =>
  prizes.find(({ places: [first, last] }) => first <= rank && rank <= last);

/** Whoever has a figure, the best first. */
export function rank(
  players: readonly Player[],
  figureOf: (player: Player) => number,
  prizes: readonly Prize[] = [],
): RankedPlace[] {
  let last = 0;
  return players
    .map((player) => ({ player, value: figureOf(player) }))
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value)
    .map(({ player, value }) => {
      do last++;
      while (value < (prizeOf(prizes, last)?.least ?? 0));
      return { rank: last, value, player };
    });
}

/** The same for players whose order is known. */
export function placesOf(players: readonly Player[]): Place[] {
  return players.map((player, index) => ({ rank: index + 1, player }));
}

export function placeOf<P extends Place>(ladder: readonly P[], player: Player): P | undefined {
  return ladder.find((place) => place.player === player);
}

/** A place as most ladders show it. */
export function entryOf({ rank, value, player }: RankedPlace) {
  return { rank, value, playerInfo: player.card };
}

/** What stands on a page of a ladder, pages being counted from 1 on. */
export function pageOf<P extends Pick<Place, 'rank'>>(
  ladder: readonly P[],
  page: number,
  length = PAGE,
): P[] {
  return ladder.filter(({ rank }) => Math.ceil(rank / length) === page);
}

/** Sends by mail what the places on a ladder bring; nobody writes to who is made up. */
export function payPlaces(
  places: readonly Place[],
  prizes: readonly Prize[],
  { title, ladder }: { readonly title: string; readonly ladder: string },
): void {
  for (const { player, rank } of places) {
    const prize = prizeOf(prizes, rank);
    const content = `你在${ladder}位列第${rank}名，特此嘉奖。`;
    if (prize && !isMadeUp(player)) sendMail(player, { title, content }, prize.reward);
  }
}

/** The same for the ladder of an activity, as soon as that ends. */
export function payAtEnd(
  zone: Zone,
  cfgId: number,
  ladder: string,
  placesNow: () => readonly Place[],
  prizesNow: () => readonly Prize[],
): void {
  onEnd(zone, cfgId, () => payPlaces(placesNow(), prizesNow(), { title: `${ladder}奖励`, ladder }));
}
