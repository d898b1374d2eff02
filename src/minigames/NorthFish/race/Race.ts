import { MathUtils } from '@/core/utils/MathUtils';
import type { PlayerBaseStrut } from '@/protocol/structs';

/** A creature in a race. Distances count in units of the screen. */
export interface Racer {
  /** The player's own is 1. */
  readonly index: number;
  /** Whose it is; the player himself is nobody else. */
  readonly player?: PlayerBaseStrut | null;
  readonly model: string;
  readonly pic: string;
  /** How far it comes in a frame. */
  speed: number;
  /** How far it has come. */
  curVal: number;
  /** Where it is seen. */
  y: number;
}

/** How far the track runs down behind the creatures. */
const TRACK = 5840;
/** Who has come so far has finished. */
export const FINISH = TRACK + 208;
export const START_LINE = 376;
const END_LINE = 100;
/** On taller screens the end line keeps below the camera. */
const CAMERA = 70;

/** Three creatures on their way to the finish, frame by frame. The player's own one leads the eye. */
export class Race {
  /** Where the upper end of the track is seen. */
  trackY = -TRACK;
  /** Who has finished, in that order. */
  readonly order: number[] = [];
  isOver = false;
  readonly #own: Racer;
  readonly #others: readonly Racer[];
  readonly #endLine: number;

  /** `extra` is how much taller than the design the screen is: its upper edge lies at minus that. */
  constructor(
    readonly racers: readonly [own: Racer, ...others: Racer[]],
    private readonly extra: number,
  ) {
    [this.#own, ...this.#others] = racers;
    this.#endLine = extra < CAMERA ? END_LINE : END_LINE + CAMERA - extra;
  }

  /** The player's place, once he has finished. */
  get place(): number {
    return this.order.indexOf(this.#own.index) + 1;
  }

  /** The finish, where it is seen. */
  get finishY(): number {
    return this.trackY + this.extra + this.#endLine;
  }

  /** A frame; tells who finishes in it. */
  run(): Racer[] {
    for (const racer of this.racers) racer.curVal += racer.speed;
    const finishers = this.racers.filter(
      ({ index, curVal }) => curVal >= FINISH && !this.order.includes(index),
    );
    MathUtils.mix(finishers);
    this.order.push(...finishers.map(({ index }) => index));
    if (this.trackY < -this.extra) this.#scroll();
    else if (this.#own.y > this.#endLine) this.#swimUp();
    else this.isOver = true;
    return finishers;
  }

  /** The player's creature stays where it is, and the track runs down with the finish. */
  #scroll(): void {
    const { speed } = this.#own;
    this.trackY = Math.min(0, this.trackY + speed);
    for (const other of this.#others) other.y = Math.max(this.finishY, other.y + speed - other.speed);
  }

  /** The track has come to its end. */
  #swimUp(): void {
    for (const racer of this.racers) if (racer.y > this.#endLine) racer.y -= racer.speed;
  }
}
