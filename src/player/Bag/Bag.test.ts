/*
 * Plays the bag through a whole game: messages or grants come from the server's side, taps from
 * the player's, and the checks read the screen, the client's store or its events. Each test starts
 * a new game with the newcomer's goods, and several expected numbers build on those. The main line
 * is set to a late stage first, because at early ones cards turn into pets by themselves and the
 * counts would shift.
 */
import { type Game, startGame } from '@test/harness/Game';
import { wealthOf } from '@test/harness/wealthOf';
import { closeSystem } from '@zone/core/server';
import { ITEM } from '@zone/goods';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { item_type } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { SC_350 } from '@/player/Equip/Equip.messages';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { BagGrid } from '@/ui/widgets/items/BagGrid';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { CS_203, SC_200, SC_202, SC_210 } from './Bag.messages';
import { BagCtrl } from './BagCtrl';
import type { BagUpdateVo } from './BagUpdateVo';
import { BagView } from './BagView';
import { BAG_DOTS } from './dotOf';

const [PEACH, LUCKY_BAG, GIFT, KOI, STAR_SAND] = [1001, 1101, 1102, 1116, 1119];
/**
 * Shards, cards, spirits and jade have tabs or rules of their own, so one id of each stands for
 * its kind.
 */
const [SPIRIT, ESSENCE, FOX_CARDS, LAMP_SHARD, JADE_OF_LIFE] = [110_030, 110_914, 1141, 1142, 1161];
const PORTRAIT = 1112;
/**
 * Written out once more instead of read from the tables, so a changed recipe shows up here.
 */
const CARDS_FOR_FOX = 10;
/**
 * Far beyond 1005, the last stage at which cards are composed by themselves.
 */
const LATER_STAGE = 2001;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  standBefore(LATER_STAGE);
});

/**
 * Replaces the client's answer to which stage comes next; a later call in the same test overrides
 * the one from the setup.
 */
function standBefore(stage: number): void {
  vi.spyOn(MainLineGuajiVo.gInst(), 'getNextGuankaId').mockReturnValue(stage);
}

type Counts = Readonly<Record<number, number>>;

/**
 * Plays the server's part with a message of its own, leaving the zone's bag as it was. Object keys
 * are strings, hence `Number(id)`.
 */
async function tell(message: typeof SC_200 | typeof SC_202, counts: Counts): Promise<void> {
  const itemList = Object.entries(counts).map(([id, num]) => ({ configId: Number(id), num }));
  game.player.send(message, { itemList });
  await game.settle();
}

/** What lies in the cells of the page that is open. */
function shown() {
  // Reads both lists, so the expected ids hold only while the list of the hidden tabs has no
  // cells.
  const { list, list1 } = game.get(BagView);
  const cells = [...list.children, ...list1.children];
  // A BagGrid wraps its cell in `grid`, whereas a GridCom is the cell itself.
  return cells.map((cell) => (cell instanceof BagGrid ? cell.grid : (cell as GridCom)).vo);
}

test('a pack is used from its tooltip, and what was in it is shown', async () => {
  await game.open(UIConstEnum.bag);
  // The index counts over both lists but is used on `list1`, which fits because `list` adds
  // nothing before it.
  await game.tap(`BagView.list1[${shown().findIndex((vo) => vo?.id === GIFT)}]`);
  await game.tap('ItemTips.list.useComp.btnUse');
  expect(game.read('ViewReward')).toContain('100 20000 10');
  await game.tapBeside();
  const counts = shown().map((vo) => [vo?.id, vo?.count]);
  // The newcomer's 12 peaches and the 10 from the pack. The only gift he had is used up, so its
  // cell must go.
  expect(counts).toContainEqual([PEACH, 22]);
  expect(counts.map(([id]) => id)).not.toContain(GIFT);
});

test('a second portrait of the same kind stays in the bag', async () => {
  const left = () => BagCtrl.gInst().getItemCount(PORTRAIT);
  // Makes two with the newcomer's own. The first use takes one, the second is refused and must
  // leave the other, so the count is 1 both times.
  game.player.grant([[1, PORTRAIT, 1]]);
  await game.open(UIConstEnum.bag);
  for (const tip of ['激活成功', '该外观已激活']) {
    await game.tap(`BagView.list1[${shown().findIndex((vo) => vo?.id === PORTRAIT)}]`);
    await game.tap('ItemTips.list.useComp.btnUse');
    expect([game.read('FloatTipsView'), left()]).toEqual([tip, 1]);
    // Gives the first tip time to go, as the next round compares the whole text.
    await game.wait(5);
  }
});

