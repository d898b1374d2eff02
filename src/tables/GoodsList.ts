import { AttrNameConst } from '@/core/enums/AttrNameConst';

/** Rewards and costs, as tables list them: type 1 is an item, 2 a piece of equipment, any other a currency. */
export type GoodsList = readonly Triple[];

/** What is paid with one thing alone. */
export type Price = readonly [Triple];

type Triple = readonly [type: number, id: number, count: number];

/** The two currencies in which most things are paid. */
export const { xian_yu: JADE, ling_shi: STONES } = AttrNameConst;
