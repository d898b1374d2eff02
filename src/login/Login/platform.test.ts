/*
 * Checks what the login tells the platform, with one mock object standing in for it in every case.
 * The cases cover the reported events, the new role, a second try after a failed login and the
 * console switch.
 */
import { openLogin } from '@test/harness/Game';
import { beforeEach, expect, test, vi } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { LoginView } from './screen/LoginView';

/**
 * Vitest moves vi.mock above the imports, so the object that its factory returns has to be hoisted
 * as well.
 */
const platform = vi.hoisted(() => ({
  curPlatform: { deviceUUid: 'device', init: async () => {}, login: async () => {} },
  initPlatform() {},
  submitRoleInfo: vi.fn(),
  clientEvent: vi.fn(),
  openConsole: vi.fn(),
}));

vi.mock('@/core/start/platformFront', () => ({ platform: () => platform }));

beforeEach(() => {
  // The cases compare whole lists of calls, which calls left over from an earlier case would
  // lengthen.
  vi.clearAllMocks();
});

test('the platform hears of every step and of the new role', async () => {
  const game = await openLogin();
  await game.enter();
  expect(platform.clientEvent.mock.calls.flat()).toEqual([
    'xcx_start_request_server',
    'xcx_load_server_success',
    'selectServer',
    'finishServer',
    'xcx_start_login',
    'xcx_start_connect_server',
    'xcx_start_load_config',
    'xcx_start_load_resource_config',
    'initialize',
    'xcx_finish_load_resource_config',
    'create_role',
    'enterGame',
  ]);
  const { id, role } = game.player;
  expect(platform.submitRoleInfo).toHaveBeenCalledWith({ type: 1, roleId: id, roleName: role.name });
});

test('an account that the platform could not log in can try again', async () => {
  // Only the first call is rejected; the retry reaches the object's own login, which succeeds.
  vi.spyOn(platform.curPlatform, 'login').mockRejectedValueOnce(new Error('no network'));
  const game = await openLogin();
  expect(game.read('ViewMaintainServer')).toContain('账号登录失败，请重试');
  await game.tap('ViewMaintainServer.okBt');
  await game.enter();
  expect(LoginParams.gInst().isEnterGame).toBe(true);
});

test('every fifth tap on the hidden place switches the console', async () => {
  const game = await openLogin();
  const { consoleBt } = game.get(LoginView);
  for (let taps = 0; taps < 10; taps++) await game.tap(consoleBt);
  const switched = platform.openConsole.mock.calls.flat();
  // Taps 1 to 4 send nothing, 5 to 9 send true and the tenth sends false.
  expect(switched).toEqual([true, true, true, true, true, false]);
});
