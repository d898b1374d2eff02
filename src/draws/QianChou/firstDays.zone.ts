/*
 * Runs the server side of the first days' draw event. Each player has a book with the current
 * round, the days already past and whether the event is unlocked. The request handlers change the
 * round and answer when the change succeeds. tell sends the whole state, after turnDay has closed
 * the old day and begun a new round where the date has moved on.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { LAST_DAY_OF_FIVE_DRAWS } from '@/core/activity/constants';
import { grantPets } from '@/pets/YiShou/YiShou.zone';
import { SC_30202 } from '@/player/Task/Task.messages';
import { claimTasks, keepTasks, tellTasks } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CS_10223,
  CS_10225,
  CS_10227,
  CS_10229,
  CS_10231,
  type OldSaveRewardInfoList,
  SC_10220,
  SC_10222,
  SC_10224,
  SC_10226,
  SC_10228,
  SC_10232,
} from './FiveQianChou.messages';
import { PHRASE } from './phrase';
import { claimIn, drawIn, mailEggs, newRound, replaceIn, taskOf } from './QianChou.zone';

const { FiveQianChou } = UIConstEnum;
const WRONG_PHRASE = 24901;
const DRAWS_FOR_PHRASE = 1000;
/** The day's tasks bring the rest of a thousand. */
const DRAWS_A_DAY = 700;

/**
 * The first round has no draws; they come with the phrase.
 */
const book = playerState(({ zone }) => ({
  /** The zone's day on which the player came. */
  first: zone.calendar.openDays,
  /** His day of the event to which the round belongs. */
  day: 1,
  round: newRound(0),
  isUnlocked: false,
  past: [] as OldSaveRewardInfoList[],
}));

export default (zone: Zone): void => {
  // The tasks are looked up by the player's own day, so players who came on different days have
  // different ones.
  keepTasks(zone, FiveQianChou, (player) => tasksOn(dayOf(player)).map(taskOf), { isDaily: true });
  zone.onDay(tell);
  zone.on(CS_10229, unlock);
  zone.on(NProtoNum.CS_10221, (player) => {
    // After the event's end, or when drawIn gives no result, nothing is sent.
    const gid = isOn(zone) && drawIn(player, book(player).round);
    if (gid) player.send(SC_10222, { lotteryNum: book(player).round.left, gid });
  });
  zone.on(CS_10223, (player, { index }) => {
    if (replaceIn(book(player).round, index)) player.send(SC_10224, { index });
  });
  zone.on(CS_10225, (player, { index }) => {
    if (claimIn(player, book(player).round, index)) player.send(SC_10226, { index });
  });
  zone.on(CS_10227, (player, { taskId }) => {
    // An empty list means that nothing was claimed, so a repeated request adds no draws.
    if (!claimTasks(player, FiveQianChou, taskId).length) return;
    book(player).round.left += rowIn(table('swqc_249'), taskId).ck;
    player.send(SC_10228, { lotteryNum: book(player).round.left });
    tellTasks(player, FiveQianChou);
  });
  zone.on(CS_10231, (player, { day, index }) => {
    const past = book(player).past.find((one) => one.day === day);
    const chosen = past?.saveRewardInfo.find((saved) => saved.index === index);
    // A rewardIndex of 0 marks a day as unclaimed, so a result's index must be another number.
    // Once it is set, a second claim for that day stops here.
    if (!past || !chosen || past.rewardIndex) return;
    past.rewardIndex = index;
    grantPets(player, chosen.gid);
    player.send(SC_10232, { day, index });
  });
};

function secondsLeft({ calendar, time }: Zone): number {
  // The last day counts in full: if it is day 7, the time runs to the beginning of day 8. After
  // that the result stays at 0.
  return Math.max(0, calendar.beginOf(numberIn(LAST_DAY_OF_FIVE_DRAWS) + 1) - time);
}

function isOn(zone: Zone): boolean {
  return secondsLeft(zone) > 0;
}

function dayOf(player: Player): number {
  // Counts from 1: a player who came on the zone's day 3 is on day 1 then, and on day 3 when the
  // zone reaches day 5.
  return player.zone.calendar.openDays - book(player).first + 1;
}

function tasksOn(today: number) {
  return allRows('swqc_249').filter(({ day }) => day === today);
}

function unlock(player: Player, { code }: { readonly code: string }): void {
  const state = book(player);
  // A repeated phrase gets no answer and cannot fill the draws up again.
  if (state.isUnlocked || !isOn(player.zone)) return;
  if (code !== PHRASE) {
    player.refuse(WRONG_PHRASE);
    return;
  }
  state.isUnlocked = true;
  // Sets the count and does not add to it.
  state.round.left = DRAWS_FOR_PHRASE;
  player.send(NProtoNum.SC_10230);
  tell(player);
}

function tell(player: Player): void {
  // This must come before the book is read, because it can replace both day and round.
  turnDay(player);
  const { day, round, isUnlocked, past } = book(player);
  player.send(SC_10220, {
    saveRewardInfo: round.saved,
    newRewardList: round.pending,
    lotteryNum: round.left,
    rewardIndex: round.claimed,
    leftTime: secondsLeft(player.zone),
    loginDay: day,
    unlock: Number(isUnlocked),
    oldList: past,
  });
}

/** The results of the day before can still be claimed; its tasks are gone. */
function turnDay(player: Player): void {
  const state = book(player);
  const { day, round, isUnlocked } = state;
  const today = dayOf(player);
  // Makes repeated calls on one day harmless to the round.
  if (day === today) return;
  // A day without saved results leaves no entry. A claimed day does, with its index.
  if (round.saved.length) state.past.push({ day, saveRewardInfo: round.saved, rewardIndex: round.claimed });
  // What has become of them is told before they go.
  tellTasks(player, FiveQianChou);
  // day is still the old day here, so these are the tasks that go.
  player.send(SC_30202, { sysId: FiveQianChou, taskId: tasksOn(day).map(({ id }) => id) });
  // The round is replaced, not emptied, because the entry in past still holds its saved results.
  Object.assign(state, { day: today, round: newRound(isUnlocked ? DRAWS_A_DAY : 0) });
  // Comes after the push above, so the last day's unclaimed results are counted too.
  if (!isOn(player.zone)) endEvent(player);
}

/** Nobody can claim the results of past days any more. */
function endEvent(player: Player): void {
  const { past } = book(player);
  // Passes on the number of unclaimed days: of three past days with one claimed, 2.
  mailEggs(player, past.filter(({ rewardIndex }) => !rewardIndex).length);
  // Emptied so that a later call finds nothing left to mail.
  past.length = 0;
}
