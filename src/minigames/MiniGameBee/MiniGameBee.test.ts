/*
 * Plays the jigsaw through real touches and checks where the pieces end up. Each test gets a fresh
 * game with the first level open, three by three cells of 200. Orders are dealt by hand where the
 * outcome must be known, and random drops cover the rest.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MathUtils } from '@/core/utils/MathUtils';
import { TouchInput } from '@/layer/touch/TouchInput';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { levelConfig } from './levels';
import { MiniGameBeeView } from './MiniGameBeeView';
import { startingOrder } from './startingOrder';

const { minigameBee } = UIConstEnum;

let game: Game;
let view: MiniGameBeeView;
beforeEach(async () => {
  game = await startGame();
  await game.open(minigameBee);
  view = game.get(MiniGameBeeView);
});

/** The numbers of the pieces as they lie, row by row. */
const order = () => view.board.pieces.map((row) => row.map(({ number }) => number).join(' '));

/**
 * Deals the open level anew, without loading its picture again.
 */
function deal(initialOrder: string): void {
  const [level] = levelConfig;
  if (level) view.board.shuffle({ ...level, initialOrder });
}

/**
 * Throws on an empty cell, so a wrong index fails here with its place named.
 */
const cell = (row: number, col: number) => {
  const piece = view.board.pieces[row]?.[col];
  if (!piece) throw new Error(`Nothing lies in row ${row}, column ${col}`);
  return piece;
};

// This level has six by six cells of 100.
test('after hundreds of drops each cell holds one piece, where it is seen', async () => {
  view.loadLevel(3);
  await game.settle();
  const { pieces, pieceContainer } = view.board;
  const all = new Set(pieces.flat());
  for (let drop = 0; drop < 300; drop++) {
    const [row, col] = [MathUtils.randomInt(0, 6), MathUtils.randomInt(0, 6)];
    game.press(cell(row, col));
    // The distances lead from the pressed cell to one up to a cell beyond the rim, so drops
    // outside the board are tried too.
    await game.move([
      100 * MathUtils.randomInt(-col - 1, 7 - col),
      100 * MathUtils.randomInt(-row - 1, 7 - row),
    ]);
    await game.lift();
    // Compared as a set: a piece that was lost or doubled would show.
    expect(new Set(pieces.flat())).toEqual(all);
  }
  expect(pieceContainer.numChildren).toBe(36);
  pieces.flat().forEach((piece, index) => {
    const [row, col] = [Math.floor(index / 6), index % 6];
    // Row 0, column 2 must lie at x = 250, y = 50.
    expect(piece).toMatchObject({ currentRow: row, currentCol: col, x: 100 * col + 50, y: 100 * row + 50 });
  });
});

test('a group moves as one, what lay there takes the cells that it leaves, and nothing leaves the board', async () => {
  // Puts 1 beside 2, so these two are joined, while 5 and 3 lie below them and must move up.
  deal('1, 2, 4, 5, 3, 6, 7, 8, 9');
  expect(cell(0, 0).groupId).toBe(cell(0, 1).groupId);
  await game.drag(cell(0, 0), [0, 200]);
  expect(order()).toEqual(['5 3 4', '1 2 6', '7 8 9']);
  await game.drag(cell(1, 1), [200, 0]);
  expect(order()).toEqual(['5 3 4', '6 1 2', '7 8 9']);
  // Would push 2 out of the board, so the whole group goes back.
  await game.drag(cell(1, 1), [200, 0]);
  // From x = 100 this ends at -90, left of the board.
  await game.drag(cell(2, 0), [-190, 0]);
  expect(order()).toEqual(['5 3 4', '6 1 2', '7 8 9']);
  expect([cell(1, 1), cell(2, 0)]).toMatchObject([
    { x: 300, y: 300 },
    { x: 100, y: 500 },
  ]);
});

test('a second finger moves nothing', async () => {
  deal('9, 1, 3, 2, 5, 4, 7, 6, 8');
  game.press(cell(0, 0));
  const { x, y } = cell(0, 0).toRoot({ x: 50, y: 50 });
  // The second finger takes the neighbour and drags it a row down while the first still holds its
  // piece.
  TouchInput.gInst().begin(2, x + 200, y);
  TouchInput.gInst().move(2, x + 200, y + 200);
  TouchInput.gInst().end(2);
  await game.move([200, 0]);
  await game.lift();
  expect(order()).toEqual(['1 9 3', '2 5 4', '7 6 8']);
});

// An order counts only if it names each of the 9 pieces once: too few, a double or a 0 make it
// null.
test.each([
  ['2, 1, 3, 4, 5, 6, 7, 8, 9', true],
  ['1, 2, 3', false],
  ['1, 1, 3, 4, 5, 6, 7, 8, 9', false],
  ['0, 1, 3, 4, 5, 6, 7, 8, 2', false],
])('an order of "%s" counts: %s', (initialOrder, counts) => {
  expect(startingOrder(initialOrder, 9) !== null).toBe(counts);
});

test('the last piece shows the win picture, and a tap on it the next level; after 30 seconds one can leave', async () => {
  deal('2, 1, 3, 4, 5, 6, 7, 8, 9');
  expect(game.sees('MiniGameBeeView.bg')).toBe(false);
  await game.drag(cell(0, 0), [200, 0]);
  await game.tap('MiniGameBeeView.bg');
  // A width of 150 on a board of 600 means four columns, so the second level is there.
  expect([view.currentLevelIndex, order().length, cell(0, 0).width]).toEqual([1, 3, 150]);
  // One past the last index leads back to the first level.
  view.loadLevel(levelConfig.length);
  expect(view.currentLevelIndex).toBe(0);
  expect(game.sees('MiniGameBeeView.enterBtn')).toBe(false);
  await game.wait(30);
  await game.tap('MiniGameBeeView.enterBtn');
  expect(game.sees('MiniGameBeeView')).toBe(false);
});
