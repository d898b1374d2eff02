/*
 * Runs the arena on the zone's side: it keeps the weekly season, pays the prizes and answers
 * requests for the state, for skipping and for achievements. Places and tickets are kept by
 * modules of their own; the state held here is the latest evening that has been paid. The whole
 * state goes out through one function, which serves the request, the new day and the turn of the
 * season alike.
 */
import { keepSeasons, type Season, seasonOf } from '@zone/arenas/Season';
import { claimOnce } from '@zone/kit/claimOnce';
import { type Prize, payPlaces } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY, HOUR, WEEK } from '@/core/time/duration';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { clearPlaces, opponentsOf, placesIn, podiumOf, rankOf, standing } from './places.zone';
import { giveFreeTickets, tickets } from './tickets.zone';
import { CS_31751, CS_31755, SC_31740, SC_31752, SC_31756, SC_31788 } from './XiuLuoZhanChang.messages';

const SYSTEM = UIConstEnum.xiuLuoZhanchang_Main;
/** 21:00, in seconds after the day's beginning at 08:00. */
const EVENING = 13 * HOUR;
/** The fights begin on Monday at 08:00 and end with Sunday's prizes; then there is a rest. */
const REST = DAY - EVENING;
/**
 * 6 days and 13 hours of fights and 11 hours of rest make exactly a week, so the turns stay on the
 * same weekday and hour.
 */
const STAGES = [WEEK - REST, REST];
const FIGHTS = 0;

/**
 * Numbers the evenings: the count goes up at 21:00 and not when the day begins. At 20:59 it is
 * still that of the evening before.
 */
const eveningAt = (time: number) => Math.floor((time - EVENING) / DAY);
/** The latest evening whose places are paid. */
const settled = zoneState(({ time }) => ({ evening: eveningAt(time) }));

export default (zone: Zone): void => {
  // Called so that the state exists from the start: it begins with the present evening, and none
  // before it is paid.
  settled(zone);
  // Before a season that has ended meanwhile clears the places.
  zone.onBeat(() => payEvenings(zone));
  // Called with the stage that begins. The rest pays the season's prizes by the places as they
  // stand; they are cleared only when the next fights begin.
  const turn = ({ stage }: Season) => {
    if (stage === FIGHTS) clearPlaces(zone);
    else pay(zone, '修罗战场赛季奖励', (band) => band.award);
  };
  // Counts from the beginning of the current week, a Monday at 08:00.
  keepSeasons(zone, SYSTEM, STAGES, tell, turn, zone.calendar.weekEnd - WEEK);
  zone.onDay(tell);
  zone.on(NProtoNum.CS_31757, (player) => {
    giveFreeTickets(player);
    tell(player);
  });
  zone.on(CS_31751, skip);
  zone.on(CS_31755, claim);
};

/** The season goes first: without it the client lights no dots. */
function tell(player: Player): void {
  const { zone } = player;
  const season = seasonOf(zone, SYSTEM);
  player.send(SC_31788, { seasonEndTime: season.endOf(FIGHTS), beginTime: season.begin });
  player.send(SC_31740, {
    ...standing(player),
    buyTime: tickets.boughtBy(player),
    myRank: rankOf(player),
    enemys: opponentsOf(player),
    rankList: podiumOf(zone),
  });
}

function skip(player: Player, { status }: Of<typeof CS_31751>): void {
  const state = standing(player);
  // With fewer than five fights the request is dropped without an answer, and the state stays as
  // it was.
  if (state.totalTime < numberIn(Constant.FightsToSkip)) return;
  // Any value other than 1 counts as 0.
  state.status = Number(status === 1);
  player.send(SC_31752, { status: state.status });
}

function claim(player: Player, { id }: Of<typeof CS_31755>): void {
  const band = table('xlzcpm_615')[id];
  const { historyRank, ids } = standing(player);
  // A best place of 0 means none so far and would pass the comparison, so it is ruled out first. A
  // best place of 18 reaches the band that ends at 20 and those behind it, but not the one that
  // ends at 10.
  const isReached = band && historyRank && historyRank <= band.up;
  if (isReached && claimOnce(player, ids, id, band.cj_award)) player.send(SC_31756, { ids });
}

/** Also for those who are away. */
function payEvenings(zone: Zone): void {
  // Makes up for each missed evening in turn: after a jump of two days it pays twice, both times
  // by the places held now.
  for (const state = settled(zone); state.evening < eveningAt(zone.time); state.evening++)
    pay(zone, '修罗战场每日奖励', ({ d_award }) => d_award);
}

function pay(zone: Zone, title: string, rewardOf: (band: Row<'xlzcpm_615'>) => GoodsList): void {
  // A band counts from its first to its last place, and rewardOf picks which of its prizes is due,
  // so evenings and seasons share this code.
  const prizes = allRows('xlzcpm_615').map((band): Prize => {
    return { places: [band.low, band.up], reward: rewardOf(band) };
  });
  payPlaces(placesIn(zone), prizes, { title, ladder: '修罗战场' });
}
