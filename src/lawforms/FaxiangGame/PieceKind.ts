/** What falls in the catch game. */
export enum PieceKind {
  Gain = 1,
  Loss,
  /** For a while everything counts twice. */
  Double,
  /** For a while losses are gains. */
  Turn,
}
