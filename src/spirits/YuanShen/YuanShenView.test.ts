/*
 * Drives the spirit screens by taps, as a player would, and reads the texts, windows and stored
 * state that follow. Taps name a view and a part of it, and list places count from 0. Situations
 * that would take long to play are written into the zone's records, after which the line is cut so
 * that the reconnection brings them to the controller. Slow answers are imitated with
 * delayAnswers, to see what happens between a request and its answer.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { LianShenCostView } from './refining/LianShenCostView';
import { refining } from './refining.zone';
import { ChildYsYuanShen } from './slots/ChildYsYuanShen';
import { YuanShenGrid } from './slots/YuanShenGrid';
import { YuanShenGrid2 } from './slots/YuanShenGrid2';
import { SPIRITS } from './spirits';
import { spiritsOf } from './YuanShen.zone';
import { YuanShenCtrl } from './YuanShenCtrl';

const PHOENIX = 10_001;
const DRAGON = 10_002;
const FIRST_BOOK = 9;
const RECONNECTION = 10;
/**
 * Places 0, 1, 2, 5 and 7 of the list. In the library the fox, the flame and the crow stand at
 * places 0, 1 and 2 too, which is why the tests can tap them by number.
 */
const [FOX = 0, FLAME = 0, CROW = 0, , , SNAKE = 0, , OWL = 0] = SPIRITS.map(({ id }) => id);

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * The row of the star reached, not a count: FLAME + 1 after one rise, undefined while the
 * controller has no record.
 */
const starOf = (spirit: number) => YuanShenCtrl.gInst().getVoById(spirit)?.book_id;
const wornBy = (pet: number, slot: number) => YuanShenCtrl.gInst().getYuanShenByIdAndPos(pet, slot);

async function openSlots(pet: number): Promise<void> {
  await game.open(UIConstEnum.yishou_level, { vo: YiShouCtrl.gInst().getVo(pet), camp: 0 });
  await game.tap('YiShouView.tabList.spiritTab');
}

/** The places of the fox, the flame and the crow in the library. */
async function activate(...places: number[]): Promise<void> {
  await game.open(UIConstEnum.yuanshen);
  for (const place of places) {
    await game.tap(`ChildYuanShen.list[${place}]`);
    // The success window lies over the library and has to be closed before the next place is
    // tapped.
    expect(game.sees('YuanShenUpStarSucc')).toBe(true);
    await game.tapBeside();
  }
}

test('a spirit is activated by one tap and rises when every entry of the cost is filled', async () => {
  game.player.grant([[1, FLAME, 2]]);
  await activate(1);
  // The same place that activated the spirit now leads to raising its star.
  await game.tap('ChildYuanShen.list[1]');
  await game.tap('YuanShenUpStar.upBt');
  await game.tapBeside();
  expect([starOf(FLAME), game.read('YuanShenUpStar.list[0]')]).toEqual([FLAME + 1, '1/1']);
  // The spirit's own entry is filled by itself, as 1/1 shows, but the second entry is a choice of
  // the player, and without it nothing is sent.
  await game.tap('YuanShenUpStar.upBt');
  expect(game.read('FloatTipsView')).toBe('请放入正确的升星元神');
  await game.tap('YuanShenUpStar.list[1]');
  await game.tap('YuanShenStarSelect.list[1]');
  // One copy is needed and one is chosen, so a second choice is turned down and the count stays at
  // 1/1.
  await game.tap('YuanShenStarSelect.list[0]');
  expect(game.read('FloatTipsView')).toContain('选择数量已达上限');
  expect(game.read('YuanShenStarSelect.costLb')).toBe('已选择：1/1');
  const copies = CommonUtils.getItemCount(FOX);
  await game.tap('YuanShenStarSelect.okBt');
  await game.tap('YuanShenUpStar.upBt');
  expect([starOf(FLAME), CommonUtils.getItemCount(FOX)]).toEqual([FLAME + 2, copies - 1]);
});

test('a star that a resonance was waiting for counts at once', async () => {
  const active = (osId: number) => ({ osId, activateState: 1, generalWear: [] });
  // The snake is one star ahead, so the owl alone holds back the second level of their resonance.
  spiritsOf(game.player)
    .set(SNAKE, active(SNAKE + 1))
    .set(OWL, active(OWL));
  game.player.grant([[1, OWL, 1]]);
  game.line?.cut();
  await game.wait(RECONNECTION);
  await game.open(UIConstEnum.yuanshen_gongming);
  const group = 'YuanShenGongMing.list[2]';
  // Takes the first level, which both spirits have reached; the text then names the need of the
  // next one.
  await game.tap(`${group}.upBt`);
  expect(game.read(group)).toContain('元神均升至1星');
  await game.tap(`${group}.list[1]`);
  await game.tap('YuanShenTips.btnGroup.upStarBt');
  await game.tap('YuanShenUpStar.upBt');
  // Two windows are open, one above the other, and one tap closes one of them. The names only tell
  // the reader which.
  for (const _ of ['YuanShenUpStarSucc', 'YuanShenUpStar']) await game.tapBeside();
  await game.tap(`${group}.upBt`);
  expect(game.read(group)).toContain('元神均升至2星');
});

