/*
 * Runs the season on the server: it starts the activity, reports its state, gives the warm-up
 * gift, ranks the contestants and settles everything at the end. The first day is a warm-up unless
 * `beginWar` has set the early flag, and state messages, gift and `isWarOn` share that one test.
 * The rank list and the final prizes come from the same ranking, so players are paid by the places
 * they could see.
 */
import { contestantsOf, crossCard } from '@zone/arenas/contestants';
import { activityState, dayOf, onEnd, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { payPlaces, placeOf, type RankedPlace, rank } from '@zone/kit/ladder';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, zoneState } from '@zone/states';
import { allRows, goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { restartTasks } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { clearSummit } from './summit.zone';
import { CLOSED, disband, ownStruct } from './teams.zone';
import { SC_31600, SC_31602, SC_31628 } from './XianMoZhiZhan.messages';

export const WAR = UIConstEnum.XianMoZhiZhan_porch;
/** The first day is the one before the war. */
const TERM = { days: 5, from: 10 };
const [WARM_UP, RUNNING] = [1, 2];
const CHALLENGES_A_DAY = 3;
const SHOWN = 11;
const LADDER = '仙魔之战排行';
/** What those who are made up have, from the first one on. */
const [BEST, STEP] = [620, 30];

/** What a player has in the season; the points for support are among the others. */
const state = activityState(WAR);
export const seasonOf = state(() => ({ points: 0, support: 0 }));
/** For whoever comes before the war begins. */
const gift = new Rewards({
  name: '仙魔之战预热奖励',
  state,
  // Offers the gift during the warm-up alone; with an empty list there is nothing to claim.
  reachedBy: ({ zone }) =>
    periodOf(zone, WAR) && isWarmUp(zone) ? [{ id: 1, reward: goodsIn(Constant.Gift) }] : [],
});
export const challengesOf = dailyState(() => ({ left: CHALLENGES_A_DAY }));
const opening = zoneState(() => ({ isEarly: false }));

export default (zone: Zone): void => {
  startActivity(zone, WAR, tellWar, TERM);
  onEnd(zone, WAR, () => {
    payPlaces(placesIn(zone), prizesIn(zone), { title: `${LADDER}奖励`, ladder: LADDER });
    // A flag left set would make the next term skip its warm-up day.
    opening(zone).isEarly = false;
    disband(zone);
    clearSummit(zone);
    restartTasks(zone, WAR);
  });
  zone.on(NProtoNum.CS_31601, claimGift);
  zone.on(NProtoNum.CS_31627, tellRanks);
};

/** Lets the war begin before its day. */
export function beginWar(zone: Zone): void {
  opening(zone).isEarly = true;
  for (const player of zone.players) tellWar(player);
}

const isWarmUp = (zone: Zone) => !opening(zone).isEarly && dayOf(zone, WAR) === 1;
/**
 * The period has to be checked as well, since not being in the warm-up doesn't prove that the
 * activity is running.
 */
export const isWarOn = (zone: Zone): boolean => periodOf(zone, WAR) > 0 && !isWarmUp(zone);

export function tellWar(player: Player): void {
  const { points } = seasonOf(player);
  player.send(SC_31600, {
    actId: WAR,
    state: isWarmUp(player.zone) ? WARM_UP : RUNNING,
    hasReward: gift.claimedOf(player).length,
    changeCount: challengesOf(player).left,
    point: points,
    myTeam: ownStruct(player),
  });
}

function claimGift(player: Player): void {
  // A claim that yields nothing gets the same refusal as one that comes after the warm-up.
  if (isWarmUp(player.zone) && gift.claimAll(player)) player.send(SC_31602, { hasReward: 1 });
  else player.refuse(CLOSED);
}

const prizesIn = (zone: Zone) =>
  rowsNow(zone, WAR, allRows('xmpm_247')).map(({ pm: places, tj: least, reward }) => ({
    places,
    least,
    reward,
  }));

/** Those who are made up have climbed before. */
function placesIn(zone: Zone): RankedPlace[] {
  const others = contestantsOf(zone);
  // Contestants who also stand among the zone's players are left out here, or they would be ranked
  // twice.
  const own = zone.players.filter((player) => !others.includes(player));
  // Made-up points fall with the position in the list: 620, 590, 560 and so on.
  const pointsOf = (player: Player) =>
    others.includes(player) ? BEST - STEP * others.indexOf(player) : seasonOf(player).points;
  return rank([...own, ...others], pointsOf, prizesIn(zone));
}

function tellRanks(player: Player): void {
  const places = placesIn(player.zone);
  const own = placeOf(places, player);
  // The own rank is taken from the full ranking, so somebody on place 30 still sees it although
  // the list stops at 11.
  player.send(SC_31628, {
    myRank: own && entryOf(own),
    rankList: places.filter(({ rank: place }) => place <= SHOWN).map(entryOf),
  });
}

function entryOf({ rank: place, value, player }: RankedPlace) {
  // `value` already includes the support points; `pointsText` subtracts them again, so 150 with 40
  // support reads 110(+40).
  return { rank: place, value, attach: String(seasonOf(player).support), playerInfo: crossCard(player) };
}
