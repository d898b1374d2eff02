export enum FundType {
  none,
  super,
  luxury,
  grow,
}

/** They pay by day. */
export type DailyFund = FundType.super | FundType.luxury;

/** Claims what whoever owns both funds that pay by day gets besides. */
export const BONUS = -1;