test('whoever owns more copies than a list can hold chooses among some of them', async () => {
  await activate(1);
  // An array holds at most 4,294,967,295 entries, so a list with one entry for each of these
  // 5,000,000,000 copies could not be made.
  game.player.grant([[1, FOX, 5_000_000_000]]);
  await game.tap('ChildYuanShen.list[1]');
  await game.tap('YuanShenUpStar.upBt');
  await game.tapBeside();
  await game.tap('YuanShenUpStar.list[1]');
  // Whatever its name suggests, this button leaves the entry filled: 1/1 is read afterwards.
  await game.tap('YuanShenStarSelect.cancelBt');
  expect(game.read('YuanShenStarSelect.costLb')).toBe('已选择：1/1');
});

test('no other spirit takes the place of a chosen one that is gone', async () => {
  await activate(1);
  await game.tap('ChildYuanShen.list[1]');
  await game.tap('YuanShenUpStar.upBt');
  await game.tapBeside();
  await game.tap('YuanShenUpStar.list[1]');
  await game.tap('YuanShenStarSelect.list[0]');
  // One fox goes and one crow comes, so the number of candidates stays the same. A choice
  // remembered by place alone would now point to another copy and still read 1/1.
  game.player.grant([
    [1, FOX, -1],
    [1, CROW, 1],
  ]);
  await game.settle();
  expect(game.read('YuanShenStarSelect.costLb')).toBe('已选择：0/1');
});

test('a star that was paid while the line broke leaves no old choice behind', async () => {
  game.player.grant([[1, FLAME, 5]]);
  await activate(1);
  await game.tap('ChildYuanShen.list[1]');
  expect(game.read('YuanShenUpStar.list[0]')).toBe('1/1');
  // Stands for two stars paid without the controller hearing of it.
  spiritsOf(game.player).set(FLAME, { osId: FLAME + 2, activateState: 1, generalWear: [] });
  game.line?.cut();
  await game.wait(RECONNECTION);
  // The third star needs two copies of the flame. The choice of 1/1 made for the first star was
  // dropped when SC_10100 emptied costData.
  expect(game.read('YuanShenUpStar.list[0]')).toBe('2/2');
});

test('on a slow line nothing more is chosen for a star that has come', async () => {
  game.player.grant([[1, FLAME, 5]]);
  await activate(1);
  await game.tap('ChildYuanShen.list[1]');
  game.delayAnswers(3000);
  await game.tap('YuanShenUpStar.upBt');
  // Opens the choice while the answer to the rise is still under way, so it belongs to a star that
  // is about to be passed.
  await game.tap('YuanShenUpStar.list[0]');
  expect(game.sees('YuanShenStarSelect')).toBe(true);
  await game.wait(5);
  // Closes the success window. The choice below it must be gone by itself, for its entry belongs
  // to the old star.
  await game.tapBeside();
  expect([starOf(FLAME), game.sees('YuanShenStarSelect')]).toEqual([FLAME + 1, false]);
});

test('a spirit that the player lacks only explains itself', async () => {
  await game.open(UIConstEnum.yuanshen);
  await game.tap('ChildYuanShen.list[9]');
  expect(game.read('YuanShenTips')).toContain('莲胎');
  expect(game.read('YuanShenTips')).not.toContain('升星');
  await game.tapBeside();
  await game.tap('ChildYuanShen.levelBt');
  expect(game.read('FloatTipsView')).toBe('升级经验不足，请激活或升星元神');
});

test('a pet puts spirits on, and takes one over from another pet', async () => {
  await activate(0, 2);
  await openSlots(PHOENIX);
  await game.tap('ChildYsYuanShen.equipBt');
  expect([wornBy(PHOENIX, 1), wornBy(PHOENIX, 2)]).toEqual([FOX, CROW]);
  await openSlots(DRAGON);
  await game.tap('ChildYsYuanShen.offBt');
  expect(game.read('FloatTipsView')).toBe('没有可卸下的元神');
  // The items count from 0 and the slots from 1, so item2 is slot 3, and item4 below is slot 5.
  await game.tap('ChildYsYuanShen.item2');
  await game.tap('YuanShenChange.list[0]');
  // The fox is still worn by the phoenix, so a second window asks before it changes hands.
  // Afterwards slot 1 of the phoenix is empty.
  await game.tap('YuanShenReplaceItem.btn');
  expect([wornBy(PHOENIX, 1), wornBy(DRAGON, 3)]).toEqual([0, FOX]);
  await game.tap('YuanShenChange.item4');
  await game.tap('YuanShenChange.list[2]');
  expect(game.read('FloatTipsView')).toContain('该元神已经在其他孔位上穿戴');
  await game.tap('YuanShenChange.item2');
  // Tapping the spirit that the slot already wears takes it off.
  await game.tap('YuanShenChange.list[0]');
  expect(wornBy(DRAGON, 3)).toBe(0);
});

