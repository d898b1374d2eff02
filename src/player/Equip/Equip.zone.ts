/*
 * Holds each player's pieces and slots and answers the requests to wear and to strengthen. The
 * wardrobe is the state that all of it shares: the goods keeper adds and removes pieces, wearBest
 * puts them into slots, raiseSlots lifts the slots' levels, and gainsOf reads the attributes from
 * the result. The state changes before the client is told, and the strength is told last, once
 * pieces and slots are settled.
 */
import { GoodsKind, type Keeper } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { AttributeList } from '@/tables/attributeLists';
import { inParts } from '@/tables/inParts';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_359, type EquipSlotStruct, PieceChange, SC_350, SC_352, SC_358, SC_360 } from './Equip.messages';
import { SLOTS } from './slots';

interface Piece {
  readonly id: number;
  readonly configId: number;
  /** 0 in the bag, 1 worn. */
  state: number;
}

type WornSlot = Of<typeof EquipSlotStruct>;

/**
 * Longer lists are split, both at login and in later updates.
 */
const MOST_TOLD = 1000;

const NOTHING_BETTER = 35701;
const NOTHING_WORN = 35901;
const ALL_AT_TOP = 35902;

/** A piece of the lowest tier for each slot. */
const FIRST_PIECES = SLOTS.map((slot) => 100 + slot);

/**
 * A new player starts with ids 1 to 12 in the bag and no slot entries; the next piece gets id 13.
 */
const wardrobe = playerState(() => ({
  pieces: FIRST_PIECES.map((configId, index): Piece => ({ id: index + 1, configId, state: 0 })),
  slots: new Map<number, WornSlot>(),
  lastId: FIRST_PIECES.length,
}));

export default (zone: Zone): void => {
  zone.keep(GoodsKind.Equipment, keeper);
  zone.onEnter((player) => {
    const { pieces, slots } = wardrobe(player);
    // Worn pieces go first so that they fall within the first 1,000, in the same message as the
    // slots that name them.
    const wornFirst = pieces.toSorted((a, b) => b.state - a.state);
    player.send(SC_350, { equipList: wornFirst.slice(0, MOST_TOLD), equipSlotList: [...slots.values()] });
    tell(player, PieceChange.Added, wornFirst.slice(MOST_TOLD));
  });
  zone.on(NProtoNum.CS_357, wearBest);
  zone.on(CS_359, raiseSlots);
  strengthen(zone, UIConstEnum.Equip, gainsOf);
};

const keeper: Keeper = {
  count: (player, configId) => inBag(player, configId).length,
  change(player, amounts) {
    for (const [configId, by] of amounts) {
      // An amount of -3 takes the first three unworn pieces of the kind; worn ones are neither
      // counted nor taken.
      if (by > 0) add(player, configId, by);
      else remove(player, inBag(player, configId).slice(0, -by));
    }
  },
};

/** Takes pieces out of a player's bag and gives their kinds, or takes nothing when one isn't there. */
export function takePieces(player: Player, ids: readonly number[]): number[] {
  const wanted = new Set(ids);
  const taken = wardrobe(player).pieces.filter(({ id, state }) => !state && wanted.has(id));
  // All or nothing: of three ids with one worn only two match, so nothing is taken. An id given
  // twice fails likewise, as it matches one piece.
  if (!taken.length || taken.length < ids.length) return [];
  remove(player, taken);
  return taken.map(({ configId }) => configId);
}

function inBag(player: Player, configId: number): Piece[] {
  return wardrobe(player).pieces.filter((piece) => piece.configId === configId && !piece.state);
}

function add(player: Player, configId: number, count: number): void {
  const state = wardrobe(player);
  // The counter only grows, so the id of a removed piece is not given out again.
  const added = Array.from({ length: count }, (): Piece => ({ id: ++state.lastId, configId, state: 0 }));
  state.pieces.push(...added);
  tell(player, PieceChange.Added, added);
}

function remove(player: Player, removed: readonly Piece[]): void {
  // Puts a new array in place and compares the piece objects themselves, so callers must pass the
  // objects from the wardrobe, not copies.
  const state = wardrobe(player);
  const gone = new Set(removed);
  state.pieces = state.pieces.filter((piece) => !gone.has(piece));
  tell(player, PieceChange.Removed, removed);
}

function tell(player: Player, state: PieceChange, pieces: readonly Piece[]): void {
  // 2,500 pieces go out as messages of 1,000, 1,000 and 500.
  for (const some of inParts(pieces, MOST_TOLD))
    player.send(SC_352, { updateEquipList: some.map((equip) => ({ state, equip })) });
}

