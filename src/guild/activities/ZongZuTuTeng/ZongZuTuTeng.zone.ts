/*
 * Keeps each player's totems on the server and carries out the requests to raise, star, awaken and
 * fill them. Most requests run through one wrapper, which checks that the totem is open, applies
 * the change and, if it succeeds, tells the client the new state. A change function returns false
 * to refuse, and then nothing is sent. Costs and conditions come from the table rows for the
 * totem's present state, and the same rows yield the attributes that it adds to the player's
 * strength.
 */
import { type Goods, GoodsKind, ITEM } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { AttributeList } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { onMember } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import {
  CS_30123,
  CS_30125,
  CS_30127,
  CS_30181,
  CS_30183,
  SC_30120,
  SC_30122,
  TotemChange,
} from './ZongZuTuTeng.messages';

interface Totem {
  readonly kind: Row<'zzttlx_217'>;
  level: number;
  star: number;
  awakenings: number;
  /** By slot. */
  readonly jades: Map<number, number>;
}

/**
 * Locked totems have an entry from the start as well; whether one is open is worked out anew each
 * time.
 */
const totems = playerState(() =>
  allRows('zzttlx_217').map((kind): Totem => {
    return { kind, level: 1, star: 0, awakenings: 0, jades: new Map() };
  }),
);

export default (zone: Zone): void => {
  onMember(zone, tellAll);
  zone.on(NProtoNum.CS_30121, inGuild(tellAll));
  zone.on(CS_30123, serve(TotemChange.Level, raise));
  zone.on(CS_30125, serve(TotemChange.Star, addStar));
  zone.on(CS_30127, serve(TotemChange.Awakening, awaken));
  zone.on(CS_30181, serve(TotemChange.Jades, setJades));
  zone.on(CS_30183, compose);
  strengthen(zone, UIConstEnum.zongzu_tuteng, (player) => totems(player).flatMap(gainsOf));
};

/** Locked totems aren't told, or their dots would light. */
function openTotems(player: Player): Totem[] {
  // Prerequisites are looked up among all totems. With none listed, the role's level alone
  // decides.
  const all = totems(player);
  const isReached = ([kind, level]: readonly [number, number]) =>
    all.some((totem) => totem.kind.lx === kind && totem.level >= level);
  return all.filter(({ kind }) => player.role.level >= kind.jsdj && kind.qzdj.every(isReached));
}

function tellAll(player: Player): void {
  player.send(SC_30122, { totems: openTotems(player).map(structOf) });
}

function structOf({ kind, level, star, awakenings, jades }: Totem) {
  // An emptied slot holds 0, which has no row and adds nothing.
  const worn = [...jades.values()].reduce((sum, jade) => sum + (table('zzttby_217')[jade]?.power ?? 0), 0);
  // For example, level 5 with one star, one awakening and a single jade of level 2 gives 2000 +
  // 3000 + 8000 + 600 = 13,600.
  return {
    type: kind.lx,
    level,
    star,
    awakeLevel: awakenings,
    fight: 400 * level + 3000 * star + 8000 * awakenings + worn,
    totemJadeList: kind.bylx.map((ceilType) => ({ ceilType, cfgId: jades.get(ceilType) ?? 0 })),
  };
}

/** Of its level, its star, its awakening and the jades in it. */
function gainsOf(totem: Totem): AttributeList[] {
  const jades = [...totem.jades.values()].map((jade) => table('zzttby_217')[jade]?.attr ?? []);
  return [
    rowIn(table('zzttdj_217'), totem.level).tssx,
    starOf(totem).sxts,
    awakeningOf(totem).attr,
    ...jades,
  ];
}

type Change<Request> = (player: Player, totem: Totem, request: Request) => boolean;

/** Tells the change of a totem, and the totems that it has opened. */
function serve<Request extends { readonly type: number }>(flag: TotemChange, change: Change<Request>) {
  return inGuild((player: Player, _guild, request: Request) => {
    // Taken before the change, so that the comparison at the end can see whether the change has
    // opened a further totem.
    const open = openTotems(player);
    const totem = open.find(({ kind }) => kind.lx === request.type);
    if (!totem) return;
    if (!change(player, totem, request)) return;
    player.send(SC_30120, { totems: structOf(totem), flag });
    tellStrength(player);
    // Level 5 of the first totem can open the second, which the client hasn't heard of yet; the
    // single answer above names only the changed one.
    if (openTotems(player).length > open.length) tellAll(player);
  });
}

/**
 * Stops at a level where a star is due until the star is taken. At the last star its cost is
 * empty, so levels are no longer held up. The charge stands last in the condition because it takes
 * the goods: nothing may refuse after it.
 */
function raise(player: Player, totem: Totem): boolean {
  const { cost } = rowIn(table('zzttdj_217'), totem.level);
  const star = starOf(totem);
  const isStarDue = star.djtj === totem.level && star.cost.length > 0;
  if (isStarDue || !cost.length || !player.charge(cost)) return false;
  totem.level++;
  return true;
}

