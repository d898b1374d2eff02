/*
 * Holds the server's side of the player's skins. On entering, a player is told what he has and
 * wears; after that a request to raise goes through the checks and the payment to addStar, which
 * changes the stars and tells him, while a request to wear only moves worn. giveSkinsOf ends in
 * addStar too, but without paying. All of it works on one state per player, where a skin without
 * an entry is not owned.
 */
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { scaled } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { giveLooks } from '../Setting/Setting.zone';
import { CS_31931, CS_31933, SC_31930, SC_31932, SC_31934 } from './MainSkin.messages';

const EVERYBODYS = 1;
/** Skins, and the figures and portraits of the same person, which come with them. */
const LOOKS = [
  [2, 1011],
  [3, 1003, 2005],
  [4, 1005, 2006],
  [5, 1004, 2007],
  [6, 1008],
  [7, 1006, 2008],
  [8, 1007],
] as const;

/** The stars of the player's skins, and which one he wears. */
const wardrobe = playerState(() => ({ stars: new Map([[EVERYBODYS, 1]]), worn: EVERYBODYS }));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    const { stars, worn } = wardrobe(player);
    const hasModels = [...stars.keys()].map((skinId) => modelOf(player, skinId));
    player.send(SC_31930, { curModel: modelOf(player, worn), hasModels });
  });
  zone.on(CS_31931, raise);
  zone.on(CS_31933, (player, { skinId }) => {
    if (!wardrobe(player).stars.has(skinId)) return;
    wardrobe(player).worn = skinId;
    player.send(SC_31934, { model: modelOf(player, skinId) });
  });
  for (const [skin, ...looks] of LOOKS) giveLooks(zone, looks, (player) => wardrobe(player).stars.has(skin));
  // Bonuses grow with the stars: skin 2 gives 300 of 201 for each, so 600 at two.
  strengthen(zone, UIConstEnum.main_skin, (player) =>
    [...wardrobe(player).stars].map(([skin, stars]) => scaled(rowIn(table('zjpf_267'), skin).qtysjc, stars)),
  );
};

/** The skins that belong to a rank come with it. */
export function giveSkinsOf(player: Player, rank: number): void {
  // Rows of no rank have jhbh 0, so rank has to be above 0; and since addStar checks no limit, a
  // second call for a rank would add a second star.
  for (const { ID, jhbh } of allRows('zjpf_267')) if (jhbh === rank) addStar(player, ID);
}

function raise(player: Player, { skinId }: Of<typeof CS_31931>): void {
  const row = table('zjpf_267')[skinId];
  const star = wardrobe(player).stars.get(skinId) ?? 0;
  // Skin 1 stops at its empty cost, skin 6 has a cost but a star_limit of 1, and skin 2 stops once
  // it has 6 stars.
  if (!row?.cost.length || row.star_limit < 2 || star >= row.star_limit) return;
  if (player.charge(row.cost)) addStar(player, skinId);
}

function addStar(player: Player, skinId: number): void {
  const { stars } = wardrobe(player);
  // Unlocking is the first star: a skin without an entry goes from 0 to 1.
  stars.set(skinId, (stars.get(skinId) ?? 0) + 1);
  player.send(SC_31932, { model: modelOf(player, skinId) });
  tellStrength(player);
}

function modelOf(player: Player, skinId: number) {
  return { skinId, star: wardrobe(player).stars.get(skinId) ?? 0 };
}
