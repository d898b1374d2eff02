/*
 * Plays Douyin's mini-game against stubs of its two interfaces: the account service, SDK_kq, and
 * the platform's own object, tt. openDouyin logs a role in with them and hands back the game and
 * the service. The tests then tap through windows or call the platform itself, and look at red
 * dots, goods, login parameters and calls to the service.
 */
import { cityIcon } from '@test/harness/cityIcon';
import { openLogin } from '@test/harness/Game';
import { hostObject } from '@test/harness/hostObject';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import type { MiniGameKeyboard } from '@/core/start/miniGameKeyboard';
import { memoryHost } from '@/layer/host/memoryHost';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { MiniGameService } from '../MiniGame/MiniGameService';
import { PlatformMgr } from '../PlatformMgr';
import type { BytedanceHost } from './BytedanceHost';

/**
 * The parameters are what the tests vary: a sidebarCode of 0 means a player from the sidebar, and
 * `host` is spread last over tt, so that it can replace a stub.
 */
async function openDouyin({ sidebarCode = 0, version = '1.0.6', host = {} as Partial<BytedanceHost> } = {}) {
  const service = hostObject<MiniGameService & MiniGameKeyboard>({
    checkSliderGetAward: (done) => done({ code: sidebarCode }),
    addShortcut: (done) => done({ code: 0 }),
  });
  const tt = hostObject<BytedanceHost>({
    getEnvInfoSync: () => ({ microapp: { appId: 'game', mpVersion: version } }),
    checkFeedSubscribeStatus: ({ success }) => success({ status: true }),
    ...host,
  });
  const game = await openLogin(
    'lin',
    { platform: 'bytedance_kova', platformName: 'bytedance_kova' },
    { kind: { ...memoryHost().kind, miniGame: true }, globals: { SDK_kq: service, tt } },
  );
  await game.wait(1);
  return { game, service };
}

/**
 * Gives 1 while the dot is lit and 0 otherwise, though the controller sets it by a boolean.
 */
const dot = (id: UIConstEnum) => ReddotMgr.getValue(id);

test('players from the sidebar claim their reward in the city, once', async () => {
  const { game } = await openDouyin();
  const before = RoleCtrl.gInst().getMoneyNum(JADE);
  expect(dot(UIConstEnum.bytedance_cebianlan)).toBe(1);
  await game.open(UIConstEnum.main_city);
  await game.tap(cityIcon(UIConstEnum.bytedance_cebianlan));
  await game.tap('BytedanceCeBianLan.drawBt');
  expect(game.read('BytedanceCeBianLan')).toContain('已领取');
  expect(dot(UIConstEnum.bytedance_cebianlan)).toBe(0);
  // The 100 is the amount in row 215101.
  expect(RoleCtrl.gInst().getMoneyNum(JADE)).toBe(before + 100);
});

test('all others are sent to the sidebar', async () => {
  // With a code other than 0 the dot stays dark, even though the reward is unclaimed.
  const { game, service } = await openDouyin({ sidebarCode: 1 });
  expect(dot(UIConstEnum.bytedance_cebianlan)).toBe(0);
  await game.open(UIConstEnum.bytedance_cebianlan);
  await game.tap('BytedanceCeBianLan.goBt');
  expect(service.navigateTosidebar).toHaveBeenCalledOnce();
});

test('a new shortcut brings two rewards, claimed one by one', async () => {
  const { game } = await openDouyin();
  expect(dot(UIConstEnum.bytedance_addshort)).toBe(0);
  await game.open(UIConstEnum.bytedance_addshort);
  await game.tap('BytdanceAddShortcut.goBt');
  expect(dot(UIConstEnum.bytedance_addshort)).toBe(1);
  await game.tap('BytdanceAddShortcut.drawBt0');
  await game.tapBeside();
  // Still lit: addReward is claimed, but loginReward is 0 until the next claim.
  expect(dot(UIConstEnum.bytedance_addshort)).toBe(1);
  await game.tap('BytdanceAddShortcut.drawBt1');
  await game.tapBeside();
  expect(dot(UIConstEnum.bytedance_addshort)).toBe(0);
  await game.tap('BytdanceAddShortcut.btnCloseBase');
  expect(game.sees('BytdanceAddShortcut')).toBe(false);
});

test.each([
  ['1.0.6', 'develop', 1],
  ['1.0.5', 'release', 0],
  ['1.0.x', 'release', 0],
])('version %s while 5 is released: %s', async (version, envVersion, audit_state) => {
  await openDouyin({ version });
  // checkVersion reads this as the released number, then writes 0 or 1 over it. For 1.0.6, 6 > 5
  // gives 1; for 1.0.x the last part is NaN, which is above nothing, and gives 0.
  LoginParams.gInst().audit_state = 5;
  PlatformMgr.gInst().checkVersion();
  expect(LoginParams.gInst()).toMatchObject({ envVersion, audit_state });
});

test('apps without a feed do without it', async () => {
  await openDouyin();
  expect(LoginParams.gInst().feedSubscribeStatus).toBe(1);
  // An explicit null takes the place of the stub, as in an app without these methods; the optional
  // calls must pass over it.
  const without = { checkFeedSubscribeStatus: null, requestFeedSubscribe: null } as never;
  await openDouyin({ host: without });
  PlatformMgr.gInst().requestFeedSubscribe();
  expect(LoginParams.gInst().feedSubscribeStatus).toBe(0);
});

test('what the keyboard of the app has confirmed is typed: no longer than the field allows', async () => {
  const { game, service } = await openDouyin();
  await game.open(UIConstEnum.chat);
  await game.tap('ChatView.input');
  // The listener last given to the service is called here as the app would call it. Of the 200
  // characters at most 100 may stay.
  service.onKeyboardConfirm.mock.lastCall?.[0]({ value: '山'.repeat(200) });
  expect(game.read('ChatView.input')).toMatch(/^山{20,100}$/);
});
