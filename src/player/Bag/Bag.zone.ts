import { type Goods, GoodsKind, gather, ITEM, type Keeper, structsOf, times } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { EPackType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import { Random } from '@/layer/Random';
import { grantPets } from '@/pets/YiShou/YiShou.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { CS_203, CS_205, CS_207, CS_213, SC_200, SC_202, SC_210, SC_214 } from './Bag.messages';

const MOST_PETS = 1000;

type Recipe = Row<'hecheng_212'>;
/** What using an item brings about, or the status text that says why it can't. */
type Effect = (player: Player, count: number) => (() => void) | number;

/** What a newcomer holds. */
const START: readonly [id: number, count: number][] = [
  [1001, 12],
  [1003, 40],
  [1004, 7],
  [1010, 38],
  [1011, 2],
  [1101, 5],
  [1102, 1],
  [1111, 3],
  [1112, 1],
  [1113, 1],
  [1114, 1],
  [1115, 20],
  [1116, 8],
  [272_234, 2],
  [1118, 25],
  [1119, 60],
  [1120, 18],
  [1121, 6],
  [1122, 9],
  [1123, 3],
  [1124, 120],
  [1125, 64],
  [1141, 8],
  [1142, 16],
  [1143, 4],
  [1144, 11],
  [1145, 7],
  [1161, 5],
  [1162, 3],
  [1163, 3],
  [1171, 999],
  [1201, 860],
  [1202, 600],
  [1211, 30],
  [1212, 4],
  [1213, 12],
  [1214, 24],
  [1215, 6],
  [1216, 10],
  [110_010, 14],
  [110_020, 3],
  [110_030, 1],
  [110_906, 2],
  [110_913, 20],
  [110_914, 75],
  [110_920, 3],
  [217_101, 300],
  [217_102, 30],
  [217_103, 6],
  [250_100, 120],
  [250_102, 65],
  [250_104, 32],
  [260_101, 24],
  [260_102, 24],
  [260_103, 24],
  [260_104, 24],
  [260_200, 30],
  [270_100, 12],
  [270_101, 1],
  [3_100_040, 300],
  [3_100_140, 60],
  [3_100_150, 60],
  [3_100_160, 60],
  [3_100_200, 30],
  [3_700_001, 2],
];

const bagOf = playerState(() => new Map(START));
/** What players have got already, and their clients will ask to be shown for a system. */
const unseen = playerState(() => [] as { system: number; goods: readonly Goods[]; inPopUp: boolean }[]);
const effects = zoneState(() => new Map<number, Effect>());
/** What came while the player was away: most often a payment. */
const missed = playerState(() => [] as Goods[]);
const followers = zoneState(() => [] as ((player: Player, items: readonly number[]) => void)[]);

export default (zone: Zone): void => {
  zone.keep(GoodsKind.Item, keeper);
  zone.onEnter((player) => {
    player.send(SC_200, { itemList: [...bagOf(player)].map(([configId, num]) => ({ configId, num })) });
    showGains(player, missed(player).splice(0));
  });
  zone.on(CS_203, use);
  zone.on(CS_205, openChoice);
  zone.on(CS_207, showUnseen);
  zone.on(CS_213, composeOne);
  zone.on(NProtoNum.CS_215, composeAll);
};

const keeper: Keeper = {
  count: (player, id) => bagOf(player).get(id) ?? 0,
  change(player, amounts) {
    const itemList = [...amounts].map(([configId, by]) => ({
      configId,
      num: keeper.count(player, configId) + by,
    }));
    for (const { configId, num } of itemList) {
      if (num > 0) bagOf(player).set(configId, num);
      else bagOf(player).delete(configId);
    }
    player.send(SC_202, { itemList });
    const gained = itemList.filter(({ configId }) => (amounts.get(configId) ?? 0) > 0);
    for (const follow of followers(player.zone))
      follow(
        player,
        gained.map(({ configId }) => configId),
      );
  },
};

/** What else happens when a player uses the item, once or several at a time. What is refused is not used up. */
export function onUse(zone: Zone, item: number, effect: Effect): void {
  effects(zone).set(item, effect);
}

/** Tells a feature which items players get. */
export function onGain(zone: Zone, follow: (player: Player, items: readonly number[]) => void): void {
  followers(zone).push(follow);
}

/** Grants goods and shows them to the player: in a pop-up, or line by line. */
export function award(player: Player, goods: readonly Goods[], inPopUp = true): void {
  player.grant(goods);
  showGains(player, goods, inPopUp);
}

/** Who is away sees them when he comes back. */
export function showGains(player: Player, goods: readonly Goods[], inPopUp = true): void {
  if (!player.connection) missed(player).push(...goods);
  else if (goods.length) player.send(SC_210, { tis: inPopUp, tisList: structsOf(gather(goods)) });
}

/** Grants goods that the client asks for once more, to be shown: see `CS_207`. */
export function awardUnseen(player: Player, system: number, goods: readonly Goods[], inPopUp: boolean): void {
  player.grant(goods);
  unseen(player).push({ system, goods, inPopUp });
}

/** Whatever the request names, nothing is given for it. */
function showUnseen(player: Player, { reason }: Of<typeof CS_207>): void {
  const index = unseen(player).findIndex(({ system }) => system === reason);
  if (index < 0) return;
  for (const { goods, inPopUp } of unseen(player).splice(index, 1)) showGains(player, goods, inPopUp);
}

function use(player: Player, { id, num }: Of<typeof CS_203>): void {
  const row = table('daoju_201')[id];
  const effect = effects(player.zone).get(id)?.(player, num);
  if (num < 1 || !row?.fangshi || !(row.reward.length || effect)) return;
  if (typeof effect === 'number') {
    player.refuse(effect);
    return;
  }
  if (!player.charge([[ITEM, id, num]])) return;
  if (row.reward.length) award(player, gainsOf(row, num), row.leixing === item_type.gift);
  effect?.();
  report(player, TaskKind.UseItem, num);
}

function isPack(row: Row<'daoju_201'> | undefined, kind: EPackType): boolean {
  return row?.leixing === item_type.gift && row.leixing2 === kind;
}

function gainsOf(row: Row<'daoju_201'>, count: number): Goods[] {
  const { reward } = row;
  return isPack(row, EPackType.Random)
    ? Array.from({ length: count }, () => Random.gInst().pick(reward))
    : times(reward, count);
}

function openChoice(player: Player, { id, num, index }: Of<typeof CS_205>): void {
  const row = table('daoju_201')[id];
  const chosen = isPack(row, EPackType.NSelectOne) && row?.reward[index];
  if (num < 1 || !chosen || !player.charge([[ITEM, id, num]])) return;
  award(player, times([chosen], num));
  report(player, TaskKind.UseItem, num);
}

function composeOne(player: Player, { id, num }: Of<typeof CS_213>): void {
  const recipe = recipes().find((row) => row.id === id);
  if (recipe && num > 0) compose(player, [[recipe, num]]);
}

function composeAll(player: Player): void {
  const possible = recipes().map((row) => [row, Math.floor(keeper.count(player, row.id) / row.num)] as const);
  compose(
    player,
    possible.filter(([, count]) => count > 0),
  );
}

/** Makes so many pets of each recipe, up to as many as one answer can name. */
function compose(player: Player, wanted: readonly (readonly [Recipe, number])[]): void {
  let room = MOST_PETS;
  const made = wanted.map(([recipe, count]) => {
    const pets = Math.min(count, room);
    room -= pets;
    return [recipe, pets] as const;
  });
  const cost = made.map(([{ id, num }, count]): Goods => [ITEM, id, num * count]);
  if (!wanted.length || !player.charge(cost)) return;
  const gidList = made.flatMap(([{ hero }, count]) => Array<number>(count).fill(hero));
  grantPets(player, gidList);
  player.send(SC_214, { gidList });
}

/** Those that make pets. */
function recipes(): Recipe[] {
  return allRows('hecheng_212').filter(({ hero }) => hero);
}
