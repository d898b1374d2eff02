/*
 * Plays the activity from the player's side against a zone that runs in the test: draws, trial,
 * tasks, pass, gifts, offer and pop-up. Steps are taps in the views or orders to the zone; results
 * are read from the views, the red dots and the controller's state. After an order to the zone or
 * a jump of its calendar the test has to settle or wait, or it would read the state from before.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod, endActivity } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { Requests, SendResult } from '@/core/ctrl/Requests';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { StringUtil } from '@/core/utils/StringUtil';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { CS_707 } from '@/protocol/server.messages';
import { SC_452 } from '@/social/Chat/Chat.messages';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { CHAOS_PETS } from './chaosPets';
import { SC_23558 } from './HunDunAct.messages';
import { HunDunActCtrl } from './HunDunActCtrl';
import { FLAME, POINTS } from './items';
import { HunDunZhiGouView } from './offers/HunDunZhiGouView';
import { HunDunActTips } from './recruit/HunDunActTips';

const { hunduan_act1, hundun_zhaohuan, hundun_trial, hundun_zhanling, hundun_libao } = UIConstEnum;
const { hundun_task, hundun_ZhiGou } = UIConstEnum;

let game: Game;
// A new game for each test, with the activities begun and their messages received, so that
// purchases, claims and calendar jumps do not reach the next test.
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
});

/**
 * Fetched anew at each call, since a test may reload the game in between.
 */
const store = () => HunDunActCtrl.gInst();
/** What it has brought, and the VIP level. */
async function seePurchase(): Promise<void> {
  await game.wait(2);
  await game.closeRewards();
}

