/*
 * Drives a real `ZhanlingComp` by taps and server time, with one pass and one product in the
 * tables. Claims land in the shared array `claimed`, whose entries show which track was asked for.
 * Purchases, closing and opened views are caught by spies, so the tests read what the panel asked
 * for without its effects.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { type AnyItem, makeItemVo } from '../common/itemLists';
import { ClaimState } from '../items/GridComStatue';
import type { PassTier } from './PassTier';
import { ZhanlingComp } from './ZhanlingComp';

const SCREEN = 101510;
const PASS = 1;
const PRODUCT = 60;
const user = new User();
const claimed: unknown[] = [];
/**
 * Records the argument it is run with: 1 or 2 from the cells of a step, undefined from the main
 * button, which passes none.
 */
const claims = Handler.create(null, (track) => claimed.push(track));
let panel: ZhanlingComp;

beforeEach(async () => {
  // Emptied in place, because `claims` holds on to this very array.
  claimed.length = 0;
  await startPopUps({
    zl_010: [{ id: PASS, cz: PRODUCT, mf: '免费', tj: '条件', jj: '进阶', bjt: '1' }],
    chongzhi_602: [{ id: PRODUCT, price: 98 }],
  });
  UIPackages.gInst().load('ZhanLing', () => {});
  await user.settle();
  panel = UIRoot.gInst().view.addChild(ZhanlingComp.createInstance());
});

/**
 * Leaving out `endTime` passes undefined, so the default of 0 applies and the pass has no end.
 */
const show = (isBought: boolean, endTime?: number) =>
  panel.setData(SCREEN, PASS, [makeItemVo(1, 1001, 1)], isBought, claims, endTime);

test('the paid track is sold first; then all rewards are claimed, once', async () => {
  const buy = vi.spyOn(RoleCtrl.gInst(), 'CS_135').mockReturnValue();
  show(false);
  expect([panel.getBtn.title, panel.timeGro.visible]).toEqual(['98元', false]);
  await user.tap(panel.getBtn);
  expect([buy.mock.calls, claimed]).toEqual([[[PRODUCT]], []]);
  // The same panel is filled again, as after a purchase, which also hands it the claim handler
  // anew.
  show(true);
  expect(panel.getBtn.title).toBe('一键领取');
  await user.tap(panel.getBtn);
  await user.tap(panel.getBtn);
  // Two taps leave a single claim, and the second one brings the tip.
  expect([claimed, user.read('FloatTipsView')]).toEqual([[undefined], '没有可领取奖励']);
});

test('the screen closes when the season ends', async () => {
  // The panel calls the static `close`, while the spy sits on the instance: the test relies on the
  // one reaching the other.
  const close = vi.spyOn(ViewMgr.gInst(), 'close').mockReturnValue();
  GlobalCtrl.gInst().serverTime = 1000;
  // Ends one second after the server time of 1000, hence the label of one second.
  show(true, 1001);
  expect(panel.timeLb.text).toBe('00分01秒');
  GlobalCtrl.gInst().serverTime = 1001;
  await user.wait(3);
  expect(close.mock.calls).toEqual([[SCREEN]]);
});

/**
 * By default both rewards are ready and the paid track is bought, as `isBuy` is false.
 */
function tierWith(state: Partial<PassTier>): PassTier {
  return {
    free: makeItemVo(1, 1001, 1),
    awards: [makeItemVo(1, 1002, 1)],
    st_Free: ClaimState.Ready,
    st_awards: ClaimState.Ready,
    num: '10',
    isBuy: false,
    ...state,
  };
}

test('a long ladder begins at what is not claimed yet', async () => {
  const claimed = Array.from({ length: 20 }, () => tierWith({ st_Free: ClaimState.Taken }));
  const rest = Array.from({ length: 10 }, () => tierWith({ num: '21' }));
  panel.showTiers([...claimed, ...rest], claims);
  await user.wait(1);
  // Steps 0 to 19 are taken, so the first open one has index 20.
  expect(panel.itemList.firstInView).toBe(20);
});

test.each<[string, Partial<PassTier>, unknown[]]>([
  ['a paid track that is not bought', { isBuy: true }, [1, 1002]],
  ['a bought track', {}, [1, 2]],
  ['steps that are not reached', { st_Free: ClaimState.Idle, st_awards: ClaimState.Idle }, [1001, 1002]],
])('taps on the cells of %s claim or explain', async (_, state, heard) => {
  // The spy outlives a case, so the calls of the one before are cleared.
  const open = vi.spyOn(ViewMgr, 'open').mockClear().mockReturnValue(true);
  panel.showTiers([tierWith(state)], claims);
  await user.tap('ZhanlingComp.itemList[0].grid');
  await user.tap('ZhanlingComp.itemList[0].itemList[0]');
  const explained = open.mock.calls.map(([, item]) => (item as AnyItem).id);
  // Claims come first and explained items after them, whatever the order of the taps. `[1, 1002]`
  // is a claimed free reward and a paid item that was only shown.
  expect([...claimed, ...explained]).toEqual(heard);
});
