/*
 * Supplies the rows behind decomposing, smelting, re-cultivating, dismissing and raising stars,
 * with the texts that go with them. What a re-cultivated pet gives back is not written out but
 * computed from the prices in growth, so it follows when they change. For this paidFor picks the
 * price rows that lead up to a star, and gather adds up their entries.
 */
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindCalled } from '../YiShou/kinds';
import type { PetCosts } from '../YiShou/PetCost';
import growth from '../YiShou/stars/stars.tables';
import { Constant } from './constants';

/**
 * Interfaces of one name merge, so the fields below join whatever else is declared for these
 * tables. Of the four, fbspfj_250 is the one that is also entered in Tables here.
 */
declare module '@/tables/Tables' {
  interface Tables {
    fbspfj_250: fbspfj_250;
  }

  /** What can be decomposed, by item. */
  interface fbspfj_250 {
    readonly id: number;
    /** The system to which it belongs; 1 for activities. */
    readonly sxxt: number;
    /** What one of it gives. */
    readonly reward: GoodsList;
  }

  /** What a re-cultivated pet gives back. */
  interface ysstar_209 {
    /**
     * Both hold the whole sum from the kept stars up to this row's star, not the price of one
     * star.
     */
    readonly return_hero: PetCosts;
    readonly return_item: GoodsList;
  }

  interface zbpztz_208 {
    /** What a piece of the tier gives when it is smelted. */
    readonly ronglian: GoodsList;
  }

  // Unlike a star's row, a step gives back its own price alone, so the steps that a pet has taken
  // must be added one by one.
  interface ysxj_209 {
    readonly return_hero: PetCosts;
    readonly return_item: GoodsList;
  }
}

/**
 * Stands in sxxt where other rows have the id of a system's view, and must match the sysType of
 * the request.
 */
const ACTIVITIES = 1;
/** What equipment is tempered with. */
const [ITEM, WHETSTONE] = [1, 3_100_040];
/**
 * Kinds of goods, the first number of a triple; the rows here put 0 as the id beside them.
 */
const [JADE, STONES, SPIRIT, SHARDS] = [4, 5, 11, 24];
/** A re-cultivated pet falls back to it. */
const KEPT_STARS = 5;
/**
 * Both ends belong to the range that paidFor leaves out.
 */
const FIRST_IMMORTAL = 15;
const LAST_IMMORTAL = 20;

/**
 * Goods and pet costs share this shape, so gather serves both; for pets the middle number is their
 * stars.
 */
type Triple<Kind> = readonly [kind: Kind, id: number, count: number];

/** One entry for what comes several times. */
function gather<Kind extends number>(triples: readonly Triple<Kind>[]): Triple<Kind>[] {
  // Keyed by kind and id together: [5, 0, 50] and [5, 0, 100] become [5, 0, 150], while another id
  // stays apart. A Map keeps the place of a key that is set again, so the order is that of first
  // appearance.
  const sums = new Map<string, Triple<Kind>>();
  for (const [kind, id, count] of triples) {
    const key = `${kind}_${id}`;
    sums.set(key, [kind, id, (sums.get(key)?.[2] ?? 0) + count]);
  }
  return [...sums.values()];
}

/** All that led from the kept stars to so many. */
function paidFor(stars: number) {
  // A row holds the price of leaving its star, hence the strict upper bound: for 7 stars the rows
  // 5 and 6 count, for 5 stars none does.
  const early = growth.ysstar_209.filter(({ ID }) => {
    return ID >= KEPT_STARS && ID < stars && (ID < FIRST_IMMORTAL || ID > LAST_IMMORTAL);
  });
  // A step's ID is a hundred times the star that it leads to, plus its number, so 1602 counts from
  // 16 stars on.
  const steps = growth.ysxj_209.filter(({ ID }) => Math.floor(ID / 100) <= stars);
  return [...early, ...steps];
}

/**
 * Smelting pays by the square of the tier: tier 1 gives 300 stones and 1 whetstone, tier 3 gives
 * 2700 and 3. FewestStars is stored as 6, one above the kept stars, and whoever needs the kept
 * stars takes one off again.
 */
