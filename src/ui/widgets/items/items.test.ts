/*
 * Checks what the cells for items, rewards and artefacts show for given data, and what a tap on
 * them does. Each test starts with small tables of its own and a spy in place of ViewMgr.open, so
 * a window that is asked for is counted but not opened. Looks are compared as names of visible
 * children, and taps go through a simulated user on cells that hang on the root.
 */
import { User } from '@test/harness/User';
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { Requests, SendResult } from '@/core/ctrl/Requests';
import { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIRoot } from '@/layer/stage/UIRoot';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from '../common/itemLists';
import { GridCom } from './GridCom';
import { ClaimState, GridComStatue } from './GridComStatue';
import { GridFabao } from './GridFabao';

const PEACH = 1;
const SHARD = 2;
const HONEY = 3;
const LIMITED = 4;
const SWORD = 5;
const PLAIN_SWORD = 6;
/**
 * May repeat the number of PEACH, because it is looked up in fabao_250 and not in daoju_201.
 */
const LANTERN = 1;

const user = new User();
let opened: MockInstance;

beforeEach(async () => {
  // The swords differ in their tz, which leads to a row of zbpztz_208: biaoshi 603 gives a corner
  // mark with the level 3, biaoshi 3 a mark without a level.
  await startWidgets({
    daoju_201: [
      { id: PEACH, icon: 1001, quality: 3 },
      { id: SHARD, icon: 1002, quality: 7, star: 21, realm: 1, strength: 9, leixing: 5 },
      { id: HONEY, icon: 1003, quality: 2, jb: 124 },
      { id: LIMITED, icon: 1004, quality: 2, jb: 2, tx: 301 },
    ],
    equip_208: [
      { id: SWORD, icon: 2001, color: 4, star: 7, tz: 1 },
      { id: PLAIN_SWORD, icon: 2001, color: 4, tz: 2 },
    ],
    fabao_250: [{ id: LANTERN, icon: 'lantern', pinzhi: 4 }],
    zbpztz_208: [
      { id: 1, biaoshi: 603 },
      { id: 2, biaoshi: 3 },
    ],
  });
  // The reset drops calls left from an earlier test; without it the exact call counts below would
  // add up from test to test.
  opened = vi.spyOn(ViewMgr, 'open').mockReset().mockReturnValue(true);
});

/** What is seen of a cell besides its frame and its icon. */
function marksOf(cell: GridCom | GridFabao): string[] {
  // A loader with an empty url draws nothing even while it is shown, so it does not count. The
  // names keep the order of the children in the layout, and the expected lists must follow it.
  const marks = cell.children.filter((child) => child._shown && !('url' in child && child.url === ''));
  return marks.map(({ name }) => name).filter((name) => !['gridBg', 'iconImg'].includes(name));
}

// A count is written out up to 99999; 100000 is shortened to 10万, as 万 is ten thousand. A single
// item shows no number.
test.each([
  ['one of a kind', () => ItemVo.create(PEACH), [], ''],
  ['five digits', () => ItemVo.create(PEACH, 99999), ['numLb'], '99999'],
  ['six digits', () => ItemVo.create(PEACH, 100000), ['numLb'], '10万'],
  ['a shard', () => ItemVo.create(SHARD), ['strengthImg', 'realmImg', 'fragImg', 'starList'], ''],
  ['what lasts a day', () => ItemVo.create(HONEY), ['timeGroup', 'timeBg', 'timeLb'], '24小时'],
  ['what shines and is limited', () => ItemVo.create(LIMITED), ['spineComp', 'flagImg'], ''],
  ['equipment of a tier', () => EquipVo.create(SWORD), ['equipjiao', 'equipjiaolv', 'starList'], '3'],
  ['equipment without a level', () => EquipVo.create(PLAIN_SWORD), ['equipjiao'], ''],
] as [string, () => AnyItem, string[], string][])('a cell shows %s', (_, make, marks, text) => {
  const cell = GridCom.createInstance();
  // Filled with seven shards first, which light the stars, the camp, the grade and the number. Any
  // of these that the next item fails to clear would turn up in the list.
  cell.setData(ItemVo.create(SHARD, 7));
  cell.setData(make());
  expect([marksOf(cell), user.read(cell)]).toEqual([marks, text]);
  cell.setData(null);
  expect([marksOf(cell), cell.iconImg.visible]).toEqual([['hollow'], false]);
});

