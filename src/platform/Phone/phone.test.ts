/*
 * Runs the game inside a simulated phone app and checks both sides of their talk. For Android and
 * iOS a recorded bridge collects what the game sends, and the test answers in the app's place; for
 * HarmonyOS the calls go through an object and the adapter's global name. The tests follow an
 * account from login to logout, then the channels, the review mode, updates, failures and reports.
 * Most tests empty the record before the step that they are about, so order matters within a test.
 */
import { type Game, openLogin } from '@test/harness/Game';
import { hostObject } from '@test/harness/hostObject';
import { lobby } from '@zone/lobby/lobby';
import { Kick } from '@zone/Player';
import { expect, test, vi } from 'vitest';
import { clientEvent, ESubmitType, platformName } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import type { HostKind } from '@/layer/host/Host';
import { UIRoot } from '@/layer/stage/UIRoot';
import { LoginCtrl } from '@/login/Login/LoginCtrl';
import { SC_120 } from '@/protocol/role.messages';
import { ALL_TABLES } from '@/tables/allTables';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { PlatformMgr } from '../PlatformMgr';
import type { AppFiles } from '../Update/AppFiles';
import type { FoundUpdate } from '../Update/HotUpdate';
import { HotUpdateCode } from '../Update/HotUpdateCode';
import { HotUpdateManager } from '../Update/HotUpdateManager';
import type { HarmonyApp } from './HarmonyApp';
import type { MessageBridge } from './MessageBridge';

const INSTALLED = { manifestUrl: { text: '{"version":"1.0"}', path: '' } };
/**
 * Just two channel families have a list here; a channel of another family falls back to the plain
 * address of the zone.
 */
const SETTINGS = {
  ...INSTALLED,
  servicePage: 'https://help.test/',
  serverLists: { qudao: 'http://zone/servers?qudao', app: 'http://zone/servers?app' },
};
/**
 * In the form of a bridge message, with unionUid and loginToken. Its version 5 lies below the 9 at
 * which the review begins, so review mode is off.
 */
const ACCOUNT = {
  unionUid: 'lin',
  loginToken: 'secret',
  platformName: 'biaoyan',
  platform: 'app',
  version: 5,
};

const kind = (system: HostKind['system']): HostKind => {
  return { native: true, mobile: true, miniGame: false, preview: false, system };
};

/** An app that records what it is asked, and says what a test wants it to. Newcomers enter the game by themselves. */
async function openApp(system: 'Android' | 'iOS' = 'Android', globals = {}) {
  const sent: [string, unknown?][] = [];
  const bridge: MessageBridge = {
    // A message without text is kept as a list of one, so that an expectation can tell it from one
    // with an empty object.
    send: (message, text) => sent.push(text === undefined ? [message] : [message, JSON.parse(text)]),
    onMessage: null,
  };
  const game = await openLogin('', SETTINGS, {
    kind: kind(system),
    globals: { appBridge: bridge, ...globals },
  });
  // The code version "0" is the usual state; the tests of updates raise it to "1".
  Object.assign(lobby(game.zone).review, { bring: 9, versionNum: '1', codeVersion: '0' });
  const say = async (message: string, content: object = {}) => {
    bridge.onMessage?.(message, JSON.stringify(content));
    // The login goes on asynchronously after the message, so the game gets time to finish it.
    await game.wait(1);
  };
  // Reading empties the record, so each call tells what was sent since the last one.
  return { game, say, heard: () => sent.splice(0) };
}

const roleName = () => RoleCtrl.gInst().getRoleInfo()?.name;

