/*
 * Plays the spirit draw through its windows, from the tap to the answer of the zone, and reads
 * back texts, red dots and stored state. Each test begins with a new game in which the draw page
 * is already open, so counts start from nothing and the free draw is still there. The expected
 * numbers follow from the tables and from the constants in the zone.
 */
import { TITLE_LETTERS } from '@art/letters';
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { DRAW_ITEM } from './wishedSpirits';
import { SC_10190 } from './YuanShengChoujiang.messages';
import { YuanShengChoujiangCtrl } from './YuanShengChoujiangCtrl';
import { YuanShengChoujiangVo } from './YuanShengChoujiangVo';

const { yuanshenbaojian_meireimianfei, yuanshenbaojian_Ten, yuanshenbaojian_mianfeilibao } = ReddotEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(UIConstEnum.YuanShengChoujiang);
});

/**
 * The order is free draw, ten draws, free pack; the tests compare the values by place.
 */
const dots = () =>
  [yuanshenbaojian_meireimianfei, yuanshenbaojian_Ten, yuanshenbaojian_mianfeilibao].map((dot) =>
    ReddotMgr.getValue(dot),
  );
const closeRewards = () => game.tapBeside();

// The second tap finds neither a free draw nor an item to pay with, so it opens the item's tips
// and draws nothing. That leaves 1 + 10 = 11 draws: the count to a red spirit falls from 30 to 19,
// and the shards grow by 11 × 10 = 110.
test('the first draw of the day is free, ten never are', async () => {
  const shards = () => CommonUtils.getItemCount(AttrNameConst.yuanshen_suipian);
  const before = shards();
  expect(dots()).toEqual([1, 0, 1]);
  await game.tap('YuanShengChoujiangView.btn_fuhua1');
  await closeRewards();
  expect(game.read('YuanShengChoujiangView.btn_choose.bar_jindu')).toBe('10/1000');
  expect(game.read('YuanShengChoujiangView.txt_count')).toBe('29');
  await game.tap('YuanShengChoujiangView.btn_fuhua1');
  expect(game.sees('ItemTips')).toBe(true);
  await game.tapBeside();
  game.player.grant([[1, DRAW_ITEM, 10]]);
  await game.settle();
  expect(dots()).toEqual([0, 1, 1]);
  await game.tap('YuanShengChoujiangView.btn_fuhua10');
  await closeRewards();
  expect([game.read('YuanShengChoujiangView.txt_count'), ...dots()]).toEqual(['19', 0, 0, 1]);
  expect(shards()).toBe(before + 110);
});

test('a page that stands open when a new day begins offers its free draw', async () => {
  const page = 'YuanShengChoujiangView';
  await game.tap(`${page}.btn_fuhua1`);
  await closeRewards();
  expect(game.read(page)).not.toContain('本次免费');
  // The message goes straight to the controller, as if the zone had sent it at the start of a day.
  // The page is not opened again, so the text can come back only through the update event.
  YuanShengChoujiangCtrl.gInst().SC_10190(SC_10190.create({ qs: 1, freeNum: 1 }));
  expect(game.read(page)).toContain('本次免费');
});

test('an own wish needs three spirits, which are sent in the order of their ids', async () => {
  const change = 'YuanShengChoujiangChangeView';
  const choose = 'YuanShengChoujiangChooseView';
  await game.tap('YuanShengChoujiangView.btn_choose.btn_change');
  await game.tap(`${change}.com_hero2`);
  // Nothing has been picked yet, so the tile of the own wish refuses the tap and the choice stays
  // where it was.
  expect(game.read('FloatTipsView')).toBe('请先选择炫绿元神');
  await game.tap(`${change}.com_hero2.btn_change`);
  // Two picks are one short of three, so the first attempt to confirm has to fail and leave the
  // window open.
  for (const place of [3, 0]) await game.tap(`${choose}.list_choose[${place}]`);
  await game.tap(`${choose}.btn_queding`);
  expect(game.read('FloatTipsView')).toBe('选择数量不足');
  // Place 1 becomes the third pick. Place 2 then meets a full set and is refused, which leaves
  // places 0, 1 and 3.
  for (const place of [1, 2]) await game.tap(`${choose}.list_choose[${place}]`);
  expect(game.read('FloatTipsView')).toMatch(/达到最大选择数量！$/);
  await game.tap(`${choose}.btn_queding`);
  expect(game.read(`${change}.txt_chooseNum`)).toBe('已选择：3/3');
  await game.tap(`${change}.com_hero2`);
  await game.tap(`${change}.btn_queding`);
  // Confirming in the choose window fills just selectedid. These two fields change when the zone
  // has accepted the wish, so they show that the request went all the way round.
  const { selectIndex, itemId = [] } = YuanShengChoujiangVo.gInst().yuanshengChoujiangInfo ?? {};
  expect([selectIndex, itemId]).toEqual([2, [110_210, 110_220, 110_240]]);
  expect(game.read('YuanShengChoujiangView.btn_choose.txt_name')).toBe('自选炫绿元神');
});

// A wish whose name has a letter outside TITLE_LETTERS fails here, and the list in the failure
// shows which letters are absent.
test('the names of all wishes are written with the brush', () => {
  const brush = Object.values(TITLE_LETTERS).join('');
  const wishes = Object.values(Config.Y_121).flatMap(({ csys, zxys }) => [...csys, ...zxys]);
  const names = wishes.map(([, item]) => Config.daoju_201[item]?.name).join('');
  expect([...names].filter((letter) => !brush.includes(letter))).toEqual([]);
});

// Rows change places during the test. Once the free pack is used up it moves from row 0 to row 2,
// so the jade pack is then found in row 0 and the paid one in row 1.
test('packs: a free one, one for jade without a question, one for money; the last line is sold out', async () => {
  const rows = 'YuanShengLiBaoView.list_reward';
  game.player.grant([[4, 0, 1000]]);
  await game.tap('YuanShengChoujiangView.btn_libao');
  await game.tap(`${rows}[0].freeBtn`);
  await closeRewards();
  expect(dots().at(-1)).toBe(0);
  expect(game.read(`${rows}[2].nameLb`)).toBe('灵火小礼(每日限购：1/1)');
  await game.tap(`${rows}[0].costBtn`);
  await closeRewards();
  expect(game.read(`${rows}[0].nameLb`)).toBe('聚火香囊(每日限购：1/5)');
  await game.tap(`${rows}[1].payBtn`);
  await game.wait(3);
  expect(game.read(`${rows}[1].nameLb`)).toBe('炼神珍藏(每期限购：1/2)');
});
