/** Which way a change goes: from the share of the time that has passed to the share of the change. */
export type Ease = keyof typeof EASES;

export const EASES = {
  linear: (time: number) => time,
  sineIn: (time: number) => 1 - Math.cos((time * Math.PI) / 2),
  sineOut: (time: number) => Math.sin((time * Math.PI) / 2),
  quadOut: (time: number) => 1 - (1 - time) ** 2,
  cubicIn: (time: number) => time ** 3,
  cubicOut: (time: number) => 1 - (1 - time) ** 3,
  quartIn: (time: number) => time ** 4,
  /** Goes a little too far and comes back. */
  backOut: (time: number) => 1 + 2.75 * (time - 1) ** 3 + 1.75 * (time - 1) ** 2,
  bounceOut,
};

const BOUNCES = [
  { until: 1 / 2.75, middle: 0, floor: 0 },
  { until: 2 / 2.75, middle: 1.5 / 2.75, floor: 0.75 },
  { until: 2.5 / 2.75, middle: 2.25 / 2.75, floor: 0.9375 },
  { until: 1, middle: 2.625 / 2.75, floor: 0.984375 },
];

function bounceOut(time: number): number {
  const bounce = BOUNCES.find(({ until }) => time < until);
  return bounce ? 7.5625 * (time - bounce.middle) ** 2 + bounce.floor : 1;
}
