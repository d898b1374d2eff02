/*
 * Checks the top bar through what it shows and where its taps lead. Each test gets fresh pop-ups
 * with small tables, a role with known amounts and a new bar on the stage. The tests then call
 * open or setData, send events or tap, and read the public fields of the bar.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { RoleInfo } from '@/core/role/RoleInfo';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { UITopItem } from './UITopItem';

const { xian_yu, ling_shi, xian_yuan, ling_yuan } = AttrNameConst;
/**
 * One item for each fishing period; the first, 7, stands for period 1 and for periods beyond the
 * third.
 */
const FISH = [7, 8, 9];
/**
 * Registered so that the bar finds it with findInstance('GuideCtrl'); the last test switches its
 * flag.
 */
@registered
class GuideCtrl extends Singleton {
  isQiangzhi = false;
}

const user = new User();
let bar: UITopItem;

beforeEach(async () => {
  await startPopUps({
    fslx_214: [{ id: 3, hb: [[11, 12]] }],
    fuhua_211: [
      { id: 1, dan_huobi: [], dan_daoju: [[1, 1001, 1]] },
      { id: 2, dan_huobi: [[13, 0, 100]], dan_daoju: [] },
    ],
    xtcs_206: [{ id: 214812, other: [FISH] }],
  });
  // The amounts lie on both sides of the steps in notation: 99,999 is still written out, 123,456
  // is counted in 万 and 100,000,000 in 亿.
  const moneyData = { [xian_yu]: 99_999, [ling_shi]: 123_456, [ling_yuan]: 100_000_000 };
  RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { name: '云中鹤', vipLevel: 6, moneyData });
  bar = UIRoot.gInst().view.addChild(UITopItem.createInstance());
});

test.each([
  ['any other system', 1, undefined, [xian_yu, ling_shi]],
  ['a shop', UIConstEnum.shop, 3, [11, 12]],
  ['a shop that keeps its kind to itself', UIConstEnum.shop, undefined, [xian_yuan, ling_yuan]],
  ['a summon paid with items', UIConstEnum.fuhuaYeQian, 1, [xian_yu, 1001]],
  ['the friendly summon', UIConstEnum.fuhuaYeQian, 2, [xian_yu, 13]],
  ['a draw', UIConstEnum.FaBaoChouJiang, 1002, [xian_yu, 1002]],
  ['the fishing before its first season', UIConstEnum.north_fish_main, undefined, [xian_yu, FISH[0]]],
])('on the screen of %s the bar counts what is spent there', (_, sysId, arg, currencies) => {
  // Sets another pair first, so that the expected one cannot be left over from the start. It also
  // serves the shop without a kind: no row has the id 0, currenciesOf gives null, and xian_yuan
  // and ling_yuan remain.
  bar.setData(UIConstEnum.xianlingdian);
  bar.setData(sysId, arg);
  expect([bar.moneyId0, bar.moneyId1]).toEqual(currencies);
});

test('amounts are short', () => {
  bar.open();
  expect([bar.moneyLb0.text, bar.moneyLb1.text]).toEqual(['99999', '12.3万']);
  bar.open(UIConstEnum.xianlingdian);
  expect(bar.moneyLb1.text).toBe('1.0亿');
});

test('what changes is drawn again as long as the bar is open', () => {
  const rename = (name: string) => GameWorld.control.notify(MsgType.Setting_ChangeNameComplete, name);
  bar.open();
  rename('白鹿');
  // An empty name must not wipe the label.
  rename('');
  expect(bar.nameLb.text).toBe('白鹿');
  bar.close();
  // After close the bar no longer listens, so this name must not arrive.
  rename('青鸾');
  expect(bar.nameLb.text).toBe('白鹿');
});

test('the dot of the treasure bowl shows beside its currency only', () => {
  ReddotMgr.setValue(ReddotEnum.UITopItem, 1);
  // Without a system ling_shi is second and the dot shows; on xianlingdian ling_yuan takes that
  // place and the same value lights nothing.
  const dots = [undefined, UIConstEnum.xianlingdian].map((sysId) => {
    bar.setData(sysId);
    return bar.redImg1.visible;
  });
  expect(dots).toEqual([true, false]);
});

test('taps lead on; a tutorial that insists leaves only the portrait', async () => {
  const open = vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  const tapAll = async () => {
    // The spy is shared by both rounds; clearing it keeps the calls of the first out of the
    // second.
    open.mockClear();
    for (const button of [bar.imgBt0, bar.imgBt1, bar.vipBtn, bar.head]) await user.tap(button);
    return open.mock.calls.map(([id]) => id);
  };
  const { recharge_main, jbp, vip, SettingMain } = UIConstEnum;
  bar.open();
  expect(await tapAll()).toEqual([recharge_main, jbp, vip, SettingMain]);
  // The flag is read at each tap, so the open bar needs no redraw.
  GuideCtrl.gInst().isQiangzhi = true;
  expect(await tapAll()).toEqual([SettingMain]);
});
