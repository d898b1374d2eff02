/*
 * Takes bets on the open match, reports them with the support of both sides, and pays them out.
 * Everything goes through purseOf, whose bets are keyed by the match object itself, so a match has
 * to remain the same object from bet to payout. Stakes leave the purse at once in bet(), payBets
 * adds what they are worth after the decision, and payTiers counts the wins at the end. forgetBets
 * empties that record and therefore has to come after payTiers.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { goodsIn, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Constant } from './constants';
import { CS_31115, SC_31110, SC_31114, SC_31116 } from './FengShenBang.messages';
import { timeOf } from './FengShenBang.zone';
import { BET_TIERS, MatchResult, OwnMatches, Stage } from './FengShenBangConst';
import { type Match, openMatch, structOf } from './matches.zone';

/** Rows of the table of status texts. */
const [CLOSED, ONE_SIDE] = [31_115, 31_116];
const FIRST_COINS = 1000;
/** What all others have bet on a match. */
const CROWD = 20_000;

/** The coins of a player, what his last guess of the podium has earned, and his bets by match and side. */
export const purseOf = playerState(() => ({
  coins: FIRST_COINS,
  earned: 0,
  bets: new Map<Match, [one: number, two: number]>(),
}));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31113, tellOpenMatch);
  zone.on(CS_31115, bet);
};

function bet(player: Player, { guess, guessPoint: stake }: Of<typeof CS_31115>): void {
  const { zone } = player;
  const match = openMatch(zone);
  const purse = purseOf(player);
  // With a unit of 10, a stake of 30 passes and 25 fails, as do zero, negative stakes and more
  // than the purse holds.
  const isWhole = stake > 0 && stake % numberIn(Constant.BetUnit) === 0 && stake <= purse.coins;
  const isSide = guess === MatchResult.One || guess === MatchResult.Two;
  if (!match || timeOf(zone).stage !== Stage.Betting || !isWhole || !isSide) {
    player.refuse(CLOSED);
    return;
  }
  const stakes = purse.bets.get(match) ?? [0, 0];
  // guess counts sides from 1, stakes from 0. Coins on the other side block the bet; further ones
  // on the same side add up.
  if (stakes.some((one, side) => one && side !== guess - 1)) {
    player.refuse(ONE_SIDE);
    return;
  }
  stakes[guess - 1] = (stakes[guess - 1] ?? 0) + stake;
  purse.bets.set(match, stakes);
  purse.coins -= stake;
  player.send(SC_31116, { battleData: openStruct(zone, match), guessPoint: purse.coins });
}

/** As it stands now, with what the crowd thinks of both sides. */
function openStruct(zone: Zone, match: Match) {
  const { stage, type, leftTime } = timeOf(zone);
  const [one, two] = match.sides.map(({ role }, side) => {
    // Own bets join a crowd split by strength. Equal sides get 10000 each; 2000 bet on the first
    // make it 12000 of 22000, a support of 55.
    const own = zone.players.reduce((sum, player) => sum + (purseOf(player).bets.get(match)?.[side] ?? 0), 0);
    const strength = match.sides.reduce((sum, other) => sum + other.role.totalStrendth, 0);
    return own + (CROWD * role.totalStrendth) / strength;
  }) as [number, number];
  return {
    ...structOf(match),
    support: Math.round((100 * one) / (one + two)),
    stageTime: { stage, type, leftTime },
  };
}

export function tellOpenMatch(player: Player): void {
  const match = openMatch(player.zone);
  if (match) player.send(SC_31114, { battleData: openStruct(player.zone, match) });
}

/** What a bet is worth: as long as nothing is decided its stake. */
function worthOf(match: Match, stakes: readonly number[]): number {
  if (match.result === MatchResult.Open) return stakes.reduce((sum, stake) => sum + stake, 0);
  // With a unit of 10 and a prize of 15, a stake of 30 on the winner is worth 45; one on the loser
  // is worth 0.
  return ((stakes[match.result - 1] ?? 0) / numberIn(Constant.BetUnit)) * numberIn(Constant.BetPrize);
}

export function tellBets(player: Player): void {
  const battleData = [...purseOf(player).bets].map(([match, stakes]) => {
    return { ...structOf(match), guessPoint: worthOf(match, stakes) };
  });
  player.send(SC_31110, { type: OwnMatches.Bets, battleData });
}

export function payBets(zone: Zone): void {
  // The result must be set while openMatch still yields this match, since an undecided one would
  // pay back the stakes.
  const match = openMatch(zone);
  if (!match) return;
  for (const player of zone.players) {
    const purse = purseOf(player);
    purse.coins += worthOf(match, purse.bets.get(match) ?? []);
  }
}

/** Once the tournament is over, what so many bets that were won bring. */
export function payTiers(zone: Zone): void {
  for (const player of zone.players.filter((one) => !isMadeUp(one))) {
    const won = [...purseOf(player).bets].filter(([match, stakes]) => worthOf(match, stakes) > 0).length;
    // Tiers add up: whoever reaches the third also gets the goods of the lower ones.
    const goods = BET_TIERS.filter((tier) => won > 0 && won >= numberIn(tier)).flatMap(goodsIn);
    const letter = { title: '封神榜竞猜奖励', content: `你在封神榜中竞猜正确${won}次，特此嘉奖。` };
    if (goods.length) sendMail(player, letter, goods);
  }
}

/** Those of the former tournament. */
export function forgetBets(zone: Zone): void {
  for (const player of zone.players) purseOf(player).bets.clear();
}