/** Wears the best piece in every slot. */
function wearBest(player: Player): void {
  // Holds the pieces put on as well as those taken off, because the client needs the new state of
  // both.
  const moved = SLOTS.flatMap((slot) => wearBestIn(player, slot));
  if (!moved.length) {
    player.refuse(NOTHING_BETTER);
    return;
  }
  const ids = moved.map(({ id }) => id);
  // Slots no longer name the pieces taken off, so just the slots with a new piece match.
  const slots = [...wardrobe(player).slots.values()].filter(({ equipId }) => ids.includes(equipId));
  player.send(SC_358, { equipSlotList: slots });
  tell(player, PieceChange.Changed, moved);
  tellStrength(player);
}

/** Gives the pieces that have come and gone. */
function wearBestIn(player: Player, index: number): Piece[] {
  const { pieces, slots } = wardrobe(player);
  // A kind without a table row fits no slot and is passed over.
  const fitting = pieces.filter(({ configId }) => table('equip_208')[configId]?.bw === index);
  const worn = fitting.find(({ state }) => state);
  // Starts from the worn piece and keeps it on a tie: against a worn 360 another 360 changes
  // nothing, while 900 wins. In an empty slot the first fitting piece starts the comparison.
  const best = fitting.reduce((a, b) => (a && powerOf(a) >= powerOf(b) ? a : b), worn);
  if (!best || best === worn) return [];
  best.state = 1;
  if (worn) worn.state = 0;
  // The level belongs to the slot, so a new piece takes over the level reached; a slot filled for
  // the first time starts at 0.
  slots.set(index, { index, equipId: best.id, strengLv: slots.get(index)?.strengLv ?? 0 });
  return worn ? [worn, best] : [best];
}

function powerOf({ configId }: Piece): number {
  return rowIn(table('equip_208'), configId).zl;
}

/** Gives the slot, or at 0 every slot, its next level, the weakest first, as far as the player can pay. */
function raiseSlots(player: Player, { index }: Of<typeof CS_359>): void {
  // Slots get an entry only once something is worn in them, so an empty result means that nothing
  // is worn there.
  const worn = [...wardrobe(player).slots.values()].filter((slot) => !index || slot.index === index);
  // Slots without a row for the next level are at the top and drop out.
  const slots = worn.filter((slot) => levelOf(slot, 1)).sort((a, b) => a.strengLv - b.strengLv);
  if (!slots.length) {
    player.refuse(worn.length ? ALL_AT_TOP : NOTHING_WORN);
    return;
  }
  // Charges while it filters, so each slot sees what the ones before it left. With 2,400 of STONES
  // and three slots at level 1, two are paid for and the third is left out, given enough of the
  // other item.
  const raised = slots.filter((slot) => {
    const cost = levelOf(slot)?.xiaohao;
    return cost && player.canPay(cost) && player.charge(cost);
  });
  for (const slot of raised) slot.strengLv++;
  if (raised.length) {
    player.send(SC_360, { strengLv: raised.map(({ index, strengLv }) => ({ key: index, value: strengLv })) });
    tellStrength(player);
    report(player, TaskKind.StrengthenEquipment, raised.length);
  } else player.refuse(Refusal.NotEnough);
}

/** Of pieces, the levels of their slots, and the two masters whom only a whole set brings. */
function gainsOf(player: Player): AttributeList[] {
  const { pieces, slots } = wardrobe(player);
  const worn = pieces.filter(({ state }) => state).map(({ configId }) => rowIn(table('equip_208'), configId));
  const levels = [...slots.values()];
  const own = [...worn.map(({ attr }) => attr), ...levels.map((slot) => levelOf(slot)?.shuxing ?? [])];
  // The masters are worked out only for a full set, so the minimums below are not taken over empty
  // lists.
  return worn.length < SLOTS.length ? own : [...own, ...mastersOf(worn, levels)];
}

function mastersOf(worn: readonly Row<'equip_208'>[], levels: readonly WornSlot[]): AttributeList[] {
  const lowest = Math.min(...levels.map(({ strengLv }) => strengLv));
  // Relies on rows in rising order of the level they need: a lowest level of 19 finds master 1,
  // and 9 finds none and adds nothing.
  const master = allRows('zbqhtz_208').findLast(({ qhdj }) => qhdj <= lowest);
  // Quality ids rise with the tier, so one piece of 102 among pieces of 103 brings master 102.
  const tier = Math.min(...worn.map(({ tz }) => tz));
  return [master?.attr ?? [], rowIn(table('zbpztz_208'), tier).attr];
}

/**
 * Slot 3 at level 17 with one above reads row 30018. Past level 250 there is no row and the result
 * is undefined, which callers have to handle.
 */
function levelOf({ index, strengLv }: WornSlot, above = 0) {
  return table('zbqh_208')[index * 10_000 + strengLv + above];
}
