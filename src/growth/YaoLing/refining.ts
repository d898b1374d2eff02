/** How talents are rolled anew: each mode has its price, and its odds. */
export enum Refining {
  Normal = 1,
  Advanced,
}

/** The constants that say what a refine costs, and how much more for each talent that is kept. */
export const PRICES: Readonly<Record<number, readonly [price: number, surcharge: number]>> = {
  [Refining.Normal]: [214_901, 214_903],
  [Refining.Advanced]: [214_902, 214_904],
};