function addStar(player: Player, totem: Totem): boolean {
  const { djtj, cost } = starOf(totem);
  // Equality is enough, as raise never lets a totem pass the level of an outstanding star.
  if (djtj !== totem.level || !cost.length || !player.charge(cost)) return false;
  totem.star++;
  return true;
}

/**
 * Star 3 of totem 2 has the key 2003.
 */
const starOf = ({ kind, star }: Totem) => rowIn(table('zzsxing_217'), 1000 * kind.lx + star);

function awaken(player: Player, totem: Totem): boolean {
  // The stars needed are 1, 3, 5 and so on for the first, second and third awakening. The row
  // after the last awakening has no cost, which ends the series.
  const { cost, ttxj } = awakeningOf(totem);
  if (!cost.length || totem.star < ttxj || !player.charge(cost)) return false;
  totem.awakenings++;
  return true;
}

const awakeningOf = ({ kind, awakenings }: Totem) =>
  rowIn(table('zzttjx_217'), 10_000 * kind.lx + awakenings);

function setJades(player: Player, totem: Totem, { ceilType, cfgId }: Of<typeof CS_30181>): boolean {
  // Succeeds even if no slot changes, so the client gets its answer in any case.
  if (!ceilType) {
    for (const slot of totem.kind.bylx) setJade(player, totem, slot, bestFor(player, totem, slot));
    return true;
  }
  // Jade 0 passes because it empties the slot. An unknown jade has no type and is refused.
  const fits = !cfgId || table('zzttby_217')[cfgId]?.type === ceilType;
  return fits && totem.kind.bylx.includes(ceilType) && setJade(player, totem, ceilType, cfgId);
}

/** What was in the slot comes back into the bag. */
function setJade(player: Player, { jades }: Totem, slot: number, jade: number): boolean {
  const last = jades.get(slot) ?? 0;
  // Setting in the jade that already lies there must cost nothing, or a second one would be taken
  // from the bag.
  if (last === jade) return true;
  // Paid before anything else changes, so a missing jade leaves both slot and bag as they were.
  if (jade && !player.charge([one(jade)])) return false;
  if (last) player.grant([one(last)]);
  jades.set(slot, jade);
  return true;
}

const one = (jade: number): Goods => [ITEM, jade, 1];

/** The best jade that the player has for a slot, the one in it included. */
function bestFor(player: Player, { jades }: Totem, slot: number): number {
  const bag = player.zone.keeperOf(GoodsKind.Item);
  // The worn jade is counted even when the bag has no other, so filling all slots never swaps it
  // for a lower one. Filtering makes a new array, so sorting doesn't disturb the table's rows.
  const best = allRows('zzttby_217')
    .filter(({ type, gem }) => type === slot && (jades.get(slot) === gem || bag.count(player, gem) > 0))
    .sort((a, b) => b.level - a.level)[0];
  return best?.gem ?? 0;
}

/** With jades from the bag alone no totem changes, but the answer has to name one. */
function compose(player: Player, request: Of<typeof CS_30183>): void {
  if (request.useInlay) growInSlots(player, request);
  else if (composeInBag(player, request.cfgId)) {
    const [first] = openTotems(player).map(structOf);
    player.send(SC_30120, { totems: first, flag: TotemChange.Jades });
  }
}

function composeInBag(player: Player, made: number): boolean {
  // Jades of level 1 and unknown ones have no pieces, so they can't be made.
  const [piece, count = 0] = table('zzttby_217')[made]?.condition ?? [];
  if (!piece || !player.charge([[ITEM, piece, count]])) return false;
  award(player, [one(made)], false);
  return true;
}

/**
 * Goes through the same wrapper as the registered handlers, and so gets the lookup of the open
 * totem and the answer.
 */
const growInSlots = serve(TotemChange.Jades, growJades);

function growJades(player: Player, { kind, jades }: Totem, { cfgId }: Of<typeof CS_30183>): boolean {
  if (cfgId) return growJade(player, jades, cfgId);
  for (const slot of kind.bylx) {
    // The work is done in the condition. A jade of level 1 with two more of level 1 and two of
    // level 2 in the bag climbs to level 3. It ends when pieces run out, at the top jade or on an
    // empty slot, where the next one is 0 and has no row.
    while (growJade(player, jades, table('zzttby_217')[jades.get(slot) ?? 0]?.next ?? 0));
  }
  return true;
}

/** Makes a jade in its slot: the one that lies there is a piece. */
function growJade(player: Player, jades: Map<number, number>, made: number): boolean {
  const { type = 0, condition = [] } = table('zzttby_217')[made] ?? {};
  const [piece, count = 0] = condition;
  // The piece in the slot left the bag when it was set in, so the bag owes one less: 2 where a
  // jade takes 3. The slot must hold exactly the level below the one to be made.
  if (!piece || jades.get(type) !== piece || !player.canPay([[ITEM, piece, count - 1]])) return false;
  player.charge([[ITEM, piece, count - 1]]);
  jades.set(type, made);
  return true;
}
