/** What lies under a cell. */
export enum eventIndex {
  npc = 1,
  /** An elite enemy. */
  jynpc,
  box,
  /** Heals every living pet. */
  zl,
  /** Revives a dead one. */
  fh,
  /** Raises a pet. */
  yssx,
  /** Raises a spirit. */
  yxsx,
  /** The merchant. */
  xjsr,
  /** The guardian of a layer, who stands on no cell. */
  szys,
}

/** Where the dock of the formation leads. */
export enum tabIndex {
  /** The pets of the run. */
  ysbb = 'yishoubeibao',
  /** Its buffs. */
  xgyl = 'xiaoguoyulan',
  /** The shop. */
  zxfs = 'zhuxianfangshi',
  /** Achievements. */
  cjjl = 'chengjiujiangli',
}
