/*
 * Plays the rank screens in a started game by taps, scrolls and waits, and checks what they show
 * against the players of the zone. A new game starts before each test, so a test may take rewards,
 * replace a board or change a kept entry without touching the next one. Where figures are
 * expected, they follow from pages of 20 places, of which the first three stand on the podium and
 * not in the list.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { inRows } from './inRows';
import { rankBy } from './Rank.zone';
import { rankType } from './RankConst';
import { RankCtrl } from './RankCtrl';
import { RankDetailView } from './RankDetailView';
import { RankItemVo } from './RankItemVo';
import { RankView } from './RankView';

/**
 * The wait after opening a screen, so that its rows have come in before a test taps or scrolls
 * them.
 */
const ENTRANCE = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Scrolls by the whole length of the content, which reaches the end from wherever the list stands.
 * The wait lets the next page arrive; a single call brings one page at most.
 */
async function scrollToEnd(): Promise<void> {
  const { scroll } = game.get(RankDetailView).list;
  await game.scroll('RankDetailView.list', scroll.contentLength);
  await game.wait(1);
}

test('a board opens from its leader and scrolls to its last place', async () => {
  await game.open(UIConstEnum.rank);
  await game.wait(ENTRANCE);
  await game.tap('RankView.list[0].longItem');
  const { list } = game.get(RankDetailView);
  // Five scrolls after the first page ask for the pages 2 to 6, as long as there are more players.
  for (let page = 1; page < 6; page++) await scrollToEnd();
  expect(list.numItems).toBe(game.zone.players.length - 3);
  await game.tap('RankDetailView.tabList[4]');
  expect(game.read('RankDetailView')).toContain('角色等级');
  // The other board starts over with its first page, 20 - 3 = 17 rows, and from the top.
  expect([list.numItems, list.scroll.position]).toEqual([17, 0]);
});

test('a board that comes late stays closed when the player has left the ranks', async () => {
  await game.open(UIConstEnum.rank);
  await game.wait(ENTRANCE);
  game.delayAnswers(1000);
  await game.tap('RankView.list[0].longItem');
  // The answer to the tap is still on its way when the rank screen closes, and it must not open
  // the board any more.
  await game.tap('RankView.baseBg.btnCloseBase');
  await game.wait(2);
  expect(game.sees('RankDetailView')).toBe(false);
});

test('a new level leaves an open board, its title and its order as they are', async () => {
  await game.open(UIConstEnum.rank_zhanli);
  await game.wait(ENTRANCE);
  await scrollToEnd();
  await scrollToEnd();
  const shown = () => ['columnLb', 'list'].map((part) => game.read(`RankDetailView.${part}`));
  const before = shown();
  // Three pages are in by now: 3 * 20 - 3 = 57 rows.
  expect(game.get(RankDetailView).list.numItems).toBe(57);
  // The new level makes `RankCtrl` ask for the first pages of the open boards again, so answers
  // for this board and for others reach the open view.
  game.player.setLevel(60);
  await game.wait(1);
  await game.tapBeside();
  expect(shown()).toEqual(before);
});

test('a title leaves room for the level above it, and a high score for the mark of the own row', async () => {
  await game.open(UIConstEnum.rank_xuanYuan);
  const { role1, myItem } = game.get(RankDetailView);
  const { levelLb } = role1.headCom;
  // Both edges are measured from the root, since the level lies inside the head and the title
  // beside it.
  const levelEnd = levelLb.toRoot({ x: 0, y: levelLb.height }).y;
  expect(levelEnd).toBeLessThanOrEqual(role1.titleComp.toRoot({ x: 0, y: 0 }).y);
  expect(myItem.names.x + myItem.names.width).toBeLessThan(myItem.value.x);
});

test('whoever leads can be liked, and only once', async () => {
  await game.open(UIConstEnum.rank_zhanli);
  await game.tap('RankDetailView.role1.likeBtn');
  expect(game.read('RankDetailView.role1.likeBtn')).toBe('1');
  await game.tap('RankDetailView.role1.likeBtn');
  expect(game.read('FloatTipsView')).toBe('已点赞该玩家');
});

test('rewards of goals are taken, and the dots go out up to the city', async () => {
  await game.open(UIConstEnum.rank);
  await game.wait(ENTRANCE);
  await game.tap('RankView.list[0].longItem.rewardBtn');
  await game.tap('RankRewardView.drawBt');
  // Three goals are reached, which give 50 + 100 + 150 = 300 jade.
  expect(game.read('ViewReward')).toContain('300');
  const { rankMap } = RankCtrl.gInst();
  // Other boards may have rewards waiting too, so all are claimed before the dot is read.
  for (const type of rankMap.keys()) RankCtrl.gInst().CS_1455(type);
  await game.settle();
  expect(ReddotMgr.getValue(ReddotEnum.rank)).toBe(0);
});

test('an empty board does not open', async () => {
  rankBy(game.zone, rankType.demonTower, () => null);
  // Asks for the boards again, so that the store holds the emptied one instead of the one from the
  // start.
  RankCtrl.gInst().init();
  await game.open(UIConstEnum.rank);
  await game.tap('RankView.baseBg.tabList[1]');
  await game.wait(ENTRANCE);
  await game.tap('RankView.typeList[1]');
  expect([game.read('FloatTipsView'), game.sees('RankDetailView')]).toEqual(['暂无排行', false]);
});

test.each([
  [1.5, false],
  [2.7, true],
])('who has led for %d days: %s', async (days, isTold) => {
  await game.open(UIConstEnum.rank);
  const board = RankCtrl.gInst().getTankData(rankType.zhanli);
  const leader = board?.rankList[0];
  // Changes the entry in the store itself, before the turn of the page draws it.
  if (leader) leader.time = game.zone.time - days * DAY;
  await game.tap('RankView.baseBg.tabList[2]');
  const mark = game.get(RankView).list.rowAt(0)?.longItem.topMark;
  // Days are cut to whole ones: 2.7 shows '2', while 1.5 shows no mark at all.
  expect([mark?.visible, isTold && mark?.dayLb.text]).toEqual([isTold, isTold && '2']);
});

test('half boards stand in pairs, and one without a partner is not shown', () => {
  // Keys 0 to 3: the whole row 0 stands alone, the halves 1 and 2 make a pair, and 3 is left over.
  const boards = [1, 2, 2, 2].map((ui, px) => {
    return new RankItemVo({ key: px, gnkqid: 0, yq: 1, ui, px, dtzy: '' });
  });
  expect(inRows(boards).map((row) => row.map(({ type }) => type))).toEqual([[0], [1, 2]]);
});
