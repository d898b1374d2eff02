/*
 * Runs the tournament as one season of stages: a wait until the evening, seven rounds of four
 * steps, and a rest. At each turn `turn` changes the state of the zone, while `tell` sends a
 * player what the new stage means for him. Both get their position from `timeOf`, which derives it
 * from the season's stage index, so no second record of it can drift. The podium is kept for the
 * zone and the ranks for each player; `finish` renews both before it pays.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import { keepSeasons, seasonOf } from '@zone/arenas/Season';
import { payPlaces, placesOf } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { rankOf as arenaRankOf, ladderOf } from '@/arenas/TiandiBang/ladder.zone';
import { DAY, MINUTE } from '@/core/time/duration';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { forgetBets, payBets, payTiers, purseOf, tellOpenMatch } from './bets.zone';
import { SC_31102, SC_31120, SC_31130, SC_31132 } from './FengShenBang.messages';
import { Bracket, FINAL, GUESS_SECONDS, Stage } from './FengShenBangConst';
import { payGuesses, tellGuesses } from './guesses.zone';
import {
  announceMatch,
  beginTournament,
  drawRound,
  fightRound,
  finalRankOf,
  groupOf,
  openMatch,
  placed,
  tellBrackets,
  tellOwnMatches,
} from './matches.zone';
import { offerPacket } from './packets.zone';

const SYSTEM = UIConstEnum.fengshenbang;
const EVENING = 21;

/**
 * A field of 64 needs six rounds to find its winner; the match for the third place, 2, makes
 * seven.
 */
const ROUNDS = [64, 32, 16, 8, 4, 2, FINAL] as const;
/** From the preparation to the fight. */
const STEPS = [MINUTE, 2 * MINUTE, 4 * MINUTE, 3 * MINUTE];
/**
 * 7 rounds of 4 steps make 28: stage 0 is the wait, 1 to 28 are played, 29 is the rest.
 */
const LAST = ROUNDS.length * STEPS.length;
const PODIUM = 4;
/** On other days the city has no room for its icon. */
const SEASON = 28 * DAY;

/** There was a tournament before anybody came. */
const hall = zoneState((zone) => ({ podium: ladderOf(zone).slice(0, PODIUM) }));
/** 0 as long as somebody hasn't been placed. */
const records = playerState(() => ({ rank: 0, best: 0 }));

export default (zone: Zone): void => {
  const waiting = zone.calendar.secondsTo(EVENING);
  const rounds = ROUNDS.flatMap(() => STEPS);
  // The rounds take 70 minutes. The rest is whatever then remains of the 28 days, so wait, rounds
  // and rest add up to `SEASON`.
  const rest = rounds.reduce((left, seconds) => left - seconds, SEASON - waiting);
  keepSeasons(zone, SYSTEM, [waiting, ...rounds, rest], tell, () => turn(zone));
  zone.on(NProtoNum.CS_31101, tellInfo);
  zone.onMorning(tellInfo);
};

/** Where the tournament is. */
export function timeOf(zone: Zone) {
  // `leftTime` is the moment at which the stage ends, not a span.
  const { stage: index, stageEnd: leftTime } = seasonOf(zone, SYSTEM);
  if (index === 0 || index > LAST) {
    const stage = isDayOfTournament(zone) ? Stage.Waiting : Stage.Off;
    return { stage, round: 0, type: Bracket.LastEight, leftTime };
  }
  // The steps follow the order of the enum, starting at 1. Stage 7 gives 6 % 4 + 1 = 3, the
  // betting, and below 6 / 4 rounds down to 1, the round of 32.
  const stage: Stage = ((index - 1) % STEPS.length) + 1;
  const round = ROUNDS[Math.floor((index - 1) / STEPS.length)] ?? 0;
  return { stage, round, type: round > Bracket.LastEight ? Bracket.Groups : Bracket.LastEight, leftTime };
}

/** From the morning on, when the podium can be guessed, until the next one. */
function isDayOfTournament(zone: Zone): boolean {
  const start = seasonOf(zone, SYSTEM).endOf(0);
  // The second morning matters during the rest, when `start` still belongs to the tournament that
  // is over.
  const mornings = [start, start + SEASON].map((time) => time - GUESS_SECONDS);
  return mornings.some((morning) => morning <= zone.time && zone.time < morning + DAY);
}

