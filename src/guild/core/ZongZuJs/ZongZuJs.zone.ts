import { isNeighbour } from '@zone/core/neighbours';
import { claimOnce } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { type Guild, onMember, todayOf } from '../ZongZuBase/Guilds.zone';
import { CS_30043, CS_30045, SC_30004, SC_30044, SC_30046 } from '../ZongZuBase/ZongZuBase.messages';
import { inGuild } from '../ZongZuBase/ZongZuBase.zone';

const FREE = 1;

export default (zone: Zone): void => {
  onMember(zone, tellWorships);
  zone.onDay(inGuild(tellWorships));
  zone.on(CS_30043, inGuild(worship));
  zone.on(CS_30045, inGuild(openBox));
};

function tellWorships(player: Player, guild: Guild): void {
  player.send(SC_30004, { godTime: worshipsOf(guild) });
}

/** Made-up members worship once a day. */
function worshipsOf(guild: Guild): number {
  return guild.members.reduce((sum, member) => {
    const { freeGodTime, godTime } = todayOf(member);
    return sum + (isNeighbour(member) ? 1 : freeGodTime + godTime);
  }, 0);
}

function worship(player: Player, guild: Guild, { type }: Of<typeof CS_30043>): void {
  const kind = table('zzjs_217')[type];
  const today = todayOf(player);
  const count = type === FREE ? 'freeGodTime' : 'godTime';
  if (!kind || today[count] >= kind.cs || !player.charge(kind.cost)) return;
  today[count]++;
  award(player, kind.reward);
  player.send(SC_30044, today);
  guild.tell(SC_30004, { godTime: worshipsOf(guild) });
  report(player, TaskKind.GuildWorship);
}

function openBox(player: Player, guild: Guild, { id }: Of<typeof CS_30045>): void {
  const box = table('zzljjs_217')[id];
  const { rewards } = todayOf(player);
  const isReached = box && worshipsOf(guild) >= box.cs;
  if (isReached && claimOnce(player, rewards, id, box.reward)) player.send(SC_30046, { id });
}
