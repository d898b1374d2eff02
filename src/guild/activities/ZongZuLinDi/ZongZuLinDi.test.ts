/*
 * Plays the territory season through the client's screens against a zone that runs in the same
 * process. Each test starts with a fresh game whose player has joined a guild. From there a test
 * either taps its way through the views or changes the zone directly, with hold, weaken, attack or
 * moveSeasonOn, and then lets the client catch up before it looks. Expectations compare what the
 * Vo keeps, what the screens show and what the zone itself holds.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { weaken } from '@test/harness/weaken';
import { moveSeasonOn } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { CS_30021, CS_30037 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { SC_30200, TaskState } from '@/player/Task/Task.messages';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { attack } from './battles.zone';
import { LingdiType } from './LingdiType';
import { hold, postOf, type Territory, territories } from './territories.zone';
import { SC_21302, SC_21308 } from './ZongZuLinDi.messages';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

const { ZongZuLinDi_Main } = UIConstEnum;
/**
 * How long pass waits after it has moved the clock, in the same unit as LAG.
 */
const BEAT = 3;
const DAILY = 1;
/** The client's clock is so many seconds late. */
const LAG = 2;
/**
 * Long enough a wait for a line that was cut to be up again.
 */
const RECONNECTED = 10;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await joinGuild(game, '梅');
  await game.settle();
});

const season = () => ZongZuLinDiVo.gInst().getZongZuLinDiInfo();
const prizeMail = () =>
  [...EmailCtrl.gInst().emailDic.values()].find(({ title }) => title === '领地赛季奖励');
const city = (index: number) => `ZongZuLinDiMainView.com_city${index}`;

/**
 * Moves the zone's calendar, then waits a little, so that the zone can act on the new time and the
 * client can hear of it.
 */
async function pass(hours: number): Promise<void> {
  game.zone.calendar.time += hours * HOUR;
  await game.wait(BEAT);
}

test('a season from the first attack to the prizes', async () => {
  // The rival has to be in another guild, because he takes the territory from the player later on.
  const rival = game.zone.players.find(
    ({ role }) => role.unionId && role.unionId !== game.player.role.unionId,
  );
  await game.open(ZongZuLinDi_Main);
  const free = territories(game.zone).findIndex(({ kind, holder }) => kind === LingdiType.zhongji && !holder);
  // For this middle territory the city on the map is numbered two below its index in the zone's
  // list.
  await game.tap(city(free - 2));
  const power = game.read('ZongZuLinDiChalView.powerLb');
  await game.tap('ZongZuLinDiChalView.btn_tiaozhan');
  expect(game.read('BuzhenView')).toContain(power);
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  expect(game.read('ZongZuLinDiJieSuanView.txt_zhanlin')).toBe('成功占领中级领地');
  await game.tap('ZongZuLinDiJieSuanView.btn_sure');
  // Territory ids count from 1, so index free has the id free + 1. The attack has used up one of
  // five, which leaves 4.
  expect([season().territoryId, season().challengeNum]).toEqual([free + 1, 4]);
  // One attack is enough for the daily task that asks for a single challenge, so there is
  // something to claim.
  expect(ReddotMgr.getValue(ReddotEnum.zzldmeireTaskLingquRed)).toBe(1);

  // The third tab is that of the tasks, after the reports and the MVP.
  await game.tap('ZongZuLinDiBaseView.baseBg.tabList[2]');
  await game.tap('ZongZuLinDiTaskView.list_meire[0].btn_lingqu');
  expect(game.read('ZongZuLinDiTaskView.list_meire[0]')).toContain('已领取');
  await game.tapBeside();
  await game.tapBeside();

  const garden = territories(game.zone).at(-1) as Territory;
  // Lowered before the hour passes, to see the defence of a territory grow back: from 10 to 70.
  garden.health = 10;
  await pass(1);
  // A middle territory brings its holder 20 points per ten minutes, and an hour has six of these:
  // 120.
  expect([season().coin, season().territoryList.at(-1)?.curHp]).toEqual([6 * 20, 70]);
  hold(rival as Player, territories(game.zone)[free] as Territory);
  await game.settle();
  // The loss reaches the client as an alert: no territory any more, type 1, and the kind of the
  // one that was lost.
  expect([season().territoryId, season().notifyType, season().notifyParams]).toEqual([
    0,
    1,
    LingdiType.zhongji,
  ]);

  // The season ends here. The client must see it closed and the prize mail must have come, while
  // the standings stay readable from the page between two seasons.
  moveSeasonOn(game.zone, ZongZuLinDi_Main);
  await game.settle();
  expect([ZongZuLinDiVo.gInst().saiJiIsOpen(), prizeMail()]).toEqual([false, expect.anything()]);
  await game.open(UIConstEnum.ZongZuLinDi_NotOpen);
  await game.tap('ZongZuLinDiNotOpenView.btn_rank');
  await game.tap('ZongZuLinDiMVPView.btn_rank');
  expect(game.read('ZongZuLinDiMVPView.com_rank')).toContain(game.player.role.unionName);
  expect(postOf(game.player)).toBeUndefined();
});

