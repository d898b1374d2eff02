/*
 * On every beat this lets a few made-up guild members ask for aid, and one of them help the player
 * once his wait is over. Both go through the same ask and help as real players, so the same checks
 * apply.
 */
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { guildOf } from '../ZongZuBase/Guilds.zone';
import { ask, help, requestOf } from './ZongZuYuanZhu.zone';

const SECONDS_TO_HELP = 8;
/** So many of a guild's made-up members ask for aid. */
const ASKING = 3;
/**
 * Ids for ask, one pair per asking member, the row of kind 1 first.
 */
const NEEDS = [
  [101, 113],
  [102, 111],
  [104, 115],
];

const patience = playerState(({ zone }) => ({ until: zone.time + SECONDS_TO_HELP }));

/** Made-up members ask for aid, and help whoever plays. */
export default (zone: Zone): void => {
  zone.onBeat((player) => {
    const guild = guildOf(player);
    const others = guild?.members.filter(isNeighbour) ?? [];
    if (!guild || !others.length) return;
    others.slice(0, ASKING).forEach((member, index) => {
      if (!requestOf(member)) ask(member, guild, { ids: NEEDS[index] ?? [] });
    });
    const helper = helperOf(player, others);
    if (helper) help(helper, guild, { memberId: player.id });
  });
};

/** They take turns, and their time. */
function helperOf(player: Player, others: readonly Player[]): Player | undefined {
  const { zone } = player;
  const request = requestOf(player);
  // Without a request the deadline keeps moving on, so the first help comes 8 seconds after
  // asking.
  if (!request) patience(player).until = zone.time + SECONDS_TO_HELP;
  if (!request || zone.time < patience(player).until) return undefined;
  patience(player).until = zone.time + SECONDS_TO_HELP;
  // With three others, counts 0, 1, 2, 3 pick members 0, 1, 2 and 0 again.
  return others[request.count % others.length];
}
