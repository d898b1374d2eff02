import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { ATTACK, LIFE } from '@/tables/basicAttributes';
import type { TableRows } from '@/tables/Tables';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    dzlx_223: dzlx_223;
  }

  /** The platforms of the sky palace. */
  interface dzlx_223 {
    readonly cfgId: number;
    /** The figure that stands there as long as nobody holds it. */
    readonly mrmx: number;
    /** Pets that go with it. */
    readonly zszr: readonly (readonly [kind: number, pet: number])[];
    /** The worst place of the score arena that may fight for it. */
    readonly tdb: number;
    /** Its title, a row of `shezhi_210`. */
    readonly ch: number;
  }
}

const PET = 3;
const FIRST_TITLE = 4011;
const TITLE = 4;
/** Life, attack and both as percentages. */
const { hp_per: LIFE_SHARE, att_per: ATTACK_SHARE } = AttrNameConst;

/** The highest first. */
const PLATFORMS: readonly (readonly [title: string, figure: number, worstPlace: number, ...Beast[]])[] = [
  ['凌霄天尊', 7_010_204, 5, 'fenghuang', 'qinglong', 'baize', 'xuanwu', 'qilin', 'kun'],
  ['紫微星君', 3_010_204, 10, 'jiuwei', 'baize', 'yutu', 'luanniao', 'tianma', 'fuzhu'],
  ['太乙真人', 8_010_204, 20, 'qilin', 'xuanwu', 'pixiu', 'baize', 'kuiniu', 'zhuque'],
  ['护法金刚', 4_010_204, 30, 'kuiniu', 'taotie', 'chenghuang', 'zhuyan', 'bifang', 'tengshe'],
  ['巡天仙使', 5_010_204, 50, 'zhuque', 'luanniao', 'jingwei', 'bifang', 'tianma', 'yutu'],
  ['青云剑仙', 1_010_204, 100, 'qinglong', 'luanniao', 'fuzhu', 'yutu', 'dangkang', 'tianma'],
];

export default {
  dzlx_223: PLATFORMS.map(([, mrmx, tdb, ...pets], index) => ({
    cfgId: index + 1,
    mrmx,
    zszr: pets.map((beast) => [PET, kindCalled(beast)] as const),
    tdb,
    ch: FIRST_TITLE + index,
  })),
  shezhi_210: PLATFORMS.map(([name], index) => ({
    ID: FIRST_TITLE + index,
    type: TITLE,
    name,
    way: '凌霄台擂主专属',
    resource: [TITLE, FIRST_TITLE + index],
    attr:
      index < 3
        ? [
            [LIFE_SHARE, 800 - 100 * index],
            [ATTACK_SHARE, 800 - 100 * index],
          ]
        : [
            [LIFE, 900 - 100 * index],
            [ATTACK, 450 - 50 * index],
          ],
  })),
  xtcs_206: [
    // Whoever has lost rests for so many seconds.
    { id: Constant.Rest, num: 300 },
  ],
  ztm_007: [
    { id: 30_503, wz: '落败后需休整片刻' },
    { id: 30_504, wz: '万妖斗法排名不足' },
  ],
  shuoming_603: [
    {
      id: 1321,
      neirong: [
        '[b]凌霄台[/b]',
        '1. 万妖斗法排名达到要求者，可挑战对应擂台的擂主。',
        '2. 挑战前可选择进阶1次、5次或10次，获胜后擂台随之进阶。',
        '3. 获胜者成为新擂主，并得享擂台的[color=#0b6000]专属称号[/color]。',
        '4. 落败后需休整片刻，方可再次挑战。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
