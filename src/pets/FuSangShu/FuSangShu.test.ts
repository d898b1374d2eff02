/*
 * Plays the hub from the player's side: most steps open a page, tap or type, then compare what the
 * views show with what the player owns. Other steps go round the views, by sending requests
 * through the controllers or by changing the pets on the server's side, to reach states that taps
 * alone would not. The last test needs no views and checks how starGroups forms its groups. The
 * tests lean on the pets and items that startGame provides, so their guids, list positions and
 * counts must change together with that stock.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { beforeEach, expect, test } from 'vitest';
import { EquipCtrl } from '@/player/Equip/EquipCtrl';
import { LIFE } from '@/tables/basicAttributes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { FEATHER } from '../YiShou/growth';
import { kindCalled } from '../YiShou/kinds';
import { addPets, costOfLevels, grantPets, petsOf, removePets } from '../YiShou/YiShou.zone';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { YiShouVo } from '../YiShou/YiShouVo';
import { FuSangShuCtrl } from './FuSangShuCtrl';
import { EquipSmeltingView } from './smelting/EquipSmeltingView';
import { starGroups } from './starGroups';
import { YiJianShengXIngDlg } from './stars/YiJianShengXIngDlg';
import type { YiJianShengXIngItem } from './stars/YiJianShengXIngItem';

/**
 * Guids of single pets that the player owns from the start, not kinds; several pets can be of one
 * kind.
 */
const [PHOENIX, LINKED, KUINIU, ZHUQUE, SMALL, JIUWEI] = [10_001, 10_004, 10_006, 10_011, 10_014, 10_018];
const KUN = 10_008;
const [JADE, STONES] = [4, 5];

/** A piece of a set, and what a dismissed pet leaves. */
const [SWORD, SOUL_FLAME, REMNANT] = [101, 1202, 18];

const { fusangshu_fenjie, fusangshu_equipSmelting, fusangshu_chongxiu, fusangshu_bingjie } = UIConstEnum;
const { fusangshu, fusangshu_upstar, faxiang } = UIConstEnum;

/**
 * Assigned anew before each test, so the helpers below must read it when they are called.
 */
let game: Game;
beforeEach(async () => {
  game = await startGame();
});

test('items are decomposed as many as the counter says, and dear ones only after a question', async () => {
  // Their rows give 500 and 50 stones for one piece.
  const [ginseng, feather] = [1120, 1124];
  const [stones, owned] = [STONES, ginseng].map(CommonUtils.getItemCount) as [number, number];
  await game.open(fusangshu_fenjie);
  const page = 'ChildFuSangFenjie';
  await game.tap(`${page}.btnAdd`);
  expect(game.read('FloatTipsView')).toContain('请选择物品');
  await game.tap(`${page}.list_sele[4]`);
  expect(game.read(`${page}.input`)).toBe(String(owned));
  // Too large a number falls back to what is owned, and one within the range stays as typed.
  for (const [typed, shown] of [
    ['05', '1'],
    ['999', String(owned)],
    ['7', '7'],
  ] as const) {
    await game.type(`${page}.input`, typed);
    expect(game.read(`${page}.input`)).toBe(shown);
  }
  // From 7 the count drops to 1 and then rises to 2, which is what the sum below reckons with.
  await game.tap(`${page}.btnMin`);
  await game.tap(`${page}.btnAdd`);
  await game.tap(`${page}.list_sele[8]`);
  await game.type(`${page}.input`, '4');
  // Both choices count together: 2 at 500 and 4 at 50 make 1200. The counter belongs to the item
  // tapped last, so typing 4 leaves the first choice alone.
  expect(game.read(`${page}.list_reward`)).toBe('1200');
  await game.tap(`${page}.btn_ronglian`);
  expect(CommonUtils.getItemCount(STONES)).toBe(stones + 1200);
  expect(CommonUtils.getItemCount(ginseng)).toBe(owned - 2);
  expect(CommonUtils.getItemCount(feather)).toBe(116);
});

