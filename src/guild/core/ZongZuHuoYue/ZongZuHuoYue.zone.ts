/*
 * Runs guild activity on the zone side: claimed tasks give points to the member and the guild, and
 * the guild's sum opens shared rewards. The points are kept twice, in the member's week and in the
 * guild's count, and claimTask raises both together. Made-up members have computed points that are
 * in neither. Sums and ranks are worked out from these on demand, and registered with
 * keepMembersTold for sending to members.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { guildCount } from '@zone/kit/guildCount';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { weeklyState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { claimTasks, keepTasks, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Guild, guildOf, keepMembersTold, onLeave, weekOf } from '../ZongZuBase/Guilds.zone';
import {
  CS_30151,
  CS_30153,
  SC_30150,
  SC_30152,
  SC_30154,
  SC_30156,
} from '../ZongZuBase/ZongZuBase.messages';
import { inGuild } from '../ZongZuBase/ZongZuBase.zone';

const { zongzu_huoyue: ACTIVITY } = UIConstEnum;
const POINTS_OF_TASK = 10;
/** For the guild. */
const EXPERIENCE_OF_TASK = 50;

/** What players have brought a guild this week. */
export const activity = guildCount(({ week }) => week);

/** For what the guild has done together in a week. */
export const activityTiers = new Rewards({
  name: '宗族活跃奖励',
  state: weeklyState,
  // The threshold serves as the reward's id, which is what a claim sends. At an activity of 260
  // the tiers 100 and 250 are reached.
  reachedBy(player) {
    const guild = guildOf(player);
    const tiers = guild ? allRows('zzhyjl_217') : [];
    return tiers
      .filter(({ zhyz }) => guild && zhyz <= activityOf(guild))
      .map(({ zhyz: id, reward }) => ({ id, reward }));
  },
});

export default (zone: Zone): void => {
  const tasks = allRows('zzhy_217').map(({ id, type: kind, cs, reward }) => {
    // The goal is the last entry of cs.
    return { id, kind, goal: cs.at(-1) ?? 0, reward };
  });
  keepTasks(zone, ACTIVITY, (player) => (guildOf(player) ? tasks : []), { isDaily: true });
  keepMembersTold(zone, activityOf, (member, active) => member.send(SC_30150, { active }));
  keepMembersTold(zone, ranksIn, (member, memberActive) => member.send(SC_30156, { memberActive }));
  onLeave(zone, (player) => {
    // Points count for the present membership, so a member who leaves starts again from 0.
    weekOf(player).active = 0;
  });
  zone.on(CS_30151, inGuild(claimTask));
  zone.on(
    CS_30153,
    inGuild((player, _, { activeRewardId }) => {
      if (activityTiers.claim(player, activeRewardId)) player.send(SC_30154, { activeRewardId });
    }),
  );
  zone.on(
    NProtoNum.CS_30155,
    inGuild((player, guild) => player.send(SC_30156, { memberActive: ranksIn(guild) })),
  );
};

function pointsOf(member: Player): number {
  // A made-up member's points follow from the id alone and so stay the same: id 3 gives 111 % 8 =
  // 7, hence 70.
  return isNeighbour(member) ? ((member.id * 37) % 8) * POINTS_OF_TASK : weekOf(member).active;
}

export function activityOf(guild: Guild): number {
  const madeUp = guild.members.filter(isNeighbour);
  // Real members are already in the guild's count, so just the made-up ones are added. Summing
  // everyone would count real points twice.
  return madeUp.reduce((sum, member) => sum + pointsOf(member), activity(guild).count);
}

function claimTask(player: Player, guild: Guild, { taskId }: Of<typeof CS_30151>): void {
  // When nothing was claimed, no points may be given, or repeated requests would raise the sum.
  if (!claimTasks(player, ACTIVITY, taskId).length) return;
  weekOf(player).active += POINTS_OF_TASK;
  activity(guild).count += POINTS_OF_TASK;
  player.send(SC_30152, weekOf(player));
  guild.grow(EXPERIENCE_OF_TASK);
  tellTasks(player, ACTIVITY);
}

function ranksIn({ members }: Guild) {
  const activities = members.map((member) => ({ key: member.id, value: pointsOf(member) }));
  // The sort works on the new list from map, so the order of the guild's members is untouched.
  return activities.sort((a, b) => b.value - a.value);
}
