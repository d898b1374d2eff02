/*
 * Plays the game by touch and compares the board's state with what is on screen. Most moves take
 * one path: a pair of cells is drawn at random or sought until it clears something, then swiped,
 * and the helper waits until the turn is over. The tests cover long play, selection, a board
 * without moves, a hasty tap on the result, and leaving before the login.
 */
import { type Game, openLogin, startGame } from '@test/harness/Game';
import { reach } from '@test/harness/reach';
import { expect, test, vi } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { MathUtils } from '@/core/utils/MathUtils';
import { AppShowType } from '@/login/Login/AppShowType';
import { LoginCtrl } from '@/login/Login/LoginCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Block } from './Block';
import { type Cell, COLUMNS, exchange, ROWS } from './board';
import { checkClear } from './runs';
import { XiaoXiaoLeView } from './XiaoXiaoLeView';

const A_SWAP = 0.25;
const A_FRAME = 1 / 60;
/**
 * In seconds: a new tile takes one step of 100 ms for each tile its column lost, so at most
 * twelve.
 */
const LANDING = ROWS * 0.1;

const neighbours = (): [Cell, Cell] => {
  // The range is one shorter along the chosen direction, so that the second cell is on the board
  // too.
  const [right, up] = MathUtils.randomInt(0, 2) ? [1, 0] : [0, 1];
  const column = MathUtils.randomInt(0, COLUMNS - right);
  const row = MathUtils.randomInt(0, ROWS - up);
  return [
    { column, row },
    { column: column + right, row: row + up },
  ];
};

/** Two tiles whose swap clears something. */
function match({ colorVec }: XiaoXiaoLeView): [Cell, Cell] {
  // Ends only if the board has a move that clears something. Each try swaps on a copy, since
  // exchange changes the grid it is given; checkClear is true when there is no run.
  for (;;) {
    const pair = neighbours();
    const grid = colorVec.map((kinds) => [...kinds]);
    exchange(grid, ...pair);
    if (!checkClear(grid)) return pair;
  }
}

/** A finger goes from one tile to the other; goes on when all that follows is over. */
async function swipe(game: Game, [from, to]: readonly [Cell, Cell]): Promise<void> {
  const view = game.get(XiaoXiaoLeView);
  const [start, end] = [from, to].map(({ row, column }) => view.getBlockItem(row, column));
  if (!start || !end) throw new Error('The board has a hole');
  game.press(start);
  await game.move(end);
  await game.lift();
  // The flag stays up through every chain of clears, and drops once a refused swap has glided back
  // or goOn finds no more runs.
  while (view.isMoveIng) await game.wait(A_SWAP);
  await game.settle();
}

test('after hundreds of swaps the board is whole, without a run, and the score is what was cleared', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.xiaoxiaole);
  const view = game.get(XiaoXiaoLeView);
  // The spy still calls the real vanish, so its calls count the tiles that earn a point.
  const cleared = vi.spyOn(Block.prototype, 'vanish');
  for (let swap = 0; swap < 300; swap++) {
    const before = view.gameScore;
    // Odd turns are sure to clear something; even ones take any neighbours, so refused swaps occur
    // as well.
    const pair = swap % 2 ? match(view) : neighbours();
    cleared.mockClear();
    await swipe(game, pair);
    expect(view.gameScore).toBe(before + cleared.mock.calls.length);
    expect(view.colorVec.map(({ length }) => length)).toEqual(Array(COLUMNS).fill(ROWS));
    expect(checkClear(view.colorVec)).toBe(true);
    // This comes after the checks because the next round sets the score back to 0. In the last
    // round there is no btn_next, so the window is closed from beside it.
    if (game.sees('XiaoXiaoLeResult.btn_next')) await game.tap('XiaoXiaoLeResult.btn_next');
    else if (game.sees('XiaoXiaoLeResult')) await game.tapBeside();
  }
  // A turn can end before its new tiles have landed: if a column loses its top three, nothing
  // falls and goOn comes after 250 ms, but the new tiles need about 320 ms.
  await game.wait(LANDING);
  expect(view.main_round).toBe(5);
  expect(view.lockContainer.numChildren).toBe(COLUMNS * ROWS);
  for (const tile of view.blockMap.flat()) {
    const { column, row } = tile;
    // The numbers of placeOf are written out here, so a change to the geometry shows up.
    expect(tile).toMatchObject({ x: 80 + 67 * column, y: 887 - 67 * row, visible: true });
    expect([view.getBlockItem(row, column), view.colorVec[column]?.[row]]).toEqual([tile, tile.Value]);
  }
});