test('the hub begins with the items that its opening names', async () => {
  await game.open(fusangshu_fenjie, { fjId: faxiang });
  const page = 'ChildFuSangFenjie';
  await game.tap(`${page}.list_sele[0]`);
  // Four pieces of item 1143 at 5 each, which shows that the list starts with the row whose system
  // was passed as fjId.
  expect(game.read(`${page}.list_reward`)).toBe('20');
  await game.tap(`${page}.btn_ronglian`);
  expect(game.read('ViewComAlert')).toContain('您选中了高品质物品，确定要分解？');
});

test('a pet begins anew and gives back what it has cost', async () => {
  await game.open(fusangshu_chongxiu);
  const page = 'ChildFuSangCx';
  await game.tap(`${page}.get_btn`);
  expect(game.read('FloatTipsView')).toContain('请选择一个异兽进行重修');
  await game.tap(`${page}.heroList[0]`);
  expect(game.read('ViewComAlert')).toContain('该异兽已上阵，是否取消上阵？');
  await game.tap('ViewComAlert.okBt');
  expect(ownPet(PHOENIX).pos).toBe(0);
  // Counted after the pet has left its place and before the price is paid.
  const [jade, pets] = [CommonUtils.getItemCount(JADE), YiShouCtrl.gInst().yiShouData.size];
  await game.tap(`${page}.get_btn`);
  await game.tap('YiShouChongXiu.activeBt');
  expect(ownPet(PHOENIX)).toMatchObject({ star: 5, pos: 0 });
  expect(CommonUtils.getItemCount(JADE)).toBe(jade - 100);
  expect(YiShouCtrl.gInst().yiShouData.size).toBeGreaterThan(pets);
  // New pets are added behind the old ones, so cutting off the former number leaves those that
  // were given back.
  const [returned] = [...petsOf(game.player).values()].slice(pets);
  // The client's value must equal the server's, so the strength of returned pets has to be sent as
  // well.
  expect(ownPet(returned?.guid ?? 0).attrMap[LIFE]).toBe(returned?.attrList[0]?.attrValue);
  expect(ownPet(LINKED).star).toBe(10);
});

test('a pet that has evolved and begins anew gives back no stars that nobody has paid for', async () => {
  const pets = petsOf(game.player).size;
  // Read before both requests, so the end is compared with the pet as it was before it evolved.
  const stars = ownPet(KUN).star;
  YiShouCtrl.gInst().CS_545(KUN);
  await game.settle();
  YiShouCtrl.gInst().CS_519(KUN);
  await game.settle();
  expect([ownPet(KUN).star, petsOf(game.player).size]).toEqual([stars, pets]);
});

test('on a slow line a pet that has begun anew is not asked to do so once more', async () => {
  await game.open(fusangshu_chongxiu);
  await game.tap('ChildFuSangCx.heroList[0]');
  await game.tap('ViewComAlert.okBt');
  // The answer to the second tap is still on its way when the third one comes.
  game.delayAnswers(3000);
  for (const button of ['ChildFuSangCx.get_btn', 'YiShouChongXiu.activeBt', 'ChildFuSangCx.get_btn'])
    await game.tap(button);
  expect(game.sees('YiShouChongXiu')).toBe(true);
  // Outlasts the delay. A dialog opened again by the last tap would still be seen here.
  await game.wait(4);
  await game.closeRewards();
  expect([ownPet(PHOENIX).star, game.sees('YiShouChongXiu')]).toEqual([5, false]);
});

/** Feathers, which only levels and steps cost: those in the bag, and those that the pets have eaten. */
function feathers(): number {
  // Counts what the levels of all living pets have cost. A pet that is gone no longer adds to it,
  // so its share must turn up in the bag for the sum to hold.
  const eaten = [...petsOf(game.player).values()].flatMap(costOfLevels);
  return eaten.reduce(
    (sum, [, id, count]) => sum + (id === FEATHER ? count : 0),
    CommonUtils.getItemCount(FEATHER),
  );
}

