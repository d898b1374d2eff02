/*
 * Plays the totem windows against the game's server side, from the first level to awakening and
 * jades. Each test starts a fresh game with a guild member, grants or charges goods on the server,
 * taps through the windows and then compares the controller's totems, the bag, the texts and the
 * red dots. Starting goods are charged away wherever exact counts matter.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { purseOf } from '@zone/purse';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ItemVo } from '@/core/items/ItemVo';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { Of } from '@/protocol/message';
import { STONES as MONEY } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SC_30038 } from '../../core/ZongZuBase/ZongZuBase.messages';
import { jadeId } from './jades';
import { SC_30120, SC_30122, TotemChange } from './ZongZuTuTeng.messages';
import { ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

const { zongzu_tuteng, zongzu_tuteng_baoyu, zongzu_tuteng_level, zongzu_tuteng_star } = UIConstEnum;
const [TIGER, DRAGON, BAIZE] = [1, 2, 3];
/**
 * STONES is the item for stars here, which is why the currency of the same name is imported as
 * MONEY.
 */
const [TOKENS, STONES, SOULS] = [217_101, 217_102, 217_103];
const [LIFE, ATTACK] = [1, 2];
const MIGHT = 401;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await joinGuild(game, '梅');
});

const totem = (kind: number) => ZongZuTuTengCtrl.gInst().totemOf(kind);
const isLit = (key: UIConstEnum) => ReddotMgr.getValue(key) > 0;

/**
 * Presses the one button that serves both levels and stars: which of the two it does depends on
 * whether a star is due.
 */
async function raise(): Promise<void> {
  await game.tap('ZongZuTuTeng.levelPage.upBtn');
  await game.settle();
}

test('a totem rises to its star, gets it and awakens, each with its panel, and opens the next totem', async () => {
  // Four levels take 4 + 6 + 8 + 10 = 28 tokens and 800 + 1200 + 1600 + 2000 = 5600 of the money,
  // so nothing runs short on the way.
  game.player.grant([
    [1, TOKENS, 1000],
    [1, SOULS, 10],
    [5, 0, 1_000_000],
  ]);
  await game.open(zongzu_tuteng);
  // Both refused taps must leave the first totem chosen, or the levels below would go to another
  // one.
  await game.tap('ZongZuTuTeng.cardList[1]');
  expect(game.read('FloatTipsView')).toContain('需穷奇达到5级可解锁');
  await game.tap('ZongZuTuTeng.cardList[4]');
  expect(game.read('FloatTipsView')).toContain('主角达到80级可解锁');
  // Level 5 is what the second totem waits for, so the last of the four taps also brings the
  // unlocking panel, which has to be closed before the page can be used again.
  for (let level = 1; level < 5; level++) await raise();
  expect([totem(TIGER).level, game.read('TuTengJieSuo.nameLb')]).toEqual([5, '应龙已解锁']);
  await game.tapBeside();
  // The first star is due at level 5, and until it is taken the server refuses a sixth level.
  expect(game.read('ZongZuTuTeng.levelPage.upBtn')).toBe('升 星');
  await raise();
  expect([totem(TIGER).star, game.sees('TuTengUpStarSucc')]).toEqual([1, true]);
  await game.tapBeside();

  const [pet] = YiShouCtrl.gInst().yiShouData.values();
  const might = () => pet?.attrMap[MIGHT] ?? 0;
  // Taken after the star, so that the difference below is the awakening's alone: 500 hundredths of
  // a percent, shown as 5%.
  const before = might();
  await game.tap('ZongZuTuTeng.baseBg.tabList[1]');
  await game.tap('ZongZuTuTeng.awakeningPage.wakeBtn');
  await game.settle();
  expect([totem(TIGER).awakeLevel, game.read('TuTengUpStarSucc.effectLb')]).toEqual([1, '凶焰·一重']);
  expect([might() - before, game.read('TuTengUpStarSucc.describeLb')]).toEqual([500, '全体异兽增伤提高5%']);
  await game.tapBeside();
  // The second awakening needs 3 stars and the totem has 1. Of the 10 souls 7 are left and it
  // would cost 6, so the stars are the only thing that stops it.
  await game.tap('ZongZuTuTeng.awakeningPage.wakeBtn');
  expect(game.read('FloatTipsView')).toContain('穷奇3星可继续觉醒');
  await game.tap('ZongZuTuTeng.cardList[1]');
  expect(game.read('ZongZuTuTeng.cardList[1]')).toContain('应龙');
  // An open totem comes with five slots even when they are empty. An empty list therefore means
  // that the server hasn't told of the totem.
  expect([totem(DRAGON).totemJadeList.length, totem(BAIZE).totemJadeList.length]).toEqual([5, 0]);
});

