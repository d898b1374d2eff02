/*
 * Runs the zone's side of the activity: the tower, the two kinds of targets, the gifts, the
 * exchange and the ranking. The default export starts the four parts with the function that tells
 * a player their state, and ties the requests to their handlers. Builds are kept by building.zone,
 * and targets and ranking are worked out from them when asked for, so no second count has to be
 * kept in step. Claims lie with Rewards and purchases with PackShop; the handlers check a request
 * against them and answer with the new state.
 */
import { activityState, beginOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { ITEM, times } from '@zone/goods';
import { entryOf, pageOf, payAtEnd, placeOf, rank } from '@zone/kit/ladder';
import { type Pack, PackShop } from '@zone/kit/PackShop';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { builderOf, buildsIn, buildTower, TERM, towerOf } from './building.zone';
import { Constant } from './constants';
import { PETAL } from './items';
import {
  CS_31853,
  CS_31855,
  CS_31857,
  CS_31859,
  CS_31861,
  CS_31879,
  SC_31854,
  SC_31856,
  SC_31858,
  SC_31860,
  SC_31862,
  SC_31870,
  SC_31872,
  SC_31874,
  SC_31876,
  SC_31880,
} from './PengLaiGe.messages';

const { PengLaiGe_Ta, PengLaiGe_PersonalTarget, PengLaiGe_ServerTarget, PengLaiGe_DuiHuan } = UIConstEnum;
const DAILY = 1;
/** Rows of the table of status texts. */
const [NOT_REACHED, NONE_LEFT] = [31_859, 31_861];

/**
 * Holds the player's state for this part. His round, which begins at 1, and the claims of
 * `ownTargets` are both drawn from it.
 */
const personalState = activityState(PengLaiGe_PersonalTarget);
const personal = personalState(() => ({ round: 1 }));
/**
 * The name is also the title of the letter that brings unclaimed rewards when the part ends.
 */
const ownTargets = new Rewards({ name: '个人目标', state: personalState, reachedBy: reachedAlone });
const commonTargets = new Rewards({
  name: '全服目标',
  state: activityState(PengLaiGe_ServerTarget),
  reachedBy: reachedTogether,
});

const gifts = new PackShop(
  ({ zone }) =>
    rowsNow(zone, PengLaiGe_Ta, allRows('plglb_263')).map(({ id, czlx, xgcs, czsp, cost, reward }) => {
      // Daily gifts are counted by the day of the zone, the others by the beginning of the tower's
      // period.
      const period = czlx === DAILY ? zone.calendar.openDays : beginOf(zone, PengLaiGe_Ta);
      // A gift that costs goods gets product 0, so it cannot have a price in money as well. With
      // an empty cost the product of the row stands.
      return { id, limit: xgcs, period, product: cost.length ? 0 : czsp, cost, reward };
    }),
  (player, gift) => player.send(SC_31856, { giftMap: [pairOf(gift.id, gifts.countOf(player, gift))] }),
);

const exchange = new PackShop(openOffers, (player, offer) =>
  player.send(SC_31862, { convertMap: [pairOf(offer.id, exchange.countOf(player, offer))] }),
);

export default (zone: Zone): void => {
  startActivity(zone, PengLaiGe_Ta, tellTower, TERM);
  startActivity(zone, PengLaiGe_PersonalTarget, tellPersonal, TERM);
  startActivity(zone, PengLaiGe_ServerTarget, tellCommon, TERM);
  startActivity(zone, PengLaiGe_DuiHuan, tellExchange, TERM);
  // The ladder and the prizes are passed as functions, so they are worked out when the prizes are
  // paid and not when the zone starts.
  payAtEnd(
    zone,
    PengLaiGe_Ta,
    '蓬莱阁建造排行',
    () => ladderIn(zone),
    () => prizesIn(zone),
  );
  zone.on(CS_31853, build);
  zone.on(CS_31855, (player, { giftId }) => gifts.take(player, giftId));
  zone.on(CS_31857, tellRanks);
  zone.on(CS_31859, claimPersonal);
  zone.on(CS_31861, convert);
  zone.on(CS_31879, claimCommon);
  gifts.serve(zone);
};

const pairOf = (key: number, value: number) => ({ key, value });

function tellTower(player: Player): void {
  const { zone } = player;
  // Without a running period there is no tower to tell of, so nothing is sent.
  if (!periodOf(zone, PengLaiGe_Ta)) return;
  const { floor: curFloor, topBuilders, news: msgList } = towerOf(zone);
  const { built: curBuildTime, toGold: godLeftTime } = builderOf(player);
  const giftMap = gifts.countsOf(player).map(([id, count]) => pairOf(id, count));
  const own = { actId: PengLaiGe_Ta, curBuildTime, godLeftTime, giftMap };
  player.send(SC_31870, { ...own, curFloor, topBuilders, msgList });
}

function build(player: Player, { time }: Of<typeof CS_31853>): void {
  const { zone } = player;
  // The number comes from the client, so anything but 1 or 10 is turned down before a price is
  // worked out from it.
  const canBuild = periodOf(zone, PengLaiGe_Ta) && [1, 10].includes(time);
  // The charge comes last in the test, so a build that is not allowed costs nothing. For ten
  // builds the price of one crystal becomes ten.
  if (!canBuild || !player.charge(times(goodsIn(Constant.BuildCost), time))) return;
  award(player, [[ITEM, PETAL, time]], false);
  buildTower(player, time, () => {
    // Read inside the callback, so that the answer has the numbers of that moment and not those
    // from before the build.
    const { built: curBuildTime, toGold: godLeftTime } = builderOf(player);
    player.send(SC_31854, { curTower: towerOf(zone).floor, curBuildTime, godLeftTime });
  });
}

/**
 * `pm` holds the first and the last place of a prize, and a missing one becomes 0. `least` goes
 * along to the ladder, which is ranked with these same prizes.
 */
const prizesIn = (zone: Zone) =>
  rowsNow(zone, PengLaiGe_Ta, allRows('plgph_263')).map(
    ({ pm: [first = 0, last = 0], tj: least, reward }) => {
      return { places: [first, last] as const, least, reward };
    },
  );

const ladderIn = (zone: Zone) => rank(zone.players, (one) => builderOf(one).built, prizesIn(zone));

function tellRanks(player: Player, { page }: Of<typeof CS_31857>): void {
  const ladder = ladderIn(player.zone);
  const own = placeOf(ladder, player);
  // A player without a place on the ladder gets the page but no entry of his own.
  player.send(SC_31858, { page, rankList: pageOf(ladder, page).map(entryOf), myRank: own && entryOf(own) });
}

function tellPersonal(player: Player): void {
  const perRewardIds = ownTargets.claimedOf(player);
  player.send(SC_31872, { actId: PengLaiGe_PersonalTarget, ...personal(player), perRewardIds });
}

/** What the player's builds have brought him: targets, and the rewards of whole rounds. */
function reachedAlone(player: Player) {
  const { built } = builderOf(player);
  // The targets of all rounds, measured by all builds of the period. Sorting out the current round
  // is left to `claimPersonal`.
  const targets = rowsNow(player.zone, PengLaiGe_PersonalTarget, allRows('plgrmb_263'));
  const isReached = ({ ljcs }: (typeof targets)[number]) => ljcs <= built;
  // A round is reached when no target with its `lc` is still open; targets of other rounds are
  // passed over. A round without targets would count as reached.
  const rounds = roundsIn(player.zone).filter(({ lc }) =>
    targets.every((target) => target.lc !== lc || isReached(target)),
  );
  // Targets and rounds go into one list and are claimed by id alone, so the ids of the two tables
  // must not overlap.
  return [...targets.filter(isReached), ...rounds].map(({ ID: id, lc: round, reward }) => ({
    id,
    round,
    reward,
  }));
}

const roundsIn = (zone: Zone) => rowsNow(zone, PengLaiGe_PersonalTarget, allRows('pllcdj_263'));

/** With the reward of a round comes what is left of its targets, and then the next round. */
function claimPersonal(player: Player, { id }: Of<typeof CS_31859>): void {
  const state = personal(player);
  const rounds = roundsIn(player.zone);
  // Leaves out later rounds, whose targets may be reached already but cannot be claimed yet.
  const reached = reachedAlone(player).filter(({ round }) => round === state.round);
  // True when the id asked for is the reward of the current round and that round is complete.
  const isDone = reached.some((gift) => gift.id === id) && rounds.some(({ ID }) => ID === id);
  // A complete round takes all that is reached in it, a single target just itself. With two of
  // four targets reached, asking for the round finds no match, so the list is empty and the claim
  // is refused.
  const wanted = reached.filter((gift) => isDone || gift.id === id).map((gift) => gift.id);
  if (!ownTargets.claimAll(player, wanted)) {
    player.refuse(NOT_REACHED);
    return;
  }
  player.send(SC_31860, { perRewardIds: ownTargets.claimedOf(player) });
  // After the last round the number stays: with five rounds, round 5 is never raised to 6. This
  // needs rounds numbered from 1 without gaps.
  if (!isDone || state.round === rounds.length) return;
  state.round++;
  // Sent after the answer to the claim, and with the raised number, so the client moves on to the
  // new targets.
  tellPersonal(player);
}

function tellCommon(player: Player): void {
  const serverRewardIds = commonTargets.claimedOf(player);
  const serverFloor = buildsIn(player.zone);
  player.send(SC_31874, { actId: PengLaiGe_ServerTarget, serverFloor, serverRewardIds });
}

/** What the builds of everybody have brought to each. */
function reachedTogether({ zone }: Player) {
  // The count is that of the zone, so the same targets are reached for everybody, while the claims
  // are kept by player.
  const built = buildsIn(zone);
  return rowsNow(zone, PengLaiGe_ServerTarget, allRows('plqfmb_263'))
    .filter(({ qfcs }) => qfcs <= built)
    .map(({ ID: id, reward }) => ({ id, reward }));
}

function claimCommon(player: Player, { id }: Of<typeof CS_31879>): void {
  if (commonTargets.claim(player, id))
    player.send(SC_31880, { serverRewardIds: commonTargets.claimedOf(player) });
  else player.refuse(NOT_REACHED);
}

function tellExchange(player: Player): void {
  const convertMap = exchange.countsOf(player).map(([id, count]) => pairOf(id, count));
  player.send(SC_31876, { actId: PengLaiGe_DuiHuan, convertMap });
}

/** A layer opens when enough was taken of the one before. */
function openOffers(player: Player): Pack[] {
  const { zone } = player;
  const rows = rowsNow(zone, PengLaiGe_DuiHuan, allRows('plgdh_263'));
  const period = beginOf(zone, PengLaiGe_DuiHuan);
  // The quotas are the first entry of the setting. Without one there are no layers, and so no
  // offers.
  const [quotas = []] = rowIn(table('xtcs_206'), Constant.Quotas).other;
  // There are as many layers as quotas. `dhcs` counts from 1, the index from 0.
  const layers = quotas.map((_, index) =>
    rows
      .filter(({ dhcs }) => dhcs === index + 1)
      .map(({ ID: id, dhsx: limit, cost, reward }) => ({ id, limit, period, product: 0, cost, reward })),
  );
  const takenOf = (layer: readonly Pack[]) =>
    layer.reduce((sum, offer) => sum + exchange.countOf(player, offer), 0);
  // Finds the first layer whose quota is not met and makes its index a number of layers. With 5
  // and 3 taken against 5 and 8, index 1 gives two open layers.
  const open = layers.findIndex((layer, index) => takenOf(layer) < (quotas[index] ?? 0)) + 1;
  // When all quotas are met, `findIndex` gives -1 and `open` is 0, which would cut everything off;
  // `undefined` keeps all layers instead. The last quota of 0 can always be met.
  return layers.slice(0, open || undefined).flat();
}

function convert(player: Player, { convertId }: Of<typeof CS_31861>): void {
  // Searches the open layers alone, so an offer of a closed one is refused in the same way as one
  // that is used up.
  const offer = openOffers(player).find(({ id }) => id === convertId);
  if (offer && exchange.countOf(player, offer) < offer.limit) exchange.take(player, convertId);
  else player.refuse(NONE_LEFT);
}
