/*
 * Holds the caves of the hunt with their beasts and flattens them into one list of numbered rows.
 * The numbers come from the positions in the table, so inserting or moving a cave or a beast
 * renumbers those after it.
 */
import type { Beast } from '@/ui/figures/beasts/rigOf';

/**
 * The order of the beasts counts, since it gives the last digits of their numbers.
 */
interface Cave {
  readonly name: string;
  /** One to four. */
  readonly prey: readonly (readonly [beast: Beast, name: string, habit: string])[];
}

/** The stages of the hunt, the deeper the worse. */
export const CAVES: readonly Cave[] = [
  {
    name: '第一重 枯藤洞',
    prey: [
      ['youlang', '幽狼', '成群，先斩头狼'],
      ['bifang', '毕方', '携火，近之则焚'],
    ],
  },
  { name: '第二重 雷泽洞', prey: [['kuiniu', '夔牛', '吼声如雷，难近身']] },
  {
    name: '第三重 幽萤洞',
    prey: [
      ['zhuyan', '朱厌', '畏水，怒则更凶'],
      ['tengshe', '螣蛇', '善遁，宜先手'],
      ['gudiao', '蛊雕', '声如婴啼，擅偷袭'],
      ['xiangliu', '相柳', '九首，先断其一'],
    ],
  },
  {
    name: '第四重 锁金洞',
    prey: [
      ['jiuwei', '九尾妖狐', '善惑，切莫对视'],
      ['pixiu', '噬金貔貅', '皮厚，只进不出'],
    ],
  },
  {
    name: '第五重 残阳洞',
    prey: [
      ['zhuque', '堕羽朱雀', '羽落成火，宜速战'],
      ['xuanwu', '裂甲玄武', '甲裂而怒，慎攻'],
      ['baihu', '狂牙白虎', '扑击极快，护前排'],
    ],
  },
  { name: '第六重 逆鳞洞', prey: [['yinglong', '逆鳞应龙', '触鳞，则雷雨至']] },
  { name: '第七重 不夜洞', prey: [['zhulong', '烛龙', '睁目昼，闭目夜']] },
  {
    name: '第八重 归墟洞',
    prey: [
      ['hundun', '混沌', '无目，听风辨位'],
      ['taotie', '饕餮', '贪食，愈战愈勇'],
      ['taowu', '梼杌', '桀骜，至死不退'],
      ['qiongqi', '穷奇', '好斗，攻势暴烈'],
    ],
  },
];

/** All beasts with the numbers of their rows. */
export const PREY = CAVES.flatMap(({ name: cave, prey }, depth) =>
  prey.map(([beast, name, habit], index) => {
    // Both positions count from one: the second beast of the third cave gets 100 * 3 + 1 + 1 =
    // 302. Numbers stay unique while a cave has fewer than 100 beasts.
    return { id: 100 * (depth + 1) + index + 1, stage: depth + 1, cave, beast, name, habit };
  }),
);
