/*
 * Runs the zone's side of the search for immortals: spending and restoring searches, meetings,
 * gambles, purchases and the pass. A search goes from seek to meet, which either leaves a proposal
 * for decide to settle or hands over to receive, where the gift comes at once or after a fight.
 * All of this shares one state per player, in which a nonzero event means that a proposal is open
 * and blocks further searches. The number of searches left depends on the time, so handlers fetch
 * the state through searchOf, which first credits what has come back.
 */
import { activityState, endOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { type Goods, structsOf, times } from '@zone/goods';
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { Random } from '@/layer/Random';
import { award, showGains } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { PassKind } from '@/tables/PassKind';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TERM } from './building.zone';
import { Constant } from './constants';
import { CRYSTAL } from './items';
import {
  CS_31863,
  CS_31865,
  CS_31891,
  SC_31864,
  SC_31866,
  SC_31868,
  SC_31878,
  SC_31890,
  SC_31892,
} from './PengLaiGe.messages';

const { PengLaiGe_XunXian } = UIConstEnum;
const PURCHASES_A_DAY = 5;
const SEARCHES_TO_A_VISIT = 10;
/** True immortals who come by themselves have at least this grade. */
const TRUE_GRADE = 3;
const [DARE, WIN] = [1, 1];
const SPOILS = [[1, CRYSTAL, 3]] as const;
/** So many seconds pass until the mist over a search has parted. */
const MIST = 2;
/** Rows of the table of status texts. */
const [NONE_LEFT, STILL_PENDING] = [31_863, 31_865];

/**
 * A player starts with all searches and one visit. An immortal of 0 means that nobody is at the
 * gate.
 */
const searches = activityState(PengLaiGe_XunXian)(({ zone }) => ({
  /** Who was met, and what he proposes. */
  immortal: 0,
  event: 0,
  total: 0,
  left: numberIn(Constant.MostRestored),
  /** Since when the next one comes back. */
  since: zone.time,
  visits: 1,
  /** What was given in the mist, and when it can be seen. */
  gift: { goods: [] as readonly Goods[], from: 0 },
}));
/**
 * Counts down: this is what may still be bought today, not what has been bought.
 */
const today = dailyState(() => ({ purchases: PURCHASES_A_DAY }));

const offersFor = ({ zone }: Player) =>
  rowsNow(zone, PengLaiGe_XunXian, allRows('zl_010')).filter(({ lx }) => lx === PassKind.PengLaiGe);

/**
 * Its points are the total of searches, visits included, so spending or buying searches takes none
 * away.
 */
const pass = new Pass({
  name: '寻仙战令',
  state: activityState(PengLaiGe_XunXian),
  pointsOf: (player) => searches(player).total,
  offersFor,
  // Files the paid reward under the id of the current offer, the same id with which passOf asks
  // how far the paid track is claimed.
  stepsFor(player) {
    const [{ id } = { id: 0 }] = offersFor(player);
    return rowsNow(player.zone, PengLaiGe_XunXian, allRows('plxxzl_263')).map(
      ({ xxcs: at, reward: free, reward2 }) => {
        return { at, free, paid: { [id]: reward2 } };
      },
    );
  },
});

export default (zone: Zone): void => {
  startActivity(zone, PengLaiGe_XunXian, tell, TERM);
  // A gift in the mist is shown on the first beat at or after its time. showGift empties it, so
  // later beats don't show it again.
  zone.onBeat((player) => {
    if (searches(player).gift.from <= zone.time) showGift(player);
  });
  zone.on(CS_31863, seek);
  zone.on(CS_31865, decide);
  zone.on(NProtoNum.CS_31867, (player) => {
    if (pass.claim(player).length) tellPass(player);
  });
  zone.on(NProtoNum.CS_31889, look);
  zone.on(CS_31891, buy);
  pass.serve(zone, tellPass);
};

const secondsToRestore = () => 60 * numberIn(Constant.MinutesToRestore);

/** The search as it stands now: some have come back meanwhile. */
function searchOf(player: Player) {
  // Suppose 5 at most, 1800 seconds for each, 2 left and 4000 seconds passed: 2 come back, left
  // becomes 4, and since moves on by 3600, so the other 400 seconds count towards the next one.
  const search = searches(player);
  const { time } = player.zone;
  const most = numberIn(Constant.MostRestored);
  const passed = Math.floor((time - search.since) / secondsToRestore());
  // Purchases and gifts can lift left above the most that time restores. Without the 0 the
  // difference would be negative and take searches away.
  const restored = Math.max(0, Math.min(passed, most - search.left));
  search.left += restored;
  // While the player has his fill, since follows the clock, so the wait starts with the search
  // that takes him below it.
  search.since = search.left < most ? search.since + restored * secondsToRestore() : time;
  return search;
}

/** When the next search comes back, if any does. */
function nextTimeOf({ left, since }: ReturnType<typeof searchOf>): number {
  // Zero tells the client that no search is on its way.
  return left < numberIn(Constant.MostRestored) ? since + secondsToRestore() : 0;
}

/** Lets the player seek more often, as if he had waited. */
export function giveSearches(player: Player, count: number): void {
  searchOf(player).left += count;
  tell(player);
}

function stateOf(search: ReturnType<typeof searchOf>) {
  return {
    xunXianId: search.immortal,
    eventId: search.event,
    totalTime: search.total,
    leftXunTime: search.left,
    nextTime: nextTimeOf(search),
    puXunTime: search.visits,
  };
}

/**
 * Sends the whole state, and nothing at all while no period of the activity runs.
 */
function tell(player: Player): void {
  if (!periodOf(player.zone, PengLaiGe_XunXian)) return;
  player.send(SC_31878, {
    ...stateOf(searchOf(player)),
    actId: PengLaiGe_XunXian,
    leftBuyTime: today(player).purchases,
    comOrder: passOf(player),
  });
}

