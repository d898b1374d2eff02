/*
 * Runs the zone's side of the job board: it offers jobs, checks who is sent, takes payment and
 * gives rewards. A player's jobs form one list, in which acceptTime tells whether a job is
 * untouched, running or done, and index tells its place on the board. A new day or a changed board
 * replaces the other jobs but carries the running ones on. Sending out and speeding up check and
 * charge before they change a job, while beats watch for points that lapse and pets that come
 * home.
 */
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { purse } from '@zone/purse';
import { Refusal } from '@zone/Refusal';
import { dailyState, playerState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TeQuanType } from '@/core/enums/ComConst';
import { Random } from '@/layer/Random';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { skinWornBy } from '@/pets/YiShouSkin/YiShouSkin.zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GeneralStrut } from '@/protocol/structs';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { JOBS } from './jobs';
import { TourConst } from './TourConst';
import { Accepted, isOut, MINUTE, secondsLeft, speedPrice } from './times';
import {
  CS_30601,
  CS_30603,
  CS_30605,
  CS_30607,
  SC_30600,
  SC_30602,
  SC_30604,
  SC_30610,
  TourStruct,
} from './Youli.messages';

const PLACES = 6;
const MOST_PETS = 3;
const CAMPS = 4;
const FREE_BOARDS = 3;
/** Points beyond the cap last so long. */
const LAPSE_SECONDS = 7_200;
/**
 * Marks a running job whose board is gone. The client puts travellers on cards only from index 0
 * upwards.
 */
const NO_PLACE = -1;
/** A row of the table of status texts. */
const WRONG_PETS = 30_603;

/**
 * latestKey is raised before it is used, so keys start at 1 and 0 stays free to mean all jobs in
 * collect.
 */
const tours = playerState(() => ({
  jobs: [] as TourStruct[],
  latestKey: 0,
  /** How many rewards the player knows to wait. */
  waiting: 0,
  overflowTime: 0,
  day: 0,
}));
const today = dailyState(() => ({ freeNum: FREE_BOARDS }));

export default (zone: Zone): void => {
  zone.onDay((player) => {
    // Points and jobs come once for a day; another call on the same day just tells the board as it
    // is.
    if (tours(player).day !== zone.calendar.openDays) beginDay(player);
    tellBoard(player);
  });
  zone.onBeat(dropSurplus);
  zone.onBeat((player) => {
    // tellTravellers stores the new count, so a job that is ready is not told again on each beat.
    if (readyJobs(player).length > tours(player).waiting) tellTravellers(player);
  });
  zone.on(CS_30601, changeBoard);
  zone.on(CS_30603, sendOut);
  zone.on(CS_30605, speedUp);
  zone.on(CS_30607, collect);
  zone.on(NProtoNum.CS_30609, tellTravellers);
};

/** What is left of the points stays for some hours beside those of the new day. */
function beginDay(player: Player): void {
  const { time, calendar } = player.zone;
  tours(player).day = calendar.openDays;
  // It may have lapsed while the player was away.
  dropSurplus(player);
  player.grant([[pointsOfJob()[0], 0, capOf(player)]]);
  // With 50 points left and a cap of 60 the grant makes 110, and the surplus gets its two hours.
  // With none left it makes 60, which is not above the cap, and no time is set. The grant
  // therefore has to come first.
  tours(player).overflowTime = pointsOf(player) > capOf(player) ? time + LAPSE_SECONDS : 0;
  offerJobs(player);
}

function dropSurplus(player: Player): void {
  const state = tours(player);
  if (!state.overflowTime || player.zone.time < state.overflowTime) return;
  state.overflowTime = 0;
  // Points may have been spent meanwhile: 110 less six jobs leaves 50, and nothing is taken. The
  // player is told in either case, since overflowTime has changed.
  const surplus = pointsOf(player) - capOf(player);
  if (surplus > 0) player.charge([[pointsOfJob()[0], 0, surplus]]);
  tellPoints(player);
}

/** The currency, and how much of it a job takes. */
function pointsOfJob(): Goods {
  return goodsIn(TourConst.Points)[0] as Goods;
}

const pointsOf = (player: Player) => purse.count(player, pointsOfJob()[0]);

function capOf({ role }: Player): number {
  const privilege = allRows('zzvtq_224').find(
    ({ zzdj, tqlx }) => zzdj === role.vipLevel && tqlx === TeQuanType.youli,
  );
  // A VIP level without a row for this privilege adds nothing to the 60.
  return numberIn(TourConst.Cap) + (privilege?.jtsz ?? 0);
}

/** Jobs whose pets are away go on without a place on the board. */
function offerJobs(player: Player): void {
  const state = tours(player);
  // The copies lose their place but keep key and acceptTime, so speeding up and collecting still
  // find them.
  const running = state.jobs.filter(isOut).map((job) => ({ ...job, index: NO_PLACE }));
  const kinds = JOBS.map((_, index) => index + 1);
  const offered = Array.from({ length: PLACES }, (_, index) => {
    // Squaring favours the front of the list: 0.5 becomes 0.25, so of 20 kinds the sixth is taken
    // and not the eleventh. splice removes the kind, so it cannot come twice on one board while
    // others are left.
    const [id = 1] = kinds.splice(Math.floor(kinds.length * Random.gInst().next() ** 2), 1);
    return newJob(++state.latestKey, id, index);
  });
  state.jobs = [...running, ...offered];
}

