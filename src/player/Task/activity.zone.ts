/*
 * Keeps a player's activity points in the zone, once for the day, where they pay for chests, and
 * once for the season, where they move the pass forward. When a day ends, the points of finished
 * but unclaimed tasks are added to both. Pass handles the offers and steps, while this module
 * tells the client what it needs to draw them.
 */
import type { Goods } from '@zone/goods';
import { mailRest } from '@zone/kit/mailRest';
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { dailyState, periodStates } from '@zone/states';
import { allRows, goodsIn, numberIn, rowsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { SC_20300, SC_20308 } from './Task.messages';
import { doneTasks, type Task } from './taskBook.zone';

/** The points that today's chests take, and the season that they count for. */
export const today = dailyState(
  (player) => ({ active: 0, season: passOf(player) }),
  (player, day) => {
    // The points go in before takeChest looks at them, since they may be what pays for the chest:
    // 95 and 10 more make 105, enough for a price of 100. The season was stored with the day, so
    // points from its last day still reach the old season.
    const points = unclaimedPointsOf(player);
    day.active += points;
    day.season.historyActive += points;
    mailRest(player, '每日活跃宝箱', takeChest(day));
  },
);

/** In the morning the book still has the tasks of the day before. */
function unclaimedPointsOf(player: Player): number {
  return pointsOf(doneTasks(player, UIConstEnum.task));
}

export function pointsOf(tasks: readonly Task[]): number {
  return tasks.reduce((sum, { id }) => sum + (table('rcrw_218')[id]?.hyd ?? 0), 0);
}

/** The chest that the day's points open. */
export function takeChest(day: { active: number }): readonly Goods[] {
  const price = numberIn(Constant.ChestPrice);
  if (day.active < price) return [];
  // Only the price is taken: 110 points leave 10. Below the price nothing changes and the list is
  // empty.
  day.active -= price;
  return goodsIn(Constant.Chest);
}

/** Each season begins at nothing. */
const seasonal = periodStates(({ zone }) => seasonOf(zone)?.qs ?? 0);

export const passOf = seasonal(() => ({
  historyActive: 0,
  /** How much of it has been rewarded, and whether the paid track was already claimed. */
  receiveActive: 0,
  warOrderFirst: [] as number[],
}));

const pass = new Pass({
  name: '活跃战令',
  state: seasonal,
  pointsOf: (player) => passOf(player).historyActive,
  lastPointsOf: unclaimedPointsOf,
  offersFor: ({ zone }) => [seasonOf(zone)].filter((season) => season !== undefined),
  stepsFor({ zone }) {
    const { id = 0, qs = 0 } = seasonOf(zone) ?? {};
    // Steps are picked by the season's qs, but the paid goods are filed under its id, which is
    // also what boughtBy asks for.
    return rowsIn(qs, allRows('rchyzl_218')).map(({ active: at, award: free, award2 }) => {
      return { at, free, paid: { [id]: award2 } };
    });
  },
});

export default (zone: Zone): void => {
  pass.serve(zone, tellActivity);
  zone.on(NProtoNum.CS_20307, claim);
};

const seasonOf = ({ calendar }: Zone) => passOn(calendar.openDays, PassKind.DailyTasks, allRows('zl_010'));

function boughtBy(player: Player): number[] {
  const season = seasonOf(player.zone);
  return season && pass.isOpen(player, season.id) ? [season.qs] : [];
}

export function tellActivity(player: Player): void {
  player.send(SC_20300, { ...today(player), ...passOf(player), buyWarOrder: boughtBy(player) });
}

function claim(player: Player): void {
  pass.claim(player);
  const state = passOf(player);
  // The whole activity is noted, not the mark of the last tier passed. If the track is unbought,
  // warOrderFirst becomes empty, so a later purchase makes it differ from buyWarOrder and the
  // client sees that something is owed.
  state.receiveActive = state.historyActive;
  state.warOrderFirst = boughtBy(player);
  player.send(SC_20308, state);
}
