/*
 * Opens the level and title pop-ups on small tables and reads their text as a player would see it.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { expect, test, vi } from 'vitest';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

const user = new User();
/**
 * Only level 8 has a row of rewards, so levels 9 and 10 also check that a missing row gives an
 * empty list.
 */
const tables = {
  jiaose_101: [{ id: 8, jl: [[4, 0, 100]] as const }],
  gnyg_100: [
    { id: 2, kqdj: 9, tbmc: 'tower', name: '妖塔' },
    { id: 1, kqdj: 5, tbmc: 'tower', name: '妖塔' },
  ],
  shezhi_210: [{ ID: 7, attr: [[101, 30] as const, [202, 500] as const] }],
};

test.each([
  [8, '100 即将开启 妖塔 9级解锁'],
  [9, '现已开启 妖塔 9级解锁'],
  [10, '所有功能均已开启'],
])('level %i shows its rewards and what opens next', async (level, rest) => {
  await startPopUps(tables);
  const moved = vi.fn();
  MsgCenter.on(MsgType.guide_update, moved);
  ViewMgr.open(UIConstEnum.levelUp_show, level);
  // The feature button is fully grown only after one second.
  await user.wait(1);
  expect(user.read('LevelUpView')).toBe(`当前等级 ${level} 升级奖励 ${rest} 点击空白处关闭`);
  await user.tap('LevelUpView.comp');
  expect([user.sees('LevelUpView'), moved.mock.calls.length]).toEqual([false, 1]);
});

test('a title shows its first two bonuses, an unknown one nothing', async () => {
  await startPopUps(tables);
  ViewMgr.open(UIConstEnum.get_title, 7);
  expect(user.read('GetTitleView')).toBe('生命+30 攻击加成+5% 点击空白处关闭');
  // Opened straight after a known title, so texts left over from that one would show up here.
  ViewMgr.open(UIConstEnum.get_title, 8);
  expect(user.read('GetTitleView')).toBe('点击空白处关闭');
});
