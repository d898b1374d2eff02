/** The lists of players, the first four by the ids of their tabs. */
export enum FriendType {
  BLACK_LIST = 1019001,
  /** Who has asked the player. */
  APPLY_LIST = 1019002,
  /** Who may be asked. */
  ADD_FRIEND = 1019003,
  FRIEND = 1019004,
  /** Friends on other servers. */
  FRIEND_CROSS = 10190055,
}

/** What is done with the points of friendship. */
export enum PointDeed {
  Give,
  Collect,
}

/** How often that can be done a day: rows of the table of constants. */
export const GIFTS_A_DAY = 200207;
export const COLLECTIONS_A_DAY = 200204;

/** Pairs: from which level on, and how many friends a player can have then. */
export const MOST_FRIENDS = 200206;

/** 0 while there is no limit. */
export function mostFriendsAt(level: number, steps: readonly (readonly number[])[]): number {
  return steps.findLast(([from = 0]) => from <= level)?.[1] ?? 0;
}
