/*
 * Keeps each player's run through the formation for a day and tells the client how it stands.
 * `runOf` holds the state that the other functions read or change, mostly followed by the full
 * message from `tell`. Layers are entered one by one through `enterNext` as their guardians fall,
 * or settled together by `sweep`. Stars and wounds of the run are laid over the player's own pets
 * and spirits only when these are told, so the collection itself stays as it is.
 */
import type { Wounds } from '@zone/battle/wounds';
import { keepTold } from '@zone/kit/keepTold';
import type { Player } from '@zone/Player';
import { dailyState, loginState } from '@zone/states';
import { goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { MathUtils } from '@/core/utils/MathUtils';
import { kindOf, petsOf } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GeneralStrut } from '@/protocol/structs';
import { MOST_STARS } from '@/spirits/YuanShen/spirits';
import { spiritsOf } from '@/spirits/YuanShen/YuanShen.zone';
import { Constant } from './constants';
import { FINDS } from './finds';
import { CELLS, LAYERS, USUAL_LAST } from './layers';
import { countLayer, pass, standingOf } from './rewards.zone';
import { eventIndex } from './ZhuXianJIanConst';
import {
  CeilFormStruct,
  type GeneralTempData,
  SC_31000,
  SC_31012,
  SC_31024,
  SC_31026,
  SC_31030,
  type SpirtTempData,
  type SwordShopStruct,
} from './ZhuXianJianZhen.messages';

/** A day's way through the formation. */
interface Run {
  layer: number;
  /** The last layer whose guardian is beaten. */
  beaten: number;
  /**
   * The cell with index n stands at n - 1.
   */
  cells: CeilFormStruct[];
  /**
   * The share of health left by pet id; a pet without an entry counts as 1, unhurt.
   */
  readonly wounds: Wounds;
  /** The stars that pets and spirits have won in this run, by their ids. */
  readonly stars: Map<number, number>;
  readonly buffs: number[];
  goods: SwordShopStruct[];
  isSwept: boolean;
  /** Until the player has looked at it. */
  isNew: boolean;
}

/**
 * Health is told in percent.
 */
const WHOLE = 100;
const GOODS = 6;
const ENEMIES = [eventIndex.npc, eventIndex.jynpc];

export const runOf = dailyState((): Run => {
  return {
    layer: 1,
    beaten: 0,
    cells: boardOf(1),
    wounds: new Map(),
    stars: new Map(),
    buffs: [],
    goods: [],
    isSwept: false,
    isNew: true,
  };
});

/** Buffs to choose from, and those that the chosen one joins. */
interface Offer {
  ids: readonly number[];
  buffs: number[];
}

/** Whoever leaves meanwhile gets the first. */
export const offerTo = loginState((): Offer => ({ ids: [], buffs: [] }), keepFirst);

export default (zone: Zone): void => {
  zone.onDay(tell);
  pass.serve(zone, tell);
  keepTold(zone, lastLayerFor, tell);
  keepTold(zone, starsOutside, tellPets);
  zone.on(NProtoNum.CS_31011, sweep);
  zone.on(NProtoNum.CS_31029, (player) => {
    runOf(player).isNew = false;
    // The flag above is cleared first, so the next full message no longer calls the run new.
    player.send(SC_31030, { spirts: spiritsIn(player) });
  });
  zone.on(NProtoNum.CS_31031, enterNext);
};

/**
 * An empty offer, as at first, adds nothing. The push goes into the very array that the offer
 * holds, so whoever shares that array sees the buff.
 */
export function keepFirst(_: Player, { ids: [first], buffs }: Offer): void {
  if (first) buffs.push(first);
}

export function tell(player: Player): void {
  // The result goes unused. The call comes first so that a buff which `keepFirst` adds on the way
  // is among `buffs` when they are sent.
  offerTo(player);
  const { layer, beaten, cells, buffs, goods, isSwept, isNew } = runOf(player);
  const { calendar } = player.zone;
  player.send(SC_31000, {
    nextRestTime: calendar.beginOf(calendar.openDays + 1),
    ceils: cells,
    shopIds: goods,
    floor: layer,
    bossFloor: beaten,
    generals: petsIn(player),
    spirts: spiritsIn(player),
    buffs,
    sweep: Number(isSwept),
    passAll: Number(beaten >= lastLayerFor(player)),
    newOne: Number(isNew),
    ...standingOf(player),
  });
}

export function tellPets(player: Player): void {
  player.send(SC_31026, { general: petsIn(player) });
}

/** Pets that come or grow in the player's collection do so here, too. */
function starsOutside(player: Player): number[] {
  // Id and stars alternate in one flat list, so a new pet and a new star both make it differ.
  return [...petsOf(player).values()].flatMap(({ guid, star }) => [guid, star]);
}

