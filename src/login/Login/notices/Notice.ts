/** What the operator tells the players. */
export interface Notice {
  readonly title: string;
  readonly content: string;
  readonly orderNum: number;
  /** 1: shown on arrival. */
  readonly popUp: number;
}
