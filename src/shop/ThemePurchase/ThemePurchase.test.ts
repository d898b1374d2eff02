/*
 * Plays the sale of the theme packs through the real page against a test zone. The tests move the
 * calendar to a day, buy through the page or straight through the payments, and read what the
 * page, the icon or the bag then shows. The days follow the table: theme one runs from day 15 to
 * 21, and theme two begins on day 22.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DAY } from '@/core/time/duration';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ThemePurchaseCtrl } from './ThemePurchaseCtrl';
import { ThemePurchaseView } from './ThemePurchaseView';

const { theme_purchase, main_city } = UIConstEnum;
const FIRST_DAY = 15;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * The calendar is set a day short and then moved on by a day, so that client and zone live through
 * a change of day instead of just finding a new number.
 */
async function goTo(day: number): Promise<void> {
  game.zone.calendar.openDays = day - 1;
  game.zone.calendar.time += DAY;
  await game.wait(3);
}

const hasIcon = () => CustomActCtrl.gInst().all_cfgID.includes(theme_purchase);

test('the packs of a theme come day by day: each is bought, then claimed', async () => {
  await goTo(FIRST_DAY + 1);
  await game.open(theme_purchase);
  expect(game.read('ThemePurchaseView.buyBtn')).toBe('6元购买');
  await game.tap('ThemePurchaseView.buyBtn');
  await game.wait(3);
  await game.tapBeside();
  if (!game.sees('ThemePurchaseView')) await game.open(theme_purchase);
  // The first head is tapped on purpose, because a page that is opened anew prefers a pack that
  // isn't bought yet.
  await game.tap('ThemePurchaseView.heads[0]');
  expect(game.read('ThemePurchaseView.buyBtn')).toBe('领 取');
  await game.tap('ThemePurchaseView.buyBtn');
  await game.tapBeside();
  expect(game.read('ThemePurchaseView.openTimeLb')).toBe('已购买');
  // On day 16 the third pack, which comes on day 17, can't be bought yet.
  await game.tap('ThemePurchaseView.heads[2]');
  expect(game.read('ThemePurchaseView.openTimeLb')).toBe('开服17天开启');
});

test('the icon goes while nothing is for sale, and comes back with the next theme', async () => {
  await game.open(main_city);
  // Before day 15 no period is open, so checkAllBuy compares 0 with 0 and is true.
  expect([hasIcon(), ThemePurchaseCtrl.gInst().checkAllBuy()]).toEqual([false, true]);
  await goTo(FIRST_DAY);
  expect([hasIcon(), ThemePurchaseCtrl.gInst().getQs()]).toEqual([true, '1']);
});

test('a law form that is on show moves with its aura', async () => {
  const [form] = Object.values(Config.fx_618);
  Object.assign(rowIn(Config.ztzg_246, 1), { type: 4, show_spine: [[form?.id]] });
  await goTo(FIRST_DAY);
  await game.open(theme_purchase);
  expect(game.sees('ThemePurchaseView.spineComp1.effComp')).toBe(true);
});

test('who has paid twice for a pack gets it twice', async () => {
  await goTo(FIRST_DAY);
  const { cz, reward } = rowIn(Config.ztzg_246, 1);
  const [, item = 0, count = 0] = reward[0] ?? [];
  const before = CommonUtils.getItemCount(item);
  buy(game.player, cz);
  // The first payment only marks the pack as bought. The second finds it marked and pays out at
  // once, and the claim adds the other share.
  buy(game.player, cz);
  ThemePurchaseCtrl.gInst().CS_31501(1);
  await game.settle();
  expect(CommonUtils.getItemCount(item)).toBe(before + 2 * count);
});

/** Of the first theme only the first pack is still to be claimed. */
async function openBeforeLastClaim(): Promise<void> {
  const themeOne = Object.values(Config.ztzg_246).filter(({ qs }) => qs === 1);
  for (const { cz } of themeOne) buy(game.player, cz);
  for (const { ID } of themeOne.slice(1)) {
    ThemePurchaseCtrl.gInst().CS_31501(ID);
    await game.settle();
  }
  await game.closeRewards();
  await game.open(theme_purchase);
}

test('a theme of which all is claimed gives way to the next one, with page and price', async () => {
  // On day 22 both themes are offered and the page opens on the later one, so the test has to go
  // back to the first tab.
  await goTo(FIRST_DAY + 7);
  await openBeforeLastClaim();
  await game.tap('ThemePurchaseView.tabList[0]');
  await game.tap('ThemePurchaseView.heads[0]');
  await game.tap('ThemePurchaseView.buyBtn');
  const { titleIcon, buyBtn } = game.get(ThemePurchaseView);
  expect([titleIcon.url, buyBtn.title]).toEqual(['themePurchase/title_2', '6元购买']);
});

test('the last claim closes the page', async () => {
  // Day 21 is the last with theme one alone, so its seventh claim leaves nothing to offer.
  await goTo(FIRST_DAY + 6);
  await openBeforeLastClaim();
  await game.tap('ThemePurchaseView.buyBtn');
  expect(game.sees('ThemePurchaseView')).toBe(false);
});
