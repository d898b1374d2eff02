/*
 * Counts each guild's worships of the day on the zone and answers the two requests of the view.
 * worship checks, charges, counts and rewards in one go; worshipsOf gives the total that opens the
 * boxes and is told to the members.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { guildCount } from '@zone/kit/guildCount';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { type Guild, guildOf, keepMembersTold, todayOf } from '../ZongZuBase/Guilds.zone';
import { CS_30043, CS_30045, SC_30004, SC_30044, SC_30046 } from '../ZongZuBase/ZongZuBase.messages';
import { inGuild } from '../ZongZuBase/ZongZuBase.zone';

const FREE = 1;

/**
 * The count belongs to a value of openDays, so it begins anew when that changes.
 */
const worships = guildCount(({ openDays }) => openDays);

/** For what the guild's members have worshipped together in a day. */
export const worshipBoxes = new Rewards({
  name: '宗族祭拜宝箱',
  state: dailyState,
  reachedBy(player) {
    const guild = guildOf(player);
    // Without a guild no box is reached; with a total of 9 those for 4 and 8 are.
    return allRows('zzljjs_217').filter(({ cs }) => guild && cs <= worshipsOf(guild));
  },
});

export default (zone: Zone): void => {
  keepMembersTold(zone, worshipsOf, (member, godTime) => member.send(SC_30004, { godTime }));
  zone.on(CS_30043, inGuild(worship));
  zone.on(
    CS_30045,
    inGuild((player, _, { id }) => {
      if (worshipBoxes.claim(player, id)) player.send(SC_30046, { id });
    }),
  );
};

/** Made-up members worship once a day. */
export function worshipsOf(guild: Guild): number {
  return worships(guild).count + guild.members.filter(isNeighbour).length;
}

function worship(player: Player, guild: Guild, { type }: Of<typeof CS_30043>): void {
  const kind = table('zzjs_217')[type];
  const today = todayOf(player);
  const count = type === FREE ? 'freeGodTime' : 'godTime';
  // charge stands last because it takes the goods: an unknown kind or a used-up limit must end
  // here before anything is paid.
  if (!kind || today[count] >= kind.cs || !player.charge(kind.cost)) return;
  today[count]++;
  worships(guild).count++;
  award(player, kind.reward);
  player.send(SC_30044, today);
  report(player, TaskKind.GuildWorship);
}
