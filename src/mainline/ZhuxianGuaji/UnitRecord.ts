/** What a unit has done in a battle. */
export interface UnitRecord {
  readonly name: string;
  readonly level: number;
  readonly kind: number;
  readonly star: number;
  readonly skinId: number;
  readonly value: number;
  /** The most that a unit of its side has. */
  readonly most: number;
}
