/*
 * Takes the players' bets on the first zone, the second zone and the champion, and pays the right
 * ones by mail. A bet is kept per player as a number under its type, 0 meaning none, and what can
 * be chosen comes from the current field of the tournament. Paying reads the points and the final,
 * so it has to happen before a new draw clears them and before the bets are forgotten.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { Constant } from './constants';
import { championOf, fieldOf, personOf, powerOf, zonesIn } from './matches.zone';
import { CS_10379, CS_10383, SC_10380, SC_10382, SC_10384 } from './WanJieBaZhu.messages';
import { isAnnounced } from './WanJieBaZhu.zone';

/**
 * The first code also answers an unknown type and a choice that is not in the field.
 */
const [TOO_LATE, ALREADY_MADE] = [10_383, 10_384];
/** The zone with the most points, the second one, and the champion. */
const TYPES = [1, 2, 3];
const PLAYER = 3;

/**
 * Every type is entered from the start, so a type missing from the map is an invalid one; guess
 * relies on this.
 */
export const guessesOf = playerState(() => new Map(TYPES.map((type) => [type, 0])));

export default (zone: Zone): void => {
  zone.on(CS_10379, tellChoices);
  zone.on(CS_10383, guess);
};

function tellChoices(player: Player, { type }: Of<typeof CS_10379>): void {
  const field = fieldOf(player.zone);
  // An unknown type reads as 0, the same as no bet.
  const made = guessesOf(player).get(type) ?? 0;
  if (type === PLAYER) {
    const guessPlayerInfo = [...field.values()]
      .flat()
      .map((one) => ({ ...personOf(one), guessNum: backersOf(one) }));
    player.send(SC_10382, { type, guessRoleId: made, guessPlayerInfo });
    return;
  }
  const challengeInfo = [...field].map(([zoneid, players]) => ({
    zoneid,
    playerInfo: players.map(personOf),
    totalStrength: players.reduce((sum, one) => sum + powerOf(one), 0),
  }));
  player.send(SC_10380, { type, guessZoneId: made, challengeInfo });
}

/** Others guess, too: rather the strong ones. */
function backersOf(candidate: Player): number {
  const own = candidate.zone.players.filter((one) => guessesOf(one).get(PLAYER) === candidate.id).length;
  // A power of 70,000 with two real bets gives 100 + 2 = 102.
  return Math.round(powerOf(candidate) / 700) + own;
}

/** Each guess is made once, before the first match. */
function guess(player: Player, { type, guessId }: Of<typeof CS_10383>): void {
  const { zone } = player;
  const field = fieldOf(zone);
  const candidate = [...field.values()].flat().find(({ id }) => id === guessId);
  // The id means a player for the champion's type and a zone for the other two.
  const isChoice = type === PLAYER ? candidate !== undefined : field.has(guessId);
  // Checked before the time, so a player who has bet hears that even after the matches have begun.
  if (guessesOf(player).get(type)) {
    player.refuse(ALREADY_MADE);
    return;
  }
  if (!isAnnounced(zone) || !guessesOf(player).has(type) || !isChoice) {
    player.refuse(TOO_LATE);
    return;
  }
  guessesOf(player).set(type, guessId);
  // Counted after the bet is stored, so the number can already include it.
  player.send(SC_10384, { type, guessId, num: candidate ? backersOf(candidate) : 0 });
}

export function forgetGuesses(zone: Zone): void {
  for (const player of zone.players) for (const type of TYPES) guessesOf(player).set(type, 0);
}

export function payGuesses(zone: Zone): void {
  // Both are undefined while nobody has points.
  const [first, second] = zonesIn(zone).map(([id]) => id);
  // Ordered like TYPES, so that type - 1 finds the answer.
  const answers = [first, second, championOf(zone)?.id];
  for (const player of zone.players.filter((one) => !isMadeUp(one))) {
    for (const type of TYPES) {
      const made = guessesOf(player).get(type);
      const letter = { title: '霸主竞猜奖励', content: '你在万界霸主中竞猜正确，特此嘉奖。' };
      // Testing made first keeps a missing bet from matching a missing answer. Each right bet
      // sends its own letter, so three right ones bring the prize three times.
      if (made && made === answers[type - 1]) sendMail(player, letter, goodsIn(Constant.Prize));
    }
  }
}
