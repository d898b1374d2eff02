/*
 * Runs the hall against a simulated zone: each test changes activities there, lets the client
 * settle and reads back what the player sees. The setup gives four activities one common entry and
 * starts three of them; the gift week is left for the tests to begin. One small panel stands in
 * for two systems and shows which activity it was opened with. A third system gets no panel, so
 * the refusal of its tab can be tried.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginNextPeriod, endActivity, startActivity } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '@/ui/widgets/Common.pkg';
import { ActComView } from './ActComView';

/**
 * An entry, and below it the systems whose activities become its tabs.
 */
const HALL = 990_000;
const FAIR = 990_001;
const GIFTS = 990_002;
const TO_COME = 990_003;

/** The activities; the fair runs twice. */
const OLD_FAIR = 1;
const FAIR_NOW = 2;
const GIFT_WEEK = 3;
const SECRET = 4;

@registered
class FairPanel extends component<typeof Common.EmptyTip, UILabel>('Common', 'EmptyTip', UILabel) {
  endTime = 0;

  /**
   * Name and period together tell the two fairs apart, which share a system and a name.
   */
  open({ config, qishu, endTime }: CustomActVo): void {
    this.title = `${config?.name} ${qishu}`;
    this.endTime = endTime;
  }
}

let game: Game;

beforeEach(async () => {
  game = await startGame();
  // TO_COME is left out on purpose: its tab is in the strip but cannot be chosen.
  for (const sysId of [FAIR, GIFTS]) ActComView.panels.set(sysId, FairPanel);
  const row = { main_icon: HALL, main_icon2: '', icon: 'vip', duli: 0 };
  // The tabs stand by `paixu`, not by id: gifts 1, secret 2, old fair 3, present fair 4. Before
  // the gift week begins, the old fair is therefore at index 1.
  Object.assign(Config.huodong_209, {
    [OLD_FAIR]: { ...row, id: OLD_FAIR, type: FAIR, name: '庙会', paixu: 3 },
    [FAIR_NOW]: { ...row, id: FAIR_NOW, type: FAIR, name: '庙会', paixu: 4 },
    [GIFT_WEEK]: { ...row, id: GIFT_WEEK, type: GIFTS, name: '礼包', paixu: 1 },
    [SECRET]: { ...row, id: SECRET, type: TO_COME, name: '秘境', paixu: 2 },
  });
  startActivity(game.zone, OLD_FAIR, () => {});
  startActivity(game.zone, FAIR_NOW, () => {}, { period: 2 });
  startActivity(game.zone, SECRET, () => {});
  await game.settle();
});

/**
 * The screen is the same for every entry; what is wanted decides which one it shows.
 */
const openHall = (wanted: object) => game.open(UIConstEnum.recharge_main, wanted);
/**
 * One number for each tab in the order of the strip. A row that is missing would give NaN, which
 * equals neither 0 nor 1.
 */
const dots = () => {
  const { tabList } = game.get(ActComView);
  return tabList.children.map((_tab, index) => Number(tabList.rowAt(index)?.checkNotice));
};

test('the player stays at his tab while others come and go, and every dot at its own', async () => {
  await openHall({ sysId: FAIR, qs: 2 });
  expect(game.read('FairPanel')).toBe('庙会 2');
  ReddotMgr.setValue(`${FAIR}_1`, 1);
  expect(dots()).toEqual([0, 1, 0]);

  // The gifts go in at the front, so each later tab moves up by one: the lit dot from 1 to 2.
  startActivity(game.zone, GIFT_WEEK, () => {});
  await game.settle();
  expect([game.read('FairPanel'), dots()]).toEqual(['庙会 2', [0, 0, 1, 0]]);
  endActivity(game.zone, SECRET);
  // The same activity goes on as period 3, so the player stays with it and does not fall back to
  // the old fair.
  beginNextPeriod(game.zone, FAIR_NOW);
  await game.settle();
  ReddotMgr.setValue(`${FAIR}_3`, 1);
  expect([game.read('FairPanel'), dots()]).toEqual(['庙会 3', [0, 1, 1]]);

  // The gifts still run, but nothing of the player's own system is left, so the hall closes.
  endActivity(game.zone, OLD_FAIR);
  endActivity(game.zone, FAIR_NOW);
  await game.settle();
  expect(game.sees('ActComView')).toBe(false);
});

test('a panel hears of it when its activity is prolonged', async () => {
  await openHall({ sysId: FAIR, qs: 2 });
  const { endTime } = game.get(FairPanel);
  // The period stays 2, so the end alone differs.
  startActivity(game.zone, FAIR_NOW, () => {}, { period: 2, days: 9 });
  await game.settle();
  expect(game.get(FairPanel).endTime).toBeGreaterThan(endTime);
});

test('an entry opens at its first tab; one whose panel does not exist yet is refused', async () => {
  startActivity(game.zone, GIFT_WEEK, () => {});
  await game.settle();
  await openHall({ sysId: HALL });
  expect([game.read('FairPanel'), game.read('ActComView.baseBg')]).toEqual(['礼包 1', '礼包']);
  // The secret has no panel: the gifts stay open and selected.
  await game.tap('ActComView.tabList[1]');
  expect([game.read('FairPanel'), game.get(ActComView).tabList.selectedIndex]).toEqual(['礼包 1', 0]);
  await game.tap('ActComView.tabList[2]');
  expect(game.read('FairPanel')).toBe('庙会 1');
});

test('what has ended does not open', async () => {
  endActivity(game.zone, SECRET);
  await game.settle();
  expect(ViewMgr.open(UIConstEnum.recharge_main, { sysId: TO_COME })).toBe(false);
  await game.settle();
  expect(game.read('FloatTipsView')).toBe('活动已结束');
  // This entry names no system to open with, so it needs one from the caller.
  expect(ViewMgr.open(UIConstEnum.XianShiHuoDong)).toBe(false);
});

test('arrows tell of tabs beyond the ends of the strip', async () => {
  const arrows = () => {
    const { moreLeft, moreRight } = game.get(ActComView);
    return [moreLeft.visible, moreRight.visible];
  };
  await openHall({ sysId: HALL });
  expect(arrows()).toEqual([false, false]);
  await openHall({ sysId: UIConstEnum.recharge_main });
  expect(arrows()).toEqual([false, true]);
  // Scrolling alone has to refresh the arrows; nothing is opened anew here.
  game.get(ActComView).tabList.scroll.toEnd();
  expect(arrows()).toEqual([true, false]);
});
