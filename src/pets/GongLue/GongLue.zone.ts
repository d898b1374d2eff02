import { ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { CS_2201, SC_2202 } from '../YiShou/YiShou.messages';
import { collected } from '../YiShou/YiShou.zone';

/** The rewards that a player has taken, by lineup, named by the kinds that they need. */
const taken = playerState(() => new Map<number, readonly number[]>());

export default (zone: Zone): void => {
  zone.onEnter(tell);
  zone.on(CS_2201, take);
};

function tell(player: Player): void {
  player.send(SC_2202, { list: [...taken(player)].map(([id, rewads]) => ({ id, rewads })) });
}

/** The rewards of a lineup are taken one after the other. */
function take(player: Player, { id, num }: Of<typeof CS_2201>): void {
  const row = table('tjzr_209')[id];
  const before = taken(player).get(id) ?? [];
  const [item, count, needed] = row?.award[before.length] ?? [];
  const kinds = row?.array.filter((kind) => collected(player).has(kind)) ?? [];
  if (!item || !count || needed !== num || kinds.length < num) return;
  taken(player).set(id, [...before, num]);
  award(player, [[ITEM, item, count]]);
  tell(player);
}