test('a pet that begins anew below its sixth star can give its spirits back', async () => {
  await activate(0);
  await openSlots(PHOENIX);
  await game.tap('ChildYsYuanShen.equipBt');
  // Lowers the star in the zone while a spirit is worn, and the reconnection tells the client.
  Object.assign(petsOf(game.player).get(PHOENIX) ?? {}, { star: 5 });
  game.line?.cut();
  await game.wait(RECONNECTION);
  await openSlots(PHOENIX);
  expect(game.get(ChildYsYuanShen).item0.stateCtrl.selectedPage).toBe('filled');
  await game.tap('ChildYsYuanShen.offBt');
  expect(wornBy(PHOENIX, 1)).toBe(0);
  // The tab stays as long as there is something to give back and disappears once the slot is
  // empty.
  expect(game.sees('YiShouView.tabList.spiritTab')).toBe(false);
});

test('offerings are chosen up to what the next star of refining needs', async () => {
  await game.open(UIConstEnum.lianshen_fanxu);
  await game.tap('LianShenView.upBt');
  expect(game.read('FloatTipsView')).toBe('炼神未圆满');
  await game.tap('LianShenItem.lsBt');
  expect(game.read('LianShenCostView')).toContain('没有可投入的元神');
  await game.tap('LianShenCostView.okBt');
  const perfect = { osId: FOX + 5, activateState: 1, generalWear: [] };
  // Calls the handler directly, so only the controller learns of the fox with all its stars; the
  // zone's record is untouched.
  YuanShenCtrl.gInst().SC_10100({ exp: 0, level: 0, originalSpiritInfo: [perfect], resonanceInfo: [] });
  await game.tap('LianShenItem.lsBt');
  // The first star needs one offering: place 3 is taken and place 4 is refused, and the refresh
  // must not lose that choice.
  for (const place of [3, 4]) await game.tap(`LianShenCostView.list[${place}]`);
  // A new day begins.
  ViewMgr.gInst().refresh();
  expect(game.get(LianShenCostView).list.selection.indexes).toEqual([3]);
  expect(game.read('LianShenCostView.numLb')).toBe('1/1');
});

test('on a slow line nothing is chosen for what an earlier offering has filled', async () => {
  spiritsOf(game.player).set(FOX, { osId: FOX + 5, activateState: 1, generalWear: [] });
  Object.assign(refining(game.player), { stage: 1, star: 3 });
  game.line?.cut();
  await game.wait(RECONNECTION);
  await game.open(UIConstEnum.lianshen_fanxu);
  game.delayAnswers(3000);
  await game.tap('LianShenItem.lsBt');
  await game.tap('LianShenCostView.list[0]');
  await game.tap('LianShenCostView.okBt');
  // Opened again before the first offering is answered, when the screen cannot yet know that part
  // of the need is met.
  await game.tap('LianShenItem.lsBt');
  await game.wait(5);
  await game.tap('LianShenCostView.keyBt');
  await game.tap('LianShenCostView.okBt');
  await game.wait(5);
  // The need is 2. The first offering counts towards it, so the second may only add what is still
  // lacking, and the sum must not pass 2.
  expect(game.read('LianShenItem.nameLb')).toBe('橙色元神:2/2');
});

test('slots of other players tell what is worn, or what opens them', async () => {
  const pet = Object.assign(new YiShouVo(), { star: 7 });
  const spirit = { osId: FOX + 2, activateState: 1, generalWear: [] };
  await game.open(UIConstEnum.yuanshen);
  const cell = YuanShenGrid.createInstance();
  const told = [1, 3, 4, FIRST_BOOK].map((slot) => {
    // Only slot 1 gets a spirit, so the others have to tell their own state. With 7 stars slot 3
    // is just open, slot 4 waits for 8, and the first book slot depends on refining, not on the
    // pet's star.
    cell.setData2(rowIn(Config.yscw_108, slot), pet, slot === 1 ? spirit : undefined);
    return cell.nameLb.text;
  });
  expect(told).toEqual(['眠狐', '可添加', '8星解锁', '炼神1重解锁']);
  const other = YuanShenGrid2.createInstance();
  other.setData(rowIn(Config.yscw_108, 3), pet);
  // This kind of cell names the condition even though the pet, with exactly 7 stars, already meets
  // it.
  expect(other.nameLb.text).toBe('7星解锁');
});
