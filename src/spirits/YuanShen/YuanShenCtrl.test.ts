/*
 * Plays the spirits through YuanShenCtrl in a running game and compares what the controller has
 * stored with the zone's records or the tables. A test grants items to game.player, sends CS_
 * requests and waits with game.settle(), because those methods only send and it is the SC_
 * handlers that change the controller. Where the preparation would be long, the zone's records are
 * written directly. A new game is started before each test.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { Random } from '@/layer/Random';
import { removePets } from '@/pets/YiShou/YiShou.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { ItemStruct } from '@/protocol/ItemStruct';
import type { GeneralWear } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { fromTo } from '@/tables/fromTo';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { refining } from './refining.zone';
import { BREAKTHROUGH, SPIRITS } from './spirits';
import { spiritsOf } from './YuanShen.zone';
import { YuanShenCtrl } from './YuanShenCtrl';

const [PHOENIX, DRAGON, OX, FOX_PET] = [10_001, 10_002, 10_006, 10_007];
const [FOX = 0, FLAME = 0, , , HARE = 0] = SPIRITS.map(({ id }) => id);
const SLOTS = fromTo(1, 16);
/**
 * Slots below 9 are asked for with CS_10107 to CS_10115, those from 9 on with CS_10517 to
 * CS_10525.
 */
const FIRST_BOOK = 9;
const RECONNECTION = 10;
/** Until what got no answer can be asked again. */
const SILENCE = 5;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => YuanShenCtrl.gInst();
const powerOf = (pet: number) => YiShouCtrl.gInst().getVo(pet)?.power ?? 0;
const item = (configId: number, num: number) => ItemStruct.create({ type: 1, configId, num });

async function activate(...spirits: number[]): Promise<void> {
  game.player.grant(spirits.map((spirit) => [1, spirit, 1]));
  // The copies have to arrive before they are used; the second settle lets the answers reach the
  // controller.
  await game.settle();
  for (const spirit of spirits) store().CS_10103(spirit);
  await game.settle();
}

/** Pays every star with copies of the spirit. */
async function perfect(spirit: number): Promise<void> {
  await activate(spirit);
  game.player.grant([[1, spirit, 99]]);
  // The rows of a spirit's stars follow each other, and the first missing one ends the loop. A
  // request names the row it rises from: FLAME goes out as FLAME to FLAME + 4, in this order and
  // without waiting, and ends at FLAME + 5.
  for (let star = spirit; Config.ysjcdj_110[star + 1]; star++) {
    // Entries of kind 1 are paid with the spirit's own copies and are not named in the request. A
    // cost of [1, 1] and [13, 1] leaves [13, 1], for which one more copy is offered.
    const others = rowIn(Config.ysjcdj_110, star).sxsl.filter(([kind]) => kind !== 1);
    store().CS_10105(
      star,
      others.map(([, count]) => item(spirit, count)),
    );
  }
  await game.settle();
}

test('a new spirit goes from the bag to a pet, whose power shows it', async () => {
  expect(store().getVoById(HARE)).toBeUndefined();
  game.player.grant([[1, HARE, 1]]);
  await game.settle();
  expect([store().getVoById(HARE)?.activateState, store().checkNoticeByColor(3)]).toEqual([0, true]);
  const before = powerOf(DRAGON);
  // Asked too early on purpose: the spirit is only in the bag, so the slot has to stay 0.
  store().CS_10107(DRAGON, HARE, 1);
  await game.settle();
  expect([game.read('FloatTipsView'), store().getYuanShenByIdAndPos(DRAGON, 1)]).toEqual(['元神未激活', 0]);
  // Both requests go out together, so their order counts: the spirit must be active when the
  // second is handled.
  store().CS_10103(HARE);
  store().CS_10107(DRAGON, HARE, 1);
  await game.settle();
  expect(store().getYuanShenByIdAndPos(DRAGON, 1)).toBe(HARE);
  expect(powerOf(DRAGON) - before).toBe(rowIn(Config.ysjcdj_110, HARE).ljzl);
});

