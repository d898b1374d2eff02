import { MainManager } from '@/core/start/MainManager';
import { Handler } from '@/core/utils/Handler';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { Block } from './Block';
import { type Cell, exchange, type Grid } from './board';
import { passScoreOf, ROUNDS } from './rounds';
import { checkClear, columnThrough, Run, rowThrough, runAt } from './runs';
import type { XiaoXiaoLeView } from './XiaoXiaoLeView';

/** Finds what is to be cleared, and ends turns and rounds. */
export class GameLogic {
  constructor(private readonly screen: XiaoXiaoLeView) {}

  canClear(row: number, column: number): Run {
    return runAt(this.screen.colorVec, { row, column });
  }

  /** The tiles of the runs through a cell. */
  getClearList(run: Run, row: number, column: number): Block[] {
    const { colorVec, blockMap } = this.screen;
    const cell = { row, column };
    const cells = [
      ...(run === Run.Across || run === Run.Both ? rowThrough(colorVec, cell) : []),
      ...(run === Run.Up || run === Run.Both ? columnThrough(colorVec, cell) : []),
    ];
    return inOrder(cells.flatMap((one) => blockMap[one.column]?.[one.row] ?? []));
  }

  /** The tiles of all runs through these cells. */
  runsThrough(cells: readonly Cell[]): Block[] {
    return inOrder(
      cells.flatMap(({ row, column }) => this.getClearList(this.canClear(row, column), row, column)),
    );
  }

  /** Every tile that lies in a run. */
  globalClear(): Block[] {
    return this.runsThrough(this.screen.blockMap.flat());
  }

  /** From the end: so a tile's row is still its index in the column when it is taken out. */
  clearAll(list: readonly Block[]): void {
    MainManager.gInst().soundManager.playEffect('ui/clear');
    for (let index = list.length - 1; index >= 0; index--) {
      const tile = list[index];
      if (tile) this.screen.clearAnimation(tile, index);
    }
  }

  /** Clears what has come together by itself; without any of that the turn is over. */
  goOn(): void {
    const runs = this.globalClear();
    if (runs.length) {
      this.clearAll(runs);
      return;
    }
    this.DeafCheck(this.screen.colorVec.map((kinds) => [...kinds]));
    this.bOver();
  }

  /** Says so when no swap would clear anything. */
  DeafCheck(gridCopy: Grid): void {
    const cells = gridCopy.flatMap((kinds, column) => kinds.map((_, row) => ({ column, row })));
    const isAlive = cells.some(
      ({ column, row }) =>
        clearsBySwap(gridCopy, { column, row }, { column, row: row + 1 }) ||
        clearsBySwap(gridCopy, { column, row }, { column: column + 1, row }),
    );
    if (!isAlive) CommonUtils.openComAlert({ text: '当前没有可以消的，游戏结束', option: CommonUtils.OK });
  }

  /** Whether the round is passed. */
  bOver(): void {
    const { screen } = this;
    const { gameScore, main_round } = screen;
    screen.isMoveIng = false;
    console.log('目前分数', gameScore);
    console.log('通关分数', passScoreOf(main_round));
    if (gameScore < passScoreOf(main_round)) return;
    ViewMgr.open(UIConstEnum.xiaoxiaoleResult, {
      main_round,
      onOK: Handler.create(this, this.#nextRound),
      onCancel: Handler.create(screen, screen.onBtnClose),
    });
  }

  /** Deals the board of the present round. */
  gameOver(): void {
    this.screen.clearBoard();
    this.screen.gameScore = 0;
    this.screen.gameData.init();
    this.screen.updateScoreShow();
  }

  #nextRound(): void {
    this.screen.main_round = Math.min(ROUNDS, this.screen.main_round + 1);
    this.gameOver();
  }
}

/** Each tile once, column by column and from the lowest. */
function inOrder(tiles: readonly Block[]): Block[] {
  return [...new Set(tiles)].sort((a, b) => a.order - b.order);
}

function clearsBySwap(grid: Grid, a: Cell, b: Cell): boolean {
  if (!exchange(grid, a, b)) return false;
  const clears = !checkClear(grid);
  exchange(grid, a, b);
  return clears;
}
