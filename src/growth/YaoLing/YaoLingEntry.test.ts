/*
 * Plays the spirit views by taps and checks what they show, from waking a spirit to its highest
 * level, through the gifts and both resonances. The items granted beforehand pay for the steps, so
 * a refused tap is refused for the reason under test and not for want of items.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { COCOON, crystalOf, LOTUS, MOST_LEVEL } from './spirits';
import { spiritsOf } from './YaoLing.zone';
import { YaoLingCtrl } from './YaoLingCtrl';
import { YaoLingLevelView } from './YaoLingLevelView';

const PAYMENT_SECONDS = 3;
const CHILI = 102;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  game.player.grant([
    [1, crystalOf(1), 200],
    [1, COCOON, 100],
    [1, LOTUS, 200],
  ]);
  await game.open(UIConstEnum.yaoLing);
});

test('a spirit is woken, led to its second star and raised by a level', async () => {
  const star = 'YaoLingStarView';
  await game.tap(`${star}.yaoLingPanel.yaoLing_1`);
  // Waking takes 30 of the 200 crystals granted.
  expect([game.read(`${star}.btn_upStar`), game.read(`${star}.cost1`)]).toEqual(['激活', '200/30']);
  // One tap wakes the spirit, four more bring it to stage 5 and the sixth to star 2, which opens
  // the result.
  for (let step = 0; step < 6; step++) await game.tap(`${star}.btn_upStar`);
  expect(game.read('YaoLingResult')).toContain('1300 1560');
  await game.tapBeside();
  expect(game.read(`${star}.btn_upStar`)).toBe('升星');
  const level = 'YaoLingLevelView';
  await game.tap('YaoLingEntry.baseBg.tabList[1]');
  // No spirit of this element is awake, so the view itself refuses. Further down the element has
  // one awake, but the chosen spirit is another, which gives a different tip.
  await game.tap(`${level}.yaoLingPanel.btn_1`);
  await game.tap(`${level}.btn_up`);
  expect(game.read('FloatTipsView')).toBe('请先激活妖灵');
  await game.tap(`${level}.yaoLingPanel.btn_0`);
  // The dot stands where something can be done.
  const { btn_up, yaoLingPanel } = game.get(YaoLingLevelView);
  const { yaoLing_0, yaoLing_1 } = yaoLingPanel;
  expect([btn_up, yaoLing_0, yaoLing_1].map((button) => button.checkNotice)).toEqual([false, false, true]);
  await game.tap(`${level}.btn_up`);
  expect(game.read('FloatTipsView')).toContain('该妖灵尚未激活');
  await game.tap(`${level}.yaoLingPanel.yaoLing_1`);
  await game.tap(`${level}.btn_up`);
  expect(game.read(`${level}.yaoLingPanel.yaoLing_1`)).toContain('1级');
  // Set straight in the zone to one below the top, so a single tap shows the last level.
  Object.assign(spiritsOf(game.player).get(CHILI) ?? {}, { level: MOST_LEVEL - 1 });
  await game.tap(`${level}.btn_up`);
  expect([game.read(`${level}.lab_level`), game.read(`${level}.lab_next_level`)]).toEqual(['60', '']);
  expect(game.read(level)).toContain('已达最高等级');
});

test('a gift opens the next one, whether it is free or bought', async () => {
  await game.tap('YaoLingStarView.yaoLingPanel.btn_gift');
  const gift = (place: number) => `YaoLingGiftView.list[${place - 1}]`;
  // Gift 1 is still untaken, so the tap brings a tip instead of a payment.
  await game.tap(`${gift(2)}.btn_buy`);
  expect(game.read('FloatTipsView')).toBe('请先激活上一档礼包');
  await game.tap(`${gift(1)}.btn_free_buy`);
  await game.tapBeside();
  await game.tap(`${gift(2)}.btn_buy`);
  await game.wait(PAYMENT_SECONDS);
  expect(YaoLingCtrl.gInst().giftList).toEqual([1, 2]);
});

test('a resonance tells what its next level takes; the highest one has none', async () => {
  const view = 'YaoLingGongMingView';
  await game.open(UIConstEnum.yaoLingGongMing, 0);
  expect(game.read(`${view}.lab_desc`)).toBe('所有妖灵等级提升10级激活1级等级共鸣');
  Object.assign(YaoLingCtrl.gInst(), { gmLv: 6 });
  // Opened again because writing the field sends no message that would redraw the view.
  await game.open(UIConstEnum.yaoLingGongMing, 0);
  expect(['levelLb0', 'bar', 'list[0]'].map((part) => game.read(`${view}.${part}`))).toEqual([
    '等级共鸣',
    '已满级',
    '生命加成 6% 生命加成 已满级',
  ]);
  await game.tap(`${view}.talentTab`);
  // The talents' level was not touched, so this page still counts towards level 1.
  expect([game.read(`${view}.bar`), game.read(`${view}.lab_desc`)]).toEqual([
    '0/10',
    '所有妖灵累计10条紫品的天赋词条激活天赋共鸣1级',
  ]);
});