test('players log in to the app, and who comes after them sees nothing of them', async () => {
  const { game, say, heard } = await openApp();
  expect(heard()).toEqual([['sdkLogin']]);
  // An empty uid means that nobody is logged in. The login stays pending and the button appears.
  await say('sdkLogin', { unionUid: '' });
  await game.tap(UIRoot.gInst().view.getChild('loginBt') ?? '');
  // The tap asks the app anew, and the answer to come settles the login that is still pending.
  expect(heard()).toEqual([['sdkLogin']]);
  expect(game.sees('LoginView')).toBe(false);
  await say('sdkLogin', ACCOUNT);
  const first = roleName();
  expect(first).toBeDefined();
  // Other messages, such as events, go out on the way in as well, so the report is looked for
  // among them.
  expect(heard().map(([message]) => message)).toContain('submitRoleInfo');

  PlatformMgr.gInst().logout();
  // Leaving is just a request at first. The run is dropped when the app confirms it, and the new
  // run asks for a login.
  expect(heard()).toEqual([['logout']]);
  await say('logoutSucc');
  expect(heard()).toEqual([['sdkLogin']]);
  expect(RoleCtrl.gInst().getRoleInfo()).toBeUndefined();
  await say('sdkLogin', { ...ACCOUNT, unionUid: 'su' });
  expect(game.player.role.name).toBe(roleName());
  // The second account must get a role of its own, not what the first one left behind.
  expect(roleName()).not.toBe(first);
});

test('who goes back to the login can go on, even if the app never answers', async () => {
  const { game, say, heard } = await openApp();
  await say('sdkLogin', ACCOUNT);
  heard();
  // The player is out of the game before the app is asked, so the button that restarts appears
  // without an answer.
  MainManager.gInst().goToLoginMain();
  await game.settle();
  expect(heard()).toEqual([['logout']]);
  await game.tap(UIRoot.gInst().view.getChild('loginBt') ?? '');
  await say('sdkLogin', ACCOUNT);
  // Newcomers enter by themselves, but lin has a role by now, so the login page stays with its
  // server.
  expect(game.read('LoginView')).toContain('归墟');
});

test('a question that the way out interrupts comes back', async () => {
  const { game, say } = await openApp();
  await say('sdkLogin', ACCOUNT);
  // Puts up the question about the lost line, which the question of the way out then covers.
  game.player.kick(Kick.LineLost);
  await game.settle();
  await say('kovaExit');
  await game.tap('ViewComAlert.cancelBt');
  expect(game.read('ViewComAlert')).toContain('网络已断线');
});

// Android puts the channel's name in the place of the platform, but for kova_qudao; iOS leaves
// "app". The address depends on the system too: kova_android has a list of its own on Android and
// none on iOS, and the family of biaoyan has no list in these settings.
test.each([
  ['Android', 'kova_qudao', 'app', 'http://zone/servers?qudao'],
  ['iOS', 'kova_qudao', 'app', 'http://zone/servers?qudao'],
  ['Android', 'kova_android', 'kova_android', 'http://zone/servers?app'],
  ['iOS', 'kova_android', 'app', 'http://zone/servers'],
  ['Android', 'biaoyan', 'biaoyan', 'http://zone/servers'],
] as const)('on %s, channel %s', async (system, channel, platform, serverHttpUrl) => {
  const { say } = await openApp(system);
  await say('sdkLogin', { ...ACCOUNT, platformName: channel });
  expect(LoginParams.gInst()).toMatchObject({ uid: 'lin', token: 'secret', platform, serverHttpUrl });
});

// The border belongs to the review: 8 >= 9 gives 0, and 9 >= 9 gives 1.
test.each([
  [8, 0],
  [9, 1],
])('version %i of an app whose review begins with 9: review mode %i', async (version, state) => {
  const { say } = await openApp();
  await say('sdkLogin', { ...ACCOUNT, version });
  expect(LoginParams.gInst().audit_state).toBe(state);
});

// Two apps that can't update: one has file access but finds no file, the other offers no file
// access at all.
test.each([
  ['finds nothing', { appFiles: hostObject<AppFiles>({ writablePath: '', read: () => null }) }],
  ['the app does not know', {}],
])('a check for an update that %s lets the login go on', async (_, globals) => {
  const { game, say } = await openApp('Android', globals);
  // A raised code version gives the login a reason to check for an update.
  lobby(game.zone).review.codeVersion = '1';
  await say('sdkLogin', ACCOUNT);
  expect(LoginCtrl.gInst().checkUpdate).toBe(true);
  expect(roleName()).toBeDefined();
});

