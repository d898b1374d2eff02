/*
 * Lets a player draw a prize from the stars, redraw it and take it. At most one prize waits at a
 * time, kept as a row id with 0 for none, and a new gaze is refused until it is taken. Gazes and
 * redraws are limited per day, while the gazes of the month are the points of the pass. Each draw
 * and each taking sends the counts and the waiting prize back together.
 */
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { dailyState, monthlyState, playerState } from '@zone/states';
import { allRows, goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import { SC_31822, SC_31824, SC_31842 } from './SiXiangTa.messages';

const GAZES = 3;
const FREE_REDRAWS = 1;
const PAID_REDRAWS = 5;
const PASS = 12_001;
/** Rows of the table of status texts. */
const [NO_REDRAW, PRIZE_WAITS] = [31_823, 31_843];

/** The prize that waits, by its row. */
const prize = playerState(() => ({ id: 0 }));
const today = dailyState(() => ({ gazes: GAZES, free: FREE_REDRAWS, paid: PAID_REDRAWS }));
const season = monthlyState(() => ({ gazes: 0 }));
/** A new one begins every month. */
const pass = new Pass({
  name: '观星战令',
  state: monthlyState,
  pointsOf: (player) => season(player).gazes,
  // PASS is the one paid offer; the same number keys the paid rewards in the steps below and the
  // claims in passOf.
  offersFor: () => [rowIn(table('zl_010'), PASS)],
  stepsFor: () =>
    allRows('gxzl_262').map(({ gxcs: at, reward1: free, reward2 }) => {
      return { at, free, paid: { [PASS]: reward2 } };
    }),
});

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31843, gaze);
  zone.on(NProtoNum.CS_31823, redraw);
  zone.on(NProtoNum.CS_31821, (player) => {
    const row = table('gxjc_262')[prize(player).id];
    // Covers the case that nothing waits, as long as the table has no row 0.
    if (!row) return;
    // Cleared before the reply, which reads it through gazesOf.
    prize(player).id = 0;
    award(player, row.item);
    player.send(SC_31822, { starStruct: gazesOf(player) });
  });
  zone.on(NProtoNum.CS_31841, claimPass);
  pass.serve(zone, tellPass);
};

export function gazesOf(player: Player) {
  const { gazes, free, paid } = today(player);
  return {
    totalCount: season(player).gazes,
    leftSeeCount: gazes,
    rewardId: prize(player).id,
    freeFreshTime: free,
    payFreshTime: paid,
  };
}

export function passOf(player: Player) {
  return {
    qs: PASS,
    freeFloor: pass.claimedUpTo(player),
    pubFloor: pass.claimedUpTo(player, PASS),
    buy: Number(pass.isOpen(player, PASS)),
    endTime: player.zone.calendar.monthEnd,
  };
}

function tellPass(player: Player): void {
  player.send(SC_31842, { comOrder: passOf(player) });
}

function gaze(player: Player): void {
  const day = today(player);
  if (prize(player).id) player.refuse(PRIZE_WAITS);
  else if (day.gazes) {
    day.gazes--;
    // Only a gaze counts for the month; redraws bring no points for the pass.
    season(player).gazes++;
    draw(player);
  }
}

function redraw(player: Player): void {
  const day = today(player);
  if (!prize(player).id) return;
  // The free redraw goes first, then up to five paid ones, so a day allows six. The paid count
  // falls only if the charge succeeds; otherwise the waiting prize stays as it is.
  if (day.free) day.free--;
  else if (!day.paid) {
    player.refuse(NO_REDRAW);
    return;
  } else if (player.charge(goodsIn(Constant.Redraw))) day.paid--;
  else return;
  draw(player);
}

/** Never the same again. */
function draw(player: Player): void {
  // After a gaze the id is 0 and nothing is left out; on a redraw the present prize is.
  const others = allRows('gxjc_262').filter(({ ID }) => ID !== prize(player).id);
  // Rows have no weights here. With seven left and a random number of 0.5 the index is 3; with
  // none left the id becomes 0.
  prize(player).id = others[Math.floor(others.length * Random.gInst().next())]?.ID ?? 0;
  player.send(SC_31824, { starStruct: gazesOf(player) });
}

function claimPass(player: Player): void {
  // Nothing claimed means no message.
  if (pass.claim(player).length) tellPass(player);
}
