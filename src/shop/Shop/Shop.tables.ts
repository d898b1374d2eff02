import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, JADE, type Price, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { GOODS } from './goods';
import { Limit } from './Limit';

declare module '@/tables/Tables' {
  interface Tables {
    fssp_214: fssp_214;
  }

  interface fslx_214 {
    readonly name: string;
    /** The tab that it stands under, and its place there, both from 1 on without gaps. */
    readonly type: number;
    readonly fenye: number;
    /** What a refresh costs; empty where there is none. */
    readonly shuaxin: GoodsList;
    /** When its goods are back: 0 never, else as `Limit`. */
    readonly czly: number;
  }

  /** Goods of the shops. */
  interface fssp_214 {
    readonly id: number;
    readonly shop: number;
    readonly item: number;
    readonly num: number;
    readonly cost: Price;
    /** A `Limit` and how often; empty for as often as one likes. */
    readonly limit: readonly (readonly [kind: number, count: number])[];
    /** A corner mark: 2 what is sought after, 3 what is new. */
    readonly mark: number;
    /** In hundredths of the full price. */
    readonly discount: number;
    readonly sort: number;
  }
}

const { Day, Week, Month } = Limit;
const shop = UIConstEnum;

/** What is only spent in one shop. */
const CURRENCIES = [
  [6, '声望', '修罗战场上打出来的名声。'],
  [7, '战功', '封神榜前，一场一场攒下的功劳。'],
  [11, '灵元', '法相消散时留下的一缕元气。'],
  [12, '仙缘', '问鼎三界者，人人都想与之结缘。'],
  [17, '异兽精魄', '异兽赠予有缘人的精魄。'],
  [18, '异兽残魂', '兵解之后仍不肯散去的一缕魂。'],
  [19, '元神碎片', '元神炼化后余下的碎片。'],
  [21, '剑意', '诛仙剑阵里悟得的一点剑意。'],
  [22, '功德', '巅峰对决之后，胜者败者皆有功德。'],
  [24, '法宝残片', '法宝重铸时落下的残片。'],
  [25, '问道', '三皇座前论道所得。'],
] as const;

interface Shop {
  readonly id: number;
  readonly name: string;
  /** The currency of its own; jade is taken everywhere. */
  readonly own: number;
  readonly pet: number;
  readonly reset?: Limit;
  /** What a refresh costs in jade. */
  readonly refresh?: number;
}

/** By kind, as they stand side by side. */
const SHOPS: readonly (readonly Shop[])[] = [
  [
    { id: shop.shop_meiri, name: '每日', own: STONES, pet: 404470, reset: Day },
    { id: shop.shop_honghuang, name: '洪荒', own: STONES, pet: 404090, reset: Day, refresh: 20 },
    { id: shop.shop_yuanshen, name: '元神', own: 19, pet: 404120, reset: Week },
  ],
  [
    { id: shop.shop_bingjie, name: '兵解', own: 18, pet: 404450, reset: Day, refresh: 50 },
    { id: shop.shop_fabao, name: '法宝', own: 24, pet: 404420, reset: Week },
    { id: shop.shop_faxiang, name: '法相', own: 11, pet: 404430, reset: Month },
    { id: shop.shop_yishou, name: '异兽', own: 17, pet: 404410, reset: Week },
  ],
  [
    { id: shop.shop_battle, name: '封神', own: 7, pet: 304060, reset: Week },
    { id: shop.shop_xiuluozhanchang, name: '修罗', own: 6, pet: 404110, reset: Week },
    { id: shop.shop_dianfengduijue, name: '巅峰', own: 22, pet: 404210, reset: Month },
  ],
  [
    { id: shop.shop_zhuxian, name: '诛仙', own: 21, pet: 404240, reset: Week },
    { id: shop.shop_battle_sanhuang, name: '三皇', own: 25, pet: 404070, reset: Month },
    { id: shop.shop_wendingsanjie, name: '问鼎', own: 12, pet: 404230 },
  ],
];

const TABS = ['日常', '养成', '争锋', '问道'];

/** The special ones have screens of their own. */
const [everyday = [], ...special] = SHOPS;

/** Whoever lacks something is led to the shops that have it. */
function waysTo(item: number): number[] {
  const sells = ({ id }: Shop) => GOODS[id]?.some((good) => good.item === item);
  const ways = special.flat().filter(sells);
  return [...(everyday.some(sells) ? [shop.shop] : []), ...ways.map(({ id }) => id)];
}

const sold = new Set(Object.values(GOODS).flatMap((goods) => goods.map(({ item }) => item)));

export default {
  fslx_214: SHOPS.flatMap((kind, type) =>
    kind.map(({ id, name, own, reset = 0, refresh }, fenye) => ({
      id,
      name,
      type: type + 1,
      fenye: fenye + 1,
      shuaxin: refresh ? [[JADE, 0, refresh] as const] : [],
      czly: reset,
      hb: [[JADE, own] as const],
    })),
  ),
  fssp_214: SHOPS.flat().flatMap(({ id, own }) =>
    (GOODS[id] ?? []).map(({ item, num = 1, price, paysJade, limit, mark = 0, discount = 0 }, index) => ({
      id: id * 100 + index + 1,
      shop: id,
      item,
      num,
      cost: [[paysJade ? JADE : own, 0, price] as const],
      limit: limit ? [limit] : [],
      mark,
      discount,
      sort: index,
    })),
  ),
  daoju_201: [
    ...CURRENCIES.map(([id, name, miaoshu]) => ({
      id,
      name,
      icon: id,
      quality: 4,
      leixing: item_type.huobi,
      miaoshu,
    })),
    ...[...sold].map((id) => ({ id, get: waysTo(id) })),
  ],
  xitong_204: special.flat().map(({ id, name }) => {
    return { ID: id, name: `${name}商店`, icon: String(shop.shop), ios: 1 };
  }),
  sx_005: CURRENCIES.map(([id, name]) => ({ id, name, type: 1 })),
  xbq_117: SHOPS.flatMap(([first], type) => (first ? [{ id: first.id, name: TABS[type] ?? '' }] : [])),
  h_124: SHOPS.flatMap((kind, type) =>
    kind.map(({ id, pet }) => ({ id, bjt: `shopBg${type ? type + 1 : ''}`, lhid: pet })),
  ),
  ztm_007: [{ id: 118301, wz: '今日刷新次数已用完' }],
  xtcs_206: [
    // How often the goods of the first refreshing shop, and of all others, can be refreshed: for free, then paid.
    { id: 102001, num: 3 },
    { id: 102003, num: 10 },
    { id: 102004, num: 1 },
    { id: 102005, num: 5 },
  ],
} satisfies TableRows;
