/*
 * Plays the server's part for the skins of pets: it keeps each player's stars and what each kind
 * wears, and answers the requests to activate, raise and wear. A request that fails a check
 * changes nothing and gets no answer. Activating and raising store the star before they tell the
 * strength, because gainsOf works from the stored stars.
 */
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { type AttributeList, scaled } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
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

/** The stars of a player's skins. */
const starsOf = playerState(() => new Map<number, number>());
/** What kinds wear, unless it is what everybody has. */
const wornBy = playerState(() => new Map<number, number>());

export default (zone: Zone): void => {
  zone.on(CS_10211, activate);
  zone.on(CS_10213, raise);
  zone.on(CS_10215, wear);
  // The first function gives what counts for all pets, the second what counts for the kind of the
  // pet at hand.
  strengthen(
    zone,
    UIConstEnum.yishou_skin,
    (player) => gainsOf(player, 'qtysjc'),
    (player, { gid }) => gainsOf(player, 'yszsjc', gid),
  );
};

function skinsOf(kind: number) {
  return allRows('yspf_209').filter(({ dyys }) => dyys === kind);
}

/** Pets are told after it, since the client draws nothing when it hears of skins. */
export function tellSkins(player: Player): void {
  player.send(SC_10210, { generalSkinInfo: recordsOf(player) });
}

/**
 * Just kinds with an activated skin get a record; for others the client falls back to what
 * everybody has. That skin never has stars, as activate refuses an empty cost, so it is left out
 * of skinInfo.
 */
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
  // Without a choice the kind's first skin counts, and 0 for a kind without skins.
  const skin = wornBy(player).get(kind) ?? skinsOf(kind)[0]?.ID ?? 0;
  return { skin, skinStar: starsOf(player).get(skin) ?? 0 };
}

/** What the stars of a player's skins give, to all pets or to those of the skin's kind. */
function gainsOf(player: Player, column: 'qtysjc' | 'yszsjc', kind?: number): AttributeList[] {
  // Each activated skin counts, worn or not. Without a kind no skin is passed over.
  return [...starsOf(player)].flatMap(([skin, stars]) => {
    const row = rowIn(table('yspf_209'), skin);
    return kind && row.dyys !== kind ? [] : [scaled(row[column], stars)];
  });
}

function activate(player: Player, { skinId }: Of<typeof CS_10211>): void {
  const row = table('yspf_209')[skinId];
  // The charge stands last because it takes the payment: a skin that is unknown, free or already
  // owned must be turned down before it.
  if (!row?.cost.length || starsOf(player).has(skinId) || !player.charge(row.cost)) return;
  starsOf(player).set(skinId, 1);
  player.send(SC_10212, { skinId });
  tellStrength(player);
}

function raise(player: Player, { skinId }: Of<typeof CS_10213>): void {
  const row = table('yspf_209')[skinId];
  const stars = starsOf(player).get(skinId);
  // With a limit of 5, a skin at 4 can still be raised, and one at 5 is refused before anything is
  // paid.
  if (!row || !stars || stars >= row.star_limit || !player.charge(row.cost)) return;
  starsOf(player).set(skinId, stars + 1);
  player.send(SC_10214, { skinId, starLevel: stars + 1 });
  tellStrength(player);
}

function wear(player: Player, { gid, skinId }: Of<typeof CS_10215>): void {
  const row = table('yspf_209')[skinId];
  // An unknown skin fails the first comparison, as does one of another kind. A free skin needs no
  // stars.
  if (row?.dyys !== gid || (row.cost.length && !starsOf(player).has(skinId))) return;
  wornBy(player).set(gid, skinId);
  player.send(SC_10216, { gid, skinId });
}
