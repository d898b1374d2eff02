import type { Guild } from '@/guild/core/ZongZuBase/Guilds.zone';
import type { Calendar } from '../Calendar';
import { zoneState } from '../states';

/** What a guild's members do together in a period: it stays with the guild when they leave. */
export function guildCount(periodOf: (calendar: Calendar) => number): (guild: Guild) => { count: number } {
  const counts = zoneState(() => new Map<Guild, { period: number; count: number }>());
  return (guild) => {
    const period = periodOf(guild.zone.calendar);
    const latest = counts(guild.zone).get(guild);
    if (latest?.period === period) return latest;
    const begun = { period, count: 0 };
    counts(guild.zone).set(guild, begun);
    return begun;
  };
}
