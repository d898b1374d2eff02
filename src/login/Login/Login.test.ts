/*
 * Plays the login from the first screen into the game against a local zone. `openLogin` stops at
 * the login screen, `startGame` goes on into the game. Most tests then take something away, such
 * as the server list, the line or the zone's memory, and check both what the player is told and
 * that he gets back in. `role()` is the usual sign that he has entered.
 */
import { type Game, openLogin, startGame } from '@test/harness/Game';
import { zoneRecord } from '@test/zoneRecord';
import { beginMaintenance, lobby } from '@zone/lobby/lobby';
import { expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { host } from '@/layer/host/currentHost';
import type { Host } from '@/layer/host/Host';
import { MemorySocket } from '@/layer/host/MemorySocket';
import { Clock } from '@/layer/time/Clock';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { LoginCtrl } from './LoginCtrl';
import { insist } from './notices/askToRetry';
import { LoginView } from './screen/LoginView';

/** As on every platform but the one for developers. */
const PUBLIC = { isDebugModel: false };
/** Somebody's name in every local zone. */
const TAKEN = '玄霄';

/**
 * Undefined after a reload until the zone has sent the role again.
 */
const role = () => RoleCtrl.gInst().getRoleInfo();

test('one tap brings a newcomer into the game, where the role waits for him the next time', async () => {
  // A blank, `&`, `=` and `+` have a meaning in a query, so this account name only arrives whole
  // if it is encoded.
  const game = await openLogin('仙人 &=+1');
  expect(game.read('LoginView')).toMatch(/归墟.*进入游戏/);
  await game.tap('LoginView.btnEnter');
  expect(game.sees('LoginView')).toBe(false);
  await game.wait(1);
  expect(game.sees('GameLoadingView')).toBe(false);
  expect(LoginParams.gInst().isEnterGame).toBe(true);
  const name = role()?.name ?? '';
  expect(name).toMatch(/^.{2,6}$/);

  // The client starts anew while the zone stays, so the same name afterwards must have come from
  // the zone.
  await game.reload();
  expect(role()).toBeUndefined();
  await game.enter();
  expect(role()?.name).toBe(name);
});

test('newcomers of the public enter by themselves, players choose', async () => {
  const game = await openLogin('lin', PUBLIC);
  await game.wait(1);
  expect(role()).toBeDefined();
  // The account has a role by now, so nothing enters by itself any more.
  await game.reload();
  expect(role()).toBeUndefined();
  expect(game.get(LoginView).accSelGrp.visible).toBe(false);
});

test('a zone under maintenance lets nobody in but testers', async () => {
  const game = await openLogin('lin', PUBLIC);
  // Long enough for the newcomer to enter by himself, so that he already has a role when the
  // maintenance begins.
  await game.wait(1);
  beginMaintenance(game.zone);
  await game.reload();
  await game.tap('LoginView.btnEnter');
  expect(game.read('ViewMaintainServer')).toContain('服务器正在维护中，详情请关注公告');
  await game.tap('ViewMaintainServer.lb');
  expect(game.sees('ViewMaintainServer')).toBe(false);

  // The maintenance goes on; only the account's standing differs from the attempt before.
  lobby(game.zone).testers.add('lin');
  await game.reload();
  await game.tap('LoginView.btnEnter');
  expect(game.sees('GameLoadingView')).toBe(true);
});

test('a banned account is told so and kept out', async () => {
  const game = await openLogin('lin', PUBLIC);
  await game.wait(1);
  lobby(game.zone).banned.add('lin');
  await game.reload();
  expect(game.read('ViewMaintainServer')).toContain('账号封禁中，请联系客服');
  // The notice covers the button, and the harness refuses to tap what is covered.
  await expect(game.tap('LoginView.btnEnter')).rejects.toThrow('lies in the way');
});

test('without a server list the player can ask again', async () => {
  const game = await openLogin();
  game.reachable = false;
  await game.reload();
  expect(game.sees('LoginView.btnEnter')).toBe(false);
  expect(game.read('ViewMaintainServer')).toContain('获取区服列表失败');
  game.reachable = true;
  // The button asks for the list once more, now that it can be reached.
  await game.tap('ViewMaintainServer.okBt');
  await game.enter();
  expect(role()).toBeDefined();
  // Takes the expected error out of the list while reading it.
  expect(game.errors.splice(0).join()).toContain('Get request error');
});

// The text `null` is a successful answer without a list, so the controller itself has to notice
// it. The other request fails only when the limit set by its caller is over, so a notice within 15
// seconds shows that there is such a limit.
test.each<[string, Host['request']]>([
  ['is empty', async () => ({ status: 200, statusText: 'OK', text: 'null' })],
  ['never comes', ({ limitMs = Number.POSITIVE_INFINITY }) => failure(limitMs)],
])('a server list that %s can be asked for again', async (_, request) => {
  const game = await openLogin('lin', {}, { request });
  await game.wait(15);
  expect(game.read('ViewMaintainServer')).toMatch(/获取区服列表失败.*重试/);
  game.errors.length = 0;
});

/**
 * Runs on the game's clock, so that `game.wait` can reach the limit.
 */
function failure(ms: number): Promise<never> {
  return new Promise((_, reject) => Clock.gInst().after(ms, () => reject(new Error('too late'))));
}

test('a zone without an address leaves the player where he can ask for others', async () => {
  const game = await openLogin();
  game.get(LoginView).selectHD(zoneRecord(7, { clienturl: '' }));
  await game.tap('LoginView.btnEnter');
  expect(game.read('ViewMaintainServer')).toContain('获取区服列表失败');
  // Fetches the list afresh, which brings back a zone that can be entered.
  await game.tap('ViewMaintainServer.okBt');
  await game.enter();
  expect(role()).toBeDefined();
});

test.each<[string, () => Promise<Game>, (game: Game) => unknown]>([
  ['at the login', openLogin, (game) => game.tap('LoginView.btnEnter')],
  ['on the way back into the game', startGame, (game) => game.line?.cut()],
])('a zone that says nothing %s leads back to the login screen', async (_, start, connect) => {
  const game = await start();
  // Nobody holds the other end of this pair, so the line stands but no answer comes.
  const openSocket = vi.spyOn(host(), 'openSocket').mockImplementation(() => MemorySocket.pair()[0]);
  await connect(game);
  // Outlasts the 20 seconds that the controller grants the zone, even when a reconnection comes
  // first.
  await game.wait(30);
  expect(game.read('ViewComAlert')).toContain('登录超时,请重新登录');
  // Real lines have to be back before the player tries again.
  openSocket.mockRestore();
  await game.tap('ViewComAlert.okBt');
  await game.enter();
  expect(role()).toBeDefined();
});

test('a zone that has forgotten its players sends them back to the login screen', async () => {
  const game = await startGame();
  game.restartZone();
  await game.wait(9);
  expect(game.read('ViewComAlert')).toContain('网络已断线，请刷新');
  await game.tap('ViewComAlert.okBt');
  await game.settle();
  expect(ViewMgr.gInst().bg.picture).not.toBeNull();
  await game.enter();
  expect(role()).toBeDefined();
});

test('the server’s time is known before the features hear of their state', async () => {
  const game = await startGame();
  const dot = () => ReddotMgr.getValue(UIConstEnum.meiri_tequan);
  expect(dot()).toBe(1);
  // Notes the zone's present time as the last visit. The dot can go out after the reload only if
  // the server's time, which `GC102` asks for first, is there when the feature judges this note.
  MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.meiritequanRed, game.zone.time);
  await game.reload();
  await game.enter();
  expect(dot()).toBe(0);
});

