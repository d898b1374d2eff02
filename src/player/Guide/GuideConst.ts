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

/** Shown besides the lessons: a pet evolves. They are neither saved nor sought. */
export const SIDE_STEPS = [90_001, 90_002];
/** From this step on, all lessons have been given. */
export const LAST_STEP = 25_002;
export const FINISHED = 99_999;
