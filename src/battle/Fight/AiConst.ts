/** What the skill frame that is being played does now. */
export enum ERoundAiStatus {
  /** Waits for a movement, an animation or the next frame. */
  none = 0,
  move = 1,
  atk = 2,
  waitFinish = 3,
  attackBack = 4,
  showSkiName = 5,
  attrChangeBack = 6,
}
