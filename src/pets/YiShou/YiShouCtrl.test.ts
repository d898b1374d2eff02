import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { MessageType, Values } from '@/protocol/MessageType';
import { GeneralStrut } from '@/protocol/structs';
import { SC_10118 } from '@/spirits/YuanShen/YuanShen.messages';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Collected } from './Collected';
import { kindCalled } from './kinds';
import * as messages from './YiShou.messages';
import { grantPets, tellStrength } from './YiShou.zone';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouVo } from './YiShouVo';

const [ZHULONG, YUTU] = [kindCalled('zhulong'), kindCalled('yutu')];
const [FOX, HUNDUN] = [kindCalled('jiuwei'), kindCalled('hundun')];
/**
 * Ids of single pets that the player owns from the start, unlike the kinds above, of which he may
 * own several.
 */
const [PHOENIX, DRAGON, BAIZE, CHAOS_PET] = [10_001, 10_002, 10_004, 10_005];
/**
 * No pet has this id, so getVo finds nothing for it.
 */
const NOBODYS = 99;
const SOUL = 1111;

let game: Game;
// The tests change pets, rewards and dots, so each one starts from a fresh game.
beforeEach(async () => {
  game = await startGame();
});

afterEach(() => void vi.restoreAllMocks());

/**
 * Asked for at each use and not kept, so that a test that reloads the game reads the current
 * instance.
 */
const store = () => YiShouCtrl.gInst();
/**
 * Forgets the calls made so far, so that a test counts only what opens after this point. The real
 * open no longer runs, and its callers are told true.
 */
const openings = () => vi.spyOn(ViewMgr, 'open').mockReset().mockReturnValue(true);

/**
 * Waits after sending, so that the handler and what it sets off are done when the test goes on.
 */
async function tell<T extends object>(message: MessageType<T>, values: Values<T>): Promise<void> {
  game.player.send(message, values);
  await game.settle();
}

test('a pet that the player gets comes last, and its kind into the pictorial', async () => {
  grantPets(game.player, [ZHULONG]);
  await game.settle();
  // A Map keeps the order of insertion, and SC_508 adds the pet under a new id, so the latest one
  // is the last value.
  const latest = [...store().yiShouData.values()].at(-1);
  expect(latest).toMatchObject({ base_id: ZHULONG, lev: 1, star: 5 });
  expect(latest?.power).toBeLessThan(ownPet(PHOENIX).power);
  expect(store().tujianData.get(ZHULONG)).toBe(Collected.RewardWaits);
});

test('the pictorial gives its reward for a kind once, and the dot goes out with the last one', async () => {
  const isLit = () => ReddotMgr.getValue(UIConstEnum.yishou_tujian);
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  // A copy of the entries, because the requests below change the map itself.
  const states = [...store().tujianData];
  const waiting = states.filter(([, state]) => state === Collected.RewardWaits).map(([kind]) => kind);
  // Makes sure that there is something to take, and that the dot is lit beforehand. Otherwise the
  // 0 at the end would prove nothing.
  expect([waiting.length > 5, isLit()]).toEqual([true, 1]);
  for (const kind of waiting) store().CS_543(kind);
  await game.settle();
  const rich = jade();
  // Asks again for a kind whose reward is taken. The jade must stay at the amount noted just
  // before.
  store().CS_543(waiting[0] ?? 0);
  await game.settle();
  expect([rich > before, jade(), isLit()]).toEqual([true, rich, 0]);
});

