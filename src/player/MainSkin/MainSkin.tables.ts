import type { AttributeList } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { figureOf, SKINS } from './wardrobe';

declare module '@/tables/Tables' {
  /** Skins of the player's own figure. */
  interface zjpf_267 {
    readonly ID: number;
    /** The figure up to the second star, up to the fourth, and above. */
    readonly model1: number;
    readonly model2: number;
    readonly model3: number;
    /** The portrait on the path of evolution; 0 leaves that to the rank. */
    readonly dzmodel: number;
    readonly star_limit: number;
    /** For each star; empty for everybody's skin, which gives nothing. */
    readonly cost: GoodsList;
    readonly pz: number;
    readonly card: string;
    /** The picture of its tag. */
    readonly bq: string;
    /** What a star gives, in hundredths of a percent. */
    readonly qtysjc: AttributeList;
    readonly bg: string;
    readonly lh: number;
    readonly effect: number;
    /** The rank that gives a skin of one star. */
    readonly jhbh: number;
  }
}

const CLOTH = 1144;
/** Nobody ever holds it: it stands for the rank that gives a skin. */
const TOKEN = 1146;
const MOST_STARS = 6;

function costOf(pieces = 0, rank = 0): GoodsList {
  if (rank) return [[1, TOKEN, 1]];
  return pieces ? [[1, CLOTH, pieces]] : [];
}

export default {
  zjpf_267: SKINS.map(({ quality, pieces, rank = 0, tag = '', skill }, index) => ({
    ID: index + 1,
    model1: figureOf(index),
    model2: figureOf(index, 1),
    model3: figureOf(index, 2),
    dzmodel: index ? figureOf(index) : 0,
    star_limit: pieces ? MOST_STARS : 1,
    cost: costOf(pieces, rank),
    pz: quality,
    card: `skin${index + 1}`,
    bq: tag,
    qtysjc: [
      [201, 100 * quality],
      [202, 100 * quality],
      [203, 75 * quality],
    ] as const,
    bg: 'growth',
    lh: figureOf(index),
    effect: 0,
    icon: skill ? `zj${index + 1}` : '0',
    jhbh: rank,
    lx: pieces ? 1 : 0,
  })),
  zjpfjn_267: SKINS.flatMap(({ skill, pieces }, index) =>
    Array.from({ length: skill ? (pieces ? MOST_STARS : 1) : 0 }, (_, star) => ({
      id: 10 * (index + 1) + star,
      pf: index + 1,
      star: star + 1,
      name: skill?.[0] ?? '',
      ms: `主角出战时，全体上阵异兽攻击提高[color=#0b6000]${(star + 1) * 5}%[/color]，首回合获得[url=1]【护盾】[/url]。`,
    })),
  ),
  daoju_201: [{ id: TOKEN, name: '妖帝令', icon: TOKEN, quality: 6, miaoshu: '登上妖帝之路，自会得授。' }],
} satisfies TableRows;
