/*
 * Keeps which spirits a player knows, which of them are active and at what star, and answers
 * requests to activate or raise one. A first copy makes a spirit known, activation makes it
 * usable, and raising moves its osId to the next star's row. Both steps add experience to the
 * library and then report the player's strength anew. The map is keyed by the id of the first
 * star, so it stays valid as osId grows.
 */
import { type Goods, GoodsKind, ITEM } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { item_type } from '@/core/enums/ComConst';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { onGain } from '@/player/Bag/Bag.zone';
import type { ItemStruct } from '@/protocol/ItemStruct';
import type { Of } from '@/protocol/message';
import type { OriginalSpiritInfo } from '@/protocol/structs';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { gainExperience, libraryGains, tellLibrary } from './library.zone';
import { refiningGains } from './refining.zone';
import { wornGains } from './slots.zone';
import { SPIRITS } from './spirits';
import { CS_10103, CS_10105, SC_10102, SC_10104, SC_10106 } from './YuanShen.messages';

const OWN_COPIES = 1;
const EXPERIENCE = 20;

/** A player's spirits, activated or not, by their keys. */
export const spiritsOf = playerState((player) => {
  // Copies that the player already holds when the state is made count as known, though not yet
  // activated.
  const held = SPIRITS.filter(({ id }) => player.zone.keeperOf(GoodsKind.Item).count(player, id));
  return new Map(held.map(({ id }) => [id, newSpirit(id)]));
});

export default (zone: Zone): void => {
  zone.onEnter((player) => tellLibrary(player, [...spiritsOf(player).values()]));
  zone.on(CS_10103, activate);
  zone.on(CS_10105, raise);
  onGain(zone, welcome);
  strengthen(
    zone,
    UIConstEnum.yuanshen,
    (player) => [libraryGains(player), refiningGains(player)],
    wornGains,
  );
};

function newSpirit(osId: number): OriginalSpiritInfo {
  return { osId, activateState: 0, generalWear: [] };
}

/** The activated spirit that a star belongs to. */
export function activeSpirit(player: Player, osId: number): OriginalSpiritInfo | undefined {
  // Any star's id works here, since ystb leads back to the key of the spirit.
  const spirit = spiritsOf(player).get(table('ysjcdj_110')[osId]?.ystb ?? 0);
  return spirit?.activateState ? spirit : undefined;
}

/** The first copy makes a spirit known. */
function welcome(player: Player, items: readonly number[]): void {
  for (const id of items) {
    // Only the row of a first star has its own id as ystb, so other goods are passed over, as are
    // spirits already known.
    if (table('ysjcdj_110')[id]?.ystb !== id || spiritsOf(player).has(id)) continue;
    spiritsOf(player).set(id, newSpirit(id));
    player.send(SC_10102, { osId: id });
  }
}

function activate(player: Player, { osId }: Of<typeof CS_10103>): void {
  const spirit = spiritsOf(player).get(osId);
  if (!spirit || spirit.activateState) return;
  spirit.activateState = 1;
  player.send(SC_10104, { exp: gainExperience(player, experienceOf(osId)), osId });
  tellStrength(player);
}

function raise(player: Player, { osId, itemStruct }: Of<typeof CS_10105>): void {
  const spirit = activeSpirit(player, osId);
  // Star ids of one spirit are consecutive. The last star ends the climb only because no row has
  // the id after it, so spirit ids must leave a gap there.
  const next = table('ysjcdj_110')[osId + 1];
  // The request has to name the present star; one sent twice no longer matches after the first has
  // raised it.
  if (spirit?.osId !== osId || !next) return;
  const row = rowIn(table('ysjcdj_110'), osId);
  // The spirit's own copies are counted from the table, as the message does not name them.
  const copies = row.sxsl
    .filter(([kind]) => kind === OWN_COPIES)
    .map(([, count]): Goods => [ITEM, row.ystb, count]);
  const given = itemStruct.map(({ configId, num }): Goods => [ITEM, configId, num]);
  // The offer is checked before the charge, because charging takes the goods.
  if (!pays(itemStruct, row) || !player.charge([...copies, ...given])) return;
  spirit.osId = next.id;
  player.send(SC_10106, { exp: gainExperience(player, experienceOf(next.id)), osId: next.id });
  tellStrength(player);
}

/**
 * A spirit of quality 4 brings 20 × 2 × 1 = 40 when activated and 20 × 2 × 2 = 80 on reaching star
 * 1.
 */
function experienceOf(osId: number): number {
  const { yspz, ysxj } = rowIn(table('ysjcdj_110'), osId);
  return EXPERIENCE * (yspz - 2) * (ysxj + 1);
}

/** Whether these are as many spirits of each quality as a star takes. */
function pays(given: readonly ItemStruct[], { sxsl }: Row<'ysjcdj_110'>): boolean {
  const missing = new Map<number, number>();
  const add = (quality: number, count: number) => missing.set(quality, (missing.get(quality) ?? 0) + count);
  // The last digit of a kind is the quality: [14, 2] asks for two spirits of quality 4.
  for (const [kind, count] of sxsl) if (kind !== OWN_COPIES) add(kind % 10, count);
  // Anything that is no spirit is booked under quality 0, which no star asks for, so it leaves a
  // negative rest and the offer fails.
  for (const { configId, num } of given)
    add(isSpirit(configId) ? rowIn(table('daoju_201'), configId).quality : 0, -num);
  // Too few leaves a rest above 0, too many one below. Each num must be positive as well, or 3 and
  // -1 would pass for 2.
  return given.every(({ num }) => num > 0) && [...missing.values()].every((count) => count === 0);
}

function isSpirit(item: number): boolean {
  // Refining materials share the type yuanshen but have leixing2 of 2, so the type alone would let
  // them in.
  const row = table('daoju_201')[item];
  return row?.leixing2 === 1 && [item_type.yuanshen, item_type.wn_yuanshen].includes(row.leixing);
}
