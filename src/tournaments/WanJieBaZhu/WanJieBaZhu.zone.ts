/*
 * Runs the tournament as a weekly season of seven stages: an announcement, five rounds of ten
 * minutes and a rest. keepSeasons drives it, calling turn to draw and fight and tell to inform
 * players. At the end finish stores champion, peers and zone ranking in the hall's state, from
 * which requests are answered until the next finish. Guesses and matches are kept by their own
 * modules; this one decides when they are forgotten, drawn, fought and paid.
 */
import { keepSeasons, moveSeasonOn, type Season, seasonOf } from '@zone/arenas/Season';
import { payPlaces } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY, HOUR, MINUTE, WEEK } from '@/core/time/duration';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { forgetGuesses, guessesOf, payGuesses } from './guesses.zone';
import { championOf, drawGroups, fightRound, personOf, powerOf, rankedIn, zonesIn } from './matches.zone';
import { prizesIn } from './prizesIn';
import { TournamentState } from './TournamentState';
import { SC_10372, SC_10378 } from './WanJieBaZhu.messages';

const SYSTEM = UIConstEnum.wanjiebazhu;
/** Every Friday it is announced at 10:00, and begins at 21:00, so long before the week ends. */
const [FRIDAY_EVENING, ANNOUNCED] = [-3 * DAY + 13 * HOUR, 11 * HOUR];
const ROUND = 10 * MINUTE;
const ROUNDS = 5;
/**
 * The stages add up to exactly one week, so the season keeps its weekday; the rest takes 156 hours
 * and 10 minutes. The list must stay as long as STATES, which is read by the same index.
 */
const STAGES = [ANNOUNCED, ...Array.from({ length: ROUNDS }, () => ROUND), WEEK - ANNOUNCED - ROUNDS * ROUND];
const { Announced, Groups, Finals, Over } = TournamentState;
/** The state of each stage: the announcement, five rounds and a rest. */
const STATES = [Announced, Groups, Groups, Groups, Finals, Finals, Over] as const;
const PEERS = 4;

const hall = zoneState(() => ({
  champion: null as Player | null,
  peers: [] as Player[],
  zones: [] as number[],
}));
const worships = playerState(() => ({ hasWorshipped: false }));

export default (zone: Zone): void => {
  // Runs when a stage begins, so a round is fought once its ten minutes are over: stage 1 draws,
  // stages 2 to 6 fight the five rounds. Stage 6 is Over, and the last fight must come before
  // finish, which reads its result.
  const turn = ({ stage }: Season) => {
    if (stage === 0) forgetGuesses(zone);
    else if (stage === 1) drawGroups(zone);
    else fightRound(zone);
    if (STATES[stage] === Over) finish(zone);
  };
  const evening = zone.calendar.weekEnd + FRIDAY_EVENING;
  // A new zone announces its first one at once.
  const first = zone.time < evening ? evening : evening + WEEK;
  // Seasons count from the announcement, 11 hours before the fights: 10:00 on that Friday.
  keepSeasons(zone, SYSTEM, STAGES, tell, turn, first - ANNOUNCED);
  zone.onEnter(tellState);
  zone.on(NProtoNum.CS_10377, tellHall);
  zone.on(NProtoNum.CS_10385, (player) => {
    // Without a champion there is nobody to worship, and the request goes unanswered.
    if (!hall(zone).champion) return;
    worships(player).hasWorshipped = true;
    player.send(NProtoNum.SC_10386);
  });
};

const stateOf = (zone: Zone) => STATES[seasonOf(zone, SYSTEM).stage] ?? Over;
export const isAnnounced = (zone: Zone) => stateOf(zone) === Announced;

/** Goes on until a round of a state begins, as developers want it. */
export function moveTournamentTo(zone: Zone, state: number, round = 1): void {
  // Stage numbers with the wanted state: Groups gives 1, 2 and 3, Finals 4 and 5.
  const stages = STATES.flatMap((one, stage) => (one === state ? stage : []));
  // A round that the state does not have falls back to its first, so Finals with round 3 leads to
  // stage 4.
  const wanted = stages[round - 1] ?? stages[0];
  // An unknown state has no stage, and the loop below would never reach it.
  if (wanted === undefined) return;
  // Moves at least once, so asking for the current stage leads to the same one a season later.
  do moveSeasonOn(zone, SYSTEM);
  while (seasonOf(zone, SYSTEM).stage !== wanted);
}

function tellState(player: Player): void {
  // The start is the end of the announcement at 21:00, the end that of the fifth round at 21:50.
  const season = seasonOf(player.zone, SYSTEM);
  player.send(SC_10372, {
    state: stateOf(player.zone),
    startTime: season.endOf(0),
    endTime: season.endOf(ROUNDS),
    myMainZoneId: player.zoneId,
    awmGuessInfo: [...guessesOf(player)].map(([type, guessId]) => ({ type, guessId })),
    worship: Number(worships(player).hasWorshipped),
  });
}

/** Open screens load what has been fought. */
function tell(player: Player): void {
  tellState(player);
  player.send(NProtoNum.SC_10396);
}

function tellHall(player: Player): void {
  const { champion, peers, zones } = hall(player.zone);
  // A zone that is not in the ranking gets -1 + 1 = 0.
  const zoneRank = zones.indexOf(player.zoneId) + 1;
  const worship = Number(worships(player).hasWorshipped);
  const playerInfo = peers.map(personOf);
  if (!champion) player.send(SC_10378, { zoneRank, worship, playerInfo });
  else {
    const { icon, frame, level, name, modelId } = champion.role;
    player.send(SC_10378, {
      topRoleId: champion.id,
      topIcon: icon,
      topFrame: frame,
      topLev: level,
      topName: name,
      topZoneid: champion.zoneId,
      topStrength: powerOf(champion),
      topModel: modelId,
      zoneRank,
      worship,
      playerInfo,
    });
  }
}

/**
 * Takes the results over into the hall, then pays. Worships are reset with the new champion, so he
 * can be worshipped anew. The guesses are paid here, while they still exist; stage 0 of the next
 * season forgets them.
 */
function finish(zone: Zone): void {
  const ranked = rankedIn(zone).map(([player]) => player);
  const champion = championOf(zone) ?? null;
  const zones = zonesIn(zone).map(([id]) => id);
  // The champion is shown on his own, so he is left out before the best four are taken.
  const peers = ranked.filter((player) => player !== champion).slice(0, PEERS);
  Object.assign(hall(zone), { champion, peers, zones });
  for (const player of zone.players) worships(player).hasWorshipped = false;
  payGuesses(zone);
  const places = ranked.map((player, index) => ({ rank: index + 1, player }));
  const prizesOf = (name: 'wjbzgr_256' | 'wjbzqf_256') =>
    allRows(name).map((row) => ({ places: row.pm[0] ?? ([0, 0] as const), reward: prizesIn(row) }));
  payPlaces(places, prizesOf('wjbzgr_256'), { title: '万界霸主个人奖励', ladder: '万界霸主' });
  // Here a player's rank is that of his zone, so players of one zone share a place: those of the
  // second zone each get the prizes of the band from 2 to 2.
  const zonePlaces = ranked.map((player) => ({ rank: zones.indexOf(player.zoneId) + 1, player }));
  payPlaces(zonePlaces, prizesOf('wjbzqf_256'), { title: '万界霸主战区奖励', ladder: '万界霸主战区排名' });
}