/** Who wears what, and where, by spirit. */
function wearers(spirits: Iterable<readonly [number, { generalWear: readonly GeneralWear[] }]>) {
  return [...spirits].flatMap(([key, { generalWear }]) =>
    generalWear.map(({ guid, post }) => `${guid} in ${post}: ${key}`),
  );
}

function expectSameSlots(): void {
  // The controller keeps the same fact twice, in the generalWear of the spirits and in ysMap by
  // pet and slot. Both have to match the zone; sorting removes the differences in map order.
  const told = wearers(spiritsOf(game.player)).sort();
  expect(wearers(store().yuanshenData).sort()).toEqual(told);
  const slots = [...store().ysMap].flatMap(([guid, worn]) =>
    [...worn].map(([post, { cfg }]) => `${guid} in ${post}: ${cfg.ystb}`),
  );
  expect(slots.sort()).toEqual(told);
}

test('whatever pets put on, take off and take over, every slot is that of the zone', async () => {
  await activate(...SPIRITS.map(({ id }) => id));
  // Written into the zone's record, so that book slots can be filled without refining first.
  Object.assign(refining(game.player), { stage: 4, star: 1 });
  const pets = [PHOENIX, DRAGON, OX, FOX_PET];
  const pick = <T>(choices: readonly T[]) => Random.gInst().pick(choices);
  const act = () => {
    const spirits = store();
    // The draws are independent: both pets may be the same one, and the spirit may be worn
    // elsewhere or not at all. Refused requests are part of the mix.
    const [pet, other, { id }] = [pick(pets), pick(pets), pick(SPIRITS)];
    const slot = pick(SLOTS);
    const requests =
      slot < FIRST_BOOK
        ? [
            () => spirits.CS_10107(pet, id, slot),
            () => spirits.CS_10109(pet, id, slot),
            () => spirits.CS_10115(pet, id, slot, other),
            () => spirits.CS_10111(pet),
            () => spirits.CS_10113(pet),
          ]
        : [
            () => spirits.CS_10517(pet, id, slot),
            () => spirits.CS_10519(pet, id, slot),
            () => spirits.CS_10525(pet, id, slot, other),
            () => spirits.CS_10521(pet),
            () => spirits.CS_10523(pet),
          ];
    pick(requests)();
  };
  // Kept to show at the end that reconnections fill the same record anew instead of replacing it,
  // since screens hold on to it.
  const fox = store().getVoById(FOX);
  for (let round = 0; round < 6; round++) {
    for (let request = 0; request < 60; request++) act();
    await game.settle();
    expectSameSlots();
    // Rounds 0, 2 and 4 also cut the line, so the slots are compared once after single answers and
    // once after SC_10100 has rebuilt them.
    if (round % 2) continue;
    game.line?.cut();
    await game.wait(RECONNECTION);
    expectSameSlots();
  }
  // Guards against a hollow success: two empty lists would match as well.
  expect(wearers(store().yuanshenData).length).toBeGreaterThan(5);
  expect(store().getVoById(FOX)).toBe(fox);
});

test('a spirit leaves the pet that is given away', async () => {
  await activate(HARE);
  store().CS_10107(FOX_PET, HARE, 1);
  await game.settle();
  removePets(game.player, [FOX_PET]);
  await game.settle();
  expect([store().getVoById(HARE)?.generalWear, store().getYuanShenByIdAndPos(FOX_PET, 1)]).toEqual([[], 0]);
});

test('copies that pay for two entries of a cost have to be there twice', async () => {
  await activate(HARE);
  game.player.grant([[1, HARE, 1]]);
  store().CS_10105(HARE, []);
  await game.settle();
  const star = HARE + 1;
  expect([store().getVoById(HARE)?.book_id, CommonUtils.getItemCount(HARE)]).toEqual([star, 1]);
  expect(rowIn(Config.ysjcdj_110, star).sxsl).toEqual([
    [1, 1],
    [13, 1],
  ]);
  // The one copy left would have to pay the spirit's own entry and the named one. The star stays
  // until a second copy is granted; then both are spent and the count is 0.
  store().CS_10105(star, [item(HARE, 1)]);
  await game.settle();
  expect([store().getVoById(HARE)?.book_id, CommonUtils.getItemCount(HARE)]).toEqual([star, 1]);
  game.player.grant([[1, HARE, 1]]);
  store().CS_10105(star, [item(HARE, 1)]);
  await game.settle();
  expect([store().getVoById(HARE)?.book_id, CommonUtils.getItemCount(HARE)]).toEqual([star + 1, 0]);
});

