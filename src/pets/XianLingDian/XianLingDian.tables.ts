import type { AttributeList } from '@/tables/attributeLists';
import { fromTo } from '@/tables/fromTo';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    ysling_209: ysling_209;
    ysxian_209: ysxian_209;
    ysxlxz_209: ysxlxz_209;
    ysxlhq_209: ysxlhq_209;
  }

  /** Levels of the hall, from 1 on. */
  interface ysling_209 {
    readonly id: number;
    /** What the next level costs; empty at the top. */
    readonly xh: GoodsList;
    readonly attr: AttributeList;
  }

  /** Levels of the elements: element × 1000 and on. */
  interface ysxian_209 {
    readonly id: number;
    readonly type: number;
    readonly level: number;
    readonly cost: GoodsList;
    readonly attr: AttributeList;
    /** What it gives, in short and in full. */
    readonly jc: string;
    readonly rank: string;
  }

  /** By the level of an element: what all others must have reached before it rises further. */
  interface ysxlxz_209 {
    readonly id: number;
    readonly other_level: number;
  }

  /** What pets bring: grade × 100 + their stars, or their stage of chaos. */
  interface ysxlhq_209 {
    readonly id: number;
    readonly item: GoodsList;
  }
}

const [XIAN_YUAN, LING_YUAN] = [12, 11];
const HALL_LEVELS = 30;
const ELEMENT_LEVELS = 10;
const GRADES = [1, 2, 3, 4, 5];
const MOST_STARS = 31;

/** Life, attack and the two defences. */
const GAINS = [
  [101, 400],
  [102, 50],
  [103, 25],
  [104, 25],
] as const;

const ELEMENTS = [
  { attribute: 102, gain: 40, title: '攻击' },
  { attribute: 101, gain: 320, title: '生命' },
  { attribute: 104, gain: 20, title: '法防' },
  { attribute: 102, gain: 40, title: '攻击' },
  { attribute: 103, gain: 20, title: '物防' },
] as const;

export default {
  ysling_209: fromTo(1, HALL_LEVELS).map((id) => ({
    id,
    xh: id < HALL_LEVELS ? [[XIAN_YUAN, 0, 20 * id] as const] : [],
    attr: GAINS.map(([attribute, gain]) => [attribute, gain * (id - 1)] as const),
  })),
  ysxian_209: ELEMENTS.flatMap(({ attribute, gain, title }, index) =>
    fromTo(1, ELEMENT_LEVELS).map((level) => ({
      id: 1000 * (index + 1) + level - 1,
      type: index + 1,
      level,
      cost: level < ELEMENT_LEVELS ? [[LING_YUAN, 0, 30 * level] as const] : [],
      attr: [[attribute, gain * level] as const],
      jc: `${title}+${gain * level}`,
      rank: `滋养全体异兽，使其${title}提升`,
    })),
  ),
  ysxlxz_209: fromTo(1, ELEMENT_LEVELS).map((id) => ({ id, other_level: id })),
  ysxlhq_209: GRADES.flatMap((grade) =>
    fromTo(0, MOST_STARS).map((growth) => ({
      id: 100 * grade + growth,
      item: [[growth % 2 ? XIAN_YUAN : LING_YUAN, 0, 5 * grade * (growth + 1)] as const],
    })),
  ),
  xbq_117: [{ id: UIConstEnum.xianlingdian, name: '仙灵殿' }],
  ztm_007: [{ id: 53501, wz: '需要其他4个五行之灵达到{0}级才能继续提升' }],
} satisfies TableRows;
