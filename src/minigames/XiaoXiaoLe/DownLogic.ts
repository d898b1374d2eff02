/*
 * After a clear, sets the remaining tiles down on the rows that match their index, then has the
 * view refill the columns and look for new runs.
 */
import type { XiaoXiaoLeView } from './XiaoXiaoLeView';

const REFILL_MS = 20;
const ROW_MS = 250;

/** Makes the columns fall. */
export class DownLogic {
  constructor(private readonly screen: XiaoXiaoLeView) {}

  downAnimal(): void {
    const { screen } = this;
    let furthest = 0;
    for (const tiles of screen.blockMap) {
      tiles.forEach((tile, row) => {
        if (tile.row === row) return;
        furthest = Math.max(furthest, tile.row - row);
        tile.put({ column: tile.column, row });
      });
    }
    screen.after(REFILL_MS, () => {
      screen.createAnimal();
      // With a furthest drop of 2 rows, goOn runs 250 * 3 = 750 ms after downAnimal began.
      screen.after(ROW_MS * (furthest + 1) - REFILL_MS, () => screen.gameLogic.goOn());
    });
  }
}