test('the library rises with its experience, and a resonance with the stars of its spirits', async () => {
  const dot = () => ReddotMgr.getValue(UIConstEnum.yuanshen_gongming);
  const [, , SNAKE_AND_OWL = 0] = store().getGmCfgData(1);
  const [snake = 0, owl = 0] = store().getGmCfgArrByGroupId(SNAKE_AND_OWL)[0]?.gmz[0] ?? [];
  await perfect(snake);
  // The dot stays 0 although the snake has all its stars, because a level needs every spirit it
  // lists and the owl is still missing.
  expect([store().canRaiseLibrary, dot()]).toEqual([true, 0]);
  store().CS_10117();
  await activate(owl);
  expect([store().level, dot()]).toEqual([1, 1]);
  // Asked twice, but the owl's first star is enough for one level only. The row stops at ten times
  // the group, and the dot goes out.
  for (const _ of [1, 2]) store().CS_10119(SNAKE_AND_OWL);
  await game.settle();
  expect([store().gmData.get(SNAKE_AND_OWL), dot()]).toEqual([10 * SNAKE_AND_OWL, 0]);
});

test('with all stars of all spirits the library reaches its end', async () => {
  for (const { id } of SPIRITS) await perfect(id);
  while (store().canRaiseLibrary) {
    store().CS_10117();
    // canRaiseLibrary reads the level and experience that answers bring; without this wait the
    // loop would never end.
    await game.settle();
  }
  // A need of 0 marks the last level. Had the loop stopped for want of experience, the need would
  // be above 0.
  expect(Config.ysdj_109[store().level]?.jyz).toBe(0);
});

test('offerings refine the spirits up to the first breakthrough, which opens a book slot', async () => {
  const material = rowIn(Config.lspzsx_259, 3).item;
  game.player.grant([[1, material, 30]]);
  // Takes away whatever the player owns of the breakthrough item, so that the last step can be
  // seen full but not yet payable.
  game.player.charge([[1, BREAKTHROUGH.id, CommonUtils.getItemCount(BREAKTHROUGH.id)]]);
  const offer = () => {
    const [, needed] = store().refiningStep?.reduce2[0] ?? [];
    store().CS_10511([item(material, needed ?? 0)]);
    return game.settle();
  };
  // No spirit has all its stars yet, so this offering must leave no trace.
  await offer();
  expect(store().qualityCostMap.size).toBe(0);
  await perfect(FLAME);
  await game.wait(SILENCE);
  for (let star = 1; star <= 5; star++) {
    await offer();
    expect(ReddotMgr.getValue(UIConstEnum.lianshen_fanxu)).toBe(1);
    store().CS_10513();
    await game.settle();
    expect([store().starLevel, store().qualityCostMap.size]).toEqual([star, 0]);
  }
  store().CS_10517(PHOENIX, FLAME, FIRST_BOOK);
  await offer();
  expect(store().getYuanShenByIdAndPos(PHOENIX, FIRST_BOOK)).toBe(0);
  // The offering is complete, but the dot also asks whether the rest of the cost can be paid, and
  // the breakthrough item is gone.
  expect(ReddotMgr.getValue(UIConstEnum.lianshen_fanxu)).toBe(0);
  game.player.grant([[1, BREAKTHROUGH.id, 1]]);
  await game.settle();
  expect(ReddotMgr.getValue(UIConstEnum.lianshen_fanxu)).toBe(1);
  // A star is asked for where a breakthrough is due. The end at stage 1, star 1 shows that only
  // the breakthrough counted: it sets the star back from 5 to 1.
  store().CS_10513();
  store().CS_10515();
  store().CS_10517(PHOENIX, FLAME, FIRST_BOOK);
  await game.settle();
  expect([store().stageLevel, store().starLevel]).toEqual([1, 1]);
  expect(store().getYuanShenByIdAndPos(PHOENIX, FIRST_BOOK)).toBe(FLAME + 5);
});