test.each([
  ['an artefact with its stars', LANTERN, 7, ['starList'], 'fabao/lantern'],
  ['an artefact without stars', LANTERN, 0, [], 'fabao/lantern'],
  ['no artefact', null, 0, ['hollow'], null],
])('a cell shows %s', (_, id, stars, marks, icon) => {
  const cell = GridFabao.createInstance();
  // Starts with three stars, so that zero stars and no artefact must each clear what was there.
  cell.setData(LANTERN, 3);
  cell.setData(id, stars);
  expect([marksOf(cell), cell.iconImg._shown ? cell.iconImg.url : null]).toEqual([marks, icon]);
});

test('a tap on a cell explains it and does not reach the row around it, unless that wants it', async () => {
  const tapped = vi.fn();
  const row = UIRoot.gInst().view.addChild(GridComStatue.createInstance());
  row.on(UIEvent.CLICK, tapped);
  row.setData(ItemVo.create(PEACH));
  await user.tap(row.grid);
  expect(opened).toHaveBeenCalledExactlyOnceWith(UIConstEnum.itemTips, row.vo);
  expect(tapped).not.toHaveBeenCalled();
  // With tips off the cell opens nothing and lets the tap through to the row. The counts become
  // [1, 1]: the one opening is still that of the first tap, and the row has now heard its first.
  row.grid.isShowTips = false;
  row.setData(ItemVo.create(PEACH));
  await user.tap(row.grid);
  expect([opened.mock.calls.length, tapped.mock.calls.length]).toEqual([1, 1]);
});

test('a reward that is ready is claimed once; after that a tap explains it', async () => {
  const claim = vi.fn();
  const cell = UIRoot.gInst().view.addChild(GridComStatue.createInstance());
  cell.setData(ItemVo.create(PEACH), ClaimState.Ready, false, Handler.create(null, claim));
  await user.tap(cell);
  expect([claim.mock.calls.length, opened.mock.calls.length]).toEqual([1, 0]);
  // No new data arrives between the taps, so the cell itself has to remember that it was claimed:
  // the count stays 1 and the tip opens instead.
  await user.tap(cell);
  expect([claim.mock.calls.length, opened.mock.calls.length]).toEqual([1, 1]);
});

test('what is locked explains itself, also while an answer is on its way', async () => {
  const cell = UIRoot.gInst().view.addChild(GridComStatue.createInstance());
  cell.setData(ItemVo.create(PEACH), ClaimState.Ready, true);
  // The channel accepts the request but never answers, which leaves it pending while the cell is
  // tapped.
  Requests.gInst().channel = { send: () => SendResult.Sent };
  Requests.gInst().send(NProtoNum.CS_193);
  await user.tap(cell);
  expect(opened).toHaveBeenCalledExactlyOnceWith(UIConstEnum.itemTips, cell.vo);
});

// A lock outweighs the state: all three locked rows show the same marks, and even a ready reward
// loses its dot.
test.each([
  [ClaimState.Idle, false, []],
  [ClaimState.Idle, true, ['zhezhaoImg', 'lock']],
  [ClaimState.Ready, false, ['redImg']],
  [ClaimState.Ready, true, ['zhezhaoImg', 'lock']],
  [ClaimState.Taken, false, ['zhezhaoImg', 'drawGroup']],
  [ClaimState.Taken, true, ['zhezhaoImg', 'lock']],
])('the marks of state %i, locked: %s', (state, locked, marks) => {
  const cell = GridComStatue.createInstance();
  cell.setData(ItemVo.create(PEACH), state, locked);
  const { zhezhaoImg, lock, drawGroup, redImg } = cell;
  // The names come in the order of this array, not of the layout. The groups lock and drawGroup
  // stand for their members.
  expect([zhezhaoImg, lock, drawGroup, redImg].filter((mark) => mark._shown).map(({ name }) => name)).toEqual(
    marks,
  );
});
