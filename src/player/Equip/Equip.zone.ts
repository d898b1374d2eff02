import { GoodsKind, type Keeper } from '@zone/goods';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_359, type EquipSlotStruct, PieceChange, SC_350, SC_352, SC_358, SC_360 } from './Equip.messages';
import { SLOTS } from './slots';

interface Piece {
  readonly id: number;
  readonly configId: number;
  /** 0 in the bag, 1 worn. */
  state: number;
}

type WornSlot = Of<typeof EquipSlotStruct>;

const POWER_OF_A_LEVEL = 28;
/** More pieces may not fit into one message. */
const MOST_TOLD = 1000;

/** A piece of the lowest tier for each slot. */
const FIRST_PIECES = SLOTS.map((slot) => 100 + slot);

const wardrobe = playerState(() => ({
  pieces: FIRST_PIECES.map((configId, index): Piece => ({ id: index + 1, configId, state: 0 })),
  slots: new Map<number, WornSlot>(),
  lastId: FIRST_PIECES.length,
}));

export default (zone: Zone): void => {
  zone.keep(GoodsKind.Equipment, keeper);
  zone.onEnter((player) => {
    const { pieces, slots } = wardrobe(player);
    const wornFirst = pieces.toSorted((a, b) => b.state - a.state);
    player.send(SC_350, { equipList: wornFirst.slice(0, MOST_TOLD), equipSlotList: [...slots.values()] });
    tell(player, PieceChange.Added, wornFirst.slice(MOST_TOLD));
  });
  zone.on(NProtoNum.CS_357, wearBest);
  zone.on(CS_359, strengthen);
};

const keeper: Keeper = {
  count: (player, configId) => inBag(player, configId).length,
  change(player, amounts) {
    for (const [configId, by] of amounts) {
      if (by > 0) add(player, configId, by);
      else remove(player, inBag(player, configId).slice(0, -by));
    }
  },
};

/** Takes pieces out of a player's bag and gives their kinds, or takes nothing when one isn't there. */
export function takePieces(player: Player, ids: readonly number[]): number[] {
  const taken = wardrobe(player).pieces.filter(({ id, state }) => !state && ids.includes(id));
  if (!taken.length || taken.length < ids.length) return [];
  remove(player, taken);
  return taken.map(({ configId }) => configId);
}

function inBag(player: Player, configId: number): Piece[] {
  return wardrobe(player).pieces.filter((piece) => piece.configId === configId && !piece.state);
}

function add(player: Player, configId: number, count: number): void {
  const state = wardrobe(player);
  const added = Array.from({ length: count }, (): Piece => ({ id: ++state.lastId, configId, state: 0 }));
  state.pieces.push(...added);
  tell(player, PieceChange.Added, added);
}

function remove(player: Player, removed: readonly Piece[]): void {
  const state = wardrobe(player);
  state.pieces = state.pieces.filter((piece) => !removed.includes(piece));
  tell(player, PieceChange.Removed, removed);
}

function tell(player: Player, state: PieceChange, pieces: readonly Piece[]): void {
  for (let first = 0; first < pieces.length; first += MOST_TOLD) {
    const some = pieces.slice(first, first + MOST_TOLD);
    player.send(SC_352, { updateEquipList: some.map((equip) => ({ state, equip })) });
  }
}

/** Wears the best piece in every slot. */
function wearBest(player: Player): void {
  const moved = SLOTS.flatMap((slot) => wearBestIn(player, slot));
  if (!moved.length) return;
  const ids = moved.map(({ id }) => id);
  const slots = [...wardrobe(player).slots.values()].filter(({ equipId }) => ids.includes(equipId));
  player.send(SC_358, { equipSlotList: slots });
  tell(player, PieceChange.Changed, moved);
  const gained = moved.reduce((sum, piece) => sum + (piece.state ? 1 : -1) * powerOf(piece), 0);
  player.setPower(player.role.totalStrendth + gained);
}

/** Gives the pieces that have come and gone. */
function wearBestIn(player: Player, index: number): Piece[] {
  const { pieces, slots } = wardrobe(player);
  const fitting = pieces.filter(({ configId }) => table('equip_208')[configId]?.bw === index);
  const worn = fitting.find(({ state }) => state);
  const best = fitting.reduce((a, b) => (a && powerOf(a) >= powerOf(b) ? a : b), worn);
  if (!best || best === worn) return [];
  best.state = 1;
  if (worn) worn.state = 0;
  slots.set(index, { index, equipId: best.id, strengLv: slots.get(index)?.strengLv ?? 0 });
  return worn ? [worn, best] : [best];
}

function powerOf({ configId }: Piece): number {
  return table('equip_208')[configId].zl;
}

/** Gives the slot, or at 0 every slot, its next level, the weakest first, as far as the player can pay. */
function strengthen(player: Player, { index }: Of<typeof CS_359>): void {
  const slots = [...wardrobe(player).slots.values()]
    .filter((slot) => (!index || slot.index === index) && levelOf(slot, 1))
    .sort((a, b) => a.strengLv - b.strengLv);
  const raised = slots.filter((slot) => {
    const cost = levelOf(slot).xiaohao;
    return player.canPay(cost) && player.charge(cost);
  });
  for (const slot of raised) slot.strengLv++;
  if (raised.length) {
    player.send(SC_360, { strengLv: raised.map(({ index, strengLv }) => ({ key: index, value: strengLv })) });
    player.setPower(player.role.totalStrendth + raised.length * POWER_OF_A_LEVEL);
    report(player, TaskKind.StrengthenEquipment, raised.length);
  } else if (slots.length) player.refuse(Refusal.NotEnough);
}

function levelOf({ index, strengLv }: WornSlot, above = 0) {
  return table('zbqh_208')[index * 10_000 + strengLv + above];
}