test('a season that ends closes the map, the next one the page between them, and who held a territory has not lost it', async () => {
  hold(game.player, territories(game.zone)[0] as Territory);
  await game.open(ZongZuLinDi_Main);
  // The clock is set back before the season turns, so that the news of the end arrives while the
  // client still believes the season to be open. Only when its own clock gets there, after LAG,
  // can it close the map.
  ServerTime.gInst().serverTime -= LAG;
  moveSeasonOn(game.zone, ZongZuLinDi_Main);
  await game.wait(LAG);
  // The post is gone with the season, but no alert of a loss may come with it.
  expect([season().territoryId, season().notifyType]).toEqual([0, 0]);
  expect([game.sees('ZongZuLinDiBaseView'), game.read('FloatTipsView')]).toEqual([false, '领地赛季已结束']);
  await game.open(UIConstEnum.ZongZuLinDi_NotOpen);
  // The second move begins the next season, which has to close the page shown between seasons.
  moveSeasonOn(game.zone, ZongZuLinDi_Main);
  await game.settle();
  expect(game.sees('ZongZuLinDiNotOpenView')).toBe(false);
});

test('a guild that is no more leaves its place in the season to those behind it', async () => {
  const founder = TestClient.withRole(game.zone, '兰');
  // Set before the guild is founded in the next line.
  founder.player.role.totalRecharge = 10_000;
  founder.ask(CS_30021, { name: '听雪楼', flag: 12 });
  const [, first, second] = territories(game.zone) as [Territory, Territory, Territory];
  hold(founder.player, first);
  hold(game.player, second);
  await pass(1);
  // Two guilds stand ahead of these, so the founder's is third and the player's fourth. The match
  // also checks the length: there are four guilds in all.
  expect(season().coinList.slice(2)).toMatchObject([{ name: '听雪楼' }, { name: '青云门' }]);
  // With the third guild gone, the player's moves up from 4 to 3, and the mail has to name that
  // place.
  founder.ask(CS_30037, { hid: founder.player.id });
  moveSeasonOn(game.zone, ZongZuLinDi_Main);
  await game.settle();
  expect(prizeMail()?.content).toContain('第3名');
});

test('whoever holds a territory defends it under his own face, and reads of his victory', async () => {
  // Somebody without a guild, weakened below so that the defender is sure to win.
  const attacker = game.zone.players.find(({ role }) => !role.unionId) as Player;
  const [territory] = territories(game.zone) as [Territory];
  hold(game.player, territory);
  weaken(attacker);
  const { battleResultStruct } = attack(attacker, territory);
  // Entry 1 of the battle's result is the defender; it must carry the player's own icon, not that
  // of a guard.
  expect(battleResultStruct?.[1]).toMatchObject({ icon: game.player.role.icon, isWin: 1 });
  await game.open(ZongZuLinDi_Main);
  // The line is cut before the tab asks for the reports. As long as no answer has come, the view
  // must not claim that there are none.
  game.line?.cut();
  await game.tap('ZongZuLinDiBaseView.baseBg.tabList[0]');
  expect(game.read('ZongZuLinDiRecordView')).not.toContain('暂无战报');
  await game.wait(RECONNECTED);
  // The errors that the cut line has caused are expected, so they are dropped here.
  game.errors.splice(0);
  expect([territory.holder, game.read('ZongZuLinDiRecordView.list_record[0].resultLb')]).toEqual([
    game.player,
    '胜',
  ]);
});

