/*
 * Runs one jigsaw: it cuts a picture into pieces, deals them, lets a finger drag joined pieces and
 * reports when all are home. `pieces` is the truth about which piece lies where, and each piece
 * repeats its own cell in `currentRow` and `currentCol`; `#move` writes both and then has groups
 * and victory checked anew. Pieces pass their touches to the board, which follows a single finger
 * from start to end. A drop becomes a set of moves or is taken back.
 */
import { MainManager } from '@/core/start/MainManager';
import { MathUtils } from '@/core/utils/MathUtils';
import type { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Picture } from '@/layer/pictures/Picture';
import type { Level } from './levels';
import type * as MiniGameBee from './MiniGameBee.pkg';
import { type Moves, movesOf, type Place } from './movesOf';
import { Piece } from './Piece';
import { startingOrder } from './startingOrder';

/** A picture cut into pieces. Those that lie beside their true neighbours are joined, and move as one. */
export class Board extends component<typeof MiniGameBee.Board>('MiniGameBee', 'Board') {
  /** By the cells where they lie, from the upper left one. */
  pieces: Piece[][] = [];
  /**
   * Null while nothing is held; this is what turns other fingers away.
   */
  draggingPiece: Piece | null = null;
  /**
   * Includes the held piece itself. Fixed at touch start, so it still holds the old group after a
   * drop.
   */
  draggingGroup: readonly Piece[] = [];
  #pieceWidth = 0;
  #pieceHeight = 0;
  #complete: (() => void) | null = null;
  /** The finger that holds the piece, and where it was last. */
  readonly #finger = { id: 0, x: 0, y: 0 };

  /**
   * The callback is stored before the deal, because `shuffle` itself checks for victory: an order
   * that is already solved completes the level at once.
   */
  init(level: Level, texture: Picture, onComplete: () => void): void {
    this.clear();
    this.#complete = onComplete;
    this.createPieces(texture, level);
    this.shuffle(level);
  }

  clear(): void {
    for (const piece of this.pieces.flat()) piece.dispose();
    this.pieces = [];
    this.#letGo();
  }

  /**
   * The board keeps its width and takes its height from the picture: at 600 wide, a picture of 900
   * by 600 gives 400. Pieces are cut in the picture's units but sized in the board's.
   */
  createPieces(texture: Picture, { rows, cols }: Level): void {
    const width = texture.width / cols;
    const height = texture.height / rows;
    this.height = (this.width * texture.height) / texture.width;
    this.#pieceWidth = this.width / cols;
    this.#pieceHeight = this.height / rows;
    this.pieces = Array.from({ length: rows }, (_, row) =>
      Array.from({ length: cols }, (_, col) => {
        const piece = this.pieceContainer.addChild(Piece.createInstance<Piece>());
        const part = texture.part({ x: col * width, y: row * height, width, height });
        piece.name = `piece_${row}_${col}`;
        // In three columns, row 1 and column 0 give 1 * 3 + 0 + 1 = 4.
        piece.number = row * cols + col + 1;
        piece.init(row, col, part, this.#pieceWidth, this.#pieceHeight, this);
        return piece;
      }),
    );
  }

  /** Deals the pieces as the level says, or by chance. */
  shuffle({ initialOrder, cols }: Level): void {
    // A new array in the order in which pieces lie now, which need not be that of their numbers.
    // Hence the search by number below, and mixing it in place leaves `pieces` alone.
    const pieces = this.pieces.flat();
    const order = startingOrder(initialOrder, pieces.length);
    const dealt = order?.flatMap((number) => pieces.filter((piece) => piece.number === number)) ?? pieces;
    if (!order) MathUtils.mix(dealt);
    // Index 5 in three columns becomes row 1, column 2.
    this.#move(
      new Map(dealt.map((piece, index) => [piece, { row: Math.floor(index / cols), col: index % cols }])),
    );
  }

