/*
 * Carries out the commands of the panel on the zone's side. A message is looked up in commands by
 * its two numbers joined with "_", and its text is passed on both whole and cut into numbers. The
 * command then acts on the sender or on the whole zone, as with the calendar. Goods, pets and
 * mails go through give, givePets and post, which the commands share.
 */
import { moveSeasonOn } from '@zone/arenas/Season';
import { endActivity, restartActivity } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { type Goods, GoodsKind, ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { item_type } from '@/core/enums/ComConst';
import { climbTo } from '@/mainline/DemonTower/DemonTower.zone';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { KINDS } from '@/pets/YiShou/kinds';
import { addPets, tellStrength } from '@/pets/YiShou/YiShou.zone';
import { showGains } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { SC_258 } from '@/protocol/server.messages';
import type { GeneralStrut } from '@/protocol/structs';
import { EQUIPMENT, EXPERIENCE, STONES } from '@/tables/GoodsList';
import { moveTournamentTo } from '@/tournaments/WanJieBaZhu/WanJieBaZhu.zone';
import { CS_99, SC_98 } from './GM.messages';

/** Does what a command says; its text is data, never code. */
type Run = (player: Player, text: string, numbers: readonly number[]) => void;

const PLENTY = 1000;
/** A row of the table of status texts. */
const UNKNOWN = 9901;

/**
 * A number that the text lacks takes the default in the brackets, or stays undefined where there
 * is none. Type 1, index 10012 and the text "700" run "1_10012" with [700], which gives 700 of
 * STONES.
 */
const commands: Readonly<Record<string, Run>> = {
  '1_0': (player, _, [currency = 0, count = 0]) => give(player, [[currency, 0, count]]),
  '1_1': (player, _, [chargeId = 0]) => buy(player, chargeId),
  '1_10001': (player, _, goods) => give(player, [goodsOf(goods)]),
  '1_10002': emptyBag,
  '1_10003': (player) => give(player, materials()),
  '1_10004': (player) => give(player, bestEquipment()),
  '1_10005': (player, _, [kind = 0, star]) => givePets(player, [kind], { star }),
  '1_10011': (player, _, [stage = 0]) => leadTo(player, stage),
  '1_10012': (player, _, [count = 0]) => give(player, [[STONES, 0, count]]),
  '1_10013': (player, _, [levels = 0]) => player.setLevel(player.role.level + levels),
  '1_10014': (player, _, [count = 0]) => give(player, [[EXPERIENCE, 0, count]]),
  '2_1': ({ zone }, _, [system = 0]) => moveSeasonOn(zone, system),
  '2_2': (player, _, goods) => post(player, goodsOf(goods)),
  '2_3': ({ zone }, _, goods) => {
    for (const player of zone.players) post(player, goodsOf(goods));
  },
  '2_5': (player, _, [star, level, stageLevel]) => {
    const kinds = KINDS.map(({ id }) => id);
    givePets(player, kinds, { star, level, stageLevel });
  },
  '2_20101': ({ zone }, _, [state = 0, round]) => moveTournamentTo(zone, state, round),
  '2_11': (player, _, [floor = 0]) => climbTo(player, floor),
  '3_1': ({ zone }, text) => {
    // A text that is no date leaves the time as it is.
    zone.calendar.time = secondsAt(text) ?? zone.time;
  },
  '3_2': ({ zone }, text) => {
    const { calendar } = zone;
    calendar.openTime = secondsAt(text) ?? calendar.openTime;
    // The opening time belongs to the zone, so everybody hears of it, not only the sender.
    zone.tellAll(SC_258, { openTime: calendar.openTime });
  },
  '6_1': ({ zone }, _, [id = 0, period]) => restartActivity(zone, id, { period }),
  '6_2': ({ zone }, _, [id = 0, period, state]) => {
    // Only a third number of 1 starts the activity again; any other, or none, ends it.
    if (state === 1) restartActivity(zone, id, { period });
    else endActivity(zone, id);
  },
  '10_6': (player) => player.send(SC_98, { content: new Date(player.zone.time * 1000).toLocaleString() }),
};

export default (zone: Zone): void => {
  // Outside development nothing is registered here for the message, so none of these commands
  // runs.
  if (import.meta.env.DEV) zone.on(CS_99, run);
};

function run(player: Player, { gmType, sysType, content }: Of<typeof CS_99>): void {
  const command = commands[`${gmType}_${sysType}`];
  // "-5" and "abc" become 0, "12x" becomes 12, and an empty text gives [0], so a command never
  // meets a negative number or NaN. Of a date only the year would be left, which is why commands
  // that need one read the text.
  const numbers = content.split('_').map((part) => Math.max(0, Number.parseInt(part, 10) || 0));
  if (command) command(player, content, numbers);
  else player.refuse(UNKNOWN);
}

function goodsOf([type = ITEM, id = 0, count = 0]: readonly number[]): Goods {
  return [type, id, count];
}

function give(player: Player, goods: readonly Goods[]): void {
  player.grant(goods);
  showGains(player, goods, goods.length > 1);
}

function givePets(player: Player, kinds: readonly number[], grown: Partial<GeneralStrut>): void {
  // A kind without a row in the table is dropped, and the others are still given.
  const known = kinds.filter((kind) => table('yishou_209')[kind]);
  // What grown holds comes last, so a level in it replaces the 1.
  const pets = known.map((gid) => ({ gid, level: 1, ...grown }));
  tellStrength(player, addPets(player, pets));
}

function post(player: Player, goods: Goods): void {
  sendMail(player, { title: '测试邮件', content: '随信附上所求之物。' }, [goods]);
}

/** Much of all that is used up when something grows. */
function materials(): Goods[] {
  const pets = table('yishou_209');
  // An id that also stands for a pet is left out.
  const items = allRows('daoju_201').filter(({ id, leixing }) => leixing === item_type.cost && !pets[id]);
  return items.map(({ id }) => [ITEM, id, PLENTY]);
}

/** The strongest piece for each slot. */
function bestEquipment(): Goods[] {
  const pieces = allRows('equip_208').toSorted((a, b) => a.zl - b.zl);
  // A Map keeps the last id set for a bw, hence the rising order above: pieces with a zl of 10, 30
  // and 20 are sorted to 10, 20, 30, and the one with 30 stays.
  return [...new Map(pieces.map(({ bw, id }) => [bw, id])).values()].map((id) => [EQUIPMENT, id, 1]);
}

function emptyBag(player: Player): void {
  const keeper = player.zone.keeperOf(GoodsKind.Item);
  const held = allRows('daoju_201').map(({ id }): Goods => [ITEM, id, keeper.count(player, id)]);
  // Items of which the player has none are left out of the charge.
  player.charge(held.filter(([, , count]) => count));
}

function secondsAt(text: string): number | undefined {
  // Milliseconds become whole seconds. NaN, from a text that is no date, turns into undefined, and
  // so does 0; the callers then keep the time they have.
  return Math.floor(new Date(text).getTime() / 1000) || undefined;
}
