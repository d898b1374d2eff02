/** What resonates: the levels of all spirits, or their talents. */
export enum ResonancePage {
  Level,
  Talents,
}
