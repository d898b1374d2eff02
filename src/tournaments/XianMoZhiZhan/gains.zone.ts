/*
 * Works out what a climb is worth to a member and pays it out. gainOf only calculates, so
 * climb.zone.ts can call it for every report during a climb; pay changes the season, the
 * challenges and the goods, and belongs at the end of a climb, once per fighter. The support tasks
 * kept here under WAR add to the points while their state is Done.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import { rowsNow } from '@zone/core/activities';
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskState } from '@/player/Task/Task.messages';
import { claimTasks, keepTasks, recordsOf, type Task } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { challengesOf, seasonOf, WAR } from './season.zone';
import { assists, type Member, type Team } from './teams.zone';
import { SC_31638 } from './XianMoZhiZhan.messages';

const [POINTS, POINTS_OF_GOD] = [20, 5];
const [JADE_A_FLOOR, PILLS] = [20, 1102];
const EACH_FLOOR = 2;

export default (zone: Zone): void => {
  keepTasks(zone, WAR, tasksOf);
  zone.on(NProtoNum.CS_31637, (player) => player.send(SC_31638, { taskList: recordsOf(player, WAR) }));
};

/** In the first season each day has its own. */
function tasksOf({ zone }: Player): Task[] {
  const { openDays } = zone.calendar;
  // Rows with kfts 0 apply on any day, the others only while openDays equals their kfts.
  return rowsNow(zone, WAR, allRows('xmzl_247'))
    .filter(({ kfts }) => !kfts || kfts === openDays)
    .map(({ id, type: kind, cs, kfts }) => ({
      id,
      kind,
      goal: cs.at(-1) ?? 0,
      reward: [],
      isDaily: kfts > 0,
    }));
}

/** What a climb has brought a member so far; who only assists gets nothing. */
export function gainOf(member: Member, { climb, members }: Team) {
  // The current floor is not cleared yet: floor 4 means 3 floors, and no climb means 0.
  const floors = (climb?.floor ?? 1) - 1;
  if (assists(member)) return { point: 0, point2: 0, point3: 0, goods: [] };
  const point2 = supportOf(member.player, floors);
  const point3 = POINTS_OF_GOD * floors * members.filter(assists).length;
  const goods: Goods[] = [[JADE, 0, JADE_A_FLOOR * (floors + 1)]];
  if (floors) goods.push([1, PILLS, floors]);
  // With 3 floors, one assistant and one Done task of 10 points a floor: 60 + 30 + 15 = 105
  // points, 80 jade and 3 pills. Jade counts the unfinished floor too, so even 0 floors bring 20.
  return { point: POINTS * floors + point2 + point3, point2, point3, goods };
}

/** Some tasks bring points with every floor, the others once. */
function supportOf(player: Player, floors: number): number {
  const points = recordsOf(player, WAR).map(({ id, state }) => {
    const { jf, jflx } = rowIn(table('xmzl_247'), id);
    return state === TaskState.Done ? jf * (jflx === EACH_FLOOR ? floors : 1) : 0;
  });
  return points.reduce((sum, each) => sum + each, 0);
}

/** A climb is over. It takes a challenge. */
export function pay(player: Player, { point, point2, goods }: ReturnType<typeof gainOf>): void {
  const season = seasonOf(player);
  season.points += point;
  season.support += point2;
  challengesOf(player).left--;
  // A made-up player gets his points and loses a challenge, but receives no goods and claims no
  // tasks.
  if (isMadeUp(player)) return;
  player.grant(goods);
  // Claiming takes one-time tasks out of state Done, so they do not count for the next climb;
  // those paid by the floor stay.
  for (const { id, state } of recordsOf(player, WAR))
    if (state === TaskState.Done && rowIn(table('xmzl_247'), id).jflx !== EACH_FLOOR)
      claimTasks(player, WAR, id);
}