test.each([
  ['begins anew', () => YiShouCtrl.gInst().CS_519(KUINIU)],
  ['is dismissed', () => FuSangShuCtrl.gInst().CS_1373({ guidList: [SMALL] })],
  [
    "is used up for another one's star",
    () => {
      // Two of the same kind first, then five of the same camp, the order and the numbers that the
      // server checks.
      const lossList = [{ guid: [ZHUQUE, 10_023] }, { guid: [JIUWEI, 10_024, 10_025, 10_026, 10_027] }];
      FuSangShuCtrl.gInst().CS_1371({ generalUpgrade: [{ guid: 10_019, lossList, itemList: [] }] });
    },
  ],
])('what a pet has learnt comes back when it %s', async (_, part) => {
  // The first number covers bag and pets, the second the bag alone. The total must stay and the
  // bag must grow, which proves that feathers moved instead of being lost or made.
  const [before, owned] = [feathers(), CommonUtils.getItemCount(FEATHER)];
  part();
  await game.settle();
  expect(feathers()).toBe(before);
  expect(CommonUtils.getItemCount(FEATHER)).toBeGreaterThan(owned);
});

test('equipment is smelted that is no better than what is worn', async () => {
  // Leaves nothing to smelt, so the pieces granted later are the only ones that the list can show.
  EquipCtrl.gInst().CG357();
  await game.settle();
  await game.tapBeside();
  await game.open(fusangshu_equipSmelting);
  const page = 'EquipSmeltingView';
  expect(game.get(EquipSmeltingView).list_sele.numItems).toBe(0);
  await game.tap(`${page}.btn_ronglian`);
  expect(game.read('FloatTipsView')).toBe('请选择要熔炼的装备');
  // Two plain swords and a better piece. Choosing all and taking one back leaves 1, so two were
  // listed and the better one was not.
  game.player.grant([
    [2, SWORD, 2],
    [2, SWORD + 400, 1],
  ]);
  await game.settle();
  await game.tapBeside();
  await game.tap(`${page}.btn_allsele`);
  await game.tap(`${page}.list_sele[0]`);
  expect(game.read(`${page}.txt_num`)).toBe('已放入：1');
  const [stones, pieces] = [CommonUtils.getItemCount(STONES), EquipCtrl.gInst().equipBagData.size];
  await game.tap(`${page}.btn_ronglian`);
  // One piece of the lowest tier gives 300 stones.
  expect(CommonUtils.getItemCount(STONES)).toBe(stones + 300);
  expect(EquipCtrl.gInst().equipBagData.size).toBe(pieces - 1);
  expect(FuSangShuCtrl.gInst().chooseNumByQuipSmelting()).toBe(0);
});

test('pets of few stars are dismissed, but none that the server protects', async () => {
  await game.open(fusangshu_bingjie);
  const page = 'ChildFuSangBingJie';
  await game.tap(`${page}.bjBt`);
  expect(game.read('FloatTipsView')).toBe('请选择要兵解的异兽');
  await game.tap(`${page}.quickBt`);
  expect(game.read(`${page}.numLb`)).toBe('已选择：7');
  // Seven pets at 20 of each kind of goods.
  expect(game.read(`${page}.getList`)).toBe('140 140');
  // A function, since it is read once before and once after the dismissal.
  const gained = () => [SOUL_FLAME, REMNANT].map(CommonUtils.getItemCount);
  const [before, pets] = [gained(), YiShouCtrl.gInst().yiShouData.size];
  // Protects a pet that is already chosen. The request then fails as a whole, and the other six
  // stay too.
  YiShouCtrl.gInst().CG521(SMALL, 1);
  await game.tap(`${page}.bjBt`);
  expect(game.read('FloatTipsView')).toContain('毕方已上阵、锁定或链接，无法使用');
  expect(YiShouCtrl.gInst().yiShouData.size).toBe(pets);
  // Chooses anew, this time without the protected pet, so six pets at 20 give 120.
  await game.tap(`${page}.quickBt`);
  await game.tap(`${page}.bjBt`);
  const dismissed = [10_015, 10_016, 10_017, 10_020, 10_021, 10_022];
  expect([SMALL, ...dismissed].filter((id) => YiShouCtrl.gInst().getVo(id))).toEqual([SMALL]);
  expect(gained()).toEqual(before.map((count) => count + 120));
  await game.tapBeside();
  await game.tap(`${page}.boxBt`);
  expect(FuSangShuCtrl.gInst().fenjieSt).toBe(1);
});

