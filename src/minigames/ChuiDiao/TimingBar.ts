import { MathUtils } from '@/core/utils/MathUtils';

const LENGTH = 538;
const START = 91;
const END = START + LENGTH;
const SPEED = 2;

/** A float runs along a channel, again and again; in the zone is the moment to lift the rod. In units of the screen. */
export class TimingBar {
  at = START;
  readonly width: number;
  readonly left: number;

  /** The width of the zone lies between these two, in hundredths of the channel. */
  constructor([narrowest = 0, widest = 0]: readonly number[] = []) {
    this.width = (LENGTH * MathUtils.randomInt(narrowest, widest)) / 100;
    this.left = MathUtils.randomInt(START, LENGTH - this.width - START);
  }

  /** A frame. */
  run(): void {
    this.at += SPEED;
    if (this.at >= END) this.at = START;
  }

  get isInZone(): boolean {
    return this.at >= this.left && this.at <= this.left + this.width;
  }

  get isPastMiddle(): boolean {
    return this.at >= this.left + Math.floor(this.width / 2);
  }
}
