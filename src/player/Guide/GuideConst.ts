/** What the start of a lesson waits for. */
export enum GuideType {
  /** A level of the role. */
  lv = 1,
  openDay,
  /** A stage of the main line: chapter × 1000 + stage. */
  guanqia,
  demon,
  fristFail,
  /** A screen that has just opened. */
  openUi,
}

/** The pets that lessons raise. */
export const [HEALER, HORSE, TIGER] = [402_010, 403_020, 304_060] as const;

/** As long as the guide is seen at these steps, a tap beside a pop-up doesn't close it. */
export const HOLDING_STEPS = [
  13_002, 13_003, 13_004, 13_005, 13_006, 16_003, 16_004, 16_005, 16_006, 18_008, 18_009,
];
/** The same for buttons on screens that ask whether it insists. */
export const INSISTING_STEPS = [18_008, 18_009, 18_010];

/** Shown besides the lessons: a pet evolves. They are neither saved nor sought. */
export const SIDE_STEPS = [90_001, 90_002];
/** From this step on, all lessons have been given. */
export const LAST_STEP = 25_002;
export const FINISHED = 99_999;
