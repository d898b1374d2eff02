/*
 * Plays the limited packs through on a started game: taking the free ones, buying paid ones,
 * changing the tab and moving the calendar on. The dots are read as three numbers, for the weekly
 * tab, the monthly tab and the screen as a whole, so that a change in one term can be told from
 * the other.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { WEEK } from '@/core/time/duration';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { MeiZhouMeiReXiangouVo } from './MeiZhouMeiReXiangouVo';

const id = UIConstEnum.MeiZhouMeiYueXianGou;
const VIEW = 'MeiZhouMeiYueXianGouView';
const PAYMENT = 3;
/** The 8th of its month, at 08:00. */
const MONDAY = Date.UTC(2027, 1, 8) / 1000;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(id);
});

/**
 * Waits for the payment and closes the rewards before it returns, so the next read meets the list
 * after the purchase.
 */
async function buyFirst(): Promise<void> {
  await game.tap(`${VIEW}.list[0].btn_weiwanchen`);
  await game.wait(PAYMENT);
  await game.closeRewards();
}

const first = () => game.read(`${VIEW}.list[0].txt_desc`);
const dots = () =>
  [ReddotEnum.MeiZhouMeiYueXG_Zhou, ReddotEnum.MeiZhouMeiYueXG_Yue, id].map(ReddotMgr.getValue);

test('a free pack makes room for the paid ones', async () => {
  expect([first(), dots()]).toEqual(['每周福利(可购买：0/1)', [1, 1, 1]]);
  await game.tap(`${VIEW}.list[0].btn_lingqu`);
  await game.closeRewards();
  expect([first(), dots()]).toEqual(['灵草礼包(可购买：0/3)', [0, 1, 1]]);
  // The third purchase reaches the limit of 3, so the pack drops behind the paid ones that are
  // left and pack 103 moves up.
  for (const next of ['灵草礼包(可购买：1/3)', '灵草礼包(可购买：2/3)', '寻兽礼包(可购买：0/3)']) {
    await buyFirst();
    expect(first()).toBe(next);
  }
});

test('monthly packs stand on a tab of their own, and weeks begin anew before months', async () => {
  const { calendar } = game.zone;
  calendar.time = MONDAY;
  await game.wait(PAYMENT);
  await game.open(id);
  // The wait has used up a little of the 7 days of the week, so the text falls to 6 days and 23
  // hours.
  expect(game.read(`${VIEW}.timeLb`)).toBe('剩余时间：6天23时');
  await game.tap(`${VIEW}.btn_meiyue`);
  expect(game.read(`${VIEW}.timeLb`)).toBe('剩余时间：20天23时');
  await game.tap(`${VIEW}.list[0].btn_lingqu`);
  await game.closeRewards();
  expect([first(), dots()]).toEqual(['月华礼包(可购买：0/3)', [1, 0, 1]]);

  await game.tap('ActComView.baseBg.btnCloseBase');
  await game.open(id);
  await game.tap(`${VIEW}.list[0].btn_lingqu`);
  await game.closeRewards();
  expect([first(), dots()]).toEqual(['灵草礼包(可购买：0/3)', [0, 0, 0]]);
  // A week after the 8th is the 15th, a new week in the same month, so the weekly free pack comes
  // back and the monthly one does not.
  calendar.time += WEEK;
  await game.wait(PAYMENT);
  expect(dots()).toEqual([1, 0, 1]);
});

test('after a defeat the packs are praised until nothing is left that costs money', () => {
  const packs = MeiZhouMeiReXiangouVo.gInst();
  expect(packs.checkAllBuy()).toBe(false);
  // 101 and 201 are the free packs. A count of 3 is the highest limit in the tables, so it sells
  // out each of the others.
  for (const { giftId } of [...packs.getZhouGiftArr(), ...packs.getMeiyueGiftArr()])
    if (![101, 201].includes(giftId)) packs.upDateInfobyId({ giftId, buyNum: 3 });
  expect(packs.checkAllBuy()).toBe(true);
});
