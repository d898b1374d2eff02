/*
 * Connects the zone's side of the territory season to its players: keeps the season's tasks,
 * answers requests and tells members how things stand. Joining a guild, a new morning and the
 * client's own request lead to the same full message, built by tellSeason from the season, battle
 * and territory modules. A claim is answered with less, just the tasks and the id that was
 * claimed.
 */
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskState } from '@/player/Task/Task.messages';
import { claimTasks, keepTasks, recordsOf, tellTasks } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { guildOf, onMember } from '../../core/ZongZuBase/Guilds.zone';
import { attacksOf } from './battles.zone';
import { pointsOf, standingsOf, timesOf } from './season.zone';
import { alertOf, postOf, structOf, territories } from './territories.zone';
import { CS_21309, SC_21302, SC_21310 } from './ZongZuLinDi.messages';

const SYSTEM = UIConstEnum.ZongZuLinDi_Main;
const DAILY = 1;

export default (zone: Zone): void => {
  // Table rows become the task book's form: row 102 gets goal 3 and is daily, row 203 gets goal 15
  // and is not.
  const tasks = allRows('zzldrw_217').map(({ id, type: kind, cs, dlx, reward }) => {
    return { id, kind, goal: cs[0] ?? 0, reward, isDaily: dlx === DAILY };
  });
  // Without a guild there are no tasks, so nothing is counted for such a player.
  keepTasks(zone, SYSTEM, (player) => (guildOf(player) ? tasks : []));
  onMember(zone, tellSeason);
  zone.onMorning(tellSeason);
  zone.on(NProtoNum.CS_21301, tellSeason);
  zone.on(CS_21309, (player, { id }) => {
    // An empty result means that nothing was claimed, so nothing is sent either.
    if (!claimTasks(player, SYSTEM, id).length) return;
    tellTasks(player, SYSTEM);
    player.send(SC_21310, { getList: [id] });
  });
};

/** The whole season, to members. */
export function tellSeason(player: Player): void {
  const { zone } = player;
  if (!guildOf(player)) return;
  // The message carries the ids of all claimed tasks, not only the latest, because it replaces
  // what the client has.
  const claimed = recordsOf(player, SYSTEM).filter(({ state }) => state === TaskState.Claimed);
  player.send(SC_21302, {
    ...standingsOf(zone),
    ...timesOf(zone),
    ...attacksOf(player),
    ...alertOf(player),
    territoryList: territories(zone).map(structOf),
    territoryId: postOf(player)?.id ?? 0,
    coin: pointsOf(player),
    getList: claimed.map(({ id }) => id),
  });
}