/** How the run sees a pet. */
export function petIn(player: Player, pet: GeneralStrut): GeneralTempData {
  const { guid, star } = pet;
  const { stars, wounds } = runOf(player);
  // This caps what the run adds but takes no star away: 4 stars and 3 won under a cap of 5 show as
  // 5, while 6 of its own stay 6. Health is rounded up, so a pet with 0.2 percent left shows 1 and
  // not 0.
  const most = kindOf(pet).max_star;
  return {
    generals: guid,
    star: Math.max(star, Math.min(most, star + (stars.get(guid) ?? 0))),
    generalHp: Math.ceil(WHOLE * (wounds.get(guid) ?? 1)),
  };
}

function petsIn(player: Player): GeneralTempData[] {
  return [...petsOf(player).values()].map((pet) => petIn(player, pet));
}

/** Those that are active. */
export function spiritsIn(player: Player): SpirtTempData[] {
  const { stars } = runOf(player);
  const active = [...spiritsOf(player)].filter(([, { activateState }]) => activateState);
  // The starred id lies at most `MOST_STARS` above the plain one, so stars won in the run raise
  // `osId` only up to there.
  return active.map(([spirtId, { osId }]) => ({
    spirtId,
    starSpirtId: Math.min(spirtId + MOST_STARS, osId + (stars.get(spirtId) ?? 0)),
  }));
}

/** A cell whose event still waits. */
export function openCell(player: Player, index: number, ...kinds: eventIndex[]): CeilFormStruct | undefined {
  // `index` counts from 1. One that is off the board finds no cell and ends as undefined instead
  // of an error.
  const cell = runOf(player).cells[index - 1];
  const kind = cell && table('zxjz_219')[cell.id]?.lx;
  return kind && cell.opened && !cell.used && kinds.includes(kind) ? cell : undefined;
}

/** Only when all enemies are beaten, the guardian fights. */
export function isCleared({ cells }: Run): boolean {
  // Only enemies start with health; other cells start at 0 and do not hold the guardian back.
  return cells.every(({ npcHp }) => !npcHp);
}

/**
 * Shuffles the ids and takes the first six, so no goods repeat; fewer rows give fewer goods. Each
 * can be bought once, and a later call replaces what was on offer.
 */
export function bringMerchant(player: Player): void {
  const goods = Object.keys(table('zxxjsr_219')).map(Number);
  MathUtils.mix(goods);
  runOf(player).goods = goods.slice(0, GOODS).map((id) => ({ id, leftNum: 1 }));
  player.send(SC_31024, { shopIds: runOf(player).goods });
}

/**
 * Repeats each find of the layer `count` times and fills up to 25 places with undefined, so 10
 * finds leave 15 empty cells. Finds past the 25th would be dropped. Indexes are given after the
 * shuffle, since they tell the place on the board and not the find.
 */
function boardOf(layer: number): CeilFormStruct[] {
  const hidden = FINDS.filter((find) => find.layer === layer).flatMap((find) =>
    Array<typeof find>(find.count).fill(find),
  );
  const board = Array.from({ length: CELLS }, (_, place) => hidden[place]);
  MathUtils.mix(board);
  return board.map((find, place) =>
    CeilFormStruct.create({
      index: place + 1,
      id: find?.id,
      npcHp: find && ENEMIES.includes(find.kind) ? WHOLE : 0,
    }),
  );
}

/**
 * Worked out at each call, so a player who reaches the level during the day can still go on to
 * layer 4.
 */
function lastLayerFor({ role }: Player): number {
  return role.level < numberIn(Constant.LevelOfLast) ? USUAL_LAST : LAYERS;
}

/**
 * Does nothing unless the guardian of the present layer is beaten: layer 2 with `beaten` 1 has to
 * wait. The layer is raised before its board is made, and wounds, stars and buffs carry over.
 */
function enterNext(player: Player): void {
  const run = runOf(player);
  if (run.beaten !== run.layer || run.layer >= lastLayerFor(player)) return;
  run.cells = boardOf(++run.layer);
  tell(player);
}

/** The whole way at once, for those who have not begun. */
function sweep(player: Player): void {
  const run = runOf(player);
  // Whoever owns the running pass may sweep before the day on which it opens for all.
  const mayOpen =
    player.zone.calendar.openDays >= numberIn(Constant.SweepDay) || standingOf(player).orders.length;
  // A single opened cell already counts as begun.
  if (!mayOpen || run.isSwept || run.layer > 1 || run.cells.some(({ opened }) => opened)) return;
  run.isSwept = true;
  // Counts layer by layer, so the pass gets 3 or 4 layers and the achievements one clear.
  for (let layer = 1; layer <= lastLayerFor(player); layer++) countLayer(player, layer);
  award(player, goodsIn(Constant.SweepReward));
  player.send(SC_31012, { sweep: 1 });
  // Comes before `tell`, so that the full message already holds the goods.
  bringMerchant(player);
  tell(player);
}
