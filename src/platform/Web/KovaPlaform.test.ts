/*
 * Starts the game with a mocked account service beside it and checks what passes between the two:
 * login, role reports, logout and payment, and what each channel changes. `openPage` returns the
 * mocks together with `answer`, whose code the login and logout mocks read at each call, so a test
 * can turn success into refusal midway.
 */
import { openLogin } from '@test/harness/Game';
import { hostObject } from '@test/harness/hostObject';
import { expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { SC_138 } from '@/protocol/role.messages';
import { PlatformMgr } from '../PlatformMgr';
import type { WebAccount, WebService } from './WebService';

const ACCOUNT = { uid: 'lin', token: 'secret', fu_uid: 'f' } as WebAccount;
const SETTINGS = { servicePage: 'https://help.test/', serverLists: { app: 'http://zone/servers?app' } };

const PACK = 1;
/** Longer than an order waits for its payment. */
const CASHIER_SECONDS = 12;

async function openPage(platformName = 'kova') {
  const answer = { code: 0 };
  const role = hostObject<WebService['role']>();
  const service = hostObject<WebService>({
    login: (done) => done(answer.code, ACCOUNT),
    logout: (done) => done(answer.code, null),
    getDeviceUUid: (done) => done(0, 'device'),
    role,
  });
  const leaveFor = vi.fn();
  const params = { ...SETTINGS, platformName };
  const game = await openLogin('', params, { leaveFor, globals: { kovaH5Sdk: service } });
  return { game, role, leaveFor, answer, service };
}

test('the account service logs players in, hears of their roles and logs them out', async () => {
  const { game, role, answer } = await openPage();
  await game.wait(1);
  // The service's `token` is kept as `access_token`; the game's own `token` is a different value.
  expect(LoginParams.gInst()).toMatchObject({
    uid: 'lin',
    access_token: 'secret',
    fu_uid: 'f',
    token: 'qmvz',
  });
  const { id } = game.player;
  const { name } = game.player.role;
  // The role is reported with level 0 when it is created and with level 1 when it enters. The
  // slices leave out its time, VIP level and power.
  expect(role.create.mock.lastCall?.slice(0, 5)).toEqual([7, '归墟', id, name, 0]);
  expect(role.enter.mock.lastCall?.slice(2, 5)).toEqual([id, name, 1]);
  game.player.setLevel(2);
  await game.settle();
  expect(role.upgrade).toHaveBeenCalledOnce();

  // Refused while the player is in the game: the role stays. Only the logout with code 0 below
  // clears it.
  answer.code = 1;
  PlatformMgr.gInst().logout();
  expect(RoleCtrl.gInst().getRoleInfo()).toBeDefined();
  answer.code = 0;
  PlatformMgr.gInst().logout();
  await game.settle();
  expect(RoleCtrl.gInst().getRoleInfo()).toBeUndefined();
});

test('who has left the game begins anew even if the service logs nobody out', async () => {
  const { game, answer } = await openPage();
  await game.wait(1);
  answer.code = 1;
  MainManager.gInst().goToLoginMain();
  // Set back before the game begins anew, because the login that follows reads the same code.
  answer.code = 0;
  await game.wait(1);
  expect(game.read('LoginView')).toContain('归墟');
});

test('who has paid can’t order the same again while the goods are on their way', async () => {
  const { game, service } = await openPage();
  const { pay } = service;
  // Holds back this message, so the goods don't arrive and the order stays open.
  game.withhold(SC_138);
  await game.wait(1);
  const order = async () => {
    RoleCtrl.gInst().CS_135(PACK);
    await game.settle();
  };
  await order();
  await game.wait(CASHIER_SECONDS);
  // The second argument of `pay` is its callback. By now the order's own wait is over, so only the
  // renewal on code 0 keeps the next order from reaching the service.
  pay.mock.lastCall?.[1](0, null);
  await order();
  expect(pay).toHaveBeenCalledOnce();
  // The renewed wait runs out as well, after which the same pack can be ordered again.
  await game.wait(CASHIER_SECONDS);
  await order();
  expect(pay).toHaveBeenCalledTimes(2);
});

test('a page without the account service says what is missing', async () => {
  await expect(openLogin('', { platformName: 'kova' })).rejects.toThrow('kovaH5Sdk');
});

test('who is not let in can try again', async () => {
  const { game, answer } = await openPage();
  answer.code = 1;
  await game.reload();
  expect(game.read('ViewMaintainServer')).toContain('账号登录失败，请重试');
  answer.code = 0;
  await game.tap('ViewMaintainServer.okBt');
  expect(LoginParams.gInst().uid).toBe('lin');
});

// The last column counts how often the game is left for the service page. Plain `kova` has none
// and keeps the environment it started with, while the two app channels share a server list but
// not an environment.
test.each([
  ['kova', 'http://zone/servers', '', 0],
  ['kova_ios', 'http://zone/servers?app', 'release', 1],
  ['kova_ios_tishen', 'http://zone/servers?app', 'develop', 1],
])('channel %s', async (channel, serverHttpUrl, envVersion, pages) => {
  const { leaveFor } = await openPage(channel);
  expect(LoginParams.gInst()).toMatchObject({ serverHttpUrl, envVersion, isDebugModel: false });
  PlatformMgr.gInst().kefuDialog();
  expect(leaveFor).toHaveBeenCalledTimes(pages);
});
