/*
 * Plays the draw events from the player's side: screens are tapped and read, while the zone's
 * calendar, payments and task reports are moved directly to bring about a new day, a purchase or
 * the end of an event. Each test gets a game of its own in the shared variable, and the helpers
 * work on that one. For the event of the first days unlock comes before draw, and draw leaves the
 * reveal each time, so that a fifth result ends at the choice of a place. Where the screens matter
 * less, the rounds are driven through the controllers.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, endActivity } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test, vi } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DAY, HOUR } from '@/core/time/duration';
import { Random } from '@/layer/Random';
import { UIRoot } from '@/layer/stage/UIRoot';
import { openEntry } from '@/mainline/City/openEntry';
import { kindCalled } from '@/pets/YiShou/kinds';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ViewReward } from '@/ui/widgets/rewards/ViewReward';
import { SC_10222 } from './FiveQianChou.messages';
import { FiveQianChouVo } from './FiveQianChouVo';
import { PHRASE } from './phrase';
import { TianMingQianChouCtrl } from './TianMingQianChouCtrl';
import { TianMingQianChouTaskView } from './TianMingQianChouTaskView';
import { TianMingQianChouVo } from './TianMingQianChouVo';

const { FiveQianChou, TianMingQianChou, FuYunQianChou } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
});

/**
 * Asked for on each call, because a result list held from before a message or a new day could be
 * out of date.
 */
const today = () => FiveQianChouVo.gInst();
const results = () => today().getCurBaoCunCardList();

/**
 * Has to come before the first draw: until the phrase is accepted, the same button only answers
 * 口令不正确. It leaves the main screen open, which draw relies on.
 */
async function unlock(): Promise<void> {
  openEntry(FiveQianChou);
  await game.settle();
  await game.type('FiveQianChouMainView.txt_input', PHRASE);
  await game.tap('FiveQianChouMainView.btn_zhaohuan');
}

/** All cards at once, and then away. */
async function leaveReveal(): Promise<void> {
  await game.tap('FuHuaCardView.BlackBg');
  await game.tap('FuHuaCardView.BlackBg');
}

/**
 * The screen is a parameter because both announced events use another one. The reveal is left
 * after each draw, so that the button can be tapped again.
 */
async function draw(screen = 'FiveQianChouMainView', times = 1): Promise<void> {
  for (let time = 0; time < times; time++) {
    await game.tap(`${screen}.btn_zhaohuan`);
    await leaveReveal();
  }
}

test('the phrase brings a thousand draws, of which four are kept and one is claimed', async () => {
  openEntry(FiveQianChou);
  await game.settle();
  expect(game.read('FiveQianChouMainView.btn_zhaohuan')).toBe('领1000抽');
  await game.tap('FiveQianChouMainView.btn_zhaohuan');
  expect(game.read('FloatTipsView')).toBe('口令不正确');
  await unlock();
  expect(game.read('FiveQianChouMainView.countRow')).toBe('剩余抽卡次数 1000');

  await draw('FiveQianChouMainView', 4);
  // The fourth result found three places taken and got the last one, so isFiveCount is still
  // false. The fifth finds all four taken and has to wait.
  expect([results().length, today().isFiveCount()]).toEqual([4, false]);
  expect(ReddotMgr.getValue(FiveQianChou)).toBe(1);
  await draw();
  expect([results().length, game.sees('FiveQianChouTiHuanView')]).toEqual([4, true]);

  // What waits for a place comes before the next draw.
  const latest = today().getFiveQianChou();
  await game.tapBeside();
  await game.tap('FiveQianChouMainView.btn_zhaohuan');
  // 1000 less the five draws made: the tap above cost nothing and only brought the choice back,
  // which the next step needs.
  expect(today().getCount()).toBe(995);
  await game.tap('FiveQianChouTiHuanView.list_card[2].btn_lingqu');
  // Not every choice leads to a question, so it is answered only if it shows.
  if (game.sees('ViewComAlert')) await game.tap('ViewComAlert.okBt');
  expect([results()[2]?.gid, game.sees('FiveQianChouTiHuanView')]).toEqual([latest, false]);

  const owned = YiShouCtrl.gInst().yiShouData.size;
  // Cards on the main screen count from 1, the list above from 0: both mean the third place, which
  // now holds the latest result.
  await game.tap('FiveQianChouMainView.com_card.com_card3.btn_lingqu');
  await game.tap('FiveQianChouTipsView.btn_sure');
  // Each kind once, with its number.
  expect(game.get(ViewReward).list.numItems).toBe(new Set(latest).size);
  // A result is ten pets, repeated kinds included. If one kind came twice, the reward list would
  // have nine entries, but yiShouData would still grow by ten.
  expect(YiShouCtrl.gInst().yiShouData.size).toBe(owned + 10);
  await game.tapBeside();
  expect(game.read('FiveQianChouMainView.com_card')).toContain('已领取');
  await game.tap('FiveQianChouMainView.btn_zhaohuan');
  expect(game.read('FloatTipsView')).toContain('今日已领取抽卡结果');
});