test('who is led to the tasks finds them above the map, once', async () => {
  const open = () =>
    ['MainView', 'TaskView', 'RecordView'].map((screen) => game.sees(`ZongZuLinDi${screen}`));
  // The opening names the tasks, so they lie over the map. Once they are closed, a refresh draws
  // the map again and must not bring them back.
  await game.open(ZongZuLinDi_Main, { sysId: UIConstEnum.ZongZuLinDi_Task });
  expect(open()).toEqual([true, true, false]);
  await game.tapBeside();
  ViewMgr.gInst().refresh();
  await game.settle();
  expect(open()).toEqual([true, false, false]);
});

test('at night nobody wins a territory, and nobody loses one', async () => {
  const [own, other] = territories(game.zone) as [Territory, Territory];
  hold(game.player, own);
  // A weak defender would lose to nearly anybody, so a territory that he keeps was not attacked.
  weaken(game.player);
  await pass(13);
  // Puts the player back on his post, whatever the thirteen hours before have brought; the last
  // check is about the ten that follow.
  hold(game.player, own);
  ZongZuLinDiCtrl.gInst().CG21303(other.id);
  await game.settle();
  expect(game.read('FloatTipsView')).toContain('每天10点到22点为占领时间');
  await pass(10);
  expect(own.holder).toBe(game.player);
});

test('the alert of a lost territory leads to the map, though nothing else has been told of the season', async () => {
  // An empty season replaces what the client knew, so the alert below is all that it has been
  // told.
  ZongZuLinDiCtrl.gInst().SC_21302(SC_21302.create());
  await game.open(UIConstEnum.main_city);
  game.player.send(SC_21308, { notifyType: 1, notifyParams: LingdiType.zhongji });
  await game.settle();
  await game.tap('CityMain.zzldbaoBt');
  await game.tap('ViewComAlert.okBt');
  expect(game.sees('ZongZuLinDiMainView')).toBe(true);
});

test('attacks can be bought as long as the player can pay', async () => {
  const buy = async () => {
    await game.tap('ZongZuLinDiMainView.btn_add');
    const question = game.read('ViewComAlert');
    await game.tap('ViewComAlert.okBt');
    await game.settle();
    return [question, season().challengeNum, season().buyNum];
  };
  // Leaves exactly 50 jade, the price of one attack: the first purchase succeeds and the second
  // finds nothing to pay with.
  game.player.charge([[JADE, 0, CommonUtils.getItemCount(JADE) - 50]]);
  await game.open(ZongZuLinDi_Main);
  // One more attack, from 5 to 6, and one purchase fewer, from 5 to 4.
  expect(await buy()).toEqual([expect.stringContaining('是否花费50仙玉购买1次次数'), 6, 4]);
  expect(await buy()).toEqual([expect.anything(), 6, 4]);
  expect(game.read('FloatTipsView')).toContain('仙玉不足');
});

test('the dots of its tasks follow the season, whichever is told first', async () => {
  const isLit = () => ReddotMgr.getValue(ReddotEnum.zzldmeireTaskLingquRed) > 0;
  const now = season();
  // A copy with openTime 0 closes the season for the client alone, while now keeps the real times
  // for later.
  ZongZuLinDiCtrl.gInst().SC_21302({ ...now, openTime: 0 });
  const task = Object.values(Config.zzldrw_217).find(({ dlx }) => dlx === DAILY);
  game.player.send(SC_30200, {
    sysId: ZongZuLinDi_Main,
    taskList: [{ id: task?.id, state: TaskState.Done }],
  });
  await game.settle();
  expect(isLit()).toBe(false);
  // No settling in between: the controller lights the dots while it handles the message.
  ZongZuLinDiCtrl.gInst().SC_21302(now);
  expect(isLit()).toBe(true);
  moveSeasonOn(game.zone, ZongZuLinDi_Main);
  await game.settle();
  expect(isLit()).toBe(false);
});
