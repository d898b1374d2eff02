/*
 * Keeps the teams that have reached the top, oldest first, and sends them on request. Entries are
 * built when a team arrives, so later joins or departures don't change who is listed.
 */
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { MINUTE } from '@/core/time/duration';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { captainOf, structOf, type Team, teamsIn } from './teams.zone';
import { type GodDemonTeam, SC_31620 } from './XianMoZhiZhan.messages';

const EARLIER = 3;

/** The teams that have reached the top, some of them before anybody came. */
const summit = zoneState((zone) => ({
  teams: teamsIn(zone)
    .filter(({ members }) => members.length > 2)
    .slice(0, EARLIER)
    .map((team, index): Values<GodDemonTeam> => {
      // With three teams, they finished 21, 14 and 7 minutes before the state was made.
      return { ...structOf(team), finishTime: zone.time - (EARLIER - index) * 7 * MINUTE };
    }),
}));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31619, (player) => player.send(SC_31620, { topTeams: teamsOnTop(player.zone) }));
};

export const teamsOnTop = (zone: Zone) => summit(zone).teams;

export function keepOnTop(team: Team): void {
  const { zone } = captainOf(team);
  // Appending keeps the newest last, where the rain looks for the team to name.
  summit(zone).teams.push({ ...structOf(team), finishTime: zone.time });
}

/** The next season has a summit of its own. */
export function clearSummit(zone: Zone): void {
  summit(zone).teams = [];
}