// Tries each usable item on a fresh player and collects those that vanish while no second kind of
// message arrives. A refused item keeps its count and so doesn't appear in the list.
test('nothing is used up without an effect', () => {
  const client = TestClient.withRole(game.zone, '梅');
  const countOf = (id: number) => wealthOf(client.player)[id];
  const usable = Object.values(Config.daoju_201).filter(({ fangshi }) => fangshi);
  const wasted = usable.filter(({ id }) => {
    client.player.grant([[ITEM, id, 1]]);
    const before = countOf(id);
    // Drops what the grant itself has caused, so that the next call returns only what using the
    // item brings.
    client.takeHeard();
    client.ask(CS_203, { id, num: 1 });
    // The bag tells that the item is gone, and something else what it has brought.
    return countOf(id) !== before && new Set(client.takeHeard()).size === 1;
  });
  expect(wasted).toEqual([]);
});

// The newcomer's 8 cards are topped up to 13. One pet costs 10 and leaves 3; ten more make 13
// again, and composing all leaves 3 once more.
test('pets are composed of their cards, one kind from its tooltip or all at once', async () => {
  const left = () => BagCtrl.gInst().getItemCount(FOX_CARDS);
  // The first stage at which cards are no longer composed by themselves; one earlier, the grant
  // below would already use up ten.
  standBefore(1007);
  game.player.grant([[1, FOX_CARDS, CARDS_FOR_FOX + 3 - left()]]);
  await game.open(UIConstEnum.bag);
  // Tab 5 holds the fragments, whose cells are in `list` and wrapped, hence `.grid` in the next
  // path.
  await game.tap('BagView.baseBg.tabList[5]');
  await game.tap(`BagView.list[${shown().findIndex((vo) => vo?.id === FOX_CARDS)}].grid`);
  await game.tap('ItemTips.list.useComp.btnUse');
  expect(left()).toBe(3);
  await game.tapBeside();
  game.player.grant([[1, FOX_CARDS, CARDS_FOR_FOX]]);
  await game.settle();
  await game.tap('BagView.hcBt');
  expect(left()).toBe(3);
  await game.tapBeside();
  // With 3 cards nothing can be made and the server sends no answer, so the tip has to come from
  // the client.
  await game.tap('BagView.hcBt');
  expect(game.read('FloatTipsView')).toContain('碎片不足，无法合成');
});

// Asks after each change, so an outdated answer would show. Two of one spirit count as one entry,
// a count of 0 removes it, and a whole bag replaces the old one instead of adding to it.
test('who asks for a kind of item hears what is there by now', async () => {
  const spirits = () => BagCtrl.gInst().findGoodsTypeAndColor(item_type.yuanshen).length;
  const found = [];
  await tell(SC_200, {});
  found.push(spirits());
  await tell(SC_202, { [SPIRIT]: 2 });
  found.push(spirits());
  await tell(SC_202, { [SPIRIT]: 0 });
  found.push(spirits());
  await tell(SC_202, { [SPIRIT]: 1 });
  await tell(SC_200, {});
  found.push(spirits());
  expect(found).toEqual([0, 1, 0, 0]);
});

test('whatever can be composed is a pet that exists', () => {
  // Recipes whose `hero` is 0 make no pet; the empty array lets `flatMap` drop them.
  const pets = Object.values(Config.hecheng_212).flatMap(({ hero }) => hero || []);
  expect(pets.filter((id) => !Config.yishou_209[id])).toEqual([]);
});

test('every tab shows its own kinds, in the order of their ids', async () => {
  const all = [PEACH, GIFT, KOI, STAR_SAND, SPIRIT, ESSENCE, FOX_CARDS, LAMP_SHARD, JADE_OF_LIFE];
  await tell(SC_200, Object.fromEntries(all.map((id) => [id, 1])));
  // Takes away the equipment, so that tab 4 is empty and shows the tip.
  game.player.send(SC_350, {});
  await game.open(UIConstEnum.bag);
  // The bag opens on the items. The lamp's shard is listed here too, though it is a fragment; the
  // fragment tab holds the cards for pets.
  expect(shown().map((vo) => vo?.id)).toEqual([PEACH, GIFT, LAMP_SHARD]);
  // The place in the array is the index of the tab, from 0 for the star sand to 5 for the cards.
  const pages = [[STAR_SAND], [KOI], [JADE_OF_LIFE], [SPIRIT, ESSENCE], [], [FOX_CARDS]];
  for (const [tab, ids] of pages.entries()) {
    await game.tap(`BagView.baseBg.tabList[${tab}]`);
    expect(shown().map((vo) => vo?.id)).toEqual(ids);
    expect(game.get(BagView).emptyTip.visible).toBe(!ids.length);
  }
});

