import { Singleton } from '../run';

/** What every button plays when it is clicked. The game sets it once. */
export class ButtonSound extends Singleton {
  /** From 0 to 1. */
  volume = 1;
  play: (volume: number) => void = () => {};
}
