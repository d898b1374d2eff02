import { madeUpDamage } from '@zone/core/madeUpPets';
import { isNeighbour } from '@zone/core/neighbours';
import { placeOf, rank } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { type Guild, guildsOf, onLeave } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import { latestTrial, trial, trialState } from './beast.zone';
import { CS_21011, CS_21013, SC_21012, SC_21014 } from './ZongZuTrial.messages';

const UNRANKED = -1;

/** The damage of the latest trial that counted for a member's former guild. */
const elsewhere = trialState(() => ({ damage: 0 }));

export default (zone: Zone): void => {
  onLeave(zone, (player) => {
    elsewhere(player).damage = trial.damageOf(player);
  });
  zone.on(
    CS_21011,
    inGuild((player, guild) => player.send(SC_21012, placesFor(player, guild))),
  );
  zone.on(
    CS_21013,
    inGuild((player, guild) => player.send(SC_21014, { rankList: standingsOf(guild) })),
  );
};

/** Two guilds at a time, in the order of their founding; the last one may be left over. */
function duellists(guild: Guild): Guild[] {
  const guilds = guildsOf(guild.zone);
  const first = 2 * Math.floor(guilds.indexOf(guild) / 2);
  return guilds.slice(first, first + 2);
}

/** What a member has done for his guild. Made-up ones fight once, at an hour of their own. */
export function damageOf(member: Player): number {
  const { zone, id } = member;
  if (!isNeighbour(member)) return trial.damageOf(member) - elsewhere(member).damage;
  const hasFought = zone.time >= latestTrial(zone).begin + ((id * 7) % 20) * HOUR;
  return hasFought ? madeUpDamage(member) : 0;
}

/** Who is ahead has won. */
export function standingsOf(guild: Guild) {
  const duel = duellists(guild).map(({ id: sectId, name: sectName, flag, members }) => ({
    sectId,
    sectName,
    flag,
    zoneId: members[0]?.zoneId,
    totalDamage: members.reduce((sum, member) => sum + damageOf(member), 0),
  }));
  const best = Math.max(...duel.map(({ totalDamage }) => totalDamage));
  return duel.map((one) => ({ ...one, win: Number(best > 0 && one.totalDamage === best) }));
}

/** Everybody of both guilds who has fought, and where the player stands. */
export function placesFor(player: Player, guild: Guild) {
  const members = duellists(guild).flatMap((one) => one.members);
  const ladder = rank(members, damageOf);
  return {
    rankList: ladder.map((place) => {
      return { rank: place.rank, totalDamage: place.value, playerBase: place.player.card };
    }),
    rank: placeOf(ladder, player)?.rank ?? UNRANKED,
    totalDamage: trial.damageOf(player),
  };
}
