/*
 * Lets a made-up member of the player's guild hunt while the zone beats. When a player's wait is
 * over, the handler first tries to open one box of a defeated boss, and only when no box was
 * opened does it send a member to battle. Both ways change the guild's shared hunt.
 */
import { madeUpDamage } from '@zone/core/madeUpPets';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { type Guild, ifMember } from '../../core/ZongZuBase/Guilds.zone';
import { huntOf, strike, takeBox } from './hunt.zone';
import { SC_30104 } from './ZongZuLieYao.messages';
import { challengesOf, tellStrike, today } from './ZongZuLieYao.zone';

const SECONDS_BETWEEN_DEEDS = 6;
/** What a battle takes of a boss. */
const SHARE = 0.08;

/**
 * Starts one full wait ahead of the zone's time, so a new state does not act at once.
 */
const patience = playerState(({ zone }) => ({ until: zone.time + SECONDS_BETWEEN_DEEDS }));

/** While somebody plays, the made-up members of his guild hunt too, one after the other. */
export default (zone: Zone): void => {
  zone.onBeat(
    ifMember((player, guild) => {
      if (zone.time < patience(player).until) return;
      // Renewed before the deed, so a beat on which nothing could be done costs the full wait too.
      patience(player).until = zone.time + SECONDS_BETWEEN_DEEDS;
      const others = guild.members.filter(isNeighbour);
      if (!openSomeBox(guild, others)) fight(guild, others);
    }),
  );
};

function openSomeBox(guild: Guild, members: readonly Player[]): boolean {
  const defeated = huntOf(guild).bosses.filter(({ health }) => !health);
  // Both loops stop at the first box taken, so one call opens one box at most.
  return defeated.some((boss) =>
    members.some((member) => {
      const box = takeBox(member, boss);
      if (box) guild.tell(SC_30104, { id: boss.id, rewards: box });
      return box !== undefined;
    }),
  );
}

function fight(guild: Guild, members: readonly Player[]): void {
  const hunt = huntOf(guild);
  const boss = hunt.bosses.find(({ health }) => health);
  const member = members.find((one) => challengesOf(one).key > 0);
  if (!boss || !member) return;
  today(member).used++;
  // The floor at 0 matters because `!health` tells a defeated boss: 0.05 becomes 0, where -0.03
  // would still count as alive.
  const blow = { damage: madeUpDamage(member), health: Math.max(0, boss.health - SHARE) };
  tellStrike(guild, boss, strike(guild, member, boss, blow));
}