  /**
   * Half a cell is added because a piece is placed by its centre: column 2 at a width of 100 gives
   * x = 250.
   */
  updatePiecePosition(piece: Piece, row: number, col: number): void {
    piece.setPosition((col + 0.5) * this.#pieceWidth, (row + 0.5) * this.#pieceHeight);
  }

  /** The first finger takes the piece with all that is joined to it, and lays them on top. */
  onPieceTouchStart(piece: Piece, event: UIEvent): void {
    if (this.draggingPiece) return;
    event.claimAlone();
    this.#follow(event);
    this.draggingPiece = piece;
    this.draggingGroup = this.getGroupMembers(piece.groupId);
    for (const member of this.draggingGroup) {
      this.pieceContainer.addChild(member);
      member.shadow.visible = true;
    }
  }

  onPieceTouchMove(piece: Piece, event: UIEvent): void {
    if (!this.#isHeld(piece, event)) return;
    // Steps count from the finger's last place, so they must be taken before `#follow` overwrites
    // it.
    const x = event.x - this.#finger.x;
    const y = event.y - this.#finger.y;
    this.#follow(event);
    for (const member of this.draggingGroup) member.setPosition(member.x + x, member.y + y);
  }

  /** What counts is the cell under the finger. */
  onPieceTouchEnd(piece: Piece, event: UIEvent): void {
    if (!this.#isHeld(piece, event)) return;
    // Brings the point into the container, whose upper left corner is that of cell 0, 0. Left of
    // it the column becomes -1.
    const { x, y } = this.pieceContainer.fromRoot(event);
    this.handleDrop(piece, Math.floor(y / this.#pieceHeight), Math.floor(x / this.#pieceWidth));
    this.#letGo();
  }

  handleDrop(piece: Piece, row: number, col: number): void {
    const group = this.draggingGroup;
    // The whole group shifts by this. A piece from row 0, column 0 dropped on row 2, column 0
    // gives 2 rows and 0 columns.
    const by = { row: row - piece.currentRow, col: col - piece.currentCol };
    // Only logs; whether the drag is taken back depends on `moves` being null.
    if (!this.pieces[row]?.[col]) console.log('Target out of bounds, reverting.');
    const moves = by.row || by.col ? movesOf(this.pieces, group, by) : null;
    if (!moves) {
      this.revertDrag();
      return;
    }
    this.#move(moves);
    // Read anew, since the move may have changed the piece's group number. More members than
    // before means that neighbours were found.
    const joined = this.getGroupMembers(piece.groupId);
    if (joined.length > group.length) celebrate(joined);
  }

  /**
   * Works because dragging changes only the position on screen, not the cell.
   */
  revertDrag(): void {
    for (const piece of this.draggingGroup)
      this.updatePiecePosition(piece, piece.currentRow, piece.currentCol);
  }

  getGroupMembers(groupId: number): Piece[] {
    return this.pieces.flat().filter((piece) => piece.groupId === groupId);
  }

  /**
   * The members are gathered into a new array first, so changing their numbers does not upset the
   * loop.
   */
  mergeGroups(keep: number, absorb: number): void {
    for (const piece of this.getGroupMembers(absorb)) piece.groupId = keep;
  }

  /** Forms all groups anew: one that was torn apart is none any more. */
  checkMerges(): void {
    const pieces = this.pieces.flat();
    for (const piece of pieces) piece.resetGroup();
    for (const piece of pieces) {
      // Two directions are enough: each pair is met once from its left or upper piece.
      for (const by of [RIGHT, BELOW]) {
        const neighbour = this.#neighbour(piece, by);
        if (neighbour && belongsBeside(piece, neighbour, by))
          this.mergeGroups(piece.groupId, neighbour.groupId);
      }
    }
    for (const piece of pieces) {
      // Beyond the rim there is no neighbour, and undefined differs from every number, so that
      // side is free.
      const isFree = (by: Place) => this.#neighbour(piece, by)?.groupId !== piece.groupId;
      piece.updateFrame([isFree(ABOVE), isFree(RIGHT), isFree(BELOW), isFree(LEFT)]);
    }
  }

  checkWin(): void {
    const isComplete = this.pieces.flat().every((piece) => piece.isHome);
    console.log(
      isComplete ? '[Board] Puzzle Complete! Triggering callback.' : '[Board] Puzzle not yet correct.',
    );
    if (isComplete) this.#complete?.();
  }

  #neighbour({ currentRow, currentCol }: Piece, { row, col }: Place): Piece | undefined {
    return this.pieces[currentRow + row]?.[currentCol + col];
  }

  /**
   * The moves must include the pieces that are pushed away, since each entry overwrites a cell. A
   * swap therefore has two entries. Merging comes after the loop because it looks at the final
   * neighbours.
   */
  #move(moves: Moves): void {
    for (const [piece, { row, col }] of moves) {
      this.pieces[row]?.splice(col, 1, piece);
      piece.currentRow = row;
      piece.currentCol = col;
      this.updatePiecePosition(piece, row, col);
    }
    this.checkMerges();
    this.checkWin();
  }

  #isHeld(piece: Piece, { touchId }: UIEvent): boolean {
    return piece === this.draggingPiece && touchId === this.#finger.id;
  }

  #follow({ touchId, x, y }: UIEvent): void {
    Object.assign(this.#finger, { id: touchId, x, y });
  }

  /**
   * Shadows go first, while the group is still known.
   */
  #letGo(): void {
    for (const piece of this.draggingGroup) piece.shadow.visible = false;
    this.draggingPiece = null;
    this.draggingGroup = [];
  }
}

const ABOVE = { row: -1, col: 0 };
const RIGHT = { row: 0, col: 1 };
const BELOW = { row: 1, col: 0 };
const LEFT = { row: 0, col: -1 };

/**
 * Compares home cells, not numbers: in three columns, 4 lying right of 3 does not join, as its
 * home is one row below.
 */
function belongsBeside(piece: Piece, neighbour: Piece, { row, col }: Place): boolean {
  return (
    neighbour.originalRow === piece.originalRow + row && neighbour.originalCol === piece.originalCol + col
  );
}

function celebrate(joined: readonly Piece[]): void {
  MainManager.gInst().soundManager.playEffect('ui/clear');
  for (const piece of joined) piece.shine();
}
