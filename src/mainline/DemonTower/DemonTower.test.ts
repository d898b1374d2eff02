import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { expect, test, vi } from 'vitest';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { registered } from '@/layer/classes';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { DemonZhanlingItem } from './DemonZhanlingItem';

const user = new User();

@registered
class DemonTowerCtrl extends CtrlBase {
  warOrderAdvFirst = [1];
  warOrderReceiveId = 20;
  CS_907 = vi.fn();
}

const { Idle, Ready, Taken } = ClaimState;

test.each([
  ['taken when both tracks are', 1, 20, Taken, [Taken, Taken]],
  ['owed by a paid track bought late', 2, 20, Taken, [Taken, Ready]],
  ['out of reach above the floors passed', 2, 30, Idle, [Idle, Idle]],
])('the paid rewards are %s', async (_, qs, tongguan, statue, states) => {
  await startPopUps();
  UIPackages.gInst().load('DemonTower', () => {});
  await user.settle();
  const row = UIRoot.gInst().view.addChild(DemonZhanlingItem.createInstance());
  const cfg = { id: 1, qs, tongguan, mianfei: [[1, 1001, 1]], fufei: [[1, 1002, 1]] } as const;
  row.setData({ cfg, statue, lock: false });
  const paid = row.itemList.rowAt(0) as GridComStatue;
  expect([row.grid.statue, paid.statue]).toEqual(states);
  expect([row.cengLb.text, row.grid.vo?.id, paid.vo?.id]).toEqual([String(tongguan), 1001, 1002]);
  if (paid.statue !== Ready) return;
  await user.tap(paid);
  expect(DemonTowerCtrl.gInst().CS_907).toHaveBeenCalledOnce();
});