test('the open page asks for the totems again when it may show something old', async () => {
  await game.open(zongzu_tuteng);
  // Emptying the controller's store stands for old data. Only a new request, made by the page's
  // refresh, can bring the five slots back.
  ZongZuTuTengCtrl.gInst().tutengData.clear();
  ViewMgr.gInst().refresh();
  await game.settle();
  expect(totem(TIGER).totemJadeList).toHaveLength(5);
});

test('a totem beyond the last known awakening stands at the top, and shows no other one', async () => {
  await game.open(zongzu_tuteng);
  await game.tap('ZongZuTuTeng.baseBg.tabList[1]');
  // Pushed to the client only, so the server's own totem keeps its state. No table row exists for
  // nine awakenings, and the page has to cope with that.
  game.player.send(SC_30120, { totems: { type: TIGER, level: 30, awakeLevel: 9 }, flag: TotemChange.Jades });
  await game.settle();
  expect(game.read('ZongZuTuTeng.awakeningPage')).toBe('图腾已完全觉醒');
});

test('without what a step costs no dot is lit, and its button says what is missing', async () => {
  // Charges exactly what the bag holds of each item, which leaves all three at 0 whatever the
  // player started with.
  game.player.charge([TOKENS, STONES, SOULS].map((id) => [1, id, CommonUtils.getItemCount(id)]));
  await game.settle();
  expect([zongzu_tuteng_level, zongzu_tuteng_star].map(isLit)).toEqual([false, false]);
  await game.open(zongzu_tuteng);
  await raise();
  expect([totem(TIGER).level, game.read('ItemTips')]).toEqual([1, expect.stringContaining('图腾令')]);
});

test('the open page follows the money that a level takes', async () => {
  game.player.grant([[1, TOKENS, 1000]]);
  await game.open(zongzu_tuteng);
  const hasDot = () => game.sees('ZongZuTuTeng.levelPage.upBtn.redImg');
  expect(hasDot()).toBe(true);
  // Tokens remain in plenty, so the dot can go out only because of the money, and it must do so
  // without the page being opened again.
  game.player.charge([[MONEY, 0, purseOf(game.player).get(MONEY) ?? 0]]);
  await game.settle();
  expect(hasDot()).toBe(false);
});

test('each tap raises the totem, also when the server tells all totems after a change', async () => {
  const { player } = game;
  player.grant([[1, TOKENS, 1000]]);
  await game.open(zongzu_tuteng);
  // Bound before the spy is set, as the replacement would otherwise call itself without end.
  const send = player.send.bind(player) as (message: unknown, values?: object) => void;
  vi.spyOn(player, 'send').mockImplementation((message: unknown, values?: object) => {
    // Turns the answer for one totem into a list with that totem, and lets other messages through.
    // The second tap works only if the page takes the list as the end of the first change.
    if (message !== SC_30120) send(message, values);
    else send(SC_30122, { totems: [(values as Of<typeof SC_30120>).totems] });
  });
  for (const _ of ['once', 'again']) await raise();
  expect(totem(TIGER).level).toBe(3);
});

test('a jade in the bag can grow while one is chosen for a slot, and the choice follows', async () => {
  // With exactly three jades of level 1, composing leaves none of them and one of level 2. The
  // first row of the open choice must then be the new jade, or the wrong one would be set in.
  game.player.charge([[1, jadeId(LIFE, 1), CommonUtils.getItemCount(jadeId(LIFE, 1))]]);
  game.player.grant([[1, jadeId(LIFE, 1), 3]]);
  await game.open(zongzu_tuteng);
  await game.tap('ZongZuTuTeng.baseBg.tabList[0]');
  await game.tap('ZongZuTuTeng.jadePage.slotList[0]');
  await game.tap('TuTengByEquipView.list[0].grid');
  await game.tap('ZongZuByTips.composeBtn');
  await game.tap('TuTengByHcView.confirmBtn');
  await game.tap('TuTengByEquipView.list[0].wearBtn');
  expect(totem(TIGER).totemJadeList[0]?.cfgId).toBe(jadeId(LIFE, 2));
});