test.each([
  messages.SC_504,
  messages.SC_506,
  messages.SC_510,
  messages.SC_512,
  messages.SC_516,
  messages.SC_518,
  messages.SC_522,
  messages.SC_524,
  messages.SC_530,
  messages.SC_540,
  messages.SC_10000,
  messages.SC_10002,
  messages.SC_10004,
  messages.SC_10006,
])('$name about a pet that the player lacks changes and opens nothing', async (message) => {
  const open = openings();
  // Who sorts the pets marks those in the formation.
  const all = () => [...store().yiShouData.values()].map((one) => ({ ...one, isBuzhenZhong: 0 }));
  // These are copies of the pets. The live objects would change together with the store, and the
  // comparison would hold whatever happened.
  const before = all();
  // One set of fields serves all the messages. The target is a pet that the player does own, so
  // SC_10002 must also leave that one unlinked when only the other end is unknown.
  const one = { guid: NOBODYS, fromGuid: NOBODYS, targetGuid: PHOENIX };
  const lists = { generalBagData: [one], generalAttrList: [one], generalSiteRefresh: [one] };
  await tell<object>(message, { ...one, ...lists, deleteGuid: [NOBODYS] });
  expect([all(), open.mock.calls]).toEqual([before, []]);
  // SC_506 alone reports an unknown id as an error. The splice also takes that error out of the
  // game's list.
  expect(game.errors.splice(0)).toHaveLength(message === messages.SC_506 ? 1 : 0);
});

test('immortal steps add up until the star is reached, and the pop-up shows the pet before', async () => {
  const open = openings();
  // The second argument of the latest open, which is the data handed to the screen.
  const shown = () => open.mock.lastCall?.[1];
  // On a slow line the next step is asked for before the first one is told.
  store().godIndex = 4;
  // The star is still 18, so the step shown is the 3 of the message and not the 4 asked for last.
  // The pop-up gets a copy made before the step is added, hence its empty list.
  await tell(messages.SC_516, { guid: PHOENIX, starLevel: 18, godLevel: 3 });
  expect([shown(), ownPet(PHOENIX).god_levData]).toMatchObject([{ vo: { god_levData: [] }, xj: 3 }, [3]]);
  // Star 19 differs from the pet's 18, so the star is reached: the pop-up takes its step from
  // godIndex, and the pet's list of steps starts empty again.
  await tell(messages.SC_516, { guid: PHOENIX, starLevel: 19, godLevel: 4 });
  expect([shown(), ownPet(PHOENIX)]).toMatchObject([
    { vo: { star: 18 }, xj: 4 },
    { star: 19, god_levData: [] },
  ]);
});

test('a star that is raised in the sword formation counts there alone', async () => {
  const open = openings();
  const raise = () => tell(messages.SC_512, { guid: DRAGON, star: 16, strength: 7 });
  // True for one call only: the first raise counts as made in the sword formation, the second as
  // made outside.
  vi.spyOn(ViewMgr.gInst(), 'isShowById').mockReturnValueOnce(true);
  await raise();
  // The pet keeps its 15 stars, and only the copy shown as nextVo has 16 stars and the new power.
  expect([ownPet(DRAGON).star, open.mock.lastCall?.[1]]).toMatchObject([
    15,
    { vo: { star: 15 }, nextVo: { star: 16, power: 7 } },
  ]);
  // The same message again, now outside the formation, changes the pet itself.
  await raise();
  expect(ownPet(DRAGON)).toMatchObject({ star: 16, power: 7 });
});

test('what a pet gives back is shown with the pets first, each kind once', async () => {
  const open = openings();
  // The fox is sent twice and first. The controller counts each kind and sorts the kinds by
  // falling number, which puts YUTU before FOX.
  await tell(messages.SC_520, {
    gid: [FOX, YUTU, FOX],
    itemStruct: [{ type: 1, configId: 1001, num: 5 }],
  });
  expect(open).toHaveBeenCalledExactlyOnceWith(UIConstEnum.reward_show, [
    expect.objectContaining({ base_id: YUTU, count: 1 }),
    expect.objectContaining({ base_id: FOX, count: 2 }),
    expect.objectContaining({ id: 1001, count: 5 }),
  ]);
});

