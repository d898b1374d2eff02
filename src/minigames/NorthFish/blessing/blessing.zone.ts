import { activityState, endOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { ITEM } from '@zone/goods';
import { claimOnce } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_23851, CS_23885, SC_23800 } from '../NorthFish.messages';
import { TERM } from '../term';

const { NorthFish_cifu } = UIConstEnum;
const CHARGE_TO_DRAW = 214_802;
const TOKEN = 214_813;
const GRAND = 1;
/** Rows of the table of status texts. */
const [NONE_LEFT, TOO_LITTLE] = [23_851, 23_852];
const DAY = 86_400;

const blessings = activityState(NorthFish_cifu)(() => ({
  /** The rewards that are drawn, and the targets that are claimed. */
  rewardList: [] as number[],
  blessList: [] as number[],
  hasDrawNum: 0,
  /** The player knows that the last day has begun. */
  knowsLastDay: false,
}));
const today = dailyState(() => ({ recharge: 0 }));

export default (zone: Zone): void => {
  startActivity(zone, NorthFish_cifu, tell, TERM);
  zone.onDay(tell);
  zone.onBeat(announceLastDay);
  zone.onPayment((player, { price }) => count(player, price));
  zone.on(CS_23851, draw);
  zone.on(CS_23885, claimTarget);
};

const needed = () => table('xtcs_206')[CHARGE_TO_DRAW].num;
const isLastDay = (zone: Zone) => endOf(zone, NorthFish_cifu) - zone.time <= DAY;

function tell(player: Player): void {
  const qs = periodOf(player.zone, NorthFish_cifu);
  if (!qs) return;
  const state = blessings(player);
  state.knowsLastDay = isLastDay(player.zone);
  const { rewardList, blessList, hasDrawNum } = state;
  player.send(SC_23800, { qs, rewardList, blessList, hasDrawNum, ...today(player) });
}

/** The client asks for no time: it looks at its clock when it is told something. */
function announceLastDay(player: Player): void {
  if (isLastDay(player.zone) && !blessings(player).knowsLastDay) tell(player);
}

/** Each day with enough of it brings a draw. */
function count(player: Player, price: number): void {
  if (!periodOf(player.zone, NorthFish_cifu)) return;
  const before = today(player).recharge;
  today(player).recharge += price;
  if (before < needed() && before + price >= needed()) blessings(player).hasDrawNum++;
  tell(player);
}

/** One of the normal rewards, in any order, and once they are gone the grand one. */
function draw(player: Player): void {
  const { rewardList } = blessings(player);
  const rewards = rowsNow(player.zone, NorthFish_cifu, table('bmygcf_264'));
  const left = rewards.filter(({ ID }) => !rewardList.includes(ID));
  const normal = left.filter(({ dj }) => dj !== GRAND);
  const hasPaidTooLittle = normal.length > 0 && today(player).recharge < needed();
  if (!left.length || hasPaidTooLittle) player.refuse(hasPaidTooLittle ? TOO_LITTLE : NONE_LEFT);
  else if (pay(player)) {
    const { ID, reward } = Random.gInst().pick(normal.length ? normal : left);
    claimOnce(player, rewardList, ID, reward);
    tell(player);
  }
}

/** A draw that was granted, or else a token. */
function pay(player: Player): boolean {
  const state = blessings(player);
  if (!state.hasDrawNum) return player.charge([[ITEM, table('xtcs_206')[TOKEN].num, 1]]);
  state.hasDrawNum--;
  return true;
}

function claimTarget(player: Player, { id }: Of<typeof CS_23885>): void {
  const target = rowsNow(player.zone, NorthFish_cifu, table('bmtg_264')).find(({ ID }) => ID === id);
  const isReached = target && isLastDay(player.zone) && target.dj <= today(player).recharge;
  if (isReached && claimOnce(player, blessings(player).blessList, id, target.reward)) tell(player);
}
