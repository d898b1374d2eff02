/*
 * Makes the table rows of the seven-day event for fourteen days, which form two periods of seven.
 * For each day targetsOf and giftsOf give the rows of the two pages, and the export numbers them
 * and adds period, page and day. The products that are paid with money come from the same formula
 * as the cz of the gifts, so the two match by number.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import { TaskKind } from '@/player/Task/TaskKind';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Page, tokenOf } from './celebration';

declare module '@/tables/Tables' {
  interface Tables {
    kfqd_244: kfqd_244;
    kfqdmb_244: kfqdmb_244;
  }

  /** The targets and gifts of each day. */
  interface kfqd_244 {
    readonly id: number;
    /** The period: 1 is the first week, 2 the second. */
    readonly qs: number;
    /**
     * 1 for the targets, 2 for the gifts: the place in the export's pair plus one.
     */
    readonly fy: Page;
    /** The day of the server from which on it is open. */
    readonly js: number;
    readonly rwmz: string;
    readonly reward: GoodsList;
    /** The screen where it is done; 0 for none. */
    readonly tz: number;
    /** What has to be reached: the second value, if there are two. */
    readonly cs: readonly number[];
    /**
     * Set when the row counts deeds; the zone then keeps it as a task, whichever page it is on.
     */
    readonly rwlx: number;
    /** A gift's product that is paid with money, or 0. */
    readonly cz: number;
    readonly cost: GoodsList;
  }

  /** What the points of a period bring. */
  interface kfqdmb_244 {
    readonly id: number;
    readonly qs: number;
    /**
     * The points needed; the row can be claimed from exactly this many on.
     */
    readonly jf: number;
    readonly reward: GoodsList;
  }
}

type Target = Row & { readonly rwlx: TaskKind; readonly cs: readonly number[] };
interface Row {
  readonly rwmz: string;
  readonly tz?: number;
  readonly reward: GoodsList;
}

const { seven_day, MainLineChallenge, MainLineGuaji, Equip, youli, daily_trial, zongzu_main } = UIConstEnum;
const { gaojifuhua, first_charge, recharge_main } = UIConstEnum;
const DAYS = fromTo(1, 14);
/**
 * Product numbers are this plus the day, so 24401 to 24414. giftsOf and chongzhi_602 both count
 * from here and have to stay in step.
 */
const FIRST_PRODUCT = 24_400;
const PRICES = [6, 12, 18, 30, 45, 68, 98];

/**
 * Days count from 1: day 7 still gives 1, day 8 gives 2.
 */
const periodOf = (day: number) => Math.ceil(day / 7);
/** Each week counts anew. */
const dayOfWeek = (day: number) => 1 + ((day - 1) % 7);
/**
 * Two tokens of the day's own period, so from day 8 on the rewards carry the token of period 2.
 */
const tokens = (day: number) => [1, tokenOf(periodOf(day)), 2] as const;

/** Each day asks for a little more. */
function targetsOf(day: number): Target[] {
  const own: Target[] = [
    {
      rwmz: `强化装备${10 * day}次`,
      rwlx: TaskKind.StrengthenEquipment,
      cs: [10 * day],
      tz: Equip,
      reward: [[1, 1145, 2], tokens(day)],
    },
    {
      rwmz: `派遣异兽游历${2 * day}次`,
      rwlx: TaskKind.SendPets,
      cs: [2 * day],
      tz: youli,
      reward: [[1, 1123, 2], tokens(day)],
    },
    {
      rwmz: `宗族祭拜${day}次`,
      rwlx: TaskKind.GuildWorship,
      cs: [day],
      tz: zongzu_main,
      reward: [[1, 1121, 2], tokens(day)],
    },
  ];
  // Five targets that each day has, then one from own, which rotates by day % 3: day 1 takes the
  // pets, day 2 the worship, day 3 the equipment. That makes six a day. The login goal starts
  // again at 1 on day 8, while the others go on growing.
  return [
    {
      rwmz: `累计登录${dayOfWeek(day)}天`,
      rwlx: TaskKind.Login,
      cs: [dayOfWeek(day)],
      reward: [[JADE, 0, 50], [1, 1001, 10], tokens(day)],
    },
    {
      rwmz: `召唤异兽${10 * day}次`,
      rwlx: TaskKind.Hatch,
      cs: [10 * day],
      tz: gaojifuhua,
      reward: [[JADE, 0, 100], [1, 1202, 10], tokens(day)],
    },
    {
      rwmz: `角色等级达到${6 * day}级`,
      rwlx: TaskKind.Level,
      cs: [6 * day],
      tz: MainLineChallenge,
      reward: [[STONES, 0, 20_000 * day], [1, 1201, 20], tokens(day)],
    },
    {
      rwmz: `快速挂机${day}次`,
      rwlx: TaskKind.QuickIdle,
      cs: [day],
      tz: MainLineGuaji,
      reward: [[1, 1120, 3], tokens(day)],
    },
    {
      rwmz: `扫荡每日试炼${2 * day}次`,
      rwlx: TaskKind.SweepTrial,
      cs: [2 * day],
      tz: daily_trial,
      reward: [[1, 1118, 1], tokens(day)],
    },
    ...own.slice(day % 3, (day % 3) + 1),
  ];
}

