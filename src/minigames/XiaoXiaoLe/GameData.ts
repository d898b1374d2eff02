/*
 * Makes grids of random kinds and rerolls cells that lie in runs, so a round starts with nothing
 * to clear. The finished grid goes to the view's onStart, which lays the tiles.
 */
import { MathUtils } from '@/core/utils/MathUtils';
import { COLUMNS, type Grid, KINDS, ROWS } from './board';
import { Run, runAt } from './runs';
import type { XiaoXiaoLeView } from './XiaoXiaoLeView';

/** Deals the boards. */
export class GameData {
  constructor(private readonly screen: XiaoXiaoLeView) {
    // This runs before open has assigned the new gameData, so onStart must not rely on that field.
    this.init();
  }

  /** A new board for the present round. */
  init(): void {
    this.screen.onStart(this.flashValue(randomGrid()));
  }

  /** Gives tiles other kinds until nothing can be cleared. */
  flashValue(grid: Grid): Grid {
    let found: number;
    // A new kind can close a run with cells already passed, so passes repeat until one finds
    // nothing.
    do {
      found = 0;
      grid.forEach((kinds, column) => {
        for (let row = 0; row < kinds.length; row++) {
          if (runAt(grid, { column, row }) === Run.None) continue;
          found++;
          kinds[row] = randomKind();
        }
      });
    } while (found);
    return grid;
  }
}

export function randomGrid(): Grid {
  return Array.from({ length: COLUMNS }, () => Array.from({ length: ROWS }, randomKind));
}

export function randomKind(): number {
  return MathUtils.randomInt(1, KINDS + 1);
}