test('an update that fails is downloaded again, however the player leaves its dialog', async () => {
  const { game, say } = await openApp('Android', { appFiles: hostObject<AppFiles>({ writablePath: '' }) });
  const updates = HotUpdateManager.getInstance();
  const found: FoundUpdate = { code: HotUpdateCode.Succeed, message: '', size: 3 };
  vi.spyOn(updates, 'checkUpdate').mockResolvedValue(found);
  // Neither the start nor the retry does anything here, so the test itself plays the download
  // through the callbacks passed to the start.
  const start = vi.spyOn(updates, 'startUpdate').mockReturnValue();
  const retry = vi.spyOn(updates, 'retryUpdate').mockReturnValue();
  lobby(game.zone).review.codeVersion = '1';
  await say('sdkLogin', ACCOUNT);
  const update = start.mock.lastCall?.[0];
  // One part of three is shown as a whole percentage, 33.
  update?.progress(1, 3);
  expect(game.read('LoginView')).toContain('版本更新中33%');
  // Both buttons of the dialog must lead to a retry, so the failure is played once for each and
  // two retries are expected.
  for (const way of ['okBt', 'baseBg.btnCloseBase']) {
    update?.complete(HotUpdateCode.UpdateFailed, '');
    await game.settle();
    expect(game.read('LoginView')).toContain('更新失败');
    await game.tap(`ViewComAlert.${way}`);
  }
  expect(retry).toHaveBeenCalledTimes(2);
});

test('without a review state the player can try again', async () => {
  const { game, say, heard } = await openApp();
  heard();
  // The account still arrives, but the question for the server's version fails, which rejects the
  // pending login.
  game.reachable = false;
  await say('sdkLogin', ACCOUNT);
  // Long enough for the failed attempts to end and the dialog to appear.
  await game.wait(6);
  expect(game.read('ViewMaintainServer')).toContain('账号登录失败，请重试');
  // These errors are expected, so they are taken out of the game's list.
  expect(game.errors.splice(0)).toHaveLength(4);
  game.reachable = true;
  // Trying again begins with the app, not just with the server: a new login request goes out.
  await game.tap('ViewMaintainServer.okBt');
  expect(heard()).toEqual([['sdkLogin']]);
});

test('the app hears of payments, events and pages, and the log of no token', async () => {
  // Set before the app opens, so that the lines written during the login are caught too.
  const log = vi.spyOn(console, 'log');
  const { game, say, heard } = await openApp();
  await say('sdkLogin', ACCOUNT);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  log.mockRestore();
  heard();
  // One product at a price of 6, which the order below must carry as an amount of 600.
  Config.init({ ...ALL_TABLES, ...mergeRows([{ chongzhi_602: [{ id: 7, name: '六十仙玉', price: 6 }] }]) });
  const platform = PlatformMgr.gInst();
  platform.pay({ pay_id: 7, orderId: 'order' });
  platform.clientEvent(clientEvent.mainTask, 1002);
  platform.clientEvent(clientEvent.createPage);
  // Phone apps do not want this event, so it is missing from the expected messages.
  platform.clientEvent(clientEvent.gameTutorialFinish);
  // Not a web address, so no message may follow.
  platform.openWeb('javascript:alert(1)');
  platform.openWeb('https://game.test/');
  // The channel biaoyan has no service page, so this sends nothing either.
  platform.kefuDialog();
  const power = String(game.player.role.totalStrendth);
  // Events carry the id, the level and the power as text, while the order above them has numbers
  // for id and level.
  const role = { roleId: String(game.player.id), roleName: roleName(), roleLevel: '1', power };
  const zone = { serverId: 7, serverName: '归墟' };
  expect(heard()).toEqual([
    [
      'orvanePay',
      {
        pay_id: 7,
        orderId: 'order',
        orderName: '六十仙玉',
        ...zone,
        roleId: game.player.id,
        roleName: roleName(),
        roleLevel: 1,
        amount: 600,
        ext: '',
        payCallback: '',
      },
    ],
    ['clientEvent', { event: 'main_task', data: { ...zone, ...role, main_task: 1002 } }],
    ['clientEvent', { event: 'roleCeatePage' }],
    ['openWeb', { url: 'https://game.test/' }],
  ]);
  // The channel is read when the page is asked for, so changing it is enough to make the same call
  // open the page.
  LoginParams.gInst().platformName = platformName.kova_android;
  platform.kefuDialog();
  expect(heard()).toEqual([['openurl', { url: 'https://help.test/' }]]);
});

