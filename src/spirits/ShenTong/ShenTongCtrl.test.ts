/*
 * Plays the abilities and their draws through the controller against a running game. Each test
 * starts a new game, grants what it needs, sends requests and lets the game settle before it looks
 * at the store, the red dots or an open view. The helpers raise and activate pay exactly the price
 * in the tables.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SCROLLS } from './abilities';
import { Pool, SC_31902 } from './ShenTong.messages';
import { ShenTongCtrl } from './ShenTongCtrl';

const [GOLD, SWORD] = [7, 8];
/** Until what got no answer can be asked again. */
const SILENCE = 5;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Asked for anew at each call, since every test has its own game.
 */
const store = () => ShenTongCtrl.gInst();
const entry = (id: number) => store().shenTongInfo?.[id];

/** Pays the next star of a unit, with fragments where it takes some. */
async function raise(ability: number, unit: number): Promise<void> {
  // The row of the present star, as it holds the price of the next one.
  const row = store().zujianCfg?.get(unit)?.[store().getZujianStar(ability, unit)];
  const [[quality, count] = [0, 0]] = row?.cost2 ?? [];
  game.player.grant(row?.cost1 ?? []);
  const [, scroll = 0] = SCROLLS.find(([of]) => of === quality) ?? [];
  game.player.grant([[1, scroll, count]]);
  // The server takes no more and no fewer fragments than the price, so the picks carry the exact
  // count.
  const picks = scroll ? [{ type: 1, configId: scroll, num: count }] : [];
  store().CS_31901(ability, unit, picks);
  await game.settle();
}

async function activate(ability: number): Promise<void> {
  // One at a time: each raise settles before the next begins.
  for (const unit of rowIn(Config.st_265, ability).group) await raise(ability, unit);
}

test('a unit rises from its activation to its last star; the skill follows the weakest one', async () => {
  const [ingot = 0, cinnabar = 0] = rowIn(Config.st_265, GOLD).group;
  await raise(GOLD, ingot);
  expect([store().isActive(GOLD), entry(GOLD)?.star]).toEqual([false, 0]);
  await raise(GOLD, cinnabar);
  expect([store().isActive(GOLD), entry(GOLD)?.star]).toEqual([true, 1]);
  // Four raises take the first unit from 1 to 5, while the second stays at 1 and holds the skill
  // there.
  for (let star = 1; star < 5; star++) await raise(GOLD, ingot);
  expect([store().getZujianStar(GOLD, ingot), entry(GOLD)?.star]).toEqual([5, 1]);
  game.player.grant([[1, ingot, 100]]);
  await game.settle();
  // The card has nothing left to raise, yet the overall dot is lit: it goes by prices, whatever
  // star a unit has, and by the free packs.
  expect([store().chaeckCardRed(GOLD), ReddotMgr.getValue(ReddotEnum.shentong)]).toEqual([false, 1]);
});

test('units that are raised one after the other on a slow line are celebrated', async () => {
  const units = rowIn(Config.st_265, GOLD).group;
  game.player.grant(units.flatMap((unit) => store().zujianCfg?.get(unit)?.[0]?.cost1 ?? []));
  game.delayAnswers(1000);
  // Both requests leave before the first answer is back, so the second answer must be compared
  // with what the first one stored.
  for (const unit of units) store().CS_31901(GOLD, unit, []);
  await game.wait(2);
  expect(game.read('ShenTongSuccStarView.unit')).toBe('丹砂');
});

test('an older answer that comes back overwrites nothing', async () => {
  const [ingot = 0] = rowIn(Config.st_265, GOLD).group;
  const answer = (star: number) =>
    SC_31902.create({ theurgy: { id: GOLD, star, tUnits: [{ unitId: ingot, star }], generalIds: [] } });
  const [older, newer] = [answer(1), answer(2)];
  // The same object comes twice on purpose: the controller knows an answer by identity, not by its
  // content.
  for (const message of [older, newer, older]) store().SC_31902(message);
  expect([store().getZujianStar(GOLD, ingot), entry(GOLD)?.star]).toEqual([2, 2]);
});

test('a pet that takes another ability leaves the former one', async () => {
  await activate(GOLD);
  await activate(SWORD);
  const [first = 0, second = 0] = YiShouCtrl.gInst().yiShouData.keys();
  const give = async (ability: number, index: number, pet: number) => {
    store().CS_31905(ability, index, pet);
    await game.settle();
    return [entry(GOLD)?.generalIds, entry(SWORD)?.generalIds];
  };
  expect(await give(GOLD, 1, first)).toEqual([[first], []]);
  // The second place is asked for, but with no other holder the pet lands in the first.
  expect(await give(SWORD, 2, first)).toEqual([[], [first]]);
  expect(await give(SWORD, 2, second)).toEqual([[], [first, second]]);
});

test('the tianshu pool draws towards a wish', async () => {
  const item = store().tianshuCostId;
  game.player.grant([[1, item, 11]]);
  await game.settle();
  expect(ReddotMgr.getValue(ReddotEnum.shentong_yanxi_draw)).toBe(1);
  store().CS_31911(Pool.Tianshu, 10);
  await game.settle();
  // Without a wish the draw is turned down and all 11 items remain.
  expect(CommonUtils.getItemCount(item)).toBe(11);
  store().CS_31907(1);
  await game.settle();
  await game.wait(SILENCE);
  const before = store().SC_31910Data?.baoDiNum ?? 0;
  store().CS_31911(Pool.Tianshu, 10);
  await game.settle();
  expect([store().wishId, store().SC_31910Data?.baoDiNum]).toEqual([1, before - 10]);
  // One item is left of 11, too few for ten draws, so the dot goes out.
  expect([CommonUtils.getItemCount(item), ReddotMgr.getValue(ReddotEnum.shentong_yanxi_draw)]).toEqual([
    1, 0,
  ]);
});

test('free packs light the dots up to the abilities until they are taken, each in its day', async () => {
  const { shentong_yanxi_gift, shentong } = ReddotEnum;
  const dots = () => [shentong_yanxi_gift, shentong].map((key) => ReddotMgr.getValue(key));
  expect(dots()).toEqual([1, 1]);
  // The pack can be had once a day, so the second request must not count.
  for (const _ of [1, 2]) store().CS_31915(1);
  await game.settle();
  expect([store().boughtOf(1), ...dots()]).toEqual([1, 0, 0]);
  // A day later the count is back at 0 and both dots light up again.
  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect([store().boughtOf(1), ...dots()]).toEqual([0, 1, 1]);
});
