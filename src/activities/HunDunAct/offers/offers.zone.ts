/*
 * Keeps the zone's side of four activities: tasks, pass, gifts and the packs that open in turn.
 * The default function starts them all on the same TERM and ties requests to their handlers. Tasks
 * bring points, the points in the purse reach the steps of the pass, and in the last hours
 * buyPoints sells what is missing. The tell functions send a player's state for the views to draw.
 * Whether points may be bought or a pack is next in turn is decided here, apart from what the
 * views show.
 */
import {
  activityState,
  beginOf,
  endOf,
  onEnd,
  periodOf,
  rowsNow,
  startActivity,
} from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { times } from '@zone/goods';
import { PackShop } from '@zone/kit/PackShop';
import { FREE, Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { purse } from '@zone/purse';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { award } from '@/player/Bag/Bag.zone';
import { keepTasks, payDone } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from '../constants';
import { CS_23505, CS_23507, CS_23519, SC_23552, SC_23554, SC_23558 } from '../HunDunAct.messages';
import { POINTS } from '../items';
import { TERM } from '../term';
import { Claim } from './Claim';

const { hundun_task, hundun_zhanling, hundun_libao, hundun_ZhiGou } = UIConstEnum;
const DAILY = 1;
const POINTS_IN_PACK = 100;

const pointsOf = (player: Player) => purse.count(player, POINTS);
const passState = activityState(hundun_zhanling);
/** The points go with their period. */
const points = passState(
  () => ({}),
  (player) => player.charge([[POINTS, 0, pointsOf(player)]]),
);

const stepsNow = ({ zone }: Player) => rowsNow(zone, hundun_zhanling, allRows('hdzl_258'));
/**
 * At most one pass is on offer; its row is 10_000 plus the period, so period 2 finds 10002. The
 * row's id also names the paid track.
 */
const offersNow = ({ zone }: Player) => {
  const offer = table('zl_010')[10_000 + periodOf(zone, hundun_zhanling)];
  return offer ? [offer] : [];
};
/** The paid track. */
const trackNow = (player: Player) => offersNow(player)[0]?.id ?? 0;

const pass = new Pass({
  name: '混沌战令',
  state: passState,
  pointsOf,
  offersFor: offersNow,
  stepsFor(player) {
    const track = trackNow(player);
    // Pass knows a step by its points, not by its ID; tellPass and claimPass translate between the
    // two.
    return stepsNow(player).map(({ jf: at, reward: free, reward2 }) => {
      return { at, free, paid: { [track]: reward2 } };
    });
  },
});

const gifts = new PackShop(({ zone }) => {
  const rows = rowsNow(zone, hundun_libao, allRows('hdzhlb_258'));
  return rows.map(({ ID: id, type, time: limit, charge: product, reduce: cost, reward }) => {
    // For a daily gift this number changes with each open day; for the others it is the begin of
    // the activity, the same throughout.
    const period = type === DAILY ? zone.calendar.openDays : beginOf(zone, hundun_libao);
    return { id, limit, period, product, cost, reward };
  });
}, tellGifts);

const offer = activityState(hundun_ZhiGou)(() => ({ bought: [] as number[] }));

export default (zone: Zone): void => {
  startActivity(zone, hundun_zhanling, tellPass, TERM);
  startActivity(zone, hundun_libao, tellGifts, TERM);
  startActivity(zone, hundun_task, () => {}, TERM);
  startActivity(zone, hundun_ZhiGou, tellOffer, TERM);
  // Points are settled only where they have begun.
  zone.onBeat(points);
  keepTasks(zone, hundun_task, tasksNow);
  onEnd(zone, hundun_zhanling, () => payDone(zone, hundun_task));
  zone.on(CS_23505, (player, { id }) => gifts.take(player, id));
  zone.on(CS_23507, claimPass);
  zone.on(CS_23519, buyPoints);
  pass.serve(zone, tellPass);
  gifts.serve(zone);
  sell(zone, {
    rowsFor: (player) => rowsNow(player.zone, hundun_ZhiGou, allRows('hdzg_258')),
    product: 'cz',
    canBuy: (player, { ID }) => isNext(player, ID),
    give(player, { ID, reward }) {
      const { bought } = offer(player);
      if (!bought.includes(ID)) bought.push(ID);
      award(player, reward);
      tellOffer(player);
    },
  });
};

function tasksNow({ zone }: Player) {
  return rowsNow(zone, hundun_task, allRows('hdzlrw_258')).map(({ ID: id, kind, rwcs, reward, xslx }) => {
    // The last entry of rwcs is the goal; an empty list makes it 0.
    return { id, kind, goal: rwcs.at(-1) ?? 0, reward, isDaily: xslx === DAILY };
  });
}

function tellPass(player: Player): void {
  const track = trackNow(player);
  // Claimed steps come as points, while the view's row looks for IDs: 150 and 300 become the IDs
  // of the first two steps.
  const idsOf = (claimed: readonly number[]) =>
    stepsNow(player).flatMap(({ ID, jf }) => (claimed.includes(jf) ? ID : []));
  player.send(SC_23552, {
    qs: periodOf(player.zone, hundun_zhanling),
    token: {
      buy: Number(pass.isOpen(player, track)),
      freeList: idsOf(pass.claimedOf(player)),
      buyList: idsOf(pass.claimedOf(player, track)),
    },
  });
}

function claimPass(player: Player, { type, id }: Of<typeof CS_23507>): void {
  const step = table('hdzl_258')[id];
  const isFree = type === Claim.Free;
  // Claim.All accepts every step and track; otherwise the points must match the step's and the
  // track its type. An unknown id leaves step undefined, so nothing matches.
  const gained = pass.claim(
    player,
    ({ at, track }) => type === Claim.All || (at === step?.jf && isFree === (track === FREE)),
  );
  if (gained.length) tellPass(player);
}

/** Only as many as the pass still asks for, in its last hours. */
function buyPoints(player: Player, { num }: Of<typeof CS_23519>): void {
  const { zone } = player;
  const missing = (stepsNow(player).at(-1)?.jf ?? 0) - pointsOf(player);
  const isLate = endOf(zone, hundun_zhanling) - zone.time <= numberIn(Constant.LastHours) * HOUR;
  // With 1640 points and a last step at 1800, 160 are missing and num may be 1 or 2. Once nothing
  // is missing, every num is refused.
  const isOffered = isLate && num > 0 && num <= Math.ceil(missing / POINTS_IN_PACK);
  // The charge stands last, so nothing is taken for a request that is not on offer, and if it
  // fails no points are awarded.
  if (!isOffered || !player.charge(times(goodsIn(Constant.PriceOfPoints), num))) return;
  award(player, [[POINTS, 0, num * POINTS_IN_PACK]]);
  tellPass(player);
}

function tellGifts(player: Player): void {
  player.send(SC_23554, { giftList: gifts.countsOf(player).map(([key, value]) => ({ key, value })) });
}

/** Its steps open one after another. */
function isNext(player: Player, id: number): boolean {
  const { bought } = offer(player);
  const [first] = rowsNow(player.zone, hundun_ZhiGou, allRows('hdzg_258'));
  // Needs consecutive IDs, like stateOf in the view. The two have to change together, or the view
  // would show a step as open that cannot be bought here.
  return !bought.includes(id) && (id === first?.ID || bought.includes(id - 1));
}

function tellOffer(player: Player): void {
  player.send(SC_23558, { qs: periodOf(player.zone, hundun_ZhiGou), buyList: offer(player).bought });
}
