/** What opens a place for an artefact in battles. */
export enum PlaceCondition {
  /** The player's. */
  Level = 1,
  /** So many awakened artefacts. */
  Awakened = 2,
}
