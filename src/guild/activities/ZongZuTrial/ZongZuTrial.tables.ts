import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { BEASTS } from './beasts';

declare module '@/tables/Tables' {
  interface Tables {
    zzsssl_217: zzsssl_217;
    zzssjl_217: zzssjl_217;
    zzssph_217: zzssph_217;
  }

  /** The beasts of the guild trial. */
  interface zzsssl_217 {
    readonly id: number;
    readonly head: string;
    readonly ssmz: string;
    readonly tips: string;
    /** Its portrait. */
    readonly ssmodel: number;
  }

  /** What a member's damage brings. */
  interface zzssjl_217 {
    readonly id: number;
    /** The beast. */
    readonly lx: number;
    /** From which damage on. */
    readonly shz: number;
    readonly reward: GoodsList;
  }

  /** What the members of both guilds get after the trial. */
  interface zzssph_217 {
    readonly id: number;
    /** 1 for the guild that has won. */
    readonly sf: number;
    readonly reward: GoodsList;
  }
}

const [FEATHER, BAG_OF_STONES, LUCKY_BAG, INCENSE] = [1201, 1115, 1101, 1121];

/** The same for every beast. */
const STEPS: readonly (readonly [damage: number, ...GoodsList])[] = [
  [5_000, [JADE, 0, 50]],
  [20_000, [ITEM, INCENSE, 2]],
  [100_000, [ITEM, BAG_OF_STONES, 3]],
  [500_000, [ITEM, FEATHER, 100]],
  [5_000_000, [ITEM, LUCKY_BAG, 1]],
];

export default {
  zzsssl_217: BEASTS.map(({ beast, name, tips }, index) => ({
    id: index + 1,
    head: beast,
    ssmz: name,
    tips,
    ssmodel: kindCalled(beast),
  })),
  zzssjl_217: BEASTS.flatMap((_, index) =>
    STEPS.map(([shz, ...reward], step) => ({ id: 100 * (index + 1) + step + 1, lx: index + 1, shz, reward })),
  ),
  zzssph_217: [
    {
      id: 1,
      sf: 1,
      reward: [
        [JADE, 0, 200],
        [ITEM, LUCKY_BAG, 1],
        [STONES, 0, 20_000],
      ],
    },
    {
      id: 2,
      sf: 0,
      reward: [
        [JADE, 0, 100],
        [STONES, 0, 10_000],
      ],
    },
  ],
  // The hour at which trials begin.
  xtcs_206: [{ id: 106401, num: 8 }],
  ztm_007: [{ id: 21003, wz: '宗族试炼尚未开启' }],
  shuoming_603: [
    {
      id: 1205,
      neirong: [
        '[b]宗族试炼[/b]',
        '1. 每周二、四、六8点开启，次日8点结束，期间可挑战5次。',
        '2. 每场造成的伤害都计入个人与宗族总伤害。',
        '3. 伤害达到指定数值，可领取[color=#0b6000]伤害奖励[/color]。',
        '4. 两个宗族比拼总伤害，结束后按胜负发放奖励。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
