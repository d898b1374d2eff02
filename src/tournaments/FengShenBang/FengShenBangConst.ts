/** The day's tournament: it may have none, waits for the evening, and goes through these stages in each round. */
export enum Stage {
  Off = -1,
  Waiting = 0,
  Preparing,
  Seating,
  Betting,
  Fighting,
}

export const STAGES = ['', '准备中', '布阵中', '竞猜中', '战斗中'];

/** What is played at a time, and the number under which requests ask for it. */
export enum Bracket {
  LastEight = 8,
  Groups = 64,
}

export enum MatchResult {
  Open = 0,
  One,
  Two,
}

/** Which of the player's matches are asked for: those he fights, or those on which he has bet. */
export enum OwnMatches {
  Fought = 0,
  Bets,
}

/** The matches for the third place, and for the first. */
export const [THIRD_PLACE, FINAL] = [2, 1];

/** The first four. */
export const PLACES = ['冠军', '亚军', '季军', '殿军'];

/** The constants that say how many bets have to be won, and what that brings. */
export const BET_TIERS = [202_021, 202_022, 202_023, 202_024];

/** The podium can be guessed from 8:00 on if the tournament begins at 21:00. */
export const GUESS_SECONDS = 46_800;

/** The pages of the bracket. */
export enum BracketPage {
  Groups = 0,
  LastEight,
}
