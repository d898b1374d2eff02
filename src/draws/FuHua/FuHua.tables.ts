/*
 * Supplies the table rows that hatching reads: prices, items, opening rules, constants and help
 * texts. Rows for eggs and pets are derived from EGGS and KINDS, so the prices, the item list and
 * the icons agree on the same ids. The server side charges and rewards by these same rows.
 */
import { item_type } from '@/core/enums/ComConst';
import { SOUL_FLAME } from '@/pets/YiShou/growth';
import { FIRST_STARS, KINDS } from '@/pets/YiShou/kinds';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { EGGS } from './eggs';
import { IncubationType, isCampType } from './IncubationType';

/**
 * Adds two columns to the row type where they are used; the interface is merged by the type
 * checker and has no effect at run time.
 */
declare module '@/tables/Tables' {
  interface fuhua_211 {
    /** How many the button for many hatches. */
    readonly lianchou: number;
    /** What each hatch gives besides the pet. */
    readonly wupin: GoodsList;
  }
}

/**
 * Currencies stand in the first place of a goods triple, with 0 as the id: [POINTS, 0, 10] is ten
 * points. Items have kind 1 and their id in the second place, as in [1, id, 1].
 */
const [XIAN_YU, POINTS, FRIENDSHIP, ESSENCE, REMNANT] = [4, 8, 10, 17, 18];
const CONTRACT = 1307;
/**
 * Pets of this camp get no item row below. The server side holds the same number for what never
 * hatches, so the two must change together.
 */
const CHAOS = 5;
/**
 * The server takes a count of 1 or the row's lianchou and ignores others, so with 10 here a
 * request for 5 does nothing.
 */
const MANY = 10;

/** Two whom a newcomer has, and who comes out of his first egg. */
const FIRST_PETS = [402010, 404140, 404080];

/**
 * Kinds of egg without an item are dropped here, so they get neither a price in eggs nor an item
 * row.
 */
const eggs = EGGS.flatMap(({ type, item }) => (item ? [{ type, id: item[0], name: item[1] }] : []));
/**
 * One egg of the type for each hatch. A type without an egg item gets an empty list, and an empty
 * price is turned down by the server instead of being free.
 */
const priceIn = (type: IncubationType): GoodsList =>
  eggs.filter((egg) => egg.type === type).map(({ id }) => [1, id, 1] as const);

/**
 * The icon equals the id, so each currency listed this way needs its picture under item/ with that
 * number.
 */
const currency = (id: number, name: string, miaoshu: string) => {
  return { id, name, icon: id, quality: 4, leixing: item_type.huobi, miaoshu };
};

/**
 * The Advanced row also serves the purchase of eggs: CS_805 charges dan_huobi and awards
 * dan_daoju, so three eggs cost 840 and a new price alters both uses. The chances and amounts in
 * the help texts are written by hand. They must be kept equal to the shares in the server's draw
 * (10, 30 and 60) and to wupin above.
 */
export default {
  fuhua_211: [
    {
      id: IncubationType.Advanced,
      dan_daoju: priceIn(IncubationType.Advanced),
      dan_huobi: [[XIAN_YU, 0, 280]],
      lianchou: MANY,
      wupin: [[POINTS, 0, 10]],
    },
    { id: IncubationType.Friendly, dan_huobi: [[FRIENDSHIP, 0, 100]], lianchou: MANY },
    ...eggs
      .filter(({ type }) => isCampType(type))
      .map(({ type }) => {
        // A camp hatch is priced in eggs alone. Inside this callback the literal would widen to
        // number[][], which is no GoodsList, so `as const` is needed.
        return { id: type, dan_daoju: priceIn(type), lianchou: MANY, wupin: [[ESSENCE, 0, 10]] as const };
      }),
    { id: IncubationType.Points, dan_huobi: [[POINTS, 0, 1000]], lianchou: 1 },
  ],
  daoju_201: [
    currency(POINTS, '孵化积分', '每次高级孵化所得，攒够了可召唤异兽。'),
    currency(FRIENDSHIP, '友情点', '好友之间往来所得，可用来孵化异兽。'),
    ...eggs.map(({ type, id, name }) => ({
      id,
      name,
      icon: id,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '贴耳细听，里面有心跳声。放进古树的巢中便可孵化。',
      get: isCampType(type) ? [] : [UIConstEnum.task_zl],
      tiaozhuan: UIConstEnum.fuhuaYeQian,
    })),
    {
      id: CONTRACT,
      name: '异兽契约',
      icon: CONTRACT,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '与山中异兽立下的契约，打开后化为异兽精魄。',
      reward: [[ESSENCE, 0, 100]],
      fangshi: 1,
      piliang: 1,
    },
    // Pets of a camp are shown among other rewards.
    ...KINDS.filter(({ camp }) => camp !== CHAOS).map(({ id, name, camp, grade, role }) => ({
      id,
      name,
      icon: id,
      quality: Math.max(1, grade - 1),
      star: FIRST_STARS[grade],
      strength: grade,
      realm: camp,
      leixing: item_type.cost,
      miaoshu: role,
    })),
  ],
  xitong_204: [{ ID: UIConstEnum.zhenyinfuhua, open: [[1, 1005]], ios: 1 }],
  xbq_117: [{ id: UIConstEnum.fuhuaYeQian, name: '孵化' }],
  xtcs_206: [
    // A released pet of three stars gives this.
    {
      id: Constant.GainOfAPet,
      other: [
        [1, SOUL_FLAME, 20],
        [REMNANT, 0, 20],
      ],
    },
    { id: Constant.FirstPets, other: [FIRST_PETS] },
    // From this level on the hatching of an egg can be skipped.
    { id: 107001, num: 10 },
    // Who has recharged so much is told of points that suffice.
    { id: 107002, num: 30 },
    { id: Constant.Exchange, other: [[ESSENCE, 0, 200]] },
  ],
  ztm_007: [{ id: 80401, wz: '购买【每日特权】可解锁积分召唤' }],
  shuoming_603: [
    {
      id: 1301,
      neirong: [
        '[b]孵化[/b]',
        '1. 高级孵化消耗灵兽蛋，蛋不够时可用仙玉代替；友情孵化消耗友情点。',
        '2. 高级孵化每日可免费一次，早上8点重置。',
        '3. 每次高级孵化另得[color=#0b6000]孵化积分[/color]，积分攒够后可召唤一只高星异兽。',
        '4. 单次孵化得到异兽的概率：五星10%，四星30%，三星60%。',
      ].join('\n'),
    },
    {
      id: 1302,
      neirong: [
        '[b]阵营孵化[/b]',
        '1. 每种阵营兽蛋只孵化该阵营的异兽。',
        '2. 每次孵化另得10点[color=#0b6000]异兽精魄[/color]，可在异兽商店兑换兽蛋。',
        '3. 单次孵化得到异兽的概率：五星10%，四星30%，三星60%。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
