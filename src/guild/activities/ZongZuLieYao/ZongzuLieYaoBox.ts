/** Whose boxes the pop-up shows. */
export enum ZongzuLieYaoBox {
  /** Those of the current stage's defeated bosses, from a chosen one on. */
  openType1 = 1,
  /** Those of all bosses that have a box for the player. */
  openType2,
}
