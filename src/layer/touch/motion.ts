/** The next position, a frame later; null when it has come to rest. */
export type Motion = (position: number) => number | null;

const COASTING = 0.965;
const BRAKED = 0.7;
const SLOWEST = 0.4;
const APPROACH = 0.2;

/** Runs out after a push, soon where `isBraked` says so. */
export function coasting(speed: number, isBraked: (position: number) => boolean): Motion {
  let step = speed;
  return (position) => {
    step *= isBraked(position) ? BRAKED : COASTING;
    return Math.abs(step) < SLOWEST ? null : position + step;
  };
}

/** Goes to a place that may itself still move. */
export function towards(aim: () => number): Motion {
  return (position) => {
    const left = aim() - position;
    if (left === 0) return null;
    return Math.abs(left) < 0.5 ? aim() : position + left * APPROACH;
  };
}
