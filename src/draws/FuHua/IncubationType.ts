/** What is hatched; those from `Phase1` on are the draws of events, which only show their cards as hatching does. */
export enum IncubationType {
  Advanced = 1,
  Friendly = 2,
  CampXuanyuan = 3,
  CampJiuLi = 4,
  CampHuangShu = 5,
  CampGuShen = 6,
  /** Paid with what other kinds give besides the pets. */
  Points = 7,
  Phase1 = 8,
  Phase2_1_300 = 9,
  Phase2_301_600 = 10,
  Phase2_601_1000 = 11,
  Tianmingqianchou = 13,
  Fuyunqianchou = 14,
}

/** The places of the selectors on the hatching page. */
export enum IncubationTableType {
  Advanced,
  Friendship,
  Faction,
}

/** What pays a kind of hatching. */
export enum HatchCost {
  /** The currency when the eggs don't suffice. */
  EggsFirst,
  Currency,
  Eggs,
}

/** The kinds of eggs that hatch pets of one camp, the first camp first. */
export const CAMPS: readonly IncubationType[] = [
  IncubationType.CampXuanyuan,
  IncubationType.CampJiuLi,
  IncubationType.CampHuangShu,
  IncubationType.CampGuShen,
];

export function isCampType(type: IncubationType): boolean {
  return CAMPS.includes(type);
}
