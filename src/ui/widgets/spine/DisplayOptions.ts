/** What a display shows, and how. */
export interface DisplayOptions {
  /** Portraits and models can have names. */
  readonly id: number | string;
  readonly skinId?: number;
  readonly skinStar?: number;
  /** Shows the skin that the pet wears. */
  readonly isSkin?: boolean;
  /** Shows the aura as well, unless it is false. */
  readonly isShowEff?: boolean;
  readonly isLoop?: boolean;
  /** "Idle" when it isn't said. */
  readonly animation?: string;
  readonly scaleX?: number;
  readonly scaleY?: number;
  /** The place within a `SpineCom`. */
  readonly posX?: number;
  readonly posY?: number;
  /** Called once the skeleton is in place. */
  readonly onComplete?: () => void;
}

export interface PetDisplayOptions extends DisplayOptions {
  readonly id: number;
}