test('a step of the login that fails is repeated at the player’s tap', async () => {
  const game = await openLogin();
  // Fails at the first call only; the second one ends well.
  const step = vi.fn(async () => {}).mockRejectedValueOnce(new Error('no answer'));
  // Not awaited here, because it ends only after the tap below.
  const done = insist(step, '账号登录失败');
  await game.settle();
  expect(game.read('ViewMaintainServer')).toContain('账号登录失败 重试');
  await game.tap('ViewMaintainServer.okBt');
  await done;
  expect(step).toHaveBeenCalledTimes(2);
});

test('after refused names others are tried, then the player is asked', async () => {
  const game = await openLogin();
  const names = vi.spyOn(LoginCtrl.gInst(), 'getRandomNamedNodeMap').mockReturnValue(TAKEN);
  await game.enter();
  // The first name and four more are refused without a word; the fifth refusal brings the
  // question, as 5 % 5 is 0.
  expect(names).toHaveBeenCalledTimes(5);
  expect(game.read('ViewMaintainServer')).toContain('创建角色失败');
  // The count goes on at six, so the refused name is followed by another try without a question.
  names.mockReturnValueOnce(TAKEN).mockReturnValueOnce('云青羽');
  await game.tap('ViewMaintainServer.okBt');
  expect(role()?.name).toBe('云青羽');
});

