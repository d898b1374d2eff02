/** A short piece of motion that the layout describes. */
export interface TransitionSpec {
  readonly seconds: number;
}

export class Transition {
  constructor(
    readonly name: string,
    readonly spec: TransitionSpec,
  ) {}
}