test('a chaos pet and its partner part', async () => {
  const open = openings();
  // The message names one end only. The partner is found through the link, and both ends must be
  // cleared.
  await tell(messages.SC_10004, { fromGuid: CHAOS_PET });
  expect([ownPet(CHAOS_PET).lianjieId, ownPet(BAIZE).lianjieId]).toEqual([0, 0]);
  // Type 1 tells the screen of a parting, type 0 of a new link.
  expect(open.mock.lastCall?.[1]).toEqual({ vo: ownPet(CHAOS_PET), vo1: ownPet(BAIZE), type: 1 });
  await tell(messages.SC_10002, { fromGuid: CHAOS_PET, targetGuid: DRAGON });
  expect([ownPet(CHAOS_PET).lianjieId, ownPet(DRAGON).lianjieId]).toEqual([DRAGON, CHAOS_PET]);
});

test('the best pets of a kind come first, and equal ones as they came', async () => {
  // The guids are 1, 2 and 3 with stages 2, 5 and 5. Pets of chaos are ranked by stage and not by
  // star.
  const records = [2, 5, 5].map((hundunStage, index) =>
    GeneralStrut.create({ guid: index + 1, gid: HUNDUN, hundunStage }),
  );
  // No login is under way, so these records join the pets already there and remove none.
  await tell(messages.SC_500, { generalBagData: records });
  // 2 and 3 share stage 5 and keep their order because the sort is stable. The pet owned from the
  // start has a lower stage than they have, and 1 comes last.
  expect(
    store()
      .getYsDataById(HUNDUN)
      .map(({ id }) => id),
  ).toEqual([2, 3, CHAOS_PET, 1]);
});

test('the bag is full with the last pet of its capacity', () => {
  const free = store().capacity - store().yiShouData.size;
  // With room for 100 and 40 pets, 60 more make exactly 100 and still fit, while 61 do not.
  expect([free, free + 1].map((more) => store().getYishouBagIsFull(more))).toEqual([false, true]);
});

test('the level dot asks the pets of the main line alone', async () => {
  const isLit = () => ReddotMgr.getValue(UIConstEnum.yishou_level);
  expect(isLit()).toBe(1);
  // Names every pet without a fmSite, so that none keeps a place above 0 and checkYiShouLevel has
  // no pet left to ask.
  const generalSiteRefresh = [...store().yiShouData.keys()].map((guid) => ({ guid }));
  await tell(messages.SC_540, { generalSiteRefresh });
  expect(isLit()).toBe(0);
});

test.each([
  ['spirits are told', () => tell(SC_10118, { level: 1 })],
  ['a soul that stands for a pet comes', () => game.player.grant([[1, SOUL, 1]])],
])('the level dot is looked at anew when %s', async (_, act) => {
  // Replaced on the prototype, so it answers for every pet. The dot is first put out, then the
  // answer turns to true, and only a new check can light the dot again.
  const canGrow = vi.spyOn(YiShouVo.prototype, 'checkRed').mockReturnValue(false);
  store().checkYiShouLevel();
  canGrow.mockReturnValue(true);
  await act();
  await game.settle();
  expect(ReddotMgr.getValue(UIConstEnum.yishou_level)).toBe(1);
});

test('any number of pets grows at once, and is still there at the next login', async () => {
  const before = store().yiShouData.size;
  // Nothing waits between the grant and the reload, so the 500 pets must also survive being told
  // anew at login.
  grantPets(game.player, Array<number>(500).fill(YUTU));
  tellStrength(game.player);
  await game.reload();
  await game.enter();
  expect(store().yiShouData.size).toBe(before + 500);
});

test('after a lost line no pet is missing while the others are told', async () => {
  // Enough pets for the login to tell them in several parts, which is when some could be missing
  // for a while.
  grantPets(game.player, Array<number>(200).fill(YUTU));
  await game.settle();
  const all = store().yiShouData.size;
  const told: number[] = [];
  // Notes the number of pets at each update. A map emptied at login and filled again would show a
  // smaller number in between.
  GameWorld.control.on(MsgType.yishou_update, () => told.push(store().yiShouData.size));
  game.line?.cut();
  await game.wait(12);
  // More than one update shows that there was an in-between to look at, and the smallest number
  // must still be the full one.
  expect([told.length > 1, Math.min(...told)]).toEqual([true, all]);
});
