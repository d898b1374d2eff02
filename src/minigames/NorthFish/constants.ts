/** Rows of the table of constants. */
export enum Constant {
  ChargeToDraw = 214_802,
  BoostCost = 214_810,
  WithTheCard = 214_811,
  BlessingToken = 214_813,
}
