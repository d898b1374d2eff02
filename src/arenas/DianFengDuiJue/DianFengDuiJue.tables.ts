/*
 * Declares the four tables of the duel and fills them, together with the rows that the duel adds
 * to shared tables: the pass and its product, the ticket, the opening condition, limits, messages
 * and rules. The larger tables are worked out from short lists or a number of steps, with ids that
 * count from 1 in the order of the list, except for tiers, which bring their own.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { TIERS } from './tiers';

/**
 * TypeScript merges this interface into the `Tables` of that module, so the four names become keys
 * of it wherever it is used.
 */
declare module '@/tables/Tables' {
  interface Tables {
    dfdw_257: dfdw_257;
    dfmrjl_257: dfmrjl_257;
    dfzl_257: dfzl_257;
    dfpm_257: dfpm_257;
  }

  /** The small tiers. */
  interface dfdw_257 {
    readonly ID: number;
    readonly name: string;
    /** Its big tier. */
    readonly rank_pic: number;
    readonly reward: GoodsList;
  }

  /** The boxes of a day. */
  interface dfmrjl_257 {
    readonly ID: number;
    /** So many matches open it. */
    readonly win: number;
    readonly reward: GoodsList;
  }

  /** The steps of the pass. */
  interface dfzl_257 {
    readonly ID: number;
    /** So many challenges reach it. */
    readonly tzcs: number;
    readonly reward: GoodsList;
    readonly reward2: GoodsList;
  }

  /** What places bring at the end of a season. */
  interface dfpm_257 {
    readonly ID: number;
    /**
     * Both ends belong to the range: 3 and 10 stand for the places 3 to 10.
     */
    readonly pmqj: readonly [first: number, last: number];
    readonly reward: GoodsList;
  }
}

const VIRTUE = AttrNameConst.gong_de;
/**
 * The ticket's id is also its icon, drawn as `item/1183`.
 */
const TICKET = 1183;
const PASS = 9001;
/**
 * Joins the pass to what is paid for: `cz` in its row and the product in `chongzhi_602` have to
 * carry the same number.
 */
const PASS_PRODUCT = 25_701;
const PASS_STEPS = 20;
/**
 * With 20 steps the last one is reached at 100 challenges.
 */
const CHALLENGES_A_STEP = 5;

/**
 * The ranges follow one another without a gap and end at 100; places beyond have no row. Prizes
 * shrink by the position in this list: the first range brings 1,200 jade, the sixth 1,200 - 150 *
 * 5 = 450. A ninth range would come down to 0 of everything.
 */
const PLACES: readonly (readonly [first: number, last: number])[] = [
  [1, 1],
  [2, 2],
  [3, 10],
  [11, 30],
  [31, 60],
  [61, 100],
];

/**
 * The goods are written as kind, id and amount; the id is 0 where the kind already says what it
 * is.
 */
const BOXES: readonly (readonly [matches: number, ...GoodsList])[] = [
  [3, [VIRTUE, 0, 30], [STONES, 0, 5_000]],
  [6, [VIRTUE, 0, 60], [ITEM, 1123, 2]],
  [10, [VIRTUE, 0, 100], [JADE, 0, 60]],
];

/**
 * Tier 6 brings 20 + 10 * 6 = 80 jade, 120 virtue and 1 + 1 = 2 tickets. On the pass, `reward`
 * takes turns between a ticket on odd steps and virtue on even ones, while `reward2` grows: step 6
 * has index 5 and brings 150 virtue, 150 jade and 2 of item 1123.
 */
export default {
  dfdw_257: TIERS.map(({ id, name, realm }) => ({
    ID: id,
    name,
    rank_pic: realm,
    reward: [
      [JADE, 0, 20 + 10 * id],
      [VIRTUE, 0, 20 * id],
      [ITEM, TICKET, 1 + Math.floor(id / 6)],
    ],
  })),
  dfmrjl_257: BOXES.map(([win, ...reward], index) => ({ ID: index + 1, win, reward })),
  dfzl_257: Array.from({ length: PASS_STEPS }, (_, index) => ({
    ID: index + 1,
    tzcs: CHALLENGES_A_STEP * (index + 1),
    reward: [index % 2 ? [VIRTUE, 0, 50] : [ITEM, TICKET, 1]] as GoodsList,
    reward2: [
      [VIRTUE, 0, 100 + 10 * index],
      [JADE, 0, 100 + 10 * index],
      [ITEM, 1123, 1 + Math.floor(index / 5)],
    ],
  })),
  dfpm_257: PLACES.map((pmqj, index) => ({
    ID: index + 1,
    pmqj,
    reward: [
      [JADE, 0, 1_200 - 150 * index],
      [VIRTUE, 0, 800 - 100 * index],
      [STONES, 0, 80_000 - 10_000 * index],
    ],
  })),
  zl_010: [
    {
      id: PASS,
      lx: PassKind.DianFengDuiJue,
      qs: 1,
      cz: PASS_PRODUCT,
      mf: '免费',
      tj: '挑战次数',
      jj: '进阶',
      bjt: 'dianfengduijue',
      name: '巅峰战令',
    },
  ],
  chongzhi_602: [product(PASS_PRODUCT, 68, '巅峰战令')],
  xitong_204: [{ ID: UIConstEnum.DianFengDuiJue_Main, open: [[1, 1005]] }],
  daoju_201: [
    {
      id: TICKET,
      name: '巅峰令',
      icon: TICKET,
      quality: 5,
      leixing: item_type.cost,
      leixing2: 0,
      miaoshu: '雪顶论剑，持令者可再邀一战。',
    },
  ],
  xtcs_206: [
    // Free matches a day; after them each takes a ticket, which costs so much.
    { id: Constant.FreeADay, num: 5 },
    { id: Constant.Ticket, other: [[ITEM, TICKET, 1]] },
    { id: Constant.TicketPrice, other: [[JADE, 0, 50]] },
  ],
  ztm_007: [
    { id: 31_767, wz: '请先布置三支队伍' },
    { id: 31_769, wz: '本赛季已结算，请等待下赛季' },
  ],
  shuoming_603: [
    {
      id: 3501,
      neirong: [
        '[b]巅峰对决[/b]',
        '1. 每场对决双方各出三支队伍，依次上阵1只、3只、6只异兽，[color=#0b6000]三局两胜[/color]。',
        '2. 获胜得一星，落败失一星；集满星数后晋升下一段位。',
        '3. 每日可免费匹配数次，之后每场消耗一枚巅峰令。',
        '4. 当日匹配达到场次可开启宝箱，赛季最高段位另有奖励。',
        '5. 赛季结束时按排名发放奖励，段位随之重置。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
