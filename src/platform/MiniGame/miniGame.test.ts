/*
 * Runs the shared mini-game platform on stubs of the account service and of both hosts, wx and tt.
 * enterMiniGame logs a role in and returns stubs with two helpers: show makes the service answer
 * with another ball, and ballOnRoot finds the button on the stage. Where a host or the service
 * would call back later, the tests take the listener and call it by hand.
 */
import { openLogin } from '@test/harness/Game';
import { hostObject } from '@test/harness/hostObject';
import { expect, test, vi } from 'vitest';
import { clientEvent } from '@/core/enums/ComConst';
import { type FloatData, LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { memoryHost } from '@/layer/host/memoryHost';
import { Pictures } from '@/layer/pictures/Pictures';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { BytedanceHost } from '../Bytedance/BytedanceHost';
import { PlatformMgr } from '../PlatformMgr';
import { subscriptions } from '../Wechat/Wechat.zone';
import type { WechatHost } from '../Wechat/WechatHost';
import type { MiniGameService } from './MiniGameService';

/**
 * Fields that a test leaves out come from here, so show({}) gives a visible ball that opens the
 * window and has no expiry.
 */
const BALL: FloatData = {
  is_float: 1,
  float_img: 'https://service.test/ball.png',
  float_guide_mod: 0,
  float_expire: 0,
  float_guide_level: 10,
  float_pop_img: '',
};
const KNOWN = 'idle-reward-a';

/** A newcomer has entered the mini-game. */
async function enterMiniGame(platformName = 'wechat_kova') {
  // The stub reads this at each request, so a later assignment changes the next answer. It starts
  // hidden because entering the game asks for the ball as well.
  let ball: Partial<FloatData> = { is_float: 0 };
  const service = hostObject<MiniGameService>({
    getDeviceUUid: () => 'device',
    // The ball is wrapped twice, as text in the reply and under a `data` of its own, the way
    // FloatBall unpacks it.
    getFloatConfig: (_query, done) => done({ code: 0, data: JSON.stringify({ data: { ...BALL, ...ball } }) }),
    subcribeMessage: (_templates, done) => done({ code: 1 }),
  });
  const wx = hostObject<WechatHost>({
    getAccountInfoSync: () => ({ miniProgram: { appId: 'second', version: '1.2' } }),
    // One template is accepted, one refused, and one accepted but strange to the game, so KNOWN
    // alone should reach the server.
    getSetting: ({ success }) =>
      success({
        subscriptionsSetting: {
          mainSwitch: true,
          itemSettings: { [KNOWN]: 'accept', 'idle-reward-b': 'reject', strange: 'accept' },
        },
      }),
  });
  // Without a microapp, checkVersion leaves the login parameters alone.
  const tt = hostObject<BytedanceHost>({ getEnvInfoSync: () => ({}) });
  const game = await openLogin(
    'lin',
    { platformName, wechatAppIds: ['first', 'second'] },
    { kind: { ...memoryHost().kind, miniGame: true }, globals: { SDK_kq: service, wx, tt } },
  );
  await game.wait(1);
  // A remote picture has no size where nothing is drawn.
  vi.spyOn(Pictures.gInst(), 'remote').mockReturnValue(Pictures.gInst().find('disc'));
  const show = async (next: Partial<FloatData>) => {
    ball = { is_float: 1, ...next };
    PlatformMgr.gInst().getFloadConfig();
    await game.settle();
  };
  const ballOnRoot = () => UIRoot.gInst().view.children.filter(({ draggable }) => draggable);
  return { game, service, wx, show, ballOnRoot };
}

test('a mini-game tells its platform and the account service what they want to know', async () => {
  const { game, service, wx } = await enterMiniGame();
  expect(LoginParams.gInst()).toMatchObject({ appShowType: 2, isDebugModel: false });
  expect(subscriptions(game.player).templates).toEqual([KNOWN]);
  const platform = PlatformMgr.gInst();
  expect(platform.curPlatform.deviceUUid).toBe('device');
  platform.clientEvent(clientEvent.mainTask, 1002);
  expect(service.mainTask.mock.lastCall).toMatchObject([{ serverId: 7, main_task: 1002 }]);
  expect(service.gameLoadReportEvent).toHaveBeenCalledWith('xcx_start_login');
  expect(service.enterGame).toHaveBeenCalledOnce();
  expect(service.sdkRole.mock.lastCall).toMatchObject([{ type: 3, roleId: game.player.id, roleLevel: 1 }]);

  platform.subscribeMessage(['other']);
  await game.settle();
  // The new list takes the place of the earlier one. subscribeMessage sends its templates as they
  // are, so 'other' arrives without being a known one.
  expect(subscriptions(game.player).templates).toEqual(['other']);
  platform.pay({ pay_id: 7, orderId: 'order' });
  service.onPayCallback?.({ status: 1 });
  // Of the two outcomes just this one, paid, is passed on to the service.
  service.onPayCallback?.({ status: 0 });
  expect(service.gamePaySuccess).toHaveBeenCalledOnce();
  wx.onNetworkStatusChange.mock.lastCall?.[0]({ isConnected: false });
  expect(platform.onLine()).toBe(false);
  platform.logout();
  expect(wx.restartMiniProgram).toHaveBeenCalledOnce();
});

test('short memory releases closed screens sooner for a while', async () => {
  const { game, wx } = await enterMiniGame();
  wx.onMemoryWarning.mock.lastCall?.[0]();
  // Takes the expected error out of the list while checking it.
  expect(game.errors.splice(0)).toEqual(['内存警告onMemoryWarningReceive']);
  expect(MainManager.gInst().destroyTime).toBe(60_000);
  await game.wait(10.1);
  expect(MainManager.gInst().destroyTime).toBe(600_000);
});

test('the float ball comes, opens what the service says, and goes', async () => {
  const { game, service, show, ballOnRoot } = await enterMiniGame();
  await show({});
  // The first reply just loads the picture; the window waits for the touch below.
  expect(game.sees('KovaFloatView')).toBe(false);
  const [ball] = ballOnRoot();
  await game.tap(ball ?? '');
  // The touch has added one before it asks again.
  expect(service.getFloatConfig.mock.lastCall?.[0]).toMatchObject({ click_num: 1, server_id: '7' });
  await game.tap('KovaFloatView.btnCloseBase');
  expect(game.sees('KovaFloatView')).toBe(false);
  await show({ float_guide_mod: 1 });
  expect(service.kefuDialog).toHaveBeenCalledOnce();
  await show({ is_float: 0 });
  expect(ball?.visible).toBe(false);
  await show({ float_guide_mod: 1, float_expire: 5 });
  expect(ball?.visible).toBe(true);
  // The end lies 5 seconds ahead and has to be passed at one of the checks, hence the longer wait.
  await game.wait(7);
  expect(ball?.visible).toBe(false);
});

test('requests while its picture loads make no second ball', async () => {
  const { game, show, ballOnRoot } = await enterMiniGame();
  const picture = Pictures.gInst().find('disc');
  // The mocked loader calls nobody back, so the load stays open while further replies come in.
  const load = vi.spyOn(MainManager.gInst().resManager, 'loadRemoteRes').mockReturnValue();
  await show({});
  await show({});
  await show({ is_float: 0 });
  // Finishes every load that was begun: a second one would show as a second ball. The last reply
  // withdrew the ball, so it has to come up hidden.
  for (const [, done] of load.mock.calls) done(null, picture);
  expect(ballOnRoot().map(({ visible }) => visible)).toEqual([false]);
  expect(game.sees('KovaFloatView')).toBe(false);
});

test('on Douyin the ball rests after a touch', async () => {
  const { game, show, ballOnRoot } = await enterMiniGame('bytedance_kova');
  await show({});
  const [ball] = ballOnRoot();
  await game.tap(ball ?? '');
  expect(ball?.touchable).toBe(false);
  // BytedancePlatform sets a rest of 5000 ms, which began with the touch.
  await game.wait(5);
  expect(ball?.touchable).toBe(true);
});
