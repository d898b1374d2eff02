/** The kinds of territories, which are rows of their table. */
export enum LingdiType {
  gaoji = 1,
  zhongji,
  /** Held without a battle. */
  zhuanshu,
}
