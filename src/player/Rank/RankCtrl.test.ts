/*
 * Checks what `RankCtrl` keeps in the city and how claims, likes, new levels and red dots change
 * with the answers. Some tests let the zone answer real requests; others use `hear` to send boards
 * made up for the case, so that firsts and taken rewards are exactly known. Answers take effect
 * after `game.settle()`, so expectations come behind it.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Values } from '@/protocol/MessageType';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { SC_1452 } from './Rank.messages';
import { rankType } from './RankConst';
import { RankCtrl } from './RankCtrl';

const { zhanli, lv, xuanYuan, adventrue, zhuolu } = rankType;

let game: Game;
let store: RankCtrl;
beforeEach(async () => {
  game = await startGame();
  await game.open(UIConstEnum.main_city);
  store = RankCtrl.gInst();
});

/**
 * The page is 1 unless the board names another, and first pages are what the store keeps. A board
 * given by its type alone has neither firsts nor rewards.
 */
async function hear(board: Values<SC_1452>): Promise<void> {
  game.player.send(SC_1452, { page: 1, ...board });
  await game.settle();
}

/**
 * The dot of strength comes first, then that of the modes.
 */
const dots = () => [ReddotEnum.rank_shili, ReddotEnum.rank_wanfa].map((key) => ReddotMgr.getValue(key));

test('every board is known in the city, with its leader and the player himself', () => {
  // Six boards of strength, five of modes and five of towers.
  expect(store.rankMap.size).toBe(16);
  const board = store.getTankData(zhanli);
  const powers = board?.rankList.map(({ playerInfo }) => playerInfo?.fight ?? 0) ?? [];
  expect(powers).toEqual([...powers].sort((a, b) => b - a));
  expect(board?.myrank?.playerInfo?.name).toBe(RoleCtrl.gInst().getRoleInfo()?.name);
  // The player has no stars yet, and having no place reads as null.
  expect(store.getTankData(zhuolu)?.myrank).toBeNull();
});

test('the rewards of all goals that somebody has reached are taken at once', async () => {
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  const states = () => store.goalsOf(zhanli).map(({ statue }) => statue);
  const { Idle, Ready, Taken } = ClaimState;
  // Somebody has reached three of the four goals.
  expect(states()).toEqual([Ready, Ready, Ready, Idle]);
  store.CS_1455(zhanli);
  await game.settle();
  // A single claim takes all three: 50 + 100 + 150 = 300.
  expect([states(), jade() - before]).toEqual([[Taken, Taken, Taken, Idle], 300]);
  for (const type of store.rankMap.keys()) store.CS_1455(type);
  await game.settle();
  expect(ReddotMgr.getValue(ReddotEnum.rank)).toBe(0);
});

test('a player is liked once, on all boards', async () => {
  store.CS_1453(zhanli, 1);
  store.CS_1453(zhanli, 1);
  // The answer to a like leaves the kept board as it is, so the board is asked for again to see
  // the new count.
  store.CS_1451(zhanli, 1);
  await game.settle();
  const leader = store.getTankData(zhanli)?.rankList[0];
  expect([leader?.zan, [...store.zhanList]]).toEqual([1, [leader?.playerInfo?.rid]]);
});

test('rewards of strength and of modes light their pages, those of the levels none', async () => {
  // Empty boards put out all dots first. The keys are copied because the store deletes and sets a
  // key again with each answer; a loop over the live map would meet it anew without end.
  for (const type of [...store.rankMap.keys()]) await hear({ type });
  expect(dots()).toEqual([0, 0]);
  // Two goals are reached, in falling order. Two taken rewards leave nothing waiting, one leaves
  // the second goal open.
  const firstList = [{ value: 2 }, { value: 1 }];
  await hear({ type: lv, firstList });
  await hear({ type: adventrue, firstList, rewards: [1, 2] });
  expect(dots()).toEqual([0, 0]);
  await hear({ type: adventrue, firstList, rewards: [1] });
  expect(dots()).toEqual([0, 1]);
  await hear({ type: xuanYuan, firstList });
  expect(dots()).toEqual([1, 1]);
});

test('a higher level asks for all boards again; later pages are not kept', async () => {
  await hear({ type: zhanli });
  game.player.setLevel(50);
  await game.settle();
  const first = store.getTankData(zhanli);
  // The 20 places come from the zone, which shows that the empty board sent above has been
  // replaced.
  expect(first?.rankList).toHaveLength(20);
  await hear({ type: zhanli, page: 2 });
  expect(store.getTankData(zhanli)).toBe(first);
});
