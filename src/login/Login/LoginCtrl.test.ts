/*
 * Checks the login controller's decisions without playing a game: which token is sent, whether an
 * update is looked for, what follows a failed download and which screen comes first. The tests
 * write their case straight into `LoginParams` and replace `ViewMgr.open` with a spy, whose calls
 * then show where the player would be led.
 */
import { provideMemoryFiles } from '@test/memoryFiles';
import { beforeEach, expect, test, vi } from 'vitest';
import { provideFeatures } from '@/core/start/featureDownload';
import { LoginParams } from '@/core/start/LoginParams';
import { host, useHost } from '@/layer/host/currentHost';
import { memoryHost } from '@/layer/host/memoryHost';
import { dropRun } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { AppShowType } from './AppShowType';
import { LoginCtrl } from './LoginCtrl';
import { loginData } from './loginData';
import type { Obstacle } from './notices/ViewMaintainServer';

beforeEach(() => {
  // The tests write into shared instances such as `LoginParams`, so each begins with a new run
  // before it gets its files and host.
  dropRun();
  provideMemoryFiles({});
  useHost(memoryHost({ params: { testerToken: 'tester', douyinAppIds: ['first', 'second'] } }));
});

test.each([
  ['a player', { isWhitePlayer: false, uid: 'typed' }, 'token'],
  ['a tester under his own id', { isWhitePlayer: true, uid: 'lin' }, 'token'],
  ['a tester under another', { isWhitePlayer: true, uid: 'typed' }, 'tester'],
  ['a developer', { isWhitePlayer: true, uid: 'typed', isDebugModel: true }, 'token'],
])('%s logs in with his token', (_, player, token) => {
  // The row is assigned last, so the developer's `isDebugModel` replaces the `false` before it.
  Object.assign(LoginParams.gInst(), { isDebugModel: false, uid_txt: 'lin', token: 'token' }, player);
  expect(loginData().token).toBe(token);
});

// Version 1.0.10 is announced each time. The later of the installed and the updated version
// counts, compared by number: as text, 1.0.9 would come after 1.0.10 and the third row would look
// for an update.
test.each([
  { installed: '1.0.9', updated: '', review: 0, looks: true },
  { installed: '1.0.9', updated: '1.0.10', review: 0, looks: false },
  { installed: '1.0.10', updated: '1.0.9', review: 0, looks: false },
  { installed: '1.0.9', updated: '', review: 1, looks: false },
])('installed $installed, updated "$updated": looks for an update: $looks', (versions) => {
  vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  const manifestUrl = { text: JSON.stringify({ version: versions.installed }), path: '' };
  const announced = { versionNum: '1.0', codeVersion: '10' };
  Object.assign(LoginParams.gInst(), { ...announced, manifestUrl, audit_state: versions.review });
  host().store.setItem('hotupdateVersion', versions.updated);
  const ask = vi.spyOn(LoginCtrl.gInst(), 'getphpData').mockReturnValue();
  LoginCtrl.gInst().nativeLogin();
  expect(LoginCtrl.gInst().checkUpdate).toBe(versions.looks);
  // While an update is looked for, the request for the zones waits for `START_LOGIN`.
  expect(ask).toHaveBeenCalledTimes(versions.looks ? 0 : 1);
});

test('a download that fails is asked for again by a fresh page', async () => {
  provideFeatures(vi.fn(async () => {}).mockRejectedValueOnce(new Error('offline')));
  const open = vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  const reload = vi.spyOn(host(), 'reload');
  // Can't be awaited, since after a failed download it never ends; only a fresh page helps.
  void LoginCtrl.gInst().openSmallGame();
  await vi.waitFor(() => expect(open).toHaveBeenCalledOnce());
  const [screen, obstacle] = open.mock.lastCall ?? [];
  expect(screen).toBe(UIConstEnum.loginMaintainServer);
  (obstacle as Obstacle).retry?.();
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
});

// The first app id yields 1, the second 2 and others 0. `DEFAULT` leads to the puzzle with any id,
// `SPECIAL` only with the second, and `msgf` shows a game only for a listed id. A released build
// goes straight to the login.
test.each([
  [AppShowType.DEFAULT, 'first', 'develop', UIConstEnum.xiaoxiaole],
  [AppShowType.SPECIAL, 'first', 'develop', UIConstEnum.faxiang_game_wal3],
  [AppShowType.SPECIAL, 'second', 'develop', UIConstEnum.xiaoxiaole],
  [AppShowType.SPECIAL, 'other', 'develop', UIConstEnum.faxiang_game_wal3],
  [AppShowType.msgf, 'second', 'develop', UIConstEnum.xiaoxiaole],
  [AppShowType.msgf, 'other', 'develop', UIConstEnum.login],
  [AppShowType.DEFAULT, 'first', 'release', UIConstEnum.login],
])('under review %i of %s, "%s", begins with screen %i', async (appShowType, appId, envVersion, first) => {
  const open = vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  vi.spyOn(LoginCtrl.gInst(), 'getphpData').mockReturnValue();
  Object.assign(LoginParams.gInst(), { audit_state: 1, appShowType, envVersion, miniProgram: { appId } });
  const started = LoginCtrl.gInst().init();
  await vi.waitFor(() => expect(open).toHaveBeenCalled());
  expect(open.mock.calls[0]?.[0]).toBe(first);
  // Stands for the player leaving the small game, without which `init` would wait forever. Where
  // the login came first there is nothing to resolve.
  LoginParams.gInst().smallGameResolve?.();
  await started;
  expect(open.mock.lastCall?.[0]).toBe(UIConstEnum.login);
});
