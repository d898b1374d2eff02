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
}

/** How far the track runs down behind the creatures. */
const TRACK = 5840;
/** Who has come so far has finished. */
export const FINISH = TRACK + 208;
const START_LINE = 376;
const END_LINE = 100;
/** On taller screens the end line keeps below the camera. */
const CAMERA = 70;

/** Three creatures on their way to the finish, frame by frame. The player's own one leads the eye. */
export class Race {
  /** Who has finished, in that order. */
  readonly order: number[] = [];
  readonly #own: Racer;

  /** `extra` tells how much taller than the design the screen is now: its upper edge lies at minus that. */
  constructor(
    readonly racers: readonly [own: Racer, ...others: Racer[]],
    private readonly extra: () => number,
  ) {
    [this.#own] = racers;
  }

  /** The player's place, once he has finished. */
  get place(): number {
    return this.order.indexOf(this.#own.index) + 1;
  }

  /** The track runs down behind the player's creature, and stands still when its upper end is seen. */
  get trackY(): number {
    return Math.min(-this.extra(), this.#own.curVal - TRACK);
  }

  /** The finish, where it is seen. */
  get finishY(): number {
    return this.trackY + END_LINE + Math.min(this.extra(), CAMERA);
  }

  /** When the player's creature is seen at the finish. */
  get isOver(): boolean {
    return this.place > 0 && this.yOf(this.#own) === this.finishY;
  }

  /** Where a creature is seen: nobody swims beyond the finish. */
  yOf({ curVal }: Racer): number {
    return Math.max(this.finishY, START_LINE + TRACK + this.trackY - curVal);
  }

  /** A frame; tells who finishes in it. */
  run(): Racer[] {
    for (const racer of this.racers) racer.curVal += racer.speed;
    const finishers = this.racers.filter(
      ({ index, curVal }) => curVal >= FINISH && !this.order.includes(index),
    );
    MathUtils.mix(finishers);
    this.order.push(...finishers.map(({ index }) => index));
    return finishers;
  }
}
