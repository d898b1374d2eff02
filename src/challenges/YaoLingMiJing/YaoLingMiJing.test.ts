/*
 * Plays the demon spirit realms from the player's side: each test taps through the real views
 * against a running zone and then compares what the screen reads with what the client's Vo holds.
 * The game is started anew and led to the same point of the main line before each test, so stamina
 * and levels begin fresh. Some tests call the controller's SC_ methods directly, which changes
 * what the client believes and leaves the zone's own counters alone.
 */
import { cityIcon } from '@test/harness/cityIcon';
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { ComOrderData } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { formatWeekDesc } from './ComYaoLingMiJingItem1';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

const { yaoLingMiJing_Main, yaoLingMiJing_Task, yaoLingMiJing_ZhanLing } = UIConstEnum;
const VIEW = 'YaoLingMiJingMainView';
/**
 * Long enough after the calendar jump for the new day to reach the open view.
 */
const SECONDS = 3;
/** Until what was refused can be asked again. */
const REFUSED_SECONDS = 5;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 2010);
  await game.settle();
});

const realms = () => YaoLingMiJingVo.gInst();
const dot = (key: ReddotEnum) => ReddotMgr.getValue(key);

async function enter(): Promise<void> {
  await game.open(UIConstEnum.main_city);
  await game.tap(cityIcon(yaoLingMiJing_Main));
}

/** Those whom the realm admits. */
async function seatTeam(): Promise<void> {
  // The team is only saved here, not sent to fight. Without this step the formation of the main
  // line would stand in the realm, and the zone turns that one away.
  await enter();
  await game.tap(`${VIEW}.btn_tiaozhan`);
  await game.tap('BuzhenView.btn_chalupall');
  await game.tap('BuzhenView.btn_chalsave');
}

test('a spirit is beaten, the next one from the result, and then swept', async () => {
  await enter();
  expect([game.read(`${VIEW}.com_guai0`), game.sees(`${VIEW}.btn_saodang`)]).toEqual(['灯芯儿 1级', false]);
  // Read rather than written out, so that the later checks count from whatever the day began with.
  const stamina = realms().getPower();
  expect(game.read(`${VIEW}.cost_tiaozhan`)).toBe(`${stamina}/1`);
  await game.tap(`${VIEW}.btn_tiaozhan`);
  await game.tap('BuzhenView.btn_challenge');
  // The zone looks at the team before it takes stamina, so a refusal costs nothing.
  expect([game.read('FloatTipsView'), realms().getPower()]).toEqual([
    '上阵异兽不符合秘境要求，请重新布阵',
    stamina,
  ]);
  await game.wait(REFUSED_SECONDS);
  await seatTeam();
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  expect(game.read('YaoLingMiJingJieSuanView')).toContain(`剩余挑战次数：${stamina - 1}`);
  await game.tap('YaoLingMiJingJieSuanView.btn_next');
  await game.skipBattle();
  await game.tap('YaoLingMiJingJieSuanView.btn_sure');
  await game.wait(1);
  // Two wins lift the spirit from level 1 to 3, and each took one stamina.
  expect([realms().getGuaiLv(1, 101), realms().getPower()]).toEqual([3, stamina - 2]);
  expect(dot(ReddotEnum.yaoLingMiJing_saodang_Red)).toBe(1);

  await enter();
  await game.tap(`${VIEW}.com_guai0`);
  await game.tap(`${VIEW}.btn_saodang`);
  expect(game.sees('ViewReward')).toBe(true);
  await game.tapBeside();
  // A sweep costs one stamina like a fight, but the level stays at 3.
  expect([realms().getGuaiLv(1, 101), realms().getPower()]).toEqual([3, stamina - 3]);
});

test('whoever comes back from the formation finds the spirit that he has chosen', async () => {
  await enter();
  await game.tap(`${VIEW}.com_guai2`);
  const chosen = game.read(`${VIEW}.txt_yaolingName`);
  await game.tap(`${VIEW}.btn_tiaozhan`);
  // Leaving without a fight changes no level, so the choice made in the main view still holds.
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  expect([chosen, game.read(`${VIEW}.txt_yaolingName`)]).toEqual(['呜呜壶', '呜呜壶']);
});

