/*
 * Plays the growth of pets through a running game: most tests open a pet's star page, tap slots
 * and cells by their paths and read the texts that come of it. A new game starts before each test,
 * so pets and choices don't carry over. The page has to be opened with show before a slot or the
 * selector can be reached. ownPet gives the client's pet and petsOf the zone's, so a test that
 * changes only the first changes what is shown, not what the zone reckons with.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SOUL_FLAME } from '../growth';
import { kindCalled } from '../kinds';
import { YiShouPotentialSkin } from '../potentials/YiShouPotentialSkin';
import { CS_511, SC_512 } from '../YiShou.messages';
import { grantPets, petsOf } from '../YiShou.zone';
import { YiShouCtrl } from '../YiShouCtrl';
import { ChildYiShouStar } from './ChildYiShouStar';
import { StarCosts } from './StarCosts';
import { StarGrowth } from './starGrowth';
import { YiShouUpStarSelect } from './YiShouUpStarSelect';

/** With 18, 15, 7 and 4 stars; the first two are locked and seated. */
const [PHOENIX, DRAGON, FOX, YOUNG] = [10_001, 10_002, 10_007, 10_019];
/**
 * It begins at stage 3, so that one raise brings it to 4.
 */
const CHAOS_PET = 10_005;
/** Of fire, with 3 stars. */
const SMALL = 10_014;

/**
 * The index is that of the entry in the cost. With 7 stars, slot 0 takes a copy with 5 stars, slot
 * 1 one of the same camp with 5, and slot 2 any two with 4.
 */
const slot = (index: number) => `StarCosts.costList[${index}]`;
const OK = 'YiShouUpStarSelect.okBt';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Functions, not constants, because each test has a game and views of its own.
 */
const store = () => YiShouCtrl.gInst();
const costs = () => game.get(StarCosts);
const selector = () => game.get(YiShouUpStarSelect);

async function show(id: number): Promise<void> {
  await game.open(UIConstEnum.yishou_level, { vo: ownPet(id), camp: 0 });
  await game.tap('YiShouView.tabList.starTab');
}

/** The cell of a pet in the open selector. */
function cellOf(id: number): UIObject {
  const { list } = selector();
  const cells = Array.from({ length: list.numItems }, (_, index) => list.rowAt(index));
  // Found by identity, not by id. The failure throws, and the test of slots that leave each
  // other's pets relies on that.
  return cells.find((cell) => cell?.vo === ownPet(id)) ?? expect.fail(`Pet ${id} is not offered`);
}

/**
 * The ids come in the order of the list, so tests that expect several sort them first.
 */
const ticked = () => {
  const { list } = selector();
  const cells = Array.from({ length: list.numItems }, (_, index) => list.rowAt(index));
  return cells.flatMap((cell) => (cell?.selected ? cell.vo.id : []));
};

test('a pet that asks twice gets no tick from its first answer, and is not given unseen', async () => {
  // Locked and seated at once, the pet raises two questions. With its 3 stars it fits slot 1 of a
  // pet with 4.
  Object.assign(ownPet(SMALL), { lock_status: 1, pos: 9 });
  await show(YOUNG);
  await game.tap(slot(1));
  await game.tap(cellOf(SMALL));
  expect(game.read('ViewComAlert')).toContain('该异兽已锁定，是否解除锁定？');
  await game.tap('ViewComAlert.okBt');
  // Consent lifts the lock and no more: the pet has to be tapped again, which brings the second
  // question.
  expect([ticked(), game.read('YiShouUpStarSelect.costLb')]).toEqual([[], '已选择：0/1']);
  await game.tap(cellOf(SMALL));
  expect(game.read('ViewComAlert')).toContain('该异兽已上阵，是否下阵该异兽？');
});

test('what one slot takes leaves the others, and ticks stay with their pets', async () => {
  await show(FOX);
  const others = [10_009, 10_010, 10_011, 10_012].map(ownPet);
  // Four stars make them fit slot 2. Nothing is sent to the zone here, so the client's pets are
  // enough.
  for (const other of others) other.star = 4;
  await game.tap(slot(2));
  const chosen = [10_011, 10_012];
  for (const id of chosen) await game.tap(cellOf(id));
  expect(ticked().sort()).toEqual(chosen);
  await game.tap(cellOf(10_010));
  expect(game.read('FloatTipsView')).toContain('选择数量已达上限');
  await game.tap(OK);
  expect(game.read(slot(2))).toBe('2/2');
  // Now it has the 5 stars that slot 1 asks for, but offerFor leaves out what another entry holds.
  ownPet(10_011).star = 5;
  await game.tap(slot(1));
  expect(() => cellOf(10_011)).toThrow('not offered');
  await game.tapBeside();
  ownPet(10_011).star = 4;
  await game.tap(slot(2));
  expect(ticked().sort()).toEqual(chosen);
});

test('a copy that the player takes out stays out, whatever comes in', async () => {
  await show(YOUNG);
  expect(game.read(slot(0))).toBe('1/1');
  await game.tap(slot(0));
  await game.tap(cellOf(ticked()[0] ?? 0));
  await game.tap(OK);
  // The slot now holds an empty list, which keepChosen retains. chosenFor fills only an absent
  // entry, so the copy does not come back.
  game.player.grant([[1, SOUL_FLAME, 1]]);
  await game.settle();
  expect(game.read(slot(0))).toBe('0/1');
});

