/** Which pets pay an entry of a cost list. */
export enum PetCost {
  SameKind = 1,
  SameCamp,
  Any,
}

export type PetCosts = readonly (readonly [kind: PetCost, star: number, count: number])[];
