/** The lines of the daily trials, by what they bring. */
export enum TrialType {
  ling_shi = 1,
  exp,
  equip,
  soul,
}

/** The first difficulties of a line. */
export enum TrialLevel {
  lv1 = 1,
  lv2,
  lv3,
  lv4,
  lv5,
  lv6,
  lv7,
  lv8,
  lv9,
  lv10,
  lv11,
  lv12,
}
