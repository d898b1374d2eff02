/*
 * Leads the camp battle through its six stages, from the sign-up over the preliminaries and three
 * knock-out rounds to a rest. The season keeps the number of the stage, and STAGES translates it
 * into the status and round that the client and the other zone code work with. Entering a stage
 * starts the run, draws the bracket or ends the round before it; players are told on entering the
 * zone and through tell.
 */
import { keepSeasons, seasonOf } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import { DAY, MINUTE } from '@/core/time/duration';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31650, SC_31666 } from './CampBattle.messages';
import { EStatus } from './CampBattleConst';
import { assignCamp, beginRun, campOf, entrants } from './camps.zone';
import { drawBracket, endRound } from './knockout.zone';

const SYSTEM = UIConstEnum.campBattle;
/** The preliminaries begin in the evening, and the last match at 21:13. */
const EVENING = 20;
const [PRELIMINARIES, ROUND] = [40 * MINUTE, 11 * MINUTE];
const { signUpIng, haixuan, zhengsai, unopened } = EStatus;

const REST = { status: unopened, round: 0 } as const;
/** What each stage is for the client; the knock-out has three. */
const STAGES = [
  { status: signUpIng, round: 0 },
  { status: haixuan, round: 0 },
  { status: zhengsai, round: 8 },
  { status: zhengsai, round: 4 },
  { status: zhengsai, round: 1 },
  REST,
] as const;
const [SIGN_UP, QUARTER_FINALS, LAST] = [0, 2, STAGES.length - 1];
/** Bets end shortly before the matches. */
const LEAD = 30;

export default (zone: Zone): void => {
  const signUp = zone.calendar.secondsTo(EVENING);
  const battle = PRELIMINARIES + 3 * ROUND;
  // The rest fills the season up to whole days, so the next one starts at the same time of day. A
  // sign-up of 12 hours leaves 10:47 hours; one of 23 hours passes the day by 13 minutes, and the
  // remainder makes the rest 23:47 instead of a negative number.
  const rest = DAY - ((signUp + battle) % DAY);
  keepSeasons(zone, SYSTEM, [signUp, PRELIMINARIES, ROUND, ROUND, ROUND, rest], tell, ({ stage }) => {
    // The preliminaries need no action on entry. From the second knock-out stage on, the round
    // that has just run out is ended, so STAGES is read one back: entering the rest ends round 1,
    // the final.
    if (stage === SIGN_UP) beginRun(zone);
    else if (stage === QUARTER_FINALS) drawBracket(zone);
    else if (stage > QUARTER_FINALS) endRound(zone, STAGES[stage - 1]?.round ?? 0);
  });
  zone.onEnter(welcome);
};

export const statusOf = (zone: Zone) => STAGES[seasonOf(zone, SYSTEM).stage]?.status;

/** The round on which one can still bet, or 0. */
export function openRound(zone: Zone): number {
  const season = seasonOf(zone, SYSTEM);
  // In the last 30 seconds of a stage the answer is already 0, as it is in stages without a round.
  return zone.time < season.stageEnd - LEAD ? (STAGES[season.stage]?.round ?? 0) : 0;
}

export function stageOf(zone: Zone) {
  const season = seasonOf(zone, SYSTEM);
  const { status, round } = STAGES[season.stage] ?? REST;
  // During the knock-out stageEnd is the end of the final, not of the round. The round and the end
  // of its betting travel in extra, as 8_ followed by that time.
  const stageEnd = round ? season.endOf(LAST - 1) : season.stageEnd;
  return { stage: status, stageEnd, extra: round ? `${round}_${season.stageEnd - LEAD}` : '' };
}

function welcome(player: Player): void {
  const { zone } = player;
  const signCamp = signCampOf(player);
  // The first camp is 0 until the player has signed up, while signCamp already names the one he
  // would join.
  player.send(SC_31666, { camp: entrants(zone).has(player) ? signCamp : 0, signCamp, stage: stageOf(zone) });
}

/** It follows his pets until the sign-up is over. */
export function signCampOf(player: Player): number {
  if (statusOf(player.zone) === signUpIng || !campOf(player)) assignCamp(player);
  return campOf(player);
}

/** Nothing else takes back the last sign-up. */
function tell(player: Player): void {
  if (statusOf(player.zone) === signUpIng) welcome(player);
  player.send(SC_31650, { time: stageOf(player.zone) });
}
