/*
 * Answers the recruiting messages of a zone: draws, the choice of a grand prize and the ranking by
 * number of draws. The default export starts the activity, hooks up the messages and payments and
 * arranges the ranking's rewards. A player's choice and counts live in `recruiting`, the day's
 * payments in `today`. After a draw or a payment, tell sends the whole state anew, while a new
 * choice is answered by SC_23504 alone.
 */
import { activityState, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { type Prize, payAtEnd, placeOf, type RankedPlace, rank } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_23501, CS_23503, CS_23509, SC_23502, SC_23504, SC_23510, SC_23550 } from '../HunDunAct.messages';
import { TERM } from '../term';

const { hundun_zhaohuan } = UIConstEnum;
const TEN = 2;
const PLACES = 100;
const DRAWS_TO_PRIZE = 60;
/** Made-up players have drawn once for so many of their levels. */
const LEVELS_A_DRAW = 2;

/**
 * A player begins with the first grand prize of the pool as the choice, or 0 if the pool has none.
 */
const recruiting = activityState(hundun_zhaohuan)(({ zone }) => ({
  selectId: grandPrizes(zone)[0]?.ID ?? 0,
  next: DRAWS_TO_PRIZE,
  draws: 0,
}));
const today = dailyState(() => ({ paid: 0 }));

export default (zone: Zone): void => {
  startActivity(zone, hundun_zhaohuan, tell, TERM);
  zone.on(CS_23501, draw);
  zone.on(CS_23503, choose);
  zone.on(CS_23509, tellRanks);
  zone.onPayment((player, { price }) => {
    // The payment counts for the day even when no recruiting is on; only the message depends on
    // that.
    today(player).paid += price;
    if (termsNow(zone)) tell(player);
  });
  // Ranks and prizes are passed as functions, so they are worked out when asked for and not at the
  // start.
  payAtEnd(
    zone,
    hundun_zhaohuan,
    '招募排行',
    () => ranksIn(zone),
    () => prizesIn(zone),
  );
};

/** A place as all ranks of the event show it. */
export const entryOf = ({ rank, value: num, player: { card: player } }: RankedPlace) => ({
  rank,
  num,
  player,
});

const termsNow = (zone: Zone) => table('hdzh_258')[periodOf(zone, hundun_zhaohuan)];

function poolOf(zone: Zone) {
  const pool = termsNow(zone)?.jc;
  return allRows('hdjc_258').filter(({ jc }) => jc === pool);
}

function grandPrizes(zone: Zone) {
  return poolOf(zone).filter(({ sfdj }) => sfdj);
}

function tell(player: Player): void {
  const { zone } = player;
  const { selectId, next } = recruiting(player);
  const [first] = ranksIn(zone);
  player.send(SC_23550, {
    qs: periodOf(zone, hundun_zhaohuan),
    selectId,
    next,
    recharge: today(player).paid,
    drawRank: first && entryOf(first),
  });
}

function draw(player: Player, { type }: Of<typeof CS_23501>): void {
  const terms = termsNow(player.zone);
  const [cost, count] = type === TEN ? [terms?.sldj, 10] : [terms?.dcdj, 1];
  // Charging comes before drawing, so a player who cannot pay keeps the count and the choice as
  // they were.
  if (!cost || !player.charge(cost)) return;
  award(
    player,
    Array.from({ length: count }, () => drawOnce(player)).flatMap(({ item }) => item),
  );
  player.send(SC_23502, { next: recruiting(player).next });
  tell(player);
}

/** The chosen prize comes when its count is full, and only then. */
function drawOnce(player: Player) {
  // Example: with next at 3, ten draws give two ordinary prizes, then the chosen one, which sets
  // next back to 60; the other seven bring it to 53.
  const state = recruiting(player);
  state.draws++;
  state.next--;
  const pool = poolOf(player.zone);
  const chosen = pool.find(({ ID }) => ID === state.selectId);
  if (state.next > 0 || !chosen) return Random.gInst().pick(pool.filter(({ sfdj }) => !sfdj));
  state.next = DRAWS_TO_PRIZE;
  return chosen;
}

function choose(player: Player, { selectId }: Of<typeof CS_23503>): void {
  // An ordinary prize or one of another pool is dropped without a reply. Only selectId changes
  // below, so the draws already counted stay.
  if (!grandPrizes(player.zone).some(({ ID }) => ID === selectId)) return;
  recruiting(player).selectId = selectId;
  player.send(SC_23504, { selectId });
}

function prizesIn(zone: Zone): Prize[] {
  const rows = rowsNow(zone, hundun_zhaohuan, allRows('hdzhph_258'));
  return rows.map(({ pm: [first = 0, last = 0], sbcs: least, reward }) => {
    return { places: [first, last], least, reward };
  });
}

/**
 * Neighbours get a number from their level instead of a count: level 41 makes 20 draws.
 */
const drawsOf = (player: Player) =>
  isNeighbour(player) ? Math.floor(player.role.level / LEVELS_A_DRAW) : recruiting(player).draws;

function ranksIn(zone: Zone): RankedPlace[] {
  return rank(zone.players, drawsOf, prizesIn(zone)).filter((place) => place.rank <= PLACES);
}

function tellRanks(player: Player): void {
  const places = ranksIn(player.zone);
  // The rank is undefined for a player without a place, while cs still tells the draws made.
  player.send(SC_23510, {
    rankList: places.map(entryOf),
    rank: placeOf(places, player)?.rank,
    cs: recruiting(player).draws,
  });
}