test('pets of four stars are raised at once, as long as the groups are those shown', async () => {
  await game.open(fusangshu);
  expect(ReddotMgr.getValue(fusangshu_upstar)).toBe(1);
  await game.tap('ChildFuSangUpSatr.upBt');
  const before = YiShouCtrl.gInst().yiShouData.size;
  // Swaps one pet of the shown group for another of its kind. The number of pets stays the same,
  // so the count taken before still serves at the end.
  grantPets(game.player, [kindCalled('jiuwei')]);
  removePets(game.player, [JIUWEI]);
  await game.settle();
  await game.tap('YiJianShengXIngDlg.get_btn');
  expect(game.sees('YiJianShengXIngDlg')).toBe(true);
  expect(ownPet(ZHUQUE).star).toBe(4);
  await game.tap('YiJianShengXIngDlg.list[0].box');
  // A redraw must not tick the box again, or the next tap would raise the pet.
  ViewMgr.gInst().refresh();
  await game.tap('YiJianShengXIngDlg.get_btn');
  expect(game.read('FloatTipsView')).toContain('至少选中一位异兽进行升星');
  await game.tap('YiJianShengXIngDlg.list[0].box');
  // Now the client's groups are unchanged and it is the server that refuses, naming the pet.
  YiShouCtrl.gInst().CG521(10_024, 1);
  await game.tap('YiJianShengXIngDlg.get_btn');
  expect(game.read('FloatTipsView')).toContain('九尾狐已上阵、锁定或链接');
  YiShouCtrl.gInst().CG521(10_024, 0);
  await game.tap('ChildFuSangUpSatr.upBt');
  await game.tap('YiJianShengXIngDlg.get_btn');
  expect(ownPet(ZHUQUE).star).toBe(5);
  // Two of the kind and five of the camp are used up.
  expect(YiShouCtrl.gInst().yiShouData.size).toBe(before - 7);
  expect(ReddotMgr.getValue(fusangshu_upstar)).toBe(0);
});

test('all that are given for a star are seen, as they are', async () => {
  const others = (['fenghuang', 'zhulong', 'jiuwei', 'bifang', 'zhuyan'] as const).map(kindCalled);
  removePets(game.player, [JIUWEI, 10_024, 10_025, 10_026, 10_027]);
  // Level 9 tells these pets from ones of the same kind at level 1, so the cells must show the
  // very pets that are given.
  addPets(
    game.player,
    others.map((gid) => ({ gid, star: 4, level: 9 })),
  );
  await game.open(fusangshu);
  await game.tap('ChildFuSangUpSatr.upBt');
  const row = game.get(YiJianShengXIngDlg).list.rowAt(0) as YiJianShengXIngItem;
  const cells = [row.comp2, row.comp3, row.comp4, row.comp5, row.comp6, row.comp7];
  expect(cells.map(({ vo }) => [vo?.base_id, vo?.star, vo?.lev])).toEqual([
    [kindCalled('zhuque'), 4, 1],
    ...others.map((kind) => [kind, 4, 9]),
  ]);
});

// Letters are kinds and digits places in the string; A and B share a camp, X has another. A group
// is the raised pet, two of its kind and five of its camp, who may be of its kind as well, as B3
// and B4 are in the second case. A seated pet can be raised, as A0 is, but not given: with A1
// seated no group remains.
test.each<[pets: string, seated: string, groups: string[]]>([
  ['AAABBBBB', '', ['A0 A1 A2 B3 B4 B5 B6 B7']],
  ['BBBBBAAA', '', ['B0 B1 B2 B3 B4 A5 A6 A7']],
  ['AAABBB', '', []],
  ['AAABBBBB', '0', ['A0 A1 A2 B3 B4 B5 B6 B7']],
  ['AAABBBBB', '1', []],
  // The first A uses up the others of its kind.
  ['AAABBBBXXXXXXXX', '', ['X7 X8 X9 X10 X11 X12 X13 X14']],
])('of %s, with %s seated, %j are formed', (pets, seated, groups) => {
  // The letter's code serves as the kind, so name can turn it back into the letter.
  const pool = [...pets].map((kind, id) => {
    const realm = kind === 'X' ? 2 : 1;
    return Object.assign(new YiShouVo(), {
      id,
      base_id: kind.charCodeAt(0),
      realm,
      pos: Number(seated === String(id)),
    });
  });
  const name = ({ id, base_id }: YiShouVo) => `${String.fromCharCode(base_id)}${id}`;
  expect(starGroups(pool).map((group) => group.flat().map(name).join(' '))).toEqual(groups);
});