/** The better, the more camps it wants. */
function newJob(key: number, id: number, index: number): TourStruct {
  const { reward: [type, configId, num] = [0, 0, 0], quality = 1 } = JOBS[id - 1] ?? {};
  // Quality 1 or 2 asks for one camp, 3 or 4 for two, 5 or 6 for three, which is also the most
  // pets that may go. A camp can be drawn twice and then needs two pets.
  const camps = Array.from(
    { length: Math.ceil(quality / 2) },
    () => 1 + Math.floor(CAMPS * Random.gInst().next()),
  );
  return TourStruct.create({ key, id, index, reward: { type, configId, num }, zyList: camps });
}

function tellBoard(player: Player): void {
  const { jobs, overflowTime } = tours(player);
  const infoList = jobs.filter(({ index }) => index !== NO_PLACE);
  player.send(SC_30600, {
    infoList,
    tourNum: pointsOf(player),
    freeNum: today(player).freeNum,
    overflowTime,
  });
}

function tellPoints(player: Player): void {
  player.send(SC_30602, { tourNum: pointsOf(player), overflowTime: tours(player).overflowTime });
}

/** Those that are ready first. */
function tellTravellers(player: Player): void {
  const { jobs } = tours(player);
  tours(player).waiting = readyJobs(player).length;
  // filter has made a new array, so sorting leaves the order of the stored jobs alone.
  const jobsList = jobs.filter(isOut).sort((a, b) => leftOf(player, a) - leftOf(player, b));
  player.send(SC_30610, { jobsList });
}

function readyJobs(player: Player): TourStruct[] {
  // Relies on secondsLeft ending at 0: a negative rest would not count as ready.
  return tours(player).jobs.filter((job) => isOut(job) && !leftOf(player, job));
}

function leftOf({ zone }: Player, job: TourStruct): number {
  return secondsLeft(job, rowIn(table('yljc_221'), job.id).ylsc, zone.time);
}

function changeBoard(player: Player, { useItem }: Of<typeof CS_30601>): void {
  const price: Goods = useItem ? [1, numberIn(TourConst.Permit), 1] : [JADE, 0, numberIn(TourConst.Price)];
  // A free board is used first, even when the player asked to pay with a permit. If the charge
  // fails, the old board stays.
  if (today(player).freeNum > 0) today(player).freeNum--;
  else if (!player.charge([price])) return;
  offerJobs(player);
  tellBoard(player);
}

function sendOut(player: Player, { index, generalIds }: Of<typeof CS_30603>): void {
  const job = tours(player).jobs.find((one) => one.index === index && one.acceptTime === Accepted.Never);
  // Doubles and unknown ids drop out here, and the comparison of lengths then notices them: [7, 7]
  // gives one pet for two ids.
  const pets = [...new Set(generalIds)].flatMap((id) => petsOf(player).get(id) ?? []);
  const areRight = !!job && pets.length === generalIds.length && fits(player, job, pets);
  if (job && !areRight) player.refuse(WRONG_PETS);
  else if (job && player.charge([pointsOfJob()])) {
    // Reached after the checks and the charge, so a refused choice of pets costs no points.
    job.acceptTime = player.zone.time;
    job.generalList = pets.map(({ guid, gid, star }) => {
      return { guid, cfgId: gid, star, skin: skinWornBy(player, gid).skin };
    });
    report(player, TaskKind.SendPets);
    tellPoints(player);
    player.send(SC_30604, { info: job });
    return;
  }
  // The client takes them for travellers already.
  tellTravellers(player);
}

function fits(player: Player, { id, zyList }: TourStruct, pets: readonly GeneralStrut[]): boolean {
  // This includes jobs without a place, so a pet sent out from an earlier board cannot leave a
  // second time.
  const away = tours(player)
    .jobs.filter(isOut)
    .flatMap(({ generalList }) => generalList);
  const camps = pets.map(({ gid }) => table('yishou_209')[gid]?.zhenying);
  // Numbers count: [1, 1] needs two pets of camp 1. More pets than asked for may go, up to three,
  // and a single one with enough stars is enough.
  const isMet = (camp: number) => count(camps, camp) >= count(zyList, camp);
  return (
    pets.length <= MOST_PETS &&
    pets.every(({ guid }) => !away.some((traveller) => traveller.guid === guid)) &&
    pets.some(({ star }) => star >= rowIn(table('yljc_221'), id).xj) &&
    zyList.every(isMet)
  );
}

function count<T>(list: readonly T[], wanted: T): number {
  return list.filter((one) => one === wanted).length;
}

function speedUp(player: Player, { key }: Of<typeof CS_30605>): void {
  const job = tours(player).jobs.find((one) => one.key === key && isOut(one));
  // Undefined for an unknown job and 0 for one that is ready; both end the request before anything
  // is charged. 45 minutes left belong to the row from 31 to 60, which costs 20 jade.
  const left = job && leftOf(player, job);
  const price = left && speedPrice(allRows('yljs_221'), left);
  if (!price || !player.charge(price)) return;
  // By more than is left: the player's clock may be late.
  job.acceptTime -= MINUTE * rowIn(table('yljc_221'), job.id).ylsc;
  player.send(SC_30604, { info: job });
}

function collect(player: Player, { key }: Of<typeof CS_30607>): void {
  const state = tours(player);
  const ready = readyJobs(player).filter((job) => !key || job.key === key);
  if (!ready.length) {
    player.refuse(Refusal.NothingReady);
    return;
  }
  award(
    player,
    ready.map(({ reward }): Goods => [reward?.type ?? 0, reward?.configId ?? 0, reward?.num ?? 0]),
  );
  for (const job of ready) {
    // A done job is no longer ready, so its reward cannot be taken twice.
    job.acceptTime = Accepted.Done;
    player.send(SC_30604, { info: job });
  }
  // A done job of the present board stays for its card to show; one without a place has no card
  // and goes.
  state.jobs = state.jobs.filter((job) => isOut(job) || job.index !== NO_PLACE);
  tellTravellers(player);
}
