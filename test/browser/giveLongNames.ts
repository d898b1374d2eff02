import type { Player } from '@zone/Player';
import { Turn, type Zone } from '@zone/Zone';
import { NAMES } from '../madeUpPlayer';

/** Everybody in the zone gets a name as long as they may be, also those who are still to come. */
export function giveLongNames(zone: Zone): void {
  const names = NAMES.values();
  const rename = ({ role }: Player) => {
    if (!NAMES.includes(role.name)) role.name = names.next().value ?? role.name;
  };
  for (const player of [...zone.players, ...zone.strangers]) rename(player);
  zone.onEnter(rename, Turn.World);
}
