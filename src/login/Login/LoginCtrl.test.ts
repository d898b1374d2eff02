import { beforeEach, expect, test, vi } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { host, useHost } from '@/layer/host/currentHost';
import { memoryHost } from '@/layer/host/memoryHost';
import { dropRun } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { AppShowType } from './AppShowType';
import { LoginCtrl } from './LoginCtrl';
import { loginData } from './loginData';

beforeEach(() => {
  dropRun();
  useHost(memoryHost({ params: { testerToken: 'tester', douyinAppIds: ['first', 'second'] } }));
});

test.each([
  ['a player', { isWhitePlayer: false, uid: 'typed' }, 'token'],
  ['a tester under his own id', { isWhitePlayer: true, uid: 'lin' }, 'token'],
  ['a tester under another', { isWhitePlayer: true, uid: 'typed' }, 'tester'],
  ['a developer', { isWhitePlayer: true, uid: 'typed', isDebugModel: true }, 'token'],
])('%s logs in with his token', (_, player, token) => {
  Object.assign(LoginParams.gInst(), { isDebugModel: false, uid_txt: 'lin', token: 'token' }, player);
  expect(loginData().token).toBe(token);
});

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
  expect(ask).toHaveBeenCalledTimes(versions.looks ? 0 : 1);
});

test.each([
  [AppShowType.DEFAULT, 'first', UIConstEnum.xiaoxiaole],
  [AppShowType.SPECIAL, 'first', UIConstEnum.faxiang_game_wal3],
  [AppShowType.SPECIAL, 'second', UIConstEnum.xiaoxiaole],
  [AppShowType.SPECIAL, 'other', UIConstEnum.faxiang_game_wal3],
])('under review %i of %s begins with a small game', async (appShowType, appId, game) => {
  const open = vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  Object.assign(LoginParams.gInst(), { appShowType, miniProgram: { appId } });
  const played = LoginCtrl.gInst().openSmallGame();
  await vi.waitFor(() => expect(open).toHaveBeenCalledWith(game, undefined));
  LoginParams.gInst().smallGameResolve?.();
  await played;
});