// Piece 3 is the strongest but its state 1 means worn, so it is left out. Of the rest, both pieces
// of 101 come before the one of 102, and 500 before 300: 4, 2, 1.
test('unworn equipment stands by slot, the strongest first', async () => {
  const pieces = [
    [1, 102, 100, 0],
    [2, 101, 300, 0],
    [3, 101, 900, 1],
    [4, 101, 500, 0],
  ] as const;
  const equipList = pieces.map(([id, configId, strength, state]) => ({ id, configId, strength, state }));
  game.player.send(SC_350, { equipList });
  await game.open(UIConstEnum.bag);
  await game.tap('BagView.baseBg.tabList[4]');
  expect(shown().map((vo) => vo?.sid)).toEqual([4, 2, 1]);
});

// The three values follow the order of BAG_DOTS. Ten cards light the second dot and nine don't,
// which checks the limit from both sides.
test.each<[string, Counts, boolean[]]>([
  ['a spirit', { [SPIRIT]: 1 }, [true, false, false]],
  ['cards enough for a pet', { [FOX_CARDS]: CARDS_FOR_FOX }, [false, true, false]],
  ['too few cards', { [FOX_CARDS]: CARDS_FOR_FOX - 1 }, [false, false, false]],
  ['a pack', { [LUCKY_BAG]: 1 }, [false, false, true]],
  ['what needs no attention', { [PEACH]: 5, [ESSENCE]: 5 }, [false, false, false]],
])('the dots of a bag with %s', async (_, counts, lit) => {
  // Spirits call for nothing in our tables, but may in those of another server.
  Object.assign(rowIn(Config.daoju_201, SPIRIT), { isredpoint: 1 });
  // Sends the whole bag, so the newcomer's packs are gone and can't light a dot of their own.
  await tell(SC_200, counts);
  expect(BAG_DOTS.map((key) => ReddotMgr.getValue(key) > 0)).toEqual(lit);
  // The bag's own dot is lit as soon as one of the three is.
  expect(ReddotMgr.getValue(UIConstEnum.bag) > 0).toBe(lit.includes(true));
});

// The second message removes peaches that are already gone, and the event still names them. The
// unknown id is neither named nor counted, but logged as an error.
test('a change names what it removes, and leaves out what the tables do not know', async () => {
  const changes: number[][] = [];
  GameWorld.control.on(MsgType.msg_bag_item_update, ({ itemIdMap }: BagUpdateVo) => {
    changes.push([...itemIdMap]);
  });
  await tell(SC_202, { [PEACH]: 0, [JADE_OF_LIFE]: 3, 999999: 1 });
  await tell(SC_202, { [PEACH]: 0 });
  expect(changes).toEqual([[PEACH, JADE_OF_LIFE], [PEACH]]);
  const store = BagCtrl.gInst();
  expect([PEACH, JADE_OF_LIFE, 999999].map((id) => store.getItemCount(id))).toEqual([0, 3, 0]);
  // `splice(0)` empties the list of errors while reading it.
  expect(game.errors.splice(0)).toEqual(['道具表找不到ID 999999']);
});

// Two of the three items are spirits, yet the event comes once for the message. After the system
// is closed another spirit raises none, and the count stays 1.
test('a system hears once of all its items, unless it is closed', async () => {
  let heard = 0;
  GameWorld.control.on(MsgType.yuanshen_update, () => heard++);
  await tell(SC_202, { [SPIRIT]: 2, [ESSENCE]: 2, [PEACH]: 2 });
  expect(heard).toBe(1);
  closeSystem(game.zone, UIConstEnum.yuanshen);
  await tell(SC_202, { [SPIRIT]: 3 });
  expect(heard).toBe(1);
});

// The table's limit is 1005. With 1006 next, 13 cards become one pet and 3 are left; with 1007
// next, all 13 stay.
test.each([
  [1006, 3],
  [1007, 13],
])('before stage %i of the main line a change leaves %i cards', async (stage, left) => {
  standBefore(stage);
  // Grants just what brings the newcomer's cards to 13; the grant is the change that may set off
  // composing.
  game.player.grant([[1, FOX_CARDS, 13 - BagCtrl.gInst().getItemCount(FOX_CARDS)]]);
  await game.settle();
  expect(BagCtrl.gInst().getItemCount(FOX_CARDS)).toBe(left);
});

test('small gains float by', async () => {
  // Money and experience go by their type alone, so `configId` is 0; the names in the expected
  // text come from the types 3, 4 and 5.
  const tisList = [3, 4, 5].map((type) => ({ type, configId: 0, num: type }));
  game.player.send(SC_210, { tis: false, tisList });
  await game.wait(1);
  expect(game.read('FloatTipsView')).toBe('3 经验 x3 4 仙玉 x4 5 灵石 x5');
});
