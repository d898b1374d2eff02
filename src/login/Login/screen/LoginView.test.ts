/*
 * Drives the login screen in a game opened by the test harness, mostly by taps and by reading the
 * text shown. The cases cover the choice of a zone, a change of account, the developer's
 * remembered login, consent, links, notices and the countdown. Where the server's answer matters,
 * a case changes the lobby of the test zone and reloads, so that the screen asks again.
 */
import { openLogin } from '@test/harness/Game';
import { zoneRecord as zone } from '@test/zoneRecord';
import { lobby } from '@zone/lobby/lobby';
import { expect, test, vi } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { LoginCtrl } from '../LoginCtrl';
import type { ServerList } from '../zones/ZoneRecord';
import { openLink } from './consent';
import { LoginView } from './LoginView';

test.each<[string, ServerList, string]>([
  ['the suggested one', { flowServer: zone(9), recent: [zone(2)], formal: [zone(1)] }, '9区'],
  ['else the latest that was played', { recent: [zone(2), zone(3)], formal: [zone(1)] }, '2区'],
  ['else the last of all', { recent: [], formal: [zone(1), zone(4)] }, '4区'],
  ['none when there is none', { formal: [] }, ''],
])('chooses a zone: %s', async (_, list, name) => {
  const game = await openLogin();
  const view = game.get(LoginView);
  // Opening the game may already have chosen a zone. Without this reset updateShow would only
  // renew that choice, and the last row couldn't show that nothing was written.
  Object.assign(view, { selectData: null }).lbServer.text = '';
  LoginCtrl.gInst().serverData = list;
  view.updateShow();
  expect(view.lbServer.text).toBe(name);
});

test('another account starts without the typed id and the zone of the former one', async () => {
  const game = await openLogin('lin');
  const view = game.get(LoginView);
  await game.type(view.lbAccounts, 'tester');
  view.selectHD(zone(3));
  LoginParams.gInst().uid = 'su';
  LoginCtrl.gInst().getphpData();
  await game.settle();
  expect([view.lbAccounts.text, view.lbServer.text]).toEqual(['su', '归墟']);
});

test('developers find the account and the zone of the last time', async () => {
  // The account is left empty because a remembered login is used only when no uid has been given.
  const game = await openLogin('');
  await game.type('LoginView.lbAccounts', 'dev');
  await game.tap('LoginView.btnChange');
  await game.tap('ViewServerList.list0[1]');
  await game.tap('ViewServerList.list2[1]');
  const chosen = game.read('LoginView.lbServer');
  await game.enter();
  await game.reload();
  // Makes sure that the choice differs from the default zone; otherwise the next check would pass
  // even if nothing had been remembered.
  expect(chosen).not.toBe('归墟');
  expect([game.get(LoginView).lbAccounts.text, game.read('LoginView.lbServer')]).toEqual(['dev', chosen]);
});

test('the maker’s channel lets nobody in without consent, and keeps it', async () => {
  const game = await openLogin('lin', { platformName: 'kova_qudao' });
  await game.tap('LoginView.btnEnter');
  expect(game.read('LoginView')).toContain('请先阅读并同意');
  await game.tap('LoginView.btn_yingsiCheckBox');
  // After the reload the tick can only come from the saved consent, so entering proves that it was
  // kept.
  await game.reload();
  await game.enter();
  expect(LoginParams.gInst().isEnterGame).toBe(true);
});

test.each([
  ['qudaoyonghuxieyi', 'http://zone/agreements/user'],
  ['qudaoyinshi', 'http://zone/agreements/privacy'],
  ['beianhao', 'https://records.test/'],
])('the link %s leads to %s', async (link, address) => {
  const openPage = vi.fn();
  // With unionData present the agreements open without first asking the platform for the game's
  // identity.
  const params = { unionData: { kq_fusion_appid: 'game' }, recordPage: 'https://records.test/' };
  const game = await openLogin('lin', params, { openPage });
  openLink(link);
  await game.settle();
  expect(openPage.mock.calls).toEqual([[address]]);
});

test('urgent notices open for players; all others are a tap away', async () => {
  const game = await openLogin();
  const notices = [...lobby(game.zone).notices];
  await game.tap('LoginView.btnNotice');
  expect(game.read('ViewLoginBroadcast')).toContain(notices[0]?.content);
  await game.tap('ViewLoginBroadcast.okBt');
  await game.enter();

  // popUp 1 makes the notice urgent, and orderNum 0 puts its tab before the others.
  lobby(game.zone).notices = [...notices, { title: '维护', content: '今晚维护', orderNum: 0, popUp: 1 }];
  await game.reload();
  expect(game.read('ViewLoginBroadcast')).toMatch(/^公告 维护 欢迎 须知 今晚维护/);
});

test('counts down to the opening of the zones, which then let players in', async () => {
  const game = await openLogin('lin', { isDebugModel: false });
  await game.wait(1);
  lobby(game.zone).maintenance = true;
  const opensIn = async (seconds: number) => {
    lobby(game.zone).openTime = game.zone.time + seconds;
    await game.reload();
    await game.settle();
  };
  // 90061 seconds are 86400 + 3600 + 60 + 1, one of each unit; the expected text is one second
  // further on.
  await opensIn(90_061);
  expect(game.read('ViewKaifuTime')).toMatch(/服务器开服时间3月3日11时1分.*01 天 01 时 01 分 00 秒/);

  // It has stood still in the background.
  lobby(game.zone).openTime = game.zone.time - 1;
  // Coming back makes the view ask for the opening again. The time now lies in the past, and the
  // update sent to the open countdown closes it.
  GameWorld.control.notify(MsgType.app_back_update);
  await game.wait(2);
  expect(game.sees('ViewKaifuTime')).toBe(false);

  // This time the countdown runs out by itself: 3 seconds to go and 4 seconds of waiting.
  await opensIn(3);
  lobby(game.zone).maintenance = false;
  await game.wait(4);
  expect(game.sees('ViewKaifuTime')).toBe(false);
  await game.enter();
  expect(LoginParams.gInst().isEnterGame).toBe(true);
});