function passOf(player: Player) {
  const [{ id } = { id: 0 }] = offersFor(player);
  return {
    qs: id,
    freeFloor: pass.claimedUpTo(player),
    pubFloor: pass.claimedUpTo(player, id),
    buy: Number(pass.isOpen(player, id)),
    endTime: endOf(player.zone, PengLaiGe_XunXian),
  };
}

function tellPass(player: Player): void {
  player.send(SC_31868, { comOrder: passOf(player) });
}

function seek(player: Player, { pub }: Of<typeof CS_31863>): void {
  const search = searchOf(player);
  // A visit is paid from visits and brings an immortal of high grade; an ordinary search is paid
  // from left.
  const kind = pub ? 'visits' : 'left';
  // Has to come first: a new meeting would overwrite the open proposal.
  if (search.event) player.refuse(STILL_PENDING);
  else if (!search[kind] || !periodOf(player.zone, PengLaiGe_XunXian)) player.refuse(NONE_LEFT);
  else {
    search[kind]--;
    search.total++;
    // Visits count towards the total too. The 10th, 20th and 30th search each bring another one.
    if (search.total % SEARCHES_TO_A_VISIT === 0) search.visits++;
    meet(player, pub ? TRUE_GRADE : 0);
  }
}

/** He proposes something, or gives his gift at once, perhaps after a fight. */
function meet(player: Player, leastGrade: number): void {
  const search = searchOf(player);
  // Only rows with an event can open a meeting; the others are outcomes reached through jieju.
  const meetings = allRows('plxx_263').filter(({ sj, pj }) => sj && pj >= leastGrade);
  const meeting = Random.gInst().pick(meetings);
  const proposes = Random.gInst().next() < 0.5;
  search.event = proposes ? meeting.sj : 0;
  // The third entry of jieju is the plain gift. The first immortal proposes in row 12 with jieju
  // 13, 14 and 11, so a gift at once means row 11.
  search.immortal = proposes ? meeting.id : (meeting.jieju[2] ?? 0);
  // Goes out before receive, so the client knows who was met before a battle or gift follows.
  player.send(SC_31864, stateOf(search));
  if (!proposes) receive(player, rowIn(table('plxx_263'), search.immortal));
}

/** A surprise stays one until the mist has parted, or the battle is over. */
function receive(player: Player, { reward, zd: fights }: Row<'plxx_263'>): void {
  // Shows an earlier gift that is still hidden, which would otherwise be overwritten below and
  // never be told.
  showGift(player);
  if (fights) fightPhantom(player, reward);
  else {
    // The goods are in the bag at once; just the news of them waits for the mist.
    player.grant(reward);
    searches(player).gift = { goods: reward, from: player.zone.time + MIST };
  }
}

function showGift(player: Player): void {
  const { gift } = searches(player);
  showGains(player, gift.goods, false);
  gift.goods = [];
}

/** The player's own team comes to meet him, half as strong. */
function fightPhantom(player: Player, gift: readonly Goods[]): void {
  const own = ownTeam(player);
  const warriors = own.warriors.map(({ life, attack, ...warrior }) => {
    // Rounding up keeps a warrior with 1 life alive: half of 1 becomes 1, half of 101 becomes 51.
    return { ...warrior, life: Math.ceil(life / 2), attack: Math.ceil(attack / 2) };
  });
  const phantom = { ...own, playerName: '狐仙幻影', strength: own.strength / 2, warriors };
  const spoils = [...gift, ...SPOILS];
  const occasion = { system: PengLaiGe_XunXian, rewards: structsOf(spoils), consolation: structsOf(gift) };
  // Defeat costs no more than the extra crystals, as the gift is part of both outcomes.
  player.grant(startBattle(player, own, phantom, occasion) ? spoils : gift);
}

function decide(player: Player, { choose }: Of<typeof CS_31865>): void {
  const search = searchOf(player);
  const { cost = [], jieju: [won = 0, lost = 0, gift = 0] = [] } = table('plxx_263')[search.immortal] ?? {};
  const dares = choose === DARE;
  // The charge stands last, so nothing is taken unless a proposal is open and the player dares.
  if (!search.event || (dares && !player.charge(cost))) return;
  const hasWon = dares && Random.gInst().next() < 0.5;
  const outcome = hasWon ? won : lost;
  search.event = 0;
  // With row 12 open, a won gamble leads to row 13 with twice the gift, a lost one to the
  // consolation in row 14, and declining to row 11. The reward is awarded directly, so the zd of
  // row 11 starts no fight here.
  search.immortal = dares ? outcome : gift;
  player.send(SC_31866, { type: hasWon ? WIN : 0 });
  award(player, rowIn(table('plxx_263'), search.immortal).reward, false);
  tell(player);
}

/** Who has given what he had is gone when the player comes back. */
function look(player: Player): void {
  const search = searchOf(player);
  // An open proposal survives leaving the page.
  if (!search.event) search.immortal = 0;
  player.send(SC_31890, {
    leftXunTime: search.left,
    nextTime: nextTimeOf(search),
    xunXianId: search.immortal,
    eventId: search.event,
  });
}

function buy(player: Player, { buyCount }: Of<typeof CS_31891>): void {
  const search = searchOf(player);
  const day = today(player);
  const canBuy = buyCount > 0 && buyCount <= day.purchases;
  // A count outside 1 to what is left today ends here before anything is charged.
  if (!canBuy || !player.charge(times(goodsIn(Constant.SearchPrice), buyCount))) return;
  day.purchases -= buyCount;
  search.left += buyCount;
  player.send(SC_31892, { leftXunTime: search.left, leftBuyTime: day.purchases });
}