test('results of the best core pets are not lost without asking', async () => {
  await unlock();
  await draw('FiveQianChouMainView', 4);
  // Ten of the best can't be left to chance, so the result is sent by hand. With four places taken
  // it has to wait for a choice, just as a fifth draw would.
  const best = Array.from({ length: 10 }, () => kindCalled('baize'));
  game.player.send(SC_10222, { lotteryNum: 900, gid: best });
  await game.settle();
  await leaveReveal();
  await game.tap('FiveQianChouTiHuanView.btn_jixuChouka');
  expect(game.read('ViewComAlert.contentLb')).toBe('当前为S+核心异兽，确定不保留抽卡结果？');
  await game.tap('ViewComAlert.cancelBt');
  // Cancelling keeps the waiting result, so the same button can ask a second time. Only the
  // confirmed tap draws again and puts another result in its place.
  expect(today().getTiHuanList()).toEqual(best);
  await game.tap('FiveQianChouTiHuanView.btn_jixuChouka');
  await game.tap('ViewComAlert.okBt');
  expect(today().getTiHuanList()).not.toEqual(best);
});

test('while a draw is on its way, no result is replaced by one that nobody has seen', async () => {
  await unlock();
  // None of the best pets, before whose loss the game asks.
  Random.gInst().seed(1);
  await draw('FiveQianChouMainView', 5);
  // Holds back the answer to the next draw, so that the tap after it falls between request and
  // result. That tap must neither reopen the choice with the old result nor change the four
  // places.
  game.delayAnswers(1000);
  await game.tap('FiveQianChouTiHuanView.btn_jixuChouka');
  await game.tap('FiveQianChouMainView.btn_zhaohuan');
  expect([game.sees('FiveQianChouTiHuanView'), results().length]).toEqual([false, 4]);
  await game.wait(1);
  await leaveReveal();
  expect(game.sees('FiveQianChouTiHuanView')).toBe(true);
});

test('the next day brings tasks, and what was not claimed on the first one still waits', async () => {
  await unlock();
  await draw();
  game.zone.calendar.time += DAY;
  await game.reload();
  await game.enter();
  openEntry(FiveQianChou);
  await game.settle();
  // The day starts with 700 draws and empty places; the 999 left from the day before are not
  // added.
  expect([results().length, today().getCount()]).toEqual([0, 700]);

  report(game.player, TaskKind.Battle, 5);
  await game.settle();
  await game.tap('FiveQianChouMainView.btn_tiaozhanmubiao');
  expect(game.read('FiveQianChouTaskView.list_task[0]')).toBe('挑战主线5次 抽卡次数+100 5/5 领取');
  await game.tap('FiveQianChouTaskView.list_task[0].btn_lingqu');
  // Once claimed, the task moves from the top of the list to the third row. Its 100 draws make 800
  // of the 700.
  expect(game.read('FiveQianChouTaskView.list_task[2]')).toBe('挑战主线5次 抽卡次数+100 5/5 已领取');
  await game.tapBeside();
  expect(game.read('FiveQianChouMainView.countRow')).toBe('剩余抽卡次数 800');

  await game.tap('FiveQianChouMainView.btn_lsxz');
  expect(game.read('FiveQianChouLishiView.list_lishixuanze[0]')).toContain('首日千抽选择');
  await game.tap('FiveQianChouLishiView.list_lishixuanze[0].list_card[0].btn_lingqu');
  await game.tap('FiveQianChouTipsView.btn_sure');
  // The first card in the list is place 1, since rewardIndex counts from 1 and keeps 0 for a
  // result not yet claimed.
  expect([game.sees('ViewReward'), today().getLishiList()[0]?.rewardIndex]).toEqual([true, 1]);
});

test('the icon lasts as long as the event', async () => {
  expect(CustomActCtrl.gInst().hasIcon(FiveQianChou)).toBe(true);
  game.zone.calendar.openDays = 8;
  await game.reload();
  await game.enter();
  expect(CustomActCtrl.gInst().hasIcon(FiveQianChou)).toBe(false);
});

test('who has claimed in an announced event waits for the next round', async () => {
  const vo = TianMingQianChouVo.gInst();
  openEntry(TianMingQianChou);
  await game.settle();
  await draw('TianMingQianChouMainView');
  // The hour begins with the round's first draw, so a second later the countdown stands at 59
  // minutes.
  await game.wait(1);
  expect(game.read('TianMingQianChouMainView.unlimitedRow')).toMatch(/^不限次数抽卡 59分/);
  await game.tap('TianMingQianChouMainView.com_card.com_card1.btn_lingqu');
  await game.tap('TianMingQianChouTipsView.btn_sure');
  await game.tapBeside();
  expect(game.read('TianMingQianChouMainView.txt_chongzhiTime')).toMatch(/^重置倒计时：59分/);
  game.zone.calendar.time += HOUR;
  await game.wait(30);
  expect([game.sees('TianMingQianChouMainView'), vo.getCurDayIslingqu(TianMingQianChou)]).toEqual([
    false,
    false,
  ]);
  // A day has one free further round. With the result claimed and the hour over, the zone begins
  // it and free goes from 1 to 0, so none is left.
  expect(vo.chongzhiNum(TianMingQianChou)).toBe(0);

  // The other event has the same screen.
  openEntry(FuYunQianChou);
  await game.settle();
  expect(game.read('TianMingQianChouMainView.countRow')).toBe('剩余抽卡次数 100');
  await game.tap('TianMingQianChouMainView.btn_chongzhi');
  await game.tap('TianMingQianChouBuyTipsView.btn_chongzhi');
  await game.wait(10);
  await game.tapBeside();
  // The free round and the bought one: 1 + 1, as the round in play is not a paid one.
  expect(vo.chongzhiNum(FuYunQianChou)).toBe(2);
  CustomActCtrl.gInst().deleteCityIcon(FuYunQianChou);
  await game.settle();
  expect(game.sees('TianMingQianChouMainView')).toBe(false);
});