export const isRunning = (zone: Zone) => timeOf(zone).stage > Stage.Waiting;

function turn(zone: Zone): void {
  const { stage, round } = timeOf(zone);
  if (stage === Stage.Preparing) {
    if (round !== ROUNDS[0]) drawRound(zone, round);
    else {
      // Only the first round starts afresh; later ones are drawn within the same tournament.
      beginTournament(zone);
      forgetBets(zone);
    }
  } else if (stage === Stage.Betting) offerPacket(zone, round);
  else if (stage === Stage.Fighting) {
    // The fights come first, since bets are paid by their results.
    fightRound(zone);
    payBets(zone);
  } else if (seasonOf(zone, SYSTEM).stage > LAST) finish(zone);
}

/**
 * Runs on the turn into the rest, not during the wait, though neither has a round.
 */
function finish(zone: Zone): void {
  const places = placed(zone);
  hall(zone).podium = places.slice(0, PODIUM);
  // Clears everybody first, so that whoever wasn't placed this time doesn't keep his old rank.
  for (const player of zone.players) records(player).rank = 0;
  for (const { player, rank } of placesOf(places)) {
    const record = records(player);
    // A lower rank is better, but a best of 0 means none yet. A first rank of 9 gives min(9, 9);
    // without the fallback, 0 would win for good.
    Object.assign(record, { rank, best: Math.min(rank, record.best || rank) });
  }
  const prizes = allRows('fsb_112').map(({ zdpm, zgpm, jl: reward }) => {
    return { places: [zdpm, zgpm] as const, reward };
  });
  payPlaces(placesOf(places), prizes, { title: '封神榜奖励', ladder: '封神榜' });
  // The podium has to be the new one by now, as the guesses are measured against it.
  payGuesses(zone, hall(zone).podium);
  payTiers(zone);
}

/** What a new stage brings. Nobody hears of what a clock that was set has jumped over. */
function tell(player: Player): void {
  const { zone } = player;
  const season = seasonOf(zone, SYSTEM);
  if (isMadeUp(player) || zone.time >= season.stageEnd) return;
  // News only in the first minute of a stage; later the state is sent without reports or
  // announcements.
  const isNews = zone.time < season.endOf(season.stage - 1) + MINUTE;
  const { stage, type, leftTime } = timeOf(zone);
  const isTurn = stage !== Stage.Seating && stage !== Stage.Betting;
  // Goes before the stage, because the client ignores SC_31132 until it has had SC_31102.
  if (isTurn) tellInfo(player);
  player.send(SC_31132, { stage: { stage, type, leftTime } });
  if (stage <= Stage.Waiting) {
    tellGuesses(player);
    const ranks = hall(zone)
      .podium.slice(0, 3)
      .map(({ card }) => card);
    // Only the rest has a fresh podium to celebrate; during the wait it is still the former one.
    if (isNews && season.stage > LAST) player.send(SC_31120, { ranks });
    return;
  }
  tellOpenMatch(player);
  if (!isTurn) return;
  tellBrackets(player, type);
  tellOwnMatches(player);
  if (!isNews) return;
  if (stage === Stage.Fighting) player.send(SC_31130, { reportId: openMatch(zone)?.reportId });
  announceMatch(player, stage === Stage.Preparing);
}

function tellInfo(player: Player): void {
  const { zone } = player;
  const season = seasonOf(zone, SYSTEM);
  const { stage, type, leftTime } = timeOf(zone);
  const { rank, best } = records(player);
  const { coins, earned } = purseOf(player);
  // Group 0 means that the player doesn't take part, which `join` tells the client.
  const group = groupOf(player);
  // Once it is over, players wait for the next one.
  const ahead = season.stage > LAST ? SEASON : 0;
  player.send(SC_31102, {
    stage: { stage, type, leftTime },
    nextTime: season.endOf(0) + ahead,
    nextTimeEnd: season.endOf(LAST) + ahead,
    ranks: hall(zone).podium.map(({ card }) => card),
    personInfo: {
      join: Number(group > 0),
      group,
      myRank: rank,
      historyRank: best,
      arenaRank: arenaRankOf(player),
      guessPoint: coins,
      getPoint: earned,
    },
    finalRank: finalRankOf(player),
  });
}
