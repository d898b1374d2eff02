/** The boards, and what a place's `value` holds. */
export enum rankType {
  /** Nothing: the power of its player counts. */
  zhanli = 1001,
  /** Nothing: the level of its player counts. */
  lv = 1002,
  /** On the boards of camps a score. */
  xuanYuan = 1003,
  jiuli = 1004,
  huangShou = 1005,
  guShen = 1006,
  /** A stage of the main line. */
  adventrue = 2001,
  /** A floor. */
  demonTower = 2002,
  /** A score. */
  hae = 2003,
  /** Stars. */
  zhuolu = 2004,
  /** A level of the westward road, by its row. */
  loadWest = 2005,
  /** In the towers a floor, by its row. */
  qinglongta = 3001,
  baihuta = 3002,
  zhuqueta = 3003,
  xuanwuta = 3004,
  hundunta = 3005,
}

/** The pages of the rank screen. */
export enum bigTab {
  PLAY = 1_024_001,
  STRENGTH = 1_024_002,
  SIXIANGTA = 1_024_003,
}

/** The boards of the page of strength. */
export enum tab1 {
  zhanli = 102_410,
  lv = 102_420,
  xuanYuan = 102_430,
  jiuli = 102_440,
  huangShou = 102_450,
  guShen = 102_460,
  hundun = 102_470,
}

/** The boards of the page of modes. */
export enum tab2 {
  hae = 102_480,
  adventrue = 102_490,
  demonTower = 102_500,
  zhuolu = 102_510,
  loadWest = 102_520,
}