const titlesOfMails = () => [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
const isLit = (system: UIConstEnum) => ReddotMgr.getValue(system) > 0;

test('the draws lead to the prize that the player has chosen', async () => {
  game.player.grant([[1, FLAME, 60]]);
  await game.settle();
  expect([isLit(hundun_zhaohuan), isLit(hunduan_act1)]).toEqual([true, true]);
  await game.open(hunduan_act1);
  await game.tap('HunDunActMainView.zmBt');
  await game.tap('HunDunZMView.changeBt');
  await game.tap('HunDunChangeRewardView.list[1]');
  await game.tap('HunDunChangeRewardView.okBt');
  // The second choice in the list is the third pet: the list offers the pets of the present pool,
  // not all of them in order.
  const [, , wolf] = CHAOS_PETS;
  expect(game.read('HunDunZMView.nameLb')).toBe(wolf.name);
  await game.tap('HunDunZMView.btn1');
  await game.tapBeside();
  expect(game.read('HunDunZMView.numLb')).toBe('59');
  // The single draw has used one of the 60 flames. This one makes it 60 again, enough for exactly
  // six draws of ten.
  game.player.grant([[1, FLAME, 1]]);
  // The label counts the draws left until the chosen prize. Five tens take it from 59 to 9, and 51
  // draws are made by then, still without the wolf.
  for (let left = 49; left > 0; left -= 10) {
    await game.tap('HunDunZMView.btn10');
    await game.tapBeside();
    expect(game.read('HunDunZMView.numLb')).toBe(String(left));
  }
  expect(YiShouCtrl.gInst().getYsDataById(wolf.id)).toHaveLength(0);
  await game.tap('HunDunZMView.btn10');
  await game.tapBeside();
  expect(YiShouCtrl.gInst().getYsDataById(wolf.id)).toHaveLength(1);
  // The last ten contain the 60th draw, which brings the wolf and sets the counter back to 60; the
  // 61st leaves 59. The flames are used up, so the red dot is out.
  expect([game.read('HunDunZMView.numLb'), isLit(hundun_zhaohuan)]).toEqual(['59', false]);
  await game.tap('HunDunZMView.rankBt');
  const own = ['indexLb', 'scoreLb'].map((part) => game.read(`HunDunZmRankView.ownItem.${part}`));
  // All 61 draws count for the ranking, not just those since the prize.
  expect(own).toEqual(['3', '61']);
});

test('the trial adds up damage, and somebody else watches a battle of it', async () => {
  // A second player on the same zone, who receives the shared battle and watches it.
  const plum = TestClient.withRole(game.zone, '梅');
  expect(isLit(hundun_trial)).toBe(true);
  await game.open(hundun_trial);
  await game.tap('HunDunSLView.battleBt');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  expect(game.read('HunDunShiLianWinView')).toContain('历史最佳');
  expect(game.read('MainLineChalRewardView.btn_next')).toBe('返回玩法');
  await game.tap('MainLineChalRewardView.btn_next');

  const { totalHurt = 0 } = store().data23556 ?? {};
  // The damage depends on the battle, so the expected milestones are worked out from the table
  // instead of being written down.
  const reached = store()
    .getSlmbCfgData(1)
    .filter(({ shz }) => shz <= totalHurt);
  expect(game.read('HunDunSLView.dmgLb')).toContain(`累计伤害 ${StringUtil.convertNumber(totalHurt)}`);
  expect([reached.length > 0, isLit(hundun_trial)]).toEqual([true, true]);
  // One tap on the first milestone claims every one that is due, which is why the whole list is
  // expected below.
  await game.tap('HunDunSLView.list[0].grid');
  await game.tapBeside();
  expect(store().data23556?.rewardList).toEqual(reached.map(({ ID }) => ID));
  expect(isLit(hundun_trial)).toBe(false);

  await game.tap('HunDunSLView.noteBt');
  expect(game.read('HunDunTrialRecordView.list[0]')).toContain('最高 今日');
  await game.tap('HunDunTrialRecordView.list[0].shareBtn');
  await game.tap('HunDunTrialRecordView.list[0].tabList[2]');
  // Sharing with the clan is turned down, as the player is in none. The share menu has to be
  // opened again for the second try.
  expect(game.read('FloatTipsView')).toBe('未加入宗族');
  await game.tap('HunDunTrialRecordView.list[0].shareBtn');
  await game.tap('HunDunTrialRecordView.list[0].tabList[1]');
  expect(game.read('FloatTipsView')).toContain('分享成功');
  // The chat message carries the id of the record as text. The other player asks for the battle
  // with it and must get the very same battleUid.
  const { gid, content } = plum.latest(SC_452) ?? {};
  plum.ask(CS_707, { sysid: hundun_trial, recordUid: Number(content) });
  expect([gid, plum.latest(SC_690)?.battleUid]).toEqual([4010, Number(content)]);
});

/**
 * Fights without going through the trial's view: the request is sent directly, the battle skipped,
 * and the result window left, so that it does not cover what is tapped next.
 */
async function fight(): Promise<void> {
  store().CS_23511();
  await game.settle();
  await game.skipBattle();
  await game.tap('MainLineChalRewardView.btn_next');
}

test('milestones that were reached and not claimed come by mail when the trial ends', async () => {
  await fight();
  // Nothing was claimed after the fight, so ending the trial leaves rewards to be mailed.
  endActivity(game.zone, hundun_trial);
  await game.settle();
  expect(titlesOfMails()).toContain('混沌试炼');
});

test('a battle that could not be sent is not said to be shared', async () => {
  await game.open(hundun_trial);
  await fight();
  await game.tap('HunDunSLView.noteBt');
  await game.tap('HunDunTrialRecordView.list[0].shareBtn');
  // The channel is replaced only now, because opening the trial, fighting and reading the records
  // still need the zone. From here on each request counts as dropped.
  Requests.gInst().channel = { send: () => SendResult.Dropped };
  await game.tap('HunDunTrialRecordView.list[0].tabList[1]');
  expect(game.sees('FloatTipsView')).toBe(false);
});

test('tasks fill the pass, and in its last hours its points are for sale', async () => {
  report(game.player, TaskKind.Hatch, 30);
  await game.settle();
  expect([isLit(hundun_task), isLit(hundun_zhanling)]).toEqual([true, false]);
  await game.open(hundun_task);
  await game.tap('HunDunTaskView.tab1');
  expect(game.read('HunDunTaskView.list[0].txt_desc')).toBe('累计孵化异兽(30/30)');
  await game.tap('HunDunTaskView.list[0].btn_lingqu');
  await game.tapBeside();
  // Claiming the task moves the light on: its 300 points make steps of the pass due.
  expect([CommonUtils.getItemCount(POINTS), isLit(hundun_zhanling)]).toEqual([300, true]);

  await game.open(hundun_zhanling);
  expect(game.sees('HunYuanZlView.jfBt')).toBe(false);
  await game.tap('HunYuanZlView.drawBtn');
  await game.tapBeside();
  // 300 points reach two steps, and one tap claims the free reward of both.
  expect([store().data23552?.token?.freeList, isLit(hundun_zhanling)]).toEqual([[1001, 1002], false]);
  await game.tap('HunYuanZlView.buyBtn');
  await seePurchase();
  // The purchase lights the pass again, since the two steps already reached now owe their paid
  // rewards as well.
  expect([game.sees('HunYuanZlView.buyBtn'), isLit(hundun_zhanling)]).toEqual([false, true]);
  await game.tap('HunYuanZlView.list[0].list[0]');
  await game.tapBeside();
  // Tapping a paid reward claims that step alone; 1002 stays due.
  expect(store().data23552?.token?.buyList).toEqual([1001]);

  // Leads into the last hours of the pass, where the button for points appears that was hidden
  // above.
  game.zone.calendar.time += 6 * DAY;
  await game.wait(3);
  await game.open(hundun_zhanling);
  await game.tap('HunYuanZlView.jfBt');
  await game.tap('ShopBuyDlg.numComp.btnMax');
  await game.tap('ShopBuyDlg.ok_btn');
  await game.tapBeside();
  // The 300 points from the task and 15 packs of 100, the most that the dialog allows.
  expect(CommonUtils.getItemCount(POINTS)).toBe(1800);
});

test('tasks count from the first morning of their period on', async () => {
  report(game.player, TaskKind.Hatch, 30);
  game.zone.calendar.time += DAY;
  await game.wait(3);
  // Reported before the new period begins but on the same day. The 2 therefore count and the 30 of
  // the day before do not, which gives 2/30.
  report(game.player, TaskKind.Hatch, 2);
  beginNextPeriod(game.zone, hundun_task);
  await game.wait(3);
  await game.open(hundun_task);
  await game.tap('HunDunTaskView.tab1');
  expect(game.read('HunDunTaskView.list[1].txt_desc')).toBe('累计孵化异兽(2/30)');
});

test('gifts are free, or cost jade or money, and end up sold out', async () => {
  await game.open(hundun_libao);
  expect(isLit(hundun_libao)).toBe(true);
  await game.tap('HunYuanLiBaoView.list[0].freeBtn');
  await game.tapBeside();
  expect(isLit(hundun_libao)).toBe(false);
  await game.tap('HunYuanLiBaoView.list[0].costBtn');
  await game.tapBeside();
  expect(game.read('HunYuanLiBaoView.list[0].nameLb')).toBe('灵焰匣(每日限购1/3)');
  await game.tap('HunYuanLiBaoView.list[1].payBtn');
  await seePurchase();
  expect(CommonUtils.getItemCount(FLAME)).toBe(13);
  // Sold-out gifts move to the end: the free one, first at the start, is found in row 4 after
  // scrolling.
  await game.scroll('HunYuanLiBaoView.list', 1000);
  expect(game.read('HunYuanLiBaoView.list[4]')).toContain('每日灵焰(每日限购1/1)');
});

test('the steps of the offer open one after another, and who pays twice gets both', async () => {
  const [first, second] = store().getZhiGouArrInfo(1);
  // Rewards are triples with the item second and the amount third. A step without flames counts as
  // 0.
  const flames = (step = first) => step?.reward.find(([, item]) => item === FLAME)?.[2] ?? 0;
  await game.open(hundun_ZhiGou);
  expect(game.read('HunDunZhiGouView.btn_jiesuo')).toContain('30元');
  await game.tap('HunDunZhiGouView.rightBt');
  expect(game.read('HunDunZhiGouView')).toContain('购买上一档后解锁');
  // Paid twice on the zone before the client has seen the first purchase, which the view itself
  // would not offer.
  buy(game.player, first?.cz ?? 0);
  buy(game.player, first?.cz ?? 0);
  await seePurchase();
  expect(CommonUtils.getItemCount(FLAME)).toBe(2 * flames());
  await game.tap('HunDunZhiGouView.btn_jiesuo');
  await seePurchase();
  // The step paid twice brings its flames twice but is listed once, and it unlocks the second.
  expect(store().hundunzhigouInfo?.buyList).toEqual([first?.ID, second?.ID]);
});

test('the offer sells the steps of the period that its state names, before their pet', async () => {
  await game.open(hundun_ZhiGou);
  // The zone still runs the first period; the message alone tells the client of period 2, so
  // prices and picture must follow the state received.
  game.player.send(SC_23558, { qs: 2 });
  await game.settle();
  // Catches the order, so that the price can be checked without a purchase taking place.
  const order = vi.spyOn(RoleCtrl.gInst(), 'CS_135').mockReturnValue();
  await game.tap('HunDunZhiGouView.btn_jiesuo');
  expect(order).toHaveBeenCalledWith(store().getZhiGouArrInfo(2)[0]?.cz);
  expect(game.get(HunDunZhiGouView).nameImg.url).toContain(`${rowIn(Config.hdzhzs_258, 2).lh}`);
});

test('the pet is praised once a day, unless the player has had enough of it', async () => {
  // Reloads and enters again, as the pop-up appears on entering the game.
  const isPraised = async () => {
    await game.reload();
    await game.enter();
    return game.sees('HunDunActTips');
  };
  game.player.setLevel(30);
  expect(await isPraised()).toBe(true);
  await game.tap('HunDunActTips.checkBox');
  // After the lost connection the pop-up must still be there with its tick, and not be opened
  // afresh.
  game.line?.cut();
  await game.wait(12);
  expect(game.get(HunDunActTips).checkBox.selected).toBe(true);
  expect(await isPraised()).toBe(false);
  // The tick holds for the day: the next morning the pop-up comes by itself, without a new login.
  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect(game.sees('HunDunActTips')).toBe(true);
  await game.tap('HunDunActTips.goBt');
  expect([game.sees('HunDunActTips'), game.sees('HunDunZMView')]).toEqual([false, true]);
});

test('a battle that lasts into the morning ends before the pet is praised', async () => {
  game.player.setLevel(30);
  await game.closeRewards();
  await game.open(hundun_trial);
  await game.tap('HunDunSLView.battleBt');
  await game.tap('BuzhenView.btn_challenge');
  // The day changes in the middle of the battle. The pop-up must wait, even behind the result
  // window, until the player leaves it.
  game.zone.calendar.time += DAY;
  await game.skipBattle();
  expect(game.sees('HunDunActTips')).toBe(false);
  await game.tap('MainLineChalRewardView.btn_next');
  expect(game.sees('HunDunActTips')).toBe(true);
});

test('the next period is about another pet, and begins at nothing', async () => {
  game.player.grant([
    [POINTS, 0, 200],
    [1, FLAME, 1],
  ]);
  await game.open(hundun_zhaohuan);
  await game.tap('HunDunZMView.btn1');
  await game.tapBeside();
  // The members have periods of their own, so each is moved on separately.
  for (const part of [hundun_zhaohuan, hundun_trial, hundun_zhanling]) beginNextPeriod(game.zone, part);
  await game.wait(2);
  // One draw had brought the counter to 59; the new period starts at 60 again, and the 200 points
  // are gone.
  expect(store().data23550).toMatchObject({ qs: 2, next: 60 });
  expect(game.read('HunDunZMView.nameLb')).toBe(rowIn(Config.yishou_209, CHAOS_PETS[1].id).name);
  expect(CommonUtils.getItemCount(POINTS)).toBe(0);
  endActivity(game.zone, hundun_trial);
  await game.settle();
  expect(titlesOfMails()).toContain('混沌战令');
});

test('the choice of a prize follows the next period, and what was picked before is gone', async () => {
  await game.open(hundun_zhaohuan);
  await game.tap('HunDunZMView.changeBt');
  // Picked but not confirmed. The new period must drop this pick, or the button below would send a
  // pet of the old one.
  await game.tap('HunDunChangeRewardView.list[1]');
  beginNextPeriod(game.zone, hundun_zhaohuan);
  await game.wait(2);
  const [, pet] = CHAOS_PETS;
  expect(game.read('HunDunChangeRewardView.nameLb')).toBe(rowIn(Config.yishou_209, pet.id).name);
  // Read before the tap, so the comparison shows that confirming keeps the choice that the new
  // period came with.
  const { selectId } = store().data23550 ?? {};
  await game.tap('HunDunChangeRewardView.okBt');
  expect(store().data23550).toMatchObject({ qs: 2, selectId });
});

test('the hub stays as long as one of its members runs', async () => {
  endActivity(game.zone, hundun_zhaohuan);
  await game.settle();
  await game.open(hunduan_act1);
  // The button of the ended recruiting is gone, while that of the tasks, which still run, remains.
  expect([game.sees('HunDunActMainView.zmBt'), game.sees('HunDunActMainView.rwBt')]).toEqual([false, true]);
});