test('a lost connection comes back without leaving the game', async () => {
  const game = await startGame();
  game.line?.cut();
  await game.settle();
  expect(game.sees('ReconnectView')).toBe(true);
  await game.wait(9);
  expect(game.sees('ReconnectView')).toBe(false);
  // Changed in the zone, so the new level can reach the client only over the restored line.
  game.player.setLevel(9);
  await game.settle();
  expect(role()?.level).toBe(9);
});

test('a line that brings nothing any more counts as lost, though nobody has closed it', async () => {
  const game = await startGame();
  // The socket stays open and no loss is reported, so silence alone has to give it away.
  game.delayAnswers(Infinity);
  await game.wait(43);
  expect(game.sees('ReconnectView')).toBe(true);
  await game.wait(9);
  game.player.setLevel(9);
  await game.settle();
  expect([game.sees('ReconnectView'), role()?.level]).toEqual([false, 9]);
});

test('a question hides the sign that the line is lost only as long as it stands, and asks nothing of the zone', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.rank);
  await game.open(UIConstEnum.SettingMain);
  game.line?.cut();
  await game.settle();
  CommonUtils.openComAlert({ text: '去吗？' });
  await game.settle();
  expect(game.sees('ReconnectView')).toBe(false);
  // Uncovers the rank screen while the line is down, so it has to show without an answer from the
  // zone.
  ViewMgr.close(UIConstEnum.SettingMain);
  await game.tap('ViewComAlert.cancelBt');
  expect([game.sees('RankView'), game.sees('ReconnectView')]).toEqual([true, true]);
  await game.wait(9);
  expect(game.sees('ReconnectView')).toBe(false);
});

test('a line that brings one message after the other, slowly, leads back into the game', async () => {
  const game = await startGame();
  // Taken before the spy replaces it, so that the slow line can still be a real one.
  const { openSocket } = host();
  vi.spyOn(host(), 'openSocket').mockImplementationOnce((address) => {
    let latest = 0;
    // Each message is due 300 ms after the one before. Three sent at 0 wait 300, 600 and 900 ms;
    // one sent at 1000, when the queue is empty, waits 300 again. Every read moves `latest` on,
    // hence the getter below.
    const delay = () => {
      const { now } = Clock.gInst();
      latest = Math.max(latest, now) + 300;
      return latest - now;
    };
    return Object.defineProperty(openSocket(address), 'delay', { get: delay });
  });
  game.line?.cut();
  // The entry takes longer than the 20 seconds allowed, yet the controller counts them from the
  // last message heard and so doesn't give up.
  await game.wait(30);
  expect(game.sees('ReconnectView')).toBe(true);
  await game.wait(60);
  expect([game.sees('ReconnectView'), game.sees('ViewComAlert')]).toEqual([false, false]);
});

test('a line that is lost again before the zone has answered still comes back', async () => {
  const game = await startGame();
  const neverOpens = new MemorySocket();
  const openSocket = vi.spyOn(host(), 'openSocket');
  // The first reconnection gets a line without answers, the second one that never opens, and later
  // ones get real lines.
  openSocket.mockImplementationOnce(() => MemorySocket.pair()[0]).mockReturnValueOnce(neverOpens);
  game.line?.cut();
  await game.wait(9);
  (openSocket.mock.results[0]?.value as MemorySocket | undefined)?.cut();
  // The entry limit set by the first attempt runs out in this time, but without a working line the
  // controller lets it pass and raises no alert.
  await game.wait(35);
  expect([game.sees('ReconnectView'), game.sees('ViewComAlert')]).toEqual([false, false]);
});
