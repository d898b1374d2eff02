import { contestantsOf, crossCard, isMadeUp } from '@zone/arenas/contestants';
import { Standings } from '@zone/arenas/Standings';
import { type Place, pageOf, placeOf, rank } from '@zone/kit/ladder';
import { matchesFor } from '@zone/kit/matchesFor';
import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_31763, SC_31764 } from './DianFengDuiJue.messages';
import { FIRST_SCORE, TIER, TIERS } from './tiers';

/** So many stars a tier takes before the next one; the last has no end. */
const STARS = 3;
const LEADERS = 3;
/** Opponents come from so many players whose places are the nearest. */
const NEAREST = 8;

/** What a player has reached in the season. */
export interface Standing {
  score: number;
  best: number;
  challenges: number;
}

export default (zone: Zone): void => {
  zone.on(CS_31763, tellPage);
};

const newcomer = (): Standing => ({ score: FIRST_SCORE, best: 0, challenges: 0 });

/** Only those have played who are made up, without the guards: five in each tier, from the highest one on. */
function begin(zone: Zone): Map<Player, Standing> {
  const people = contestantsOf(zone).filter(({ zoneId }) => zoneId);
  const places = people.map((player, index): [Player, Standing] => {
    const tier = Math.max(1, TIERS.length - Math.floor(index / 5));
    return [player, { ...newcomer(), challenges: 1, score: tier * TIER + Math.max(0, STARS - (index % 5)) }];
  });
  return new Map(places);
}

export const standings = new Standings(begin, newcomer);
export const standingOf = (player: Player) => standings.of(player);

/** Whoever has played. */
export function placesIn(zone: Zone): Place[] {
  const all = standings.in(zone);
  return rank([...all.keys()], (player) => (all.get(player)?.challenges ? standingOf(player).score : 0));
}

/** 0 before the first match. */
export function rankOf(player: Player): number {
  return placeOf(placesIn(player.zone), player)?.rank ?? 0;
}

export function entryOf(player: Player) {
  return { rank: rankOf(player), score: standingOf(player).score, base: crossCard(player) };
}

export function leadersOf(zone: Zone) {
  const leaders = placesIn(zone).slice(0, LEADERS);
  return leaders.map(({ player }) => entryOf(player));
}

/** Somebody of about the same tier and power, another one each time. */
export function rivalOf(player: Player): Player | undefined {
  const places = placesIn(player.zone).map((place) => place.player);
  const own = places.indexOf(player);
  const place = own < 0 ? places.length : own;
  const distance = (rival: Player) => Math.abs(places.indexOf(rival) - place);
  const nearest = places
    .filter((rival) => rival !== player && isMadeUp(rival))
    .sort((a, b) => distance(a) - distance(b));
  const rivals = matchesFor(player, nearest, NEAREST);
  return rivals[standingOf(player).challenges % rivals.length];
}

/** A victory brings a star, and the next tier once there are enough; a defeat takes one. */
export function scoreAfter(score: number, isWon: boolean): number {
  const [tier, stars] = [Math.floor(score / TIER), score % TIER];
  if (isWon) return stars < STARS || tier === TIERS.length ? score + 1 : (tier + 1) * TIER;
  if (stars) return score - 1;
  return tier > 1 ? (tier - 1) * TIER + STARS - 1 : score;
}

function tellPage(player: Player, { page }: Of<typeof CS_31763>): void {
  player.send(SC_31764, {
    page,
    ranks: pageOf(placesIn(player.zone), page).map((place) => entryOf(place.player)),
    myRank: rankOf(player) ? entryOf(player) : null,
  });
}
