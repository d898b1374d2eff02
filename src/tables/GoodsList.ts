/** Rewards and costs, as tables list them: type 1 is an item, 2 a piece of equipment, any other a currency. */
export type GoodsList = readonly (readonly [type: number, id: number, count: number])[];
