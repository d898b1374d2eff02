import { NEVER } from '@/pets/YiShou/portraitOnly';
import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { IMMORTALS } from './immortals';
import { CRYSTAL, PETAL, WINE } from './items';
import { PERIODS } from './periods';

declare module '@/tables/Tables' {
  interface Tables {
    plxx_263: plxx_263;
    plxxsj_263: plxxsj_263;
    plxxzl_263: plxxzl_263;
  }

  /** Meetings with immortals. */
  interface plxx_263 {
    readonly id: number;
    /** Who it is, among the pets. */
    readonly ys: number;
    readonly pj: number;
    readonly reward: GoodsList;
    /** What he asks for, if the event takes something. */
    readonly cost: GoodsList;
    /** With {0} for the name of the reward. */
    readonly wenben: string;
    /** The event that he proposes, and the meetings that it leads to. */
    readonly sj: number;
    readonly jieju: readonly number[];
    /** 1 when it comes to a fight. */
    readonly zd: number;
  }

  /** What immortals propose. */
  interface plxxsj_263 {
    readonly id: number;
    /** On the buttons: to take the gamble, and what there is. */
    readonly wb1: string;
    readonly wb2: string;
    /** 3 when the gamble costs something. */
    readonly type: number;
  }

  /** The pass: after so many searches, what its two tracks bring. */
  interface plxxzl_263 {
    readonly ID: number;
    readonly qs: number;
    readonly xxcs: number;
    readonly reward: GoodsList;
    readonly reward2: GoodsList;
  }
}

const [FREE_GAMBLE, PAID_GAMBLE] = [1, 3];
const CONSOLATION: GoodsList = [[1, PETAL, 1]];

const FIRST_PASS = 18_000;
const STEPS = Array.from({ length: 12 }, (_, index) => 5 * (index + 1));

const twice = (gift: GoodsList): GoodsList => gift.map(([type, id, count]) => [type, id, 2 * count]);

export default {
  plxx_263: IMMORTALS.flatMap(({ portrait, grade, gift, drinks, fights, ...story }, index) => {
    const first = 10 * (index + 1) + 1;
    const [gives, proposes, won, lost] = [first, first + 1, first + 2, first + 3];
    const him = { ys: portrait, pj: grade };
    return [
      { id: gives, ...him, reward: gift, wenben: story.gives, zd: Number(fights ?? false) },
      {
        id: proposes,
        ...him,
        reward: gift,
        wenben: story.proposes,
        sj: index + 1,
        jieju: [won, lost, gives],
        cost: drinks ? [[1, WINE, 1]] : [],
      },
      { id: won, ...him, reward: twice(gift), wenben: story.won },
      { id: lost, ...him, reward: CONSOLATION, wenben: story.lost },
    ];
  }),
  plxxsj_263: IMMORTALS.map(({ dare, drinks }, index) => ({
    id: index + 1,
    wb1: dare,
    wb2: '见好就收',
    type: drinks ? PAID_GAMBLE : FREE_GAMBLE,
  })),
  plxxzl_263: eachPeriod(PERIODS, STEPS, (xxcs, { id: ID, qs }, step) => ({
    ID,
    qs,
    xxcs,
    reward: [step % 3 ? [1, CRYSTAL, 2 + step] : [1, PETAL, 10 * step]],
    reward2: [
      [1, PETAL, 10 + 5 * step],
      [JADE, 0, 60 + 20 * step],
      [1, 1145, 1 + Math.ceil(step / 3)],
    ],
  })),
  yishou_209: IMMORTALS.map(({ portrait }) => ({ ID: portrait, lihui: portrait, day: NEVER })),
  zl_010: [1, 2].map((qs) => ({
    id: FIRST_PASS + qs,
    lx: PassKind.PengLaiGe,
    qs,
    cz: FIRST_PASS + qs,
    name: '寻仙战令',
    bjt: 'penglai',
    mf: '免费',
    tj: '寻仙次数',
    jj: '进阶',
  })),
  chongzhi_602: [1, 2].map((qs) => product(FIRST_PASS + qs, 68, '寻仙战令')),
} satisfies TableRows;
