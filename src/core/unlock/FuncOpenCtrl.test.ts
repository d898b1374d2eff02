/*
 * Runs FuncOpenCtrl against a small xitong_204 table and checks its answers, its tips and the
 * requests it holds back. Before each test the run is dropped, the table loaded and a role of
 * level 30 put in place. The tests then change the stage, the role or the login parameters, which
 * the controller reads anew on each call.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { RoleInfo } from '@/core/role/RoleInfo';
import { LoginParams } from '@/core/start/LoginParams';
import { dropRun } from '@/layer/run';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FuncOpenCtrl } from './FuncOpenCtrl';

const SYSTEM = 1;
const REVIEWED = 2;

beforeEach(() => {
  dropRun();
  // The first system opens at stage 1001 and level 20 but is shown from level 10, so it can be
  // visible while locked. The second has no conditions and no platforms, which leaves its `ios: 0`
  // as the one thing in the row that can close it.
  const rows = [
    {
      ID: SYSTEM,
      open: [
        [1, 1001],
        [3, 20],
      ],
      xianshi: '[[3,10]]',
      platform_open: ['test_inside', 'wechat_kova'],
      ios: 1,
    },
    { ID: REVIEWED, open: [], xianshi: '', platform_open: [], ios: 0 },
  ] as const;
  Config.init(mergeRows([{ xitong_204: rows }]));
  RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { level: 30 });
});

function tips(): string[] {
  const shown: string[] = [];
  vi.spyOn(ViewMgr.gInst(), 'showTips').mockImplementation((tip) => shown.push(String(tip)));
  return shown;
}

// Conditions are tried in order and the first that fails supplies the tip. Stage 1001 reads as
// chapter 1, stage 1 (1001 / 1000 rounded down, and the remainder). A value that is just reached
// counts: 19 fails against 20, 20 passes.
test.each([
  { stage: 0, level: 30, tip: '关卡第1章第1关开启' },
  { stage: 1001, level: 19, tip: '角色等级20级开启' },
  { stage: 1001, level: 20, tip: undefined },
])('stage $stage and level $level: $tip', ({ stage, level, tip }) => {
  const shown = tips();
  MainLineGuajiVo.gInst().guajiinfo.insId = stage;
  Object.assign(RoleCtrl.gInst().roleData as RoleInfo, { level });
  expect(FuncOpenCtrl.gInst().isOpen(SYSTEM, true)).toBe(tip === undefined);
  expect(shown).toEqual(tip ? [tip] : []);
  expect(FuncOpenCtrl.gInst().isShow(SYSTEM)).toBe(true);
});

test('a system closed by the server, of another platform or under review is neither open nor shown', () => {
  MainLineGuajiVo.gInst().guajiinfo.insId = 1001;
  const ctrl = FuncOpenCtrl.gInst();
  const answers = (id: number) => [ctrl.isOpen(id), ctrl.isShow(id)];
  const params = LoginParams.gInst();
  // Everything is open at first, so each refusal below comes from the one value changed before it.
  expect(answers(SYSTEM)).toEqual([true, true]);
  params.closeList = [SYSTEM];
  expect(answers(SYSTEM)).toEqual([false, false]);
  params.closeList = [];
  params.platform = 'elsewhere';
  expect(answers(SYSTEM)).toEqual([false, false]);
  // Under review the row with `ios: 1` stays available, and the row with 0 disappears.
  Object.assign(params, { platform: 'wechat_kova', isWhitePlayer: false, audit_state: 1 });
  expect([answers(SYSTEM), answers(REVIEWED)]).toEqual([
    [true, true],
    [false, false],
  ]);
});

test('the first requests of locked systems wait until they open', () => {
  const asked = vi.fn();
  class LockedCtrl extends CtrlBase {
    override reqDataBeforeEnter = asked;
  }
  const reach = (stage: number) => {
    MainLineGuajiVo.gInst().guajiinfo.insId = stage;
    GameWorld.control.notify(MsgType.guanqia_update);
  };
  FuncOpenCtrl.gInst().initOpenData(new Map([[SYSTEM, LockedCtrl]]));
  reach(0);
  expect(asked).not.toHaveBeenCalled();
  reach(1001);
  // The entry was removed when it ran at stage 1001, so this further notice must not ask again.
  reach(1002);
  expect(asked).toHaveBeenCalledOnce();
});

test('without a row, and before there is a role, everything is open', () => {
  const ctrl = FuncOpenCtrl.gInst();
  expect(ctrl.isOpen(999)).toBe(true);
  RoleCtrl.gInst().roleData = undefined;
  expect([ctrl.isOpen(SYSTEM), ctrl.isShow(SYSTEM)]).toEqual([true, true]);
});
