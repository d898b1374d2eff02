/*
 * Exercises the helpers gathered in `CommonUtils`: item lists and costs, tooltips, texts, battle
 * results, screen positions and the reward animation. Each test starts on fresh widgets with a
 * small item table. `ViewMgr.open` is mocked, so a tooltip appears only as a recorded call with
 * its screen id and its data.
 */
import { pass } from '@test/pass';
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { drawing, group, layout } from '@/layer/layout';
import { construct } from '@/layer/layout/construct';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIGroup } from '@/layer/tree/UIGroup';
import { UIButton } from '@/layer/widgets/UIButton';
import { ItemStruct } from '@/protocol/ItemStruct';
import { STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '../CommonUtils';
import type { AnyItem, ItemList } from './itemLists';

/**
 * Bag items start at 100 here, because smaller ids are looked up as currencies of the role.
 */
const VOUCHER = 100;
const PACK = 101;
const SPIRIT = 102;
const JADE = 103;
/**
 * The same number as `PACK`: the two stand in different tables, and the type of an entry tells
 * them apart.
 */
const SWORD = 101;

const { makeItemListArr } = CommonUtils;
let opened: MockInstance;

beforeEach(async () => {
  await startWidgets({
    daoju_201: [
      { id: STONES, quality: 1 },
      { id: VOUCHER, quality: 1 },
      { id: PACK, quality: 1, leixing: 2, leixing2: 3 },
      { id: SPIRIT, quality: 1, leixing: 4, leixing2: 1 },
      { id: JADE, quality: 1, leixing: 7 },
    ],
    equip_208: [{ id: SWORD, color: 4 }],
  });
  // The reset drops calls recorded by an earlier test, since each test compares the whole list of
  // calls.
  opened = vi.spyOn(ViewMgr, 'open').mockReset().mockReturnValue(true);
});

/** Items as "id×count", with the class of what isn't an `ItemVo`. */
function read(items: readonly AnyItem[]): string {
  return items.map(({ gType, id, count }) => `${gType === 2 ? 'EquipVo ' : ''}${id}×${count}`).join(' ');
}

// Only types 1 and 2 read the second place as an id. For any other type the type itself is the id,
// so `[5,0,1200]` gives 5×1200 and the record's `configId` 9 is dropped. Equal ids stay separate
// at this stage.
test.each<[ItemList, string]>([
  ['', ''],
  ['[]', ''],
  ['[["1",101,"2"],[5,0,1200],[5,0,1]]', '101×2 5×1200 5×1'],
  ['[[2,101,1]]', 'EquipVo 101×1'],
  [[ItemStruct.create({ type: STONES, configId: 9, num: 3 })], '5×3'],
])('the list %j gives "%s"', (list, items) => {
  expect(read(makeItemListArr(list))).toBe(items);
});

test('items are merged by id, records by type and id', () => {
  const lists = ['[[1,101,2],[5,0,1]]', '[[5,0,4]]'].map(makeItemListArr);
  // Id 5 sums to 1 + 4 = 5 and comes before 101, although it stood second in its list.
  expect(read(CommonUtils.combinItemData(...lists))).toBe('5×5 101×2');
  // Each record counts as many as its type: the two of type 1 sum to 1 + 1 = 2, and the one of
  // type 2 stays apart with its own 2.
  const structs = [1, 2, 1].map((type) => ItemStruct.create({ type, configId: PACK, num: type }));
  expect(CommonUtils.aggregateByArrElements(structs).map(({ num }) => num)).toEqual([2, 2]);
});

test('the first thing that the player lacks is explained', () => {
  vi.spyOn(RoleCtrl.gInst(), 'getMoneyNum').mockReturnValue(50);
  const costs = makeItemListArr('[[5,0,50],[1,100,3],[1,101,1]]');
  // Holding 50 of 50 is enough, since only a smaller holding counts as missing. Without the second
  // argument nothing may open.
  const payable = [[], costs.slice(0, 1), costs].map((list) => CommonUtils.checkCost(list));
  expect([payable, opened.mock.calls]).toEqual([[true, true, false], []]);
  // The tooltip gets a newly made item with count 1, so the 3 in the cost list must survive.
  CommonUtils.checkCost(costs, true);
  const [[screen, missing]] = opened.mock.calls as [[number, AnyItem]];
  expect([screen, read([missing]), read(costs)]).toEqual([UIConstEnum.itemTips, '100×1', '5×50 100×3 101×1']);
});

// The first three items each meet one special branch through their table row; the voucher has no
// kind, and the sword must not be taken for the pack whose id it shares.
test.each([
  [1, PACK, UIConstEnum.giftItemTips],
  [1, SPIRIT, UIConstEnum.yuanshen_tips],
  [1, JADE, UIConstEnum.zongzu_tuteng_baoyu_tip],
  [1, VOUCHER, UIConstEnum.itemTips],
  [2, SWORD, UIConstEnum.itemTips],
])('a thing of type %i and id %i is explained by screen %i', (type, id, screen) => {
  CommonUtils.showTips(CommonUtils.makeItemVo(type, id, 1));
  expect(opened.mock.calls.map(([id]) => id)).toEqual([screen]);
});

// The digit is the tier and its repetition the stars within it: 6 gives tier 2 once, 20 gives tier
// 4 five times. From 21 on a single letter is used, and 41 lies past the last one.
test.each([
  [0, ''],
  [5, '11111'],
  [6, '2'],
  [20, '44444'],
  [21, 'a'],
  [40, 't'],
  [41, ''],
])('%i stars are "%s"', (stars, text) => {
  expect(CommonUtils.showStar(stars)).toBe(text);
});

// A zero is written only when the next digit is not zero: 1001 gets one 零 for its two zeros, and
// 2000 gets none.
test.each([
  [0, ''],
  [10, '一十'],
  [101, '一百零一'],
  [1001, '一千零一'],
  [1010, '一千零一十'],
  [2000, '二千'],
])('%i is written "%s"', (number, text) => {
  expect(CommonUtils.SectionToChinese(number)).toBe(text);
});

test('only the colours of a text change', () => {
  // The `#1` is too short to be a six-digit colour and must stay as it is.
  const text = '[color=#ff0000][b]#1[/b][/color]二[color=#00ff00]三[/color]';
  expect(CommonUtils.replaceAllColorTags(text, '#0')).toBe(text.replace(/#\w{6}/g, '#0'));
  expect(CommonUtils.replace6HexTo6Hex(text)).toBe(text.replace(/#\w{6}/g, '#677976'));
});

// Damage is compared without its sign, so −9 ties with 9 and the earlier unit stays ahead. A `gid`
// of 0 is skipped, even with 99.
test.each([
  ['the first with most damage', { 1: 5, 2: -9, 3: 9 }, 2],
  ['no unit without a number', { 0: 99, 2: 1 }, 2],
  ['the first, if no damage was counted', { 4: null, 5: null }, 4],
])('the best unit of a side is %s', (_, damages, best) => {
  const units = Object.entries(damages).map(([gid, countValue]) => ({
    puid: Number(gid),
    gid: Number(gid),
    countStruct: countValue === null ? [] : [{ countType: 1, countValue }],
  }));
  const report = { battleCountStruct: [{ camp: 1, generalCountStruct: units }] };
  expect(CommonUtils.getMVPInfoBySelf(report)?.gid).toBe(best);
  // The report has no side 2, so there is not even a first unit to fall back on.
  expect(CommonUtils.getMVPInfoBySelf(report, 2)).toBeUndefined();
});

// The design is 1280 high and top bars move from 1350 on, so 1349 still leaves the first value
// alone. At 1500 the three are 1350 + 100 − 1500, 1280 − 1500 + 100 and 100 + 220 / 2.
test.each([
  [1280, 100, 100, 100],
  [1349, 100, 31, 134.5],
  [1500, -50, -120, 210],
])('on a screen %i high things move', (height, top, zero, middle) => {
  UIRoot.gInst().resize(720, height);
  const { getPosY, getPosZeroY, getPosDiY } = CommonUtils;
  expect([getPosY(100), getPosZeroY(100), getPosDiY(100)]).toEqual([top, zero, middle]);
});

test('the pieces of a reward screen pop up in turn, and buttons wait for taps until then', async () => {
  const screen = layout({
    size: [100, 100],
    children: {
      pair: group(),
      first: drawing({ group: 'pair', scale: 0.5 }),
      second: drawing({ group: 'pair' }),
    },
  });
  const { children } = construct(new UIComponent(), screen);
  const button = new UIButton();
  // The group stands for its two drawings, which makes the button the third piece.
  CommonUtils.playRewardAni([children[0] as UIGroup, button], {});
  const states = [];
  for (let tenth = 0; tenth < 3; tenth++) {
    // Pieces start 0.1 s apart and grow for 0.1 s, ending at about 100, 200 and 300 ms; each
    // reading falls shortly after one of these ends.
    await pass(105);
    states.push([children[1]?.scaleX, children[2]?.scaleX === 1, button.touchable]);
  }
  // The first drawing returns to its laid-out scale of 0.5, not to 1.
  expect(states).toEqual([
    [0.5, false, false],
    [0.5, true, false],
    [0.5, true, true],
  ]);
});
