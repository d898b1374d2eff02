/*
 * Runs the controller of the city's tabs against a small table, in which one entry holds a
 * permanent, a locked and an announced system. Every test starts with the tabs built for a role of
 * level 1, then feeds in server messages, icon records or global events and reads back tabs,
 * buttons and red dots. Nothing is pruned before the first SC_6600, so the placeholder of FAIR
 * stays until then.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { RoleInfo } from '@/core/role/RoleInfo';
import { ServerTime } from '@/core/time/ServerTime';
import { dropRun } from '@/layer/run';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CustomActCtrl } from './CustomActCtrl';

const HALL = 100;
const SHOP = 101;
const LOCKED = 102;
const FAIR = 103;
const RANKS = 104;
const SURVEY = 105;
const TRANSFER = UIConstEnum.transfer_enter;
const FAIR_ACTIVITY = 7;

/**
 * State 1 is running and 2 is ended; `qs` is the period, which becomes part of the red dot's key.
 */
const fair = (state: number, qs = 1) => ({ cfgId: FAIR_ACTIVITY, state, qs, startTime: 10, endTime: 500 });

let ctrl: CustomActCtrl;

beforeEach(() => {
  dropRun();
  Config.init(
    mergeRows([
      {
        xitong_204: [
          { ID: HALL, main_icon: [SHOP, LOCKED, FAIR], weizhi: 1 },
          { ID: SHOP },
          { ID: LOCKED, open: [[3, 20]] },
          { ID: FAIR, or: 1 },
          { ID: RANKS, weizhi: 1 },
          { ID: SURVEY, or: 2, weizhi: 1 },
          { ID: TRANSFER, or: 2, main_icon: [LOCKED] },
        ],
        huodong_209: [{ id: FAIR_ACTIVITY, type: FAIR, main_icon: HALL, main_icon2: 'fair' }],
      },
    ]),
  );
  // The level must be set before the tabs are built: at level 1 LOCKED goes to the waiting list
  // instead of the hall.
  RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { level: 1 });
  ctrl = CustomActCtrl.gInst();
  ctrl.regNetLit();
  ctrl.reqDataBeforeEnter();
});

const tabs = () => ctrl.getEntryActs(HALL)?.map((tab) => tab.sysId);

test('a locked system gets its tab as soon as the player has come far enough', () => {
  expect(tabs()).toEqual([SHOP, FAIR]);
  RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { level: 20 });
  GameWorld.control.notify(MsgType.role_level_update);
  // LOCKED comes last although the table lists it before FAIR, because an unlocked tab that
  // replaces nothing is appended.
  expect(tabs()).toEqual([SHOP, FAIR, LOCKED]);
});

test('an announced activity takes the place of its system and goes when it ends', () => {
  ctrl.SC_6600({ activityList: [fair(1)] });
  // Tabs made from the table have cfgId 0, so [0, 7] shows that the activity replaced FAIR's
  // placeholder and did not join it.
  expect(ctrl.getEntryActs(HALL)?.map((tab) => tab.cfgId)).toEqual([0, FAIR_ACTIVITY]);
  expect(ctrl.getActVoBySysId(FAIR)).toHaveLength(1);
  ServerTime.gInst().serverTime = 499;
  // At 499 one second is left until 500, and a button with an end counts only while that end is
  // still ahead.
  expect([ctrl.hasIcon(HALL), ctrl.getActVoByUid(FAIR_ACTIVITY)?.surTime]).toEqual([true, 1]);
  ctrl.SC_6602({ activityList: [fair(2)] });
  expect([tabs(), ctrl.getActVoByUid(FAIR_ACTIVITY)]).toEqual([[SHOP], undefined]);
});

test('a placeholder whose activity is not announced goes with the first announcements', () => {
  ctrl.SC_6600({ activityList: [] });
  // Even an empty list sets isGetData, which is what lets checkEntryActs prune.
  expect(tabs()).toEqual([SHOP]);
});

test.each([
  ['with the fair', [fair(1)], [SHOP, FAIR]],
  ['without it', [], [SHOP]],
])('a lost connection changes neither tabs nor buttons, %s', (_what, activityList, hallTabs) => {
  ctrl.SC_6600({ activityList });
  ctrl.addCityIcon({ sysId: SURVEY });
  GameWorld.control.notify(MsgType.transfer_open);
  for (const login of ['first', 'second']) {
    // Rebuilding from the table alone would lose the locked transfer tab and the button of SURVEY,
    // whose `or` is 2; hadTransfer and the kept icon record bring them back.
    if (login === 'second') ctrl.reqDataBeforeEnter();
    expect([tabs(), ctrl.getEntryActs(TRANSFER)?.length]).toEqual([hallTabs, 1]);
    expect([ctrl.all_cfgID, ctrl.hasIcon(SURVEY)]).toEqual([[HALL, RANKS, SURVEY], true]);
  }
});

test('the dot of a former period leaves the entry with it', () => {
  const reddots = ReddotMgr.gInst();
  ctrl.SC_6600({ activityList: [fair(1, 1)] });
  reddots.setValue(`${FAIR}_1`, 1);
  expect(reddots.getValue(HALL)).toBe(1);
  // The key changes from 103_1 to 103_2, and addActInfo unlinks the old one from the hall.
  ctrl.SC_6602({ activityList: [fair(1, 2)] });
  expect(reddots.getValue(HALL)).toBe(0);
});

test('of two icons of one system the one that ends later stays', () => {
  const heard = vi.fn();
  GameWorld.control.on(MsgType.add_city_icon_list, heard);
  ctrl.addCityIconList([{ sysId: SHOP, startTime: 0, endTime: 50 }]);
  ctrl.addCityIconList([{ sysId: SHOP, startTime: 0, endTime: 20 }]);
  // The record that ends at 20 loses to the one that ends at 50, yet listeners are told about both
  // calls.
  expect([ctrl.getIconData(SHOP)?.endTime, heard.mock.calls.length]).toEqual([50, 2]);
});
