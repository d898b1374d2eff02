import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { tellStrength } from '../YiShou/YiShou.zone';
import {
  CS_10211,
  CS_10213,
  CS_10215,
  type GeneralSkinInfo,
  SC_10210,
  SC_10212,
  SC_10214,
  SC_10216,
} from './YiShouSkin.messages';

const WHOLE = 10_000;
/** The percentage of an attribute has the attribute's id + 100. */
const PERCENTAGES = 100;

/** The stars of a player's skins. */
const starsOf = playerState(() => new Map<number, number>());
/** What kinds wear, unless it is what everybody has. */
const wornBy = playerState(() => new Map<number, number>());

export default (zone: Zone): void => {
  zone.on(CS_10211, activate);
  zone.on(CS_10213, raise);
  zone.on(CS_10215, wear);
};

function skinsOf(kind: number) {
  return Object.values(table('yspf_209')).filter(({ dyys }) => dyys === kind);
}

/** Pets are told after it, since the client draws nothing when it hears of skins. */
export function tellSkins(player: Player): void {
  player.send(SC_10210, { generalSkinInfo: recordsOf(player) });
}

function recordsOf(player: Player): GeneralSkinInfo[] {
  const stars = starsOf(player);
  const kinds = new Set([...stars.keys()].map((skin) => table('yspf_209')[skin]?.dyys ?? 0));
  return [...kinds].map((gid) => ({
    gid,
    skinInfo: skinsOf(gid).flatMap(({ ID }) => {
      const starLevel = stars.get(ID);
      return starLevel ? { skinId: ID, starLevel } : [];
    }),
    wearSkinId: skinWornBy(player, gid).skin,
  }));
}

/** The skin of all pets of a kind, with its stars. */
export function skinWornBy(player: Player, kind: number) {
  const skin = wornBy(player).get(kind) ?? skinsOf(kind)[0]?.ID ?? 0;
  return { skin, skinStar: starsOf(player).get(skin) ?? 0 };
}

/** What a player's skins give to a pet: percentages to all pets, and more to those of the skin's kind. */
export function skinBonusOf(player: Player, kind: number) {
  const skins = [...starsOf(player)].map(([skin, stars]) => ({ row: table('yspf_209')[skin], stars }));
  const sum = (column: 'qtysjc' | 'yszsjc', attribute: number, owned = skins) =>
    owned.reduce((total, { row, stars }) => {
      const value = row?.[column].find(([id]) => id === attribute)?.[1] ?? 0;
      return total + value * stars;
    }, 0);
  const own = skins.filter(({ row }) => row?.dyys === kind);
  return {
    factor: (attribute: number) => 1 + sum('qtysjc', attribute + PERCENTAGES) / WHOLE,
    extra: (attribute: number) => sum('yszsjc', attribute, own),
  };
}

function activate(player: Player, { skinId }: Of<typeof CS_10211>): void {
  const row = table('yspf_209')[skinId];
  if (!row?.cost.length || starsOf(player).has(skinId) || !player.charge(row.cost)) return;
  starsOf(player).set(skinId, 1);
  player.send(SC_10212, { skinId });
  tellStrength(player);
}

function raise(player: Player, { skinId }: Of<typeof CS_10213>): void {
  const row = table('yspf_209')[skinId];
  const stars = starsOf(player).get(skinId);
  if (!row || !stars || stars >= row.star_limit || !player.charge(row.cost)) return;
  starsOf(player).set(skinId, stars + 1);
  player.send(SC_10214, { skinId, starLevel: stars + 1 });
  tellStrength(player);
}

function wear(player: Player, { gid, skinId }: Of<typeof CS_10215>): void {
  const row = table('yspf_209')[skinId];
  if (row?.dyys !== gid || (row.cost.length && !starsOf(player).has(skinId))) return;
  wornBy(player).set(gid, skinId);
  player.send(SC_10216, { gid, skinId });
}
