import type { Piece } from './Piece';

export interface Place {
  readonly row: number;
  readonly col: number;
}

export type Moves = ReadonlyMap<Piece, Place>;

/**
 * Who goes where when a group moves by so many cells: those that lay there take the cells that it leaves. Null when
 * some of it would leave the board.
 */
export function movesOf(
  pieces: readonly (readonly Piece[])[],
  group: readonly Piece[],
  by: Place,
): Moves | null {
  const pieceAt = ({ row, col }: Place) => pieces[row]?.[col];
  const isOwn = (piece: Piece | undefined) => piece !== undefined && group.includes(piece);
  const back = ({ row, col }: Place) => ({ row: row - by.row, col: col - by.col });
  const moves = new Map<Piece, Place>();
  for (const piece of group) {
    const { currentRow: row, currentCol: col } = piece;
    const target = { row: row + by.row, col: col + by.col };
    const displaced = pieceAt(target);
    if (!displaced) return null;
    moves.set(piece, target);
    if (isOwn(displaced)) continue;
    let left: Place = { row, col };
    while (isOwn(pieceAt(back(left)))) left = back(left);
    moves.set(displaced, left);
  }
  return moves;
}
