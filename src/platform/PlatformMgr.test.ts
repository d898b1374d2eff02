/*
 * Checks which adapter a start chooses and what passes through the front afterwards. The first
 * tests build a bare host for a channel and a system and read the class name of the adapter. The
 * later ones open a whole game, then compare the events and reports of a start and the tips after
 * copying.
 */
import { openLogin } from '@test/harness/Game';
import { expect, test, vi } from 'vitest';
import { clientEvent, ESubmitType } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { useHost } from '@/layer/host/currentHost';
import type { HostKind } from '@/layer/host/Host';
import { memoryHost } from '@/layer/host/memoryHost';
import { dropRun } from '@/layer/run';
import { PlatformMgr } from './PlatformMgr';

/** Answers to every name with a function that does nothing. */
const anything: object = new Proxy({}, { get: () => () => {}, set: () => true });
/**
 * A new object for each choice, since an adapter may write itself into the globals.
 */
const globals = () => ({
  appBridge: anything,
  harmonyApp: anything,
  SDK_kq: anything,
  kovaH5Sdk: anything,
  wx: anything,
  tt: anything,
});

function choose(platformName: string | undefined, kind: Partial<HostKind> = {}): string {
  // Drops the singletons of the choice before, so that its parameters and adapter do not carry
  // over.
  dropRun();
  const plain = memoryHost();
  const params = platformName === undefined ? {} : { platformName };
  useHost({ ...plain, params, globals: globals(), kind: { ...plain.kind, ...kind } });
  // The new host has to be in use before the parameters are set up, and the adapter is chosen
  // last.
  LoginParams.gInst().init();
  PlatformMgr.gInst().initPlatform();
  return PlatformMgr.gInst().curPlatform.constructor.name;
}

const app = (system: HostKind['system']) => ({ native: true, mobile: true, system });

// The channel alone does not decide. On a plain page kova_android gets InsidePlaform, in a native
// Android app AndroidPlatform; wechat_kova is a mini game in one row and an iOS app in another.
test.each([
  ['wechat_kova', 'WechatPlatform', { miniGame: true }],
  ['bytedance_kova', 'BytedancePlatform', { miniGame: true }],
  ['kova_ios', 'KovaPlaform', {}],
  ['kova_android', 'InsidePlaform', {}],
  ['kova_android', 'AndroidPlatform', app('Android')],
  ['wechat_kova', 'IosPlatform', app('iOS')],
  ['kova', 'HarmonyosNextPlatform', app('HarmonyOS')],
])('channel %s: %s', (channel, adapter, kind) => {
  expect(choose(channel, kind)).toBe(adapter);
});

test('a page without launch parameters is for developers', () => {
  expect(choose(undefined)).toBe('InsidePlaform');
  expect(LoginParams.gInst()).toMatchObject({ isShowGm: true, isDebugModel: true });
  expect(MainManager.gInst().destroyTime).toBe(300_000);
});

test('the platform hears of every step of a start and of the new role', async () => {
  // Spied on the prototype, because the game makes its own instance later.
  const events = vi.spyOn(PlatformMgr.prototype, 'clientEvent');
  const reports = vi.spyOn(PlatformMgr.prototype, 'submitRoleInfo');
  const game = await openLogin();
  await game.enter();
  // The whole list is compared, so an event that is missing, doubled or out of order fails the
  // test.
  expect(events.mock.calls.map(([event]) => event)).toEqual([
    clientEvent.xcx_start_request_server,
    clientEvent.xcx_load_server_success,
    clientEvent.selectServer,
    clientEvent.finishServer,
    clientEvent.xcx_start_login,
    clientEvent.xcx_start_connect_server,
    clientEvent.xcx_start_load_config,
    clientEvent.xcx_start_load_resource_config,
    clientEvent.initialize,
    clientEvent.xcx_finish_load_resource_config,
    clientEvent.create_role,
    clientEvent.enterGame,
  ]);
  const { id, role } = game.player;
  // Each call has one argument, so flattening the calls gives the reports in order. Creation comes
  // before entry.
  expect(reports.mock.calls.flat()).toEqual([
    { type: ESubmitType.create, roleId: id, roleName: role.name },
    { type: ESubmitType.enter },
  ]);
  vi.restoreAllMocks();
});

// A host can refuse by returning false or by throwing; both must end with the same tip.
test.each([
  ['复制成功', () => true],
  ['复制失败', () => false],
  [
    '复制失败',
    () => {
      throw new Error('Denied');
    },
  ],
])('copying ends with the tip %s', async (tip, copyText) => {
  const game = await openLogin('lin', {}, { copyText });
  await game.enter();
  PlatformMgr.gInst().copyText('10001');
  await game.settle();
  expect(game.read('FloatTipsView')).toContain(tip);
});
