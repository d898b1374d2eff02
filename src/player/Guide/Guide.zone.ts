import { playerState, zoneState } from '@zone/states';
import { Turn, type Zone } from '@zone/Zone';
import { CS_195, SC_196 } from './Guide.messages';
import { FINISHED } from './GuideConst';

const lessons = zoneState(() => ({ areGiven: true }));
/** Where the tutorial stands; empty for a newcomer. */
const saved = playerState(({ zone }): { guilds: readonly string[] } => ({
  guilds: lessons(zone).areGiven ? [] : [String(FINISHED)],
}));

export default (zone: Zone): void => {
  zone.onEnter((player) => player.send(SC_196, saved(player)), Turn.Last);
  zone.on(CS_195, (player, { guilds }) => {
    saved(player).guilds = guilds;
  });
};

/** For a zone whose players know the game. */
export function giveNoLessons(zone: Zone): void {
  lessons(zone).areGiven = false;
}