test('without stamina a challenge offers some for jade, as long as there is any', async () => {
  await enter();
  // Only the client is told that stamina is out. The zone still has ten for sale, which is why
  // buying one brings back 9.
  YaoLingMiJingCtrl.gInst().SC_24202({ power: 0, remainBuyTimes: 10 });
  await game.tap(`${VIEW}.btn_tiaozhan`);
  expect(game.read('ShopBuyDlg')).toContain('可消耗50仙玉购买1体力,最多可购买10次');
  await game.tap('ShopBuyDlg.ok_btn');
  expect(realms().getRemainBuyTimes()).toBe(9);
  YaoLingMiJingCtrl.gInst().SC_24202({ power: 0, remainBuyTimes: 0 });
  await game.tap(`${VIEW}.btn_tiaozhan`);
  expect(game.read('FloatTipsView')).toBe('没有体力');
});

test('each day leads to a realm that is open; a closed one says when', async () => {
  await enter();
  // The realm shown so far is closed on the next day, so the view has to move on to an open one by
  // itself, without a tip.
  game.zone.calendar.time += DAY;
  await game.wait(SECONDS);
  expect([game.read(`${VIEW}.com_guai0`), game.sees('FloatTipsView')]).toEqual(['水滴童子 1级', false]);
  expect(game.read(`${VIEW}.list_table[0]`)).toContain('周1,4,7开启');
  await game.tap(`${VIEW}.list_table[0]`);
  expect([game.read('FloatTipsView'), game.read(`${VIEW}.com_guai0`)]).toEqual([
    '当前未开启',
    '水滴童子 1级',
  ]);
});

test.each([
  [[], '未设置开启时间'],
  [[6], '周6开启'],
  [[1, 3, 5], '周1,3,5开启'],
])('the days %o read %s', (days, text) => {
  expect(formatWeekDesc(days)).toBe(text);
});

test('a pass that the page doesn’t know yet still shows its steps', async () => {
  // Pass 99 has no art, which gives one logged error. Taking it out of the list with splice both
  // checks it and clears it.
  YaoLingMiJingCtrl.gInst().SC_24208({ cardToken: ComOrderData.create({ qs: 99 }) });
  await game.open(yaoLingMiJing_ZhanLing);
  expect(game.sees('YaoLingMiJingZhanLingView.comp.itemList[0]')).toBe(true);
  expect(game.errors.splice(0)).toEqual([expect.stringContaining('jinhua99zl')]);
});

test('four spirits of a level earn a box, once, and the stamina that it took moves the pass on', async () => {
  const box = 'YaoLingMiJingRewardView.list_target[0]';
  await seatTeam();
  await game.open(yaoLingMiJing_Task, 1);
  expect([game.read(box), game.sees(`${box}.btn_lingqu`)]).toEqual([
    expect.stringContaining('成功挑战4个2级妖灵(0/4)'),
    false,
  ]);
  // The fights are asked for directly, without the formation screen, and use the team saved above.
  // Four wins bring the four spirits to level 2, which the first box asks for.
  for (const spirit of rowIn(Config.ylmjlx_271, 1).dyyl) {
    YaoLingMiJingCtrl.gInst().CS_24203(spirit);
    await game.skipBattle();
    await game.tap('YaoLingMiJingJieSuanView.btn_sure');
  }
  await game.open(yaoLingMiJing_Task, 1);
  await game.tap(`${box}.btn_lingqu`);
  while (game.sees('ViewReward')) await game.tapBeside();
  // Claimed boxes sort to the end, so the first row is now the box for level 4.
  expect([game.read(box), realms().getGiftListByType(1)]).toEqual([
    expect.stringContaining('成功挑战4个4级妖灵(0/4)'),
    [101],
  ]);

  // Four fights have spent four stamina, one short of the first step at 5. The sweep is the fifth,
  // and it is allowed because spirit 101 is past level 1.
  expect(dot(ReddotEnum.yaoLingMiJing_mjzl_Red)).toBe(0);
  YaoLingMiJingCtrl.gInst().CS_24211(101);
  await game.settle();
  while (game.sees('ViewReward')) await game.tapBeside();
  expect(dot(ReddotEnum.yaoLingMiJing_mjzl_Red)).toBe(1);
  await game.open(yaoLingMiJing_ZhanLing);
  await game.tap('YaoLingMiJingZhanLingView.comp.itemList[0].grid');
  expect([realms().getCardToken().freeFloor, dot(ReddotEnum.yaoLingMiJing_mjzl_Red)]).toEqual([5, 0]);
});
