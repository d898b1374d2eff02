/*
 * Drives the zone list through the game harness and checks the texts that it shows. Before each
 * test the login is opened anew and gets LIST as its server data. The tests then set the flags in
 * LoginParams and open the view afterwards, because tabs and rows are worked out on opening.
 */
import { type Game, openLogin } from '@test/harness/Game';
import { zoneRecord as zone } from '@test/zoneRecord';
import { beforeEach, expect, test } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LoginCtrl } from '../LoginCtrl';
import type { ServerList } from './ZoneRecord';

/** The newest is closed; two groups, of which one has no name. */
const LIST = {
  formal: [3, 12, 7, 8, 9, 10, 11]
    .map((id) => zone(id, { state: Number(id !== 12) }))
    .concat(zone(1, { bigZoneId: 2 })),
  recent: [zone(3, { level: 40 }), zone(12, { state: 0, level: 5 })],
  bigZones: [{ bigZoneId: 1, bigZoneName: '山经' }],
};

let game: Game;

beforeEach(async () => {
  game = await openLogin();
  LoginCtrl.gInst().serverData = LIST;
});

test('ordinary players see the newest open zones of the first group, testers all', async () => {
  Object.assign(LoginParams.gInst(), { isDebugModel: false, isWhitePlayer: false });
  await game.open(UIConstEnum.server_list);
  expect(game.read('ViewServerList.list0')).toBe('最近登录 山经');
  expect(game.read('ViewServerList.list1')).toBe('40 3区');
  await game.tap('ViewServerList.list0[1]');
  // By falling zoneid the group is 12, 11, 10, 9, 8, 7, 3. The closed 12 goes before the cut to
  // five, so 7 still fits and 3 doesn't.
  expect(game.read('ViewServerList.list2')).toBe('11区 10区 9区 8区 7区');

  LoginParams.gInst().isWhitePlayer = true;
  await game.open(UIConstEnum.server_list);
  // Zone 1 belongs to group 2, which bigZones doesn't list, so its tab bears the fallback name.
  expect(game.read('ViewServerList.list0')).toBe('最近登录 山经 大区名字');
  await game.tap('ViewServerList.list0[1]');
  expect(game.read('ViewServerList.list2')).toBe('12区 11区 10区 9区 8区 7区 3区');
});

test('the server may restrict the choice to known zones and the newest', async () => {
  Object.assign(LoginParams.gInst(), { isDebugModel: false, isWhitePlayer: false, check: 1 });
  await game.open(UIConstEnum.server_list);
  await game.tap('ViewServerList.list0[1]');
  // The rows are 11, 10, 9, 8, 7, so this taps zone 10, which is neither recent nor first in its
  // group.
  await game.tap('ViewServerList.list2[1]');
  expect(game.read('ViewServerList')).toContain('只能选择最近登录的或最新的区服');
  await game.tap('ViewServerList.list0[0]');
  await game.tap('ViewServerList.list1[0]');
  expect(game.sees('ViewServerList')).toBe(false);
  expect(game.read('LoginView.lbServer')).toBe('3区');
});

// Without formal there is no group at all, yet the second tab exists and takes the fallback name.
test.each<[string, ServerList]>([
  ['no zones at all', {}],
  ['closed ones alone', { formal: [zone(1, { state: 0 })], recent: [zone(1, { state: 0 })] }],
])('says so when there are %s', async (_, list) => {
  LoginCtrl.gInst().serverData = list;
  Object.assign(LoginParams.gInst(), { isDebugModel: false, isWhitePlayer: false });
  await game.open(UIConstEnum.server_list);
  expect(game.read('ViewServerList')).toContain('最近登录 大区名字 这里还没有区服');
});