test('the app hears of a new level, and of the power that came with it', async () => {
  const { game, say, heard } = await openApp();
  await say('sdkLogin', ACCOUNT);
  heard();
  // Level and power come in one message. The single report must already hold the new power, so it
  // may not be sent between the two.
  game.player.send(SC_120, { attrJson: '{"lv":2,"totalStrendth":900}' });
  await game.wait(1);
  const report = expect.objectContaining({ type: ESubmitType.up_level, roleLevel: '2', power: '900' });
  expect(heard()).toEqual([['submitRoleInfo', report]]);
});

test('the app asks before it leaves the game, and names it to the agreements', async () => {
  const { game, say, heard } = await openApp();
  await say('sdkLogin', ACCOUNT);
  heard();
  await say('kovaExit');
  expect(game.read('ViewComAlert')).toContain('是否确认退出游戏？');
  await game.tap('ViewComAlert.okBt');
  expect(heard()).toEqual([['kovaExitOK', { isExit: true }]]);

  const known = vi.fn();
  PlatformMgr.gInst().getKqUnionUid(known);
  await say('gsetKqUnionUid', { kq_fusion_appid: 'game' });
  // The callback is dropped after the first answer, so a repeated one must not call it again.
  await say('gsetKqUnionUid', { kq_fusion_appid: 'game' });
  expect(known.mock.calls).toEqual([[true]]);
  expect(LoginParams.gInst().unionData).toEqual({ kq_fusion_appid: 'game' });
});

test('an app on HarmonyOS is called, and calls the adapter by its global name', async () => {
  const calls: string[] = [];
  // Keeps the method and its text; trimming removes the blank when there is no text.
  const harmonyApp: HarmonyApp = { call: (_class, method, text) => calls.push(`${method} ${text}`.trim()) };
  const globals: Record<string, unknown> = { harmonyApp };
  const game: Game = await openLogin('', SETTINGS, { kind: kind('HarmonyOS'), globals });
  // Looked up at each use, because a restart makes a new adapter that replaces the global one.
  const adapter = () =>
    globals.harmonyosNextPlatform as { sdkLogin(reply: object): void; logoutSucc(): void };
  Object.assign(lobby(game.zone).review, { bring: 9, versionNum: '1', codeVersion: '0' });
  adapter().sdkLogin({
    uid: 'lin',
    login_token: 'secret',
    platformName: 'kova',
    platform: 'app',
    version: 5,
  });
  await game.wait(1);
  expect(roleName()).toBeDefined();
  PlatformMgr.gInst().openWeb('https://game.test/');
  // Role reports are left out, so that the login and the page remain as the calls to compare.
  expect(calls.filter((call) => !call.startsWith('entry/roleInfo'))).toEqual([
    'entry/loginSdk',
    'entry/OpenURL https://game.test/',
  ]);
  adapter().logoutSucc();
  await game.wait(1);
  // The confirmed logout restarts the game, which asks for a login again and has no role.
  expect(calls.at(-1)).toBe('entry/loginSdk');
  expect(roleName()).toBeUndefined();
});