test('two tiles swap whichever of them is selected', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.xiaoxiaole);
  const view = game.get(XiaoXiaoLeView);
  const [from, to] = match(view);
  // The touch then begins on the neighbour, which becomes the partner, and ends on the selected
  // tile, so onTouchEnd has to swap with the partner.
  const selected = view.getBlockItem(to.row, to.column);
  if (selected) await game.tap(selected);
  await swipe(game, [from, to]);
  expect(view.gameScore).toBeGreaterThan(0);
});

test('a board without a move says so, and new kinds help', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.xiaoxiaole);
  const view = game.get(XiaoXiaoLeView);
  // Column 0 reads 1, 3, 5, 1 upwards and row 0 reads 1, 2, 3, 4: equal kinds are at least three
  // cells apart in a line, so no single swap can bring three together.
  const dead = view.colorVec.map((kinds, column) => kinds.map((_, row) => 1 + ((column + 2 * row) % 6)));
  view.gameLogic.DeafCheck(dead);
  await game.settle();
  expect(game.read('ViewComAlert')).toContain('当前没有可以消的，游戏结束');
  await game.tapBeside();
  await game.tap(view.btn_shuaxin);
  expect(game.sees('ViewComAlert')).toBe(false);
  // flashValue leaves no runs, so the goOn after it clears nothing and the score stays 0.
  expect([view.gameScore, checkClear(view.colorVec)]).toEqual([0, true]);
});

test('who is quick to swap on when a round is passed stays in the game', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.xiaoxiaole);
  const view = game.get(XiaoXiaoLeView);
  // A head start, so that the next clear passes the round.
  view.gameScore = 80;
  const [from, to] = match(view).map(({ row, column }) => view.getBlockItem(row, column));
  if (from && to) await game.drag(from, to);
  while (!game.sees('XiaoXiaoLeResult')) await game.wait(A_FRAME);
  await game.hurry(reach('XiaoXiaoLeResult.btn_return'), [100]);
  await game.settle();
  // The hurried tap on btn_return must neither close the result nor leave the game.
  expect([game.sees('XiaoXiaoLeResult'), game.sees('XiaoXiaoLeView')]).toEqual([true, true]);
});

test('before the login it can be left after half a minute, and the login goes on', async () => {
  const game = await openLogin();
  LoginParams.gInst().appShowType = AppShowType.DEFAULT;
  let isLeft = false;
  // Not awaited, because the promise resolves when the game is left, which happens at the end of
  // this test.
  void LoginCtrl.gInst()
    .openSmallGame()
    .then(() => {
      isLeft = true;
    });
  await game.settle();
  const view = game.get(XiaoXiaoLeView);
  view.gameScore = 80;
  await swipe(game, match(view));
  expect(game.read('XiaoXiaoLeResult.lab_value')).toBe('第1关');
  await game.tap('XiaoXiaoLeResult.btn_next');
  expect(game.read('XiaoXiaoLeView.lab_guanqia')).toBe('第2关');
  // The countdown has run since the view opened, so btn_jump is still hidden now and shows within
  // the next ten seconds.
  await game.wait(20);
  expect(game.sees('XiaoXiaoLeView.btn_jump')).toBe(false);
  await game.wait(10);
  await game.tap('XiaoXiaoLeView.btn_jump');
  expect([isLeft, game.sees('XiaoXiaoLeView')]).toEqual([true, false]);
});
