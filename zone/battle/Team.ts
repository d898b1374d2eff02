/** A pet on its seat, 1 to 6. */
export interface Warrior {
  /** Its owner's id of it: see `Wounds`. */
  readonly guid?: number;
  readonly site: number;
  readonly gid: number;
  readonly level: number;
  readonly star: number;
  readonly skinId?: number;
  readonly skinStarLevel?: number;
  readonly life: number;
  /** What it has of its life at the beginning: all, unless it is said. */
  readonly left?: number;
  readonly attack: number;
  readonly defence: number;
  /** Its other attributes, in hundredths of a percent. */
  readonly specials?: ReadonlyMap<number, number>;
}

/** Who fights, and for whom. */
export interface Team {
  readonly playerId: number;
  readonly playerName: string;
  readonly icon: number;
  readonly frame: number;
  readonly strength: number;
  readonly warriors: readonly Warrior[];
  readonly artefacts?: readonly { readonly weaponId: number; readonly starLevel: number }[];
  /** Who wields the artefacts. */
  readonly figure?: number;
}
