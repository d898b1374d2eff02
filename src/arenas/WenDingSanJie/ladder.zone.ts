import { contestantsOf } from '@zone/arenas/contestants';
import { Standings } from '@zone/arenas/Standings';
import { type Place, placeOf, rank } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_23008 } from './WenDingSanJie.messages';

const FIRST_SCORE = 1_000;
/** Between two neighbours who are made up. */
const STEP = 20;
const SHOWN = 50;

/** What a player has done in the season. */
interface Standing {
  /** 0 before he has signed up. */
  tier: number;
  score: number;
  fights: number;
  victories: number;
}

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_23007, (player) => player.send(SC_23008, ladderFor(player)));
};

const newcomer = (): Standing => ({
  tier: 0,
  score: FIRST_SCORE,
  fights: 0,
  victories: 0,
});

/** Only those have fought who are made up, without the guards: the strongest third in the highest tier. */
function begin(zone: Zone): Map<Player, Standing> {
  const people = contestantsOf(zone).filter(({ zoneId }) => zoneId);
  const tiers = Object.keys(table('wdbm_254')).length;
  const perTier = Math.ceil(people.length / tiers);
  return new Map(
    people.map((player, index) => {
      const score = FIRST_SCORE + STEP * (perTier - 1 - (index % perTier));
      const tier = tiers - Math.floor(index / perTier);
      return [player, { ...newcomer(), tier, score, fights: 20, victories: 12 - (index % 5) }];
    }),
  );
}

export const standings = new Standings(begin, newcomer);
export const standingOf = (player: Player) => standings.of(player);

/** Whoever has fought in a tier. */
export function placesIn(zone: Zone, tier: number): Place[] {
  const fighters = [...standings.in(zone)].filter(
    ([, standing]) => standing.tier === tier && standing.fights,
  );
  return rank(
    fighters.map(([player]) => player),
    (player) => standingOf(player).score,
  );
}

/** 0 before the first match. */
export function rankOf(player: Player): number {
  return placeOf(placesIn(player.zone, standingOf(player).tier), player)?.rank ?? 0;
}

export function entryOf(player: Player) {
  return { rank: rankOf(player), score: standingOf(player).score, player: player.card };
}

/** The best of the player's tier, and his own place. */
export function ladderFor(player: Player) {
  const { tier, score } = standingOf(player);
  const best = placesIn(player.zone, tier).slice(0, SHOWN);
  return { ranks: best.map((place) => entryOf(place.player)), rank: rankOf(player), score };
}