test('more tasks than the screen can show are scrolled to', async () => {
  const tasks = TianMingQianChouVo.gInst().getTianMingchouTaskArr(FuYunQianChou);
  // Three times the real tasks, so that the list is too long whatever the table holds.
  const many = [tasks, tasks, tasks].flat();
  vi.spyOn(TianMingQianChouVo.gInst(), 'getTianMingchouTaskArr').mockReturnValue(many);
  await game.open(UIConstEnum.FuYunQianChou_Task, FuYunQianChou);
  const { list_task, height } = game.get(TianMingQianChouTaskView);
  expect([list_task.numItems, height < UIRoot.gInst().view.height]).toEqual([many.length, true]);
});

test.each([
  { popUp: UIConstEnum.TianMingQianChou_BuyTips, event: TianMingQianChou },
  { popUp: UIConstEnum.FuYunQianChou_Task, event: FuYunQianChou },
])('further draws come only as long as the event runs', async ({ popUp, event }) => {
  await game.open(popUp, event);
  endActivity(game.zone, event);
  await game.wait(1);
  expect(ViewMgr.gInst().isShowById(popUp)).toBe(false);
});

test('whoever is about to choose in the morning isn’t left with results that are gone', async () => {
  await unlock();
  await draw('FiveQianChouMainView', 5);
  // The choice of a place and the confirmation of a claim, in this order; both show results that
  // end with the day.
  const seen = () => [game.sees('FiveQianChouTiHuanView'), game.sees('FiveQianChouTipsView')];
  const morning = async () => {
    game.zone.calendar.time += DAY;
    await game.wait(5);
  };
  expect(seen()).toEqual([true, false]);
  await morning();
  expect(seen()).toEqual([false, false]);
  // One result in a new day finds a free place, so this time the confirmation is open when morning
  // comes. The phrase isn't asked for again.
  await draw();
  await game.tap('FiveQianChouMainView.com_card.com_card1.btn_lingqu');
  expect(seen()).toEqual([false, true]);
  await morning();
  expect(seen()).toEqual([false, false]);
});

test('a round that was paid for outlasts the night, until its result is claimed', async () => {
  const rounds = () => TianMingQianChouVo.gInst().chongzhiNum(TianMingQianChou);
  // Plays one round to its end. The draw comes first, since it fills place 1 and starts the hour;
  // the state is asked for last, because the zone begins the next round only when it tells the
  // state after that hour.
  const claim = async () => {
    TianMingQianChouCtrl.gInst().CG22801(TianMingQianChou);
    await game.settle();
    TianMingQianChouCtrl.gInst().CG22805(TianMingQianChou, 1);
    await game.settle();
    game.zone.calendar.time += HOUR;
    CustomActCtrl.gInst().CS_6603(TianMingQianChou);
    await game.settle();
  };
  buy(game.player, rowIn(Config.tmqc_252, TianMingQianChou).czid);
  await claim();
  await claim();
  // The third round is the one that was paid for.
  const left = [rounds()];
  for (const _ of ['a morning', 'another']) {
    game.zone.calendar.time += DAY;
    await game.wait(3);
    left.push(rounds());
  }
  for (const _ of ['the free one', 'the one by the reset', 'the paid one']) await claim();
  // The paid round is in play at first, so 0 further ones are left. Each morning gives a new day
  // with its free round, and the unclaimed paid one counts again: 1 + 1 = 2. Three claims use up
  // everything.
  expect([...left, rounds()]).toEqual([0, 2, 2, 0]);
});

test('a paid round that nobody has drawn in comes back as eggs when the event is over', async () => {
  buy(game.player, rowIn(Config.tmqc_252, TianMingQianChou).czid);
  endActivity(game.zone, TianMingQianChou);
  // Gives the zone's beat time to find the event over and turn the round into eggs: one round of
  // ten pets makes ten.
  await game.wait(3);
  const [letter] = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === '千抽');
  expect(letter?.data.attack.map(({ num }) => num)).toEqual([10]);
});

test('a broken line takes nobody out of the event', async () => {
  await game.tap('MainBottomSkin.townBt');
  await unlock();
  game.line?.cut();
  await game.wait(10);
  await draw();
  // The draw after the cut was answered, on the same screen and without entering the phrase again.
  expect(results()).toHaveLength(1);
});
