import { AttrNameConst } from '@/core/enums/AttrNameConst';

/** Rewards and costs, as tables list them: type 1 is an item, 2 a piece of equipment, any other a currency. */
export type GoodsList = readonly Triple[];

/** What is paid with one thing alone. */
export type Price = readonly [Triple];

type Triple = readonly [type: number, id: number, count: number];

/** The types that are named most; the two currencies in which most things are paid are among them. */
export const {
  item: ITEM,
  equip: EQUIPMENT,
  exp: EXPERIENCE,
  xian_yu: JADE,
  ling_shi: STONES,
  vip_exp: VIP_EXPERIENCE,
} = AttrNameConst;
