interface Step {
  readonly x: number;
  readonly width: number;
  /** How far down it is taken. */
  readonly top: number;
}

/** Finds room on a sheet: each rectangle moves up until it meets those that lie there. */
export class Skyline {
  #steps: readonly Step[];

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {
    this.#steps = [{ x: 0, width, top: 0 }];
  }

  /** The highest place that is wide enough; null when the sheet is full. */
  take(width: number, height: number): { x: number; y: number } | null {
    const places = this.#steps
      .filter(({ x }) => x + width <= this.width)
      .map(({ x }) => ({ x, y: Math.max(...this.#under(x, width).map(({ top }) => top)) }));
    const [best] = places.sort((a, b) => a.y - b.y);
    if (!best || best.y + height > this.height) return null;
    this.#cover({ x: best.x, width, top: best.y + height });
    return best;
  }

  #under(x: number, width: number): Step[] {
    return this.#steps.filter((step) => step.x < x + width && step.x + step.width > x);
  }

  #cover(step: Step): void {
    const end = step.x + step.width;
    const left = this.#steps.filter(({ x }) => x < step.x).map((other) => cut(other, other.x, step.x));
    const right = this.#steps
      .filter(({ x, width }) => x + width > end)
      .map((other) => cut(other, Math.max(other.x, end), other.x + other.width));
    this.#steps = [...left, step, ...right];
  }
}

function cut({ x, width, top }: Step, from: number, to: number): Step {
  return { x: from, width: Math.min(x + width, to) - from, top };
}
