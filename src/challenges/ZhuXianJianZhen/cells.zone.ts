/*
 * Answers the player's actions on cells that need no battle: uncovering, using a find, raising a
 * pet or spirit, and buying from the merchant. Each handler works on the state from runOf, checks
 * the request first, then changes the run and sends the reply. A cell is marked used when its find
 * is spent, which keeps a find from being taken twice. The map wounds holds the share of life left
 * by pet, with 0 for the dead, and stars holds what was gained during this run.
 */
import type { Player } from '@zone/Player';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MathUtils } from '@/core/utils/MathUtils';
import { SC_512 } from '@/pets/YiShou/YiShou.messages';
import { isChaosPet, petsOf, withStars } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { Constant } from './constants';
import { bringMerchant, openCell, petIn, runOf, spiritsIn, tellPets } from './run.zone';
import { eventIndex } from './ZhuXianJIanConst';
import {
  type CeilFormStruct,
  CS_31001,
  CS_31007,
  CS_31009,
  CS_31021,
  CS_31027,
  SC_31002,
  SC_31008,
  SC_31010,
  SC_31022,
  SC_31028,
} from './ZhuXianJianZhen.messages';

const { box, zl, fh, yssx, yxsx, xjsr } = eventIndex;
/**
 * Shares in the table of constants are in ten-thousandths: 2500 would be 0.25 of a life.
 */
const SHARE = 10_000;
const SWORD_POINTS = AttrNameConst.sword_point;
const SOLD_OUT = 31_007;
const STARS_OF_A_PET = 2;

/** Who helps, and says whom he has helped. */
const HELPERS: Readonly<Record<number, (player: Player) => number[]>> = { [zl]: heal, [fh]: revive };

export default (zone: Zone): void => {
  zone.on(CS_31001, uncover);
  zone.on(CS_31007, buy);
  zone.on(CS_31009, raisePet);
  zone.on(CS_31021, use);
  zone.on(CS_31027, raiseSpirit);
};

/**
 * The client counts cells from 1. An unknown index, a cell already opened and a swept layer are
 * ignored without a reply.
 */
function uncover(player: Player, { index }: Of<typeof CS_31001>): void {
  const { cells, isSwept } = runOf(player);
  const ceil = cells[index - 1];
  if (!ceil || ceil.opened || isSwept) return;
  ceil.opened = 1;
  player.send(SC_31002, { ceil });
  const merchant = openCell(player, index, xjsr);
  if (!merchant) return;
  // From now on he waits beside the board.
  merchant.used = 1;
  bringMerchant(player);
}

function use(player: Player, { index }: Of<typeof CS_31021>): void {
  const ceil = openCell(player, index, box, zl, fh);
  if (!ceil) return;
  ceil.used = 1;
  const kind = rowIn(table('zxjz_219'), ceil.id).lx;
  // A box has no helper, so its reply names nobody; its treasure follows separately. The other
  // finds change wounds, which is why the pets are told again below.
  const helped = HELPERS[kind]?.(player) ?? [];
  player.send(SC_31022, { ceil, general: helped.map((id) => ({ generals: id })) });
  if (kind === box) award(player, treasureOf(runOf(player).layer));
  else tellPets(player);
}

/**
 * Grows in step with the layer: on layer 2 it is 20 sword points, 6000 stones and 10 jade.
 */
function treasureOf(layer: number): GoodsList {
  return [
    [SWORD_POINTS, 0, 10 + 5 * layer],
    [STONES, 0, 3000 * layer],
    [JADE, 0, 5 * layer],
  ];
}

/** Everybody who lives. */
function heal(player: Player): number[] {
  // The dead, at 0, are left out, since raising them is the work of revive. The sum is capped at
  // 1, a full life.
  const { wounds } = runOf(player);
  const wounded = [...wounds].filter(([, left]) => left > 0);
  for (const [pet, left] of wounded) wounds.set(pet, Math.min(1, left + numberIn(Constant.Healed) / SHARE));
  return wounded.map(([pet]) => pet);
}

/** Names who has risen. Without a dead pet the weakest is healed. */
function revive(player: Player): number[] {
  const { wounds } = runOf(player);
  // An empty array drops the living from flatMap, which leaves the ids of the dead. They are
  // shuffled so that chance decides who rises when there are more dead than places.
  const dead = [...wounds].flatMap(([pet, left]) => (left ? [] : pet));
  MathUtils.mix(dead);
  const risen = dead.slice(0, numberIn(Constant.Risen));
  const [weakest] = [...wounds].sort(([, a], [, b]) => a - b);
  const helped = dead.length || !weakest ? risen : [weakest[0]];
  for (const pet of helped) wounds.set(pet, numberIn(Constant.LifeOfRisen) / SHARE);
  return risen;
}

function raisePet(player: Player, { index, generalId }: Of<typeof CS_31009>): void {
  const ceil = openCell(player, index, yssx);
  const pet = petsOf(player).get(generalId);
  // All refusals come before win, so a wrong choice does not use up the cell.
  if (!ceil || !pet || isChaosPet(pet)) return;
  win(player, ceil, generalId, STARS_OF_A_PET);
  // Asked after win, when the new stars are already in the run.
  const general = petIn(player, pet);
  player.send(SC_31010, { ceil, general });
  const { star, strength } = withStars(player, pet, general.star);
  player.send(SC_512, { guid: generalId, star, strength });
}

function raiseSpirit(player: Player, { index, id }: Of<typeof CS_31027>): void {
  const ceil = openCell(player, index, yxsx);
  const known = spiritsIn(player).find(({ spirtId }) => spirtId === id);
  // The next star must have a row in the table. A spirit at its last star is refused and the cell
  // remains for another choice.
  if (!ceil || !known || !table('ysjcdj_110')[known.starSpirtId + 1]) return;
  win(player, ceil, id, 1);
  // known was read before win, so the new star is added by hand for the reply.
  player.send(SC_31028, { ceil, spirt: { ...known, starSpirtId: known.starSpirtId + 1 } });
}

/**
 * Adds to earlier gains: a pet raised on two cells has 2 + 2 = 4 stars. Pets and spirits are kept
 * in the same map.
 */
function win(player: Player, cell: CeilFormStruct, id: number, count: number): void {
  const { stars } = runOf(player);
  cell.used = 1;
  stars.set(id, (stars.get(id) ?? 0) + count);
}

function buy(player: Player, { index: id }: Of<typeof CS_31007>): void {
  // Here index carries the id of an offer, not a place in the list.
  const offer = runOf(player).goods.find((one) => one.id === id);
  const { cost, item } = table('zxxjsr_219')[id] ?? { cost: [], item: [] };
  if (!offer?.leftNum) player.refuse(SOLD_OUT);
  else if (player.charge(cost)) {
    // Stock falls only after the charge has succeeded, so a player who cannot pay leaves the offer
    // as it was.
    offer.leftNum--;
    award(player, item);
    player.send(SC_31008, { shopIds: [offer] });
  }
}