test('on a slow line what is chosen for a star stays so until that comes, and nothing offers it again', async () => {
  await show(YOUNG);
  await game.tap(slot(1));
  await game.tap('YiShouUpStarSelect.list[0]');
  await game.tap(OK);
  game.delayAnswers(3000);
  await game.tap('StarCosts.upstarBt');
  await game.tap('StarCosts.upstarBt');
  // The second tap still finds the choice in costData, since takeChosen leaves it there; an
  // emptied choice would bring the tip about lacking materials.
  expect(game.sees('FloatTipsView')).toBe(false);
  await game.tap(slot(1));
  expect(ticked()).toEqual([SMALL]);
  await game.wait(5);
  await game.tapBeside();
  // At 5 stars slot 1 asks for a pet with 5 stars, and the former choice has gone with the raise,
  // hence 0/1.
  expect([ownPet(YOUNG).star, game.sees('YiShouUpStarSelect'), game.read(slot(1))]).toEqual([
    5,
    false,
    '0/1',
  ]);
});

test('items stand in for pets one by one, each for one slot', async () => {
  await show(FOX);
  await game.tap(slot(1));
  expect(selector().list.numItems).toBe(3);
  await game.tap('YiShouUpStarSelect.list[1]');
  // The line breaks while the selector is open, and the tick made before has to outlast that.
  game.line?.cut();
  await game.wait(12);
  await game.tap(OK);
  game.player.grant([[1, SOUL_FLAME, 1]]);
  await game.settle();
  expect(game.read(slot(1))).toBe('1/1');
  await game.tap(slot(1));
  // unitsIn takes the chosen unit off the stack before it makes the free ones, so the list stays
  // at 3 and does not grow to 4.
  expect([selector().list.numItems, ticked()]).toEqual([3, [1111]]);
});

test('a request for more items than a list can hold ends neither the zone nor the growth of others', () => {
  const client = TestClient.withRole(game.zone, '梅');
  // An array holds at most 4,294,967,295 entries, so making one entry for each of these units
  // would throw. The zone reckons with the number instead.
  client.ask(CS_511, { guid: FOX, itemList: [{ itemId: 1111, itemNum: 5_000_000_000 }] });
  expect([client.latest(SC_512), game.errors]).toEqual([undefined, []]);
});

test('immortal steps lead to the next star, and core pets are given only after a question', async () => {
  // One pet for each of the four steps.
  grantPets(game.player, Array<number>(4).fill(kindCalled('qinglong')));
  await game.settle();
  await show(DRAGON);
  expect(costs().stateCtrl.selectedIndex).toBe(StarGrowth.Immortal);
  for (const step of [0, 1, 2, 3]) {
    await game.tap(`StarCosts.xjList[${step}]`);
    // Only copies of the pet itself are chosen beforehand, so each step begins with an empty slot.
    expect(game.read(slot(0))).toBe('0/1');
    await game.tap(slot(0));
    await game.tap('YiShouUpStarSelect.list[0]');
    expect(game.read('ViewComAlert')).toContain('S+核心异兽，确认作为消耗材料吗？');
    await game.tap('ViewComAlert.okBt');
    await game.tap(OK);
    await game.tap('StarCosts.upstarBt');
    // A step adds 100 hundredths of a percent, which is 1%.
    expect(game.read('YsActiveXianJieSucc')).toContain('生命加成 1%');
    await game.tapBeside();
  }
  // The fourth step turns into the star and clears the steps taken.
  expect(ownPet(DRAGON)).toMatchObject({ star: 16, god_levData: [] });
});

test('a chaos pet takes a copy of itself for its next stage, but none that is linked', async () => {
  await show(CHAOS_PET);
  expect(game.read('ChaosStages.costGrid')).toBe('0/1');
  await game.tap('ChaosStages.hyBt');
  expect(game.read('FloatTipsView')).toContain('未放入正确的升阶消耗');
  grantPets(game.player, [kindCalled('hundun')]);
  await game.settle();
  // The slot fills without a tap, as chosenFor picks a free copy by itself.
  expect(game.read('ChaosStages.costGrid')).toBe('1/1');
  await game.tap('ChaosStages.hyBt');
  expect([ownPet(CHAOS_PET).hy_lv, store().getYsDataById(kindCalled('hundun'))]).toEqual([
    4,
    [ownPet(CHAOS_PET)],
  ]);
});

test.each([
  ['a pet', PHOENIX],
  ['a chaos pet, which has its stars from its partner,', CHAOS_PET],
])('%s chooses potentials by a tap once the stars are there', async (_, id) => {
  // Client and zone keep separate records of a pet, and both need the stars.
  for (const one of [ownPet(id), petsOf(game.player).get(id)]) Object.assign(one ?? {}, { star: 18 });
  await show(id);
  expect(game.get(ChildYiShouStar).potBt.checkNotice).toBe(true);
  await game.tap('ChildYiShouStar.potBt');
  await game.tap('YiShouPotentialSkin.list[0].list[2]');
  // 1003 is tier 1 × 1000 + 3, the third option, which is list[2] counted from 0.
  expect([ownPet(id).potMap, game.read('YiShouPotentialSkin.nameLb')]).toEqual([{ 17: 1003 }, '疾风']);
  await game.tap('YiShouPotentialSkin.list[2].list[0]');
  expect(game.read('FloatTipsView')).toContain('当前仙术未激活');
  expect(game.get(YiShouPotentialSkin).list.rowAt(0)?.list.rowAt(2)?.state.selectedPage).toBe('chosen');
});