export default {
  fbspfj_250: [
    { id: 1142, sxxt: UIConstEnum.fabao, reward: [[SHARDS, 0, 8]] },
    { id: 1143, sxxt: UIConstEnum.faxiang, reward: [[SPIRIT, 0, 5]] },
    { id: 1001, sxxt: ACTIVITIES, reward: [[STONES, 0, 500]] },
    { id: 1003, sxxt: ACTIVITIES, reward: [[STONES, 0, 100]] },
    { id: 1004, sxxt: ACTIVITIES, reward: [[STONES, 0, 1000]] },
    { id: 1118, sxxt: ACTIVITIES, reward: [[STONES, 0, 800]] },
    { id: 1120, sxxt: ACTIVITIES, reward: [[STONES, 0, 500]] },
    { id: 1121, sxxt: ACTIVITIES, reward: [[STONES, 0, 200]] },
    { id: 1122, sxxt: ACTIVITIES, reward: [[JADE, 0, 2]] },
    { id: 1123, sxxt: ACTIVITIES, reward: [[STONES, 0, 50]] },
    { id: 1124, sxxt: ACTIVITIES, reward: [[STONES, 0, 50]] },
    { id: 1125, sxxt: ACTIVITIES, reward: [[STONES, 0, 100]] },
    { id: 3_100_010, sxxt: ACTIVITIES, reward: [[STONES, 0, 10]] },
    { id: 3_200_010, sxxt: ACTIVITIES, reward: [[STONES, 0, 500]] },
    { id: 3_200_020, sxxt: ACTIVITIES, reward: [[STONES, 0, 1000]] },
  ],
  ysstar_209: growth.ysstar_209.map(({ ID }) => ({
    ID,
    return_hero: gather(paidFor(ID).flatMap(({ hero }) => hero)),
    return_item: gather(paidFor(ID).flatMap(({ item }) => item)),
  })),
  ysxj_209: growth.ysxj_209.map(({ ID, hero, item }) => ({ ID, return_hero: hero, return_item: item })),
  zbpztz_208: [1, 2, 3, 4, 5].map((tier) => ({
    id: 100 + tier,
    ronglian: [[STONES, 0, 300 * tier * tier], [ITEM, WHETSTONE, tier] as const],
  })),
  xtcs_206: [
    // The most stars of pets that can be dismissed.
    { id: Constant.MostStars, num: 3 },
    { id: Constant.FewestStars, num: KEPT_STARS + 1 },
    { id: Constant.TrainingPrice, other: [[JADE, 0, 100]] },
    {
      id: 105001,
      other: [(['fenghuang', 'taowu', 'hundun', 'zhulong', 'taotie'] as const).map(kindCalled)],
    },
    // From this quality on the player is asked before an item is decomposed.
    { id: 105003, num: 5 },
  ],
  xbq_117: [
    { id: UIConstEnum.fusangshu_fenjie, name: '分解' },
    { id: UIConstEnum.fusangshu_equipSmelting, name: '熔炼' },
    { id: UIConstEnum.fusangshu_chongxiu, name: '重修' },
    { id: UIConstEnum.fusangshu_bingjie, name: '兵解' },
    { id: UIConstEnum.fusangshu_upstar, name: '升星' },
  ],
  ztm_007: [
    { id: 101304, wz: '{0}已上阵、锁定或链接，无法使用' },
    { id: 101305, wz: '请选择要兵解的异兽' },
    { id: 101306, wz: '请选择要熔炼的装备' },
  ],
  shuoming_603: [
    {
      id: 1101,
      neirong:
        '[b]一键升星[/b]\n1. 四星异兽可消耗两只同名、五只同阵营的四星异兽升至五星。\n2. 已上阵的异兽不会作为材料。\n3. 升星前可取消不想升星的异兽。',
    },
    {
      id: 1102,
      neirong:
        '[b]兵解[/b]\n1. 三星及以下的异兽可兵解为魂火。\n2. 已上阵、锁定或链接的异兽无法兵解。\n3. 勾选自动兵解后，孵出的三星异兽将直接兵解。',
    },
    {
      id: 1104,
      neirong:
        '[b]熔炼[/b]\n1. 不强于身上所穿的装备可以熔炼。\n2. 装备品质越高，熔炼所得越多。\n3. 熔炼后无法恢复，请仔细确认。',
    },
    {
      id: 1105,
      neirong:
        '[b]分解[/b]\n1. 多余的法宝、法相碎片与活动道具可分解为灵物。\n2. 选中道具后可调整分解的数量。\n3. 分解后无法恢复，请仔细确认。',
    },
    {
      id: 1103,
      neirong:
        '[b]重修[/b]\n1. 六星及以上的异兽重修后回到五星。\n2. 升星所用的异兽与道具全部返还。\n3. 链接中的异兽无法重修。',
    },
  ],
} satisfies TableRows;
