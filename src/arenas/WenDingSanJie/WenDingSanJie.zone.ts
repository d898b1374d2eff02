/*
 * Runs the weekly season on the server. When a stage turns to sign-up, the standings and tasks
 * start afresh; when it turns to the results, the places of each tier are paid. In between it
 * answers sign-ups and claims. The tier in a player's standing ties this together: signUp writes
 * it, tasksOf picks the tasks by it, and payTiers goes through the ladder tier by tier.
 */
import { keepSeasons, type Season, seasonOf } from '@zone/arenas/Season';
import { payPlaces } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY, HOUR } from '@/core/time/duration';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { claimTasks, keepTasks, restartTasks, type Task, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ConfigHelp } from '@/tables/ConfigHelp';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { placesIn, standingOf, standings } from './ladder.zone';
import { signUpReward, tell } from './tell.zone';
import { CS_23001, CS_23005, SC_23006, SC_23012 } from './WenDingSanJie.messages';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;
/** A week from Saturday on: signing up, forming the groups, the matches and the results. */
const STAGES = [2 * DAY, HOUR, 4 * DAY, DAY - HOUR];
const TOO_LATE = 23_001;
const DAILY = 1;

const { Registration, Publicity } = WenDingSanjieEventStage;

export default (zone: Zone): void => {
  // The season's stage counts one lower than WenDingSanjieEventStage, hence the + 1 here and in
  // signUp.
  const turn = ({ stage }: Season) => {
    if (stage + 1 === Registration) {
      standings.restart(zone);
      restartTasks(zone, SYSTEM);
    }
    if (stage + 1 === Publicity) payTiers(zone);
  };
  // With a week that ends at midnight after Sunday, 2 days back is its Saturday and 9 days back
  // the Saturday before, so the first season has already begun.
  const lastSaturday = zone.calendar.weekEnd - 9 * DAY;
  keepSeasons(zone, SYSTEM, STAGES, tell, turn, lastSaturday);
  keepTasks(zone, SYSTEM, tasksOf);
  zone.on(CS_23001, signUp);
  zone.on(CS_23005, claimTask);
  zone.on(NProtoNum.CS_23011, (player) => {
    if (signUpReward.claimAll(player)) player.send(SC_23012, { getReward: true });
  });
};

function tasksOf(player: Player): Task[] {
  const rows = ConfigHelp.fetchKvs(table('wdrw_254'), { fz: standingOf(player).tier });
  // The goal is the first number of rwcs, or 0 if the list is empty.
  return rows.map(({ ID: id, type: kind, rwcs: [goal = 0], reward, rcsj }) => {
    return { id, kind, goal, reward, isDaily: rcsj === DAILY };
  });
}

function signUp(player: Player, { type }: Of<typeof CS_23001>): void {
  // The pair is a star and a count: [5, 3] asks for three pets of star 5 or more. An unknown type
  // gives a count of 0, and the request is dropped without an answer, as is a second sign-up.
  const { tjcs: [star, count] = [0, 0] } = table('wdbm_254')[type] ?? {};
  const pets = [...petsOf(player).values()].filter((pet) => pet.star >= star);
  if (!count || standingOf(player).tier) return;
  if (seasonOf(player.zone, SYSTEM).stage + 1 !== Registration) player.refuse(TOO_LATE);
  else if (pets.length < count) player.refuse(Refusal.NotEnough);
  else {
    // The tier goes in before the tasks are told, because tasksOf chooses them by it.
    standingOf(player).tier = type;
    tellTasks(player, SYSTEM);
    tell(player);
  }
}

/** The tasks' own state goes first: the answer only redraws them. */
function claimTask(player: Player, { taskId }: Of<typeof CS_23005>): void {
  if (!claimTasks(player, SYSTEM, taskId).length) return;
  tellTasks(player, SYSTEM);
  player.send(SC_23006, { getTaskRewards: [taskId] });
}

function payTiers(zone: Zone): void {
  for (const { ID: fz } of allRows('wdbm_254')) {
    const prizes = ConfigHelp.fetchKvs(table('wdsjpm_254'), { fz }).map(
      ({ pmqj: places, reward_c: reward }) => {
        return { places, reward };
      },
    );
    payPlaces(placesIn(zone, fz), prizes, { title: '问鼎三界赛季奖励', ladder: '问鼎三界' });
  }
}
