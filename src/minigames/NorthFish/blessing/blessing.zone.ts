import { activityState, endOf, periodOf, startActivity } from '@zone/core/activities';
import { ITEM } from '@zone/goods';
import { mailRest } from '@zone/kit/mailRest';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows, numberIn, rowsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from '../constants';
import { CS_23851, CS_23885, SC_23800 } from '../NorthFish.messages';
import { TERM } from '../term';

const { NorthFish_cifu } = UIConstEnum;
const GRAND = 1;
/** Rows of the table of status texts. */
const [NONE_LEFT, TOO_LITTLE] = [23_851, 23_852];

const begin = ({ zone }: Player) => ({
  qs: periodOf(zone, NorthFish_cifu),
  /** The rewards that are drawn. */
  rewardList: [] as number[],
  /** What was recharged on this day, and the draws that it has brought. */
  day: zone.calendar.openDays,
  recharge: 0,
  hasDrawNum: 0,
  /** The player knows that the last day has begun. */
  knowsLastDay: false,
});
type State = ReturnType<typeof begin>;

const states = activityState(NorthFish_cifu)(begin, endDay);
/** For what is recharged on the last day. */
const targets = new Rewards({
  name: '天官赐福',
  state: activityState(NorthFish_cifu),
  reachedBy(player) {
    const { qs, recharge } = blessingOf(player);
    const reached = isLastDay(player.zone) ? rowsIn(qs, allRows('bmtg_264')) : [];
    return reached.filter(({ dj }) => dj <= recharge).map(({ ID: id, reward }) => ({ id, reward }));
  },
});

export default (zone: Zone): void => {
  startActivity(zone, NorthFish_cifu, tell, TERM);
  // The client looks at the time only when it is told something.
  zone.onBeat((player) => {
    if (!blessingOf(player).knowsLastDay && isLastDay(zone)) tell(player);
  });
  zone.onPayment((player, { price }) => count(player, price));
  zone.on(CS_23851, draw);
  zone.on(CS_23885, (player, { id }) => {
    if (targets.claim(player, id)) tell(player);
  });
};

const needed = () => numberIn(Constant.ChargeToDraw);
const isLastDay = (zone: Zone) => endOf(zone, NorthFish_cifu) - zone.time <= DAY;

function blessingOf(player: Player): State {
  const state = states(player);
  const { openDays } = player.zone.calendar;
  if (state.day !== openDays) endDay(player, state);
  state.day = openDays;
  return state;
}

/** Draws that purchases have brought are not lost. */
function endDay(player: Player, state: State): void {
  const draws = Array.from({ length: state.hasDrawNum });
  mailRest(
    player,
    '赐福',
    draws.flatMap(() => takeReward(state)),
  );
  Object.assign(state, { recharge: 0, hasDrawNum: 0 });
}

function tell(player: Player): void {
  const state = blessingOf(player);
  if (!periodOf(player.zone, NorthFish_cifu)) return;
  state.knowsLastDay = isLastDay(player.zone);
  const { qs, rewardList, hasDrawNum, recharge } = state;
  const blessList = targets.claimedOf(player);
  player.send(SC_23800, { qs, rewardList, blessList, hasDrawNum, recharge });
}

/** Each day with enough of it brings a draw. */
function count(player: Player, price: number): void {
  const state = blessingOf(player);
  const before = state.recharge;
  state.recharge += price;
  if (before < needed() && state.recharge >= needed()) state.hasDrawNum++;
  tell(player);
}

function draw(player: Player): void {
  const state = blessingOf(player);
  const left = rewardsLeft(state);
  const isPoor = left.some(({ dj }) => dj !== GRAND) && state.recharge < needed();
  if (!left.length || isPoor) player.refuse(isPoor ? TOO_LITTLE : NONE_LEFT);
  else if (pay(player, state)) {
    award(player, takeReward(state));
    tell(player);
  }
}

/** A draw that was granted, or else a token. */
function pay(player: Player, state: State): boolean {
  if (!state.hasDrawNum) return player.charge([[ITEM, numberIn(Constant.BlessingToken), 1]]);
  state.hasDrawNum--;
  return true;
}

function rewardsLeft({ qs, rewardList }: State) {
  return rowsIn(qs, allRows('bmygcf_264')).filter(({ ID }) => !rewardList.includes(ID));
}

/** One of the normal rewards, in any order, and once they are gone the grand one. */
function takeReward(state: State): GoodsList {
  const left = rewardsLeft(state);
  const normal = left.filter(({ dj }) => dj !== GRAND);
  if (!left.length) return [];
  const { ID, reward } = Random.gInst().pick(normal.length ? normal : left);
  state.rewardList.push(ID);
  return reward;
}