test('who chooses for a slot that a late answer fills sees what lies in it', async () => {
  game.player.grant([[1, jadeId(LIFE, 1), 1]]);
  await game.open(zongzu_tuteng);
  await game.tap('ZongZuTuTeng.baseBg.tabList[0]');
  // The answer to the first tap is held back, so the slot still looks empty at the second one and
  // the choice opens instead of the jade's tip.
  game.delayAnswers(1000);
  await game.tap('ZongZuTuTeng.jadePage.wearBtn');
  await game.tap('ZongZuTuTeng.jadePage.slotList[0]');
  await game.wait(2);
  expect(game.read('TuTengByEquipView.list[0]')).toContain('卸下');
});

/** Bag and slots hold what a step leaves, and the dot says whether more can be done. */
test('jades are set in with one key, grow in their slot and in the bag, and are taken off', async () => {
  // Starting jades of all five kinds go, since any left over would be set in as well and would
  // upset the counts and the dot.
  const all = [1, 2, 3, 4, 5].map((kind) => jadeId(kind, 1));
  game.player.charge(all.map((id) => [1, id, CommonUtils.getItemCount(id)]));
  game.player.grant([
    [1, jadeId(LIFE, 1), 3],
    [1, jadeId(ATTACK, 1), 4],
  ]);
  await game.settle();
  const state = () => [
    totem(TIGER)
      .totemJadeList.slice(0, 2)
      .map(({ cfgId }) => cfgId),
    [jadeId(LIFE, 1), jadeId(LIFE, 2), jadeId(ATTACK, 1), jadeId(ATTACK, 2)].map(CommonUtils.getItemCount),
    isLit(zongzu_tuteng_baoyu),
  ];
  expect(state()).toEqual([[0, 0], [3, 0, 4, 0], true]);
  await game.open(zongzu_tuteng);
  await game.tap('ZongZuTuTeng.baseBg.tabList[0]');
  await game.tap('ZongZuTuTeng.jadePage.wearBtn');
  // One jade of each kind has moved from the bag into its slot.
  expect(state()).toEqual([[jadeId(LIFE, 1), jadeId(ATTACK, 1)], [2, 0, 3, 0], true]);

  await game.tap('ZongZuTuTeng.jadePage.slotList[0]');
  await game.tap('ZongZuByTips.composeBtn');
  // Three pieces make the next jade. The one in the slot counts as the third, so the two in the
  // bag are enough and both are used up.
  expect(game.read('TuTengByHcView.ownLb')).toBe('拥有：2');
  await game.tap('TuTengByHcView.confirmBtn');
  expect(state()).toEqual([[jadeId(LIFE, 2), jadeId(ATTACK, 1)], [0, 0, 3, 0], true]);

  // Opened from the bag instead of the slot, so all three pieces come from there and the jade in
  // the slot stays. The dot remains lit because the bag now holds a better one.
  CommonUtils.showTips(bagItem(jadeId(ATTACK, 1)));
  await game.settle();
  await game.tap('ZongZuByTips.composeBtn');
  await game.tap('TuTengByHcView.confirmBtn');
  expect(state()).toEqual([[jadeId(LIFE, 2), jadeId(ATTACK, 1)], [0, 0, 0, 1], true]);

  await game.tap('ZongZuTuTeng.jadePage.slotList[0]');
  await game.tap('ZongZuByTips.replaceBtn');
  await game.tap('TuTengByEquipView.list[0].takeOffBtn');
  expect(state()).toEqual([[0, jadeId(ATTACK, 1)], [0, 1, 0, 1], true]);
  // The best jade of each kind goes in and the replaced one returns to the bag. A single jade of
  // level 1 can neither improve a slot nor be composed, so the dot goes out.
  await game.tap('ZongZuTuTeng.jadePage.wearBtn');
  expect(state()).toEqual([[jadeId(LIFE, 2), jadeId(ATTACK, 2)], [0, 0, 1, 0], false]);
});

/**
 * The cast hides that nothing may be found: call it only for an item that is in the bag.
 */
const bagItem = (id: number) =>
  Object.values(BagCtrl.gInst().itemData).find((item) => item.id === id) as ItemVo;

test('only a member sees that a totem can rise', async () => {
  game.player.grant([[1, TOKENS, 1000]]);
  await game.settle();
  ZongZuTuTengCtrl.gInst().checkNot();
  expect(isLit(zongzu_tuteng)).toBe(true);
  // A message with the player's own id takes the player out of the guild on the client. The tokens
  // are still there, so membership alone decides about the dots.
  game.player.send(SC_30038, { hid: game.player.role.heroId });
  await game.settle();
  ZongZuTuTengCtrl.gInst().checkNot();
  expect([isLit(zongzu_tuteng), isLit(UIConstEnum.zongzu)]).toEqual([false, false]);
});
