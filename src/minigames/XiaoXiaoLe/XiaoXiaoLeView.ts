import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { Clock, type Timer } from '@/layer/time/Clock';
import { kindCalled } from '@/pets/YiShou/kinds';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { LEAVE_AFTER, leaveSmallGame } from '../leaveSmallGame';
import { Block } from './Block';
import { type Cell, exchange, type Grid, ROWS } from './board';
import { DownLogic } from './DownLogic';
import { GameData, randomGrid, randomKind } from './GameData';
import { GameLogic } from './GameLogic';
import { passScoreOf } from './rounds';
import type * as XiaoXiaoLe from './XiaoXiaoLe.pkg';

const COMPANION = kindCalled('yutu');
const REFUSED_MS = 100;
const FALL_MS = 5;

/** Swap two tiles so that three of a kind lie in a line. The game needs no server, and runs before the login too. */
@OrvaneViewReg(UIConstEnum.xiaoxiaole)
export class XiaoXiaoLeView extends component<typeof XiaoXiaoLe.XiaoXiaoLeView>(
  'XiaoXiaoLe',
  'XiaoXiaoLeView',
) {
  /** Before the login nothing else has loaded it yet. */
  static readonly uiRes = ['Common'];

  /** The kinds on the board, and the tiles that show them. */
  colorVec: Grid = [];
  blockMap: Block[][] = [];
  gameScore = 0;
  main_round = 1;
  /** From a swap to the end of all that follows from it. */
  isMoveIng = false;
  gameData!: GameData;
  readonly gameLogic = new GameLogic(this);
  readonly downLogic = new DownLogic(this);
  #selected: Block | null = null;
  /** The neighbour of the selected tile on which the latest touch began. */
  #partner: Block | null = null;
  #step: Timer | null = null;
  readonly #leaving = new Countdown((seconds) => {
    this.btn_jump.visible = seconds === 0;
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'xiaoxiaole');
    this.btn_shuaxin.onClick(this.onRefresh, this);
    this.btn_jump.onClick(this.onBtnClose, this);
  }

  open(): void {
    this.companion.setLiHui({ id: COMPANION });
    this.main_round = 1;
    this.gameScore = 0;
    this.clearBoard();
    this.gameData = new GameData(this);
    this.updateScoreShow();
    this.#leaving.start(LEAVE_AFTER);
  }

  /** Whatever the server tells anew, the game goes on. */
  refresh(): void {}

  close(): void {
    this.companion.clearData();
    this.clearBoard();
    this.#leaving.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xiaoxiaole_TOUCH_START, this.onTouchBegin, this);
    GameWorld.control.register(on, MsgType.xiaoxiaole_TOUCH_END, this.onTouchEnd, this);
  }

  /** Takes a new board, and lays its tiles. */
  onStart(grid: Grid): void {
    this.colorVec = grid;
    this.blockMap = grid.map((kinds, column) =>
      kinds.map((kind, row) => {
        const tile = this.#makeTile(kind);
        tile.put({ column, row });
        return tile;
      }),
    );
  }

  /** Ends the turn that runs, too. */
  clearBoard(): void {
    Clock.gInst().cancel(this.#step);
    this.lockContainer.removeChildren(true);
    this.colorVec = [];
    this.blockMap = [];
    this.#selected = null;
    this.isMoveIng = false;
  }

  updateScoreShow(): void {
    this.lab_pass.text = passScoreOf(this.main_round);
    this.lab_score.text = this.gameScore;
    this.lab_guanqia.text = `第${this.main_round}关`;
  }

  /** Plans the next step of the turn. */
  after(ms: number, step: () => void): void {
    this.#step = Clock.gInst().after(ms, step);
  }

  onTouchBegin(tile: Block): void {
    if (this.isMoveIng) return;
    const selected = this.#selected;
    this.#partner = selected && areNeighbours(selected, tile) ? tile : null;
    if (selected && this.#partner) selected.select.visible = false;
    else this.#select(tile);
  }

  /**
   * A long swipe swaps only with the nearest tile in its direction, a slanting one with that above or below, and one
   * from a neighbour to the selected tile swaps these two.
   */
  onTouchEnd(tile: Block): void {
    const selected = this.#selected;
    const target = tile === selected ? this.#partner : tile;
    if (this.isMoveIng || !selected || !target) return;
    if (target.row !== selected.row) this.judgeColumnMethod(selected, target);
    else this.judgeRowMethod(selected, target);
  }

  judgeColumnMethod(selected: Block, { row }: Cell): void {
    this.#swap(selected, this.getBlockItem(selected.row + Math.sign(row - selected.row), selected.column));
  }

  judgeRowMethod(selected: Block, { column }: Cell): void {
    this.#swap(
      selected,
      this.getBlockItem(selected.row, selected.column + Math.sign(column - selected.column)),
    );
  }

  getBlockItem(row: number, column: number): Block | undefined {
    return this.blockMap[column]?.[row];
  }

  /** Takes a tile out of its column. The last one of a list lets the columns fall. */
  clearAnimation(tile: Block, index: number): void {
    this.isMoveIng = true;
    this.colorVec[tile.column]?.splice(tile.row, 1);
    this.blockMap[tile.column]?.splice(tile.row, 1);
    this.#select(null);
    tile.vanish(() => {
      this.gameScore++;
      this.updateScoreShow();
      if (index === 0) this.after(FALL_MS, () => this.downLogic.downAnimal());
    });
  }

  /** Fills the columns up from above. */
  createAnimal(): void {
    this.blockMap.forEach((tiles, column) => {
      for (let height = ROWS - 1; tiles.length < ROWS; height++) {
        const kind = randomKind();
        const tile = this.#makeTile(kind);
        tile.comeDown({ column, row: tiles.length }, height);
        tiles.push(tile);
        this.colorVec[column]?.push(kind);
      }
    });
  }

  /** Gives all tiles new kinds. */
  onRefresh(): void {
    if (this.isMoveIng) return;
    this.colorVec = this.gameData.flashValue(randomGrid());
    for (const tile of this.blockMap.flat()) tile.Value = this.colorVec[tile.column]?.[tile.row] ?? 0;
    this.gameLogic.goOn();
  }

  onBtnClose(): void {
    leaveSmallGame(UIConstEnum.xiaoxiaole);
  }

  #makeTile(kind: number): Block {
    const tile = this.lockContainer.addChild(Block.createInstance<Block>());
    tile.Value = kind;
    return tile;
  }

  #select(tile: Block | null): void {
    if (this.#selected) this.#selected.select.visible = false;
    this.#selected = tile;
    if (tile) tile.select.visible = true;
  }

  #swap(a: Block, b: Block | undefined): void {
    if (!b) return;
    this.isMoveIng = true;
    this.#exchange(a, b);
    const runs = this.gameLogic.runsThrough([b, a]);
    if (runs.length) this.gameLogic.clearAll(runs);
    else {
      this.after(REFUSED_MS, () =>
        this.#exchange(a, b, () => {
          this.isMoveIng = false;
          this.#select(null);
        }),
      );
    }
  }

  #exchange(a: Block, b: Block, done?: () => void): void {
    exchange(this.colorVec, a, b);
    exchange(this.blockMap, a, b);
    const { row, column } = a;
    a.glide({ row: b.row, column: b.column });
    b.glide({ row, column }, done);
  }
}

function areNeighbours(a: Cell, b: Cell): boolean {
  return Math.abs(a.row - b.row) + Math.abs(a.column - b.column) === 1;
}