type Gift = Row & Partial<{ cz: number; cost: GoodsList; rwlx: TaskKind; cs: readonly number[] }>;

/** One for nothing, one for jade, one for money, and something that leads to a shop. */
function giftsOf(day: number): Gift[] {
  // This row has a TaskKind, so the zone keeps it as a task with a goal, though it stands on the
  // page of gifts. After day 1 it asks for as many payments as the day of the week, so 1 on day 8
  // and 3 on day 10.
  const leading: Gift =
    day === 1
      ? {
          rwmz: '首充有礼',
          rwlx: TaskKind.Payment,
          cs: [1],
          tz: first_charge,
          reward: [[1, 1141, 10]],
        }
      : {
          rwmz: `累计充值${dayOfWeek(day)}次`,
          rwlx: TaskKind.Payment,
          cs: [dayOfWeek(day)],
          tz: recharge_main,
          reward: [
            [JADE, 0, 100],
            [1, 1102, 1],
          ],
        };
  // The fields tell how a gift is paid: cost means jade, cz a product, and neither means free. On
  // day 3 the jade gift costs 60 + 20 * 3 = 120 and the paid one is product 24403.
  return [
    {
      rwmz: '每日贺礼',
      reward: [
        [STONES, 0, 10_000 * day],
        [1, 1001, 5],
      ],
    },
    {
      rwmz: '仙玉贺礼',
      cost: [[JADE, 0, 60 + 20 * day]],
      reward: [[1, 1202, 20], [1, 1120, 5], tokens(day)],
    },
    {
      rwmz: '庆典厚礼',
      cz: FIRST_PRODUCT + day,
      reward: [[JADE, 0, 100 * day], [1, 1102, 1], tokens(day)],
    },
    leading,
  ];
}

/**
 * Both periods use the same prizes. A claimed task brings 10 points in the zone, so the last prize
 * at 240 takes 24 of them.
 */
const PRIZES: readonly (readonly [points: number, ...GoodsList])[] = [
  [40, [JADE, 0, 200]],
  [80, [1, 1145, 20]],
  [120, [1, 1102, 2]],
  [180, [1, 1124, 20]],
  [240, [1, 1301, 1]],
];

/**
 * An id holds day, page and place: the first target of day 3 is 3001, its second gift 1000 * 3 +
 * 100 * 1 + 1 + 1 = 3102. They stay unique as long as a page has at most 100 rows. The rows for
 * points are 11 to 15 and 21 to 25. Prices repeat each week: day 10 takes PRICES[2], which is 18.
 */
export default {
  kfqd_244: DAYS.flatMap((js) =>
    [targetsOf(js), giftsOf(js)].flatMap((rows, page) =>
      rows.map((row, index) => ({
        id: 1000 * js + 100 * page + index + 1,
        qs: periodOf(js),
        fy: page + 1,
        js,
        ...row,
      })),
    ),
  ),
  kfqdmb_244: [1, 2].flatMap((qs) =>
    PRIZES.map(([jf, ...reward], index) => ({ id: 10 * qs + index + 1, qs, jf, reward })),
  ),
  chongzhi_602: DAYS.map((day) => product(FIRST_PRODUCT + day, PRICES[(day - 1) % 7] ?? 6, '庆典厚礼')),
  h_124: [
    { id: seven_day, bjt: 'festivalBg', lhid: kindCalled('fenghuang') },
    { id: 104909, lhid: kindCalled('qilin') },
  ],
  xbq_117: [
    { id: 1049080, name: '超值好礼' },
    { id: seven_day, name: '每日目标' },
    { id: 1049081, name: '每日目标' },
  ],
} satisfies TableRows;
