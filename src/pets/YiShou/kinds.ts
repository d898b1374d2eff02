/*
 * Holds the catalogue of beasts as five tables, one for each camp, and flattens them into `KINDS`
 * when the module loads. A row doesn't name its camp: the place of its table in that list gives
 * it, so the tables must keep their order. `kindOf` and `kindCalled` search the flat list by
 * beast, and a kind's grade is the index into `FIRST_STARS`.
 */
import type { Beast } from '@/ui/figures/beasts/rigOf';
import type { SkillSort } from './skills';

/** What a pet does in a team: the columns of attributes follow these numbers. */
export enum Calling {
  /**
   * The others count on from here: Guardian is 2, Sorcerer 3, Healer 4. Another order would shift
   * the column of attributes that each one stands for.
   */
  Fighter = 1,
  Guardian,
  Sorcerer,
  Healer,
}

export interface Kind {
  /** A multiple of 10. */
  readonly id: number;
  /** Its figure. */
  readonly beast: Beast;
  readonly name: string;
  /** 1 to 4: fire, water, wood, earth; 5 is chaos. */
  readonly camp: number;
  /**
   * From 1 to 5 in the tables. As an index into `FIRST_STARS`, grade 3 gives 4 stars and grade 4
   * gives 5; place 0 is a filler, since no kind has grade 0.
   */
  readonly grade: number;
  readonly calling: Calling;
  readonly role: string;
  /** The great skill and the talent, as `skills.ts` names them. */
  readonly skills: readonly [great: SkillSort, talent: SkillSort];
}

const { Fighter, Guardian, Sorcerer, Healer } = Calling;

/**
 * The two skills come last as loose items, so that the rest pattern in `KINDS` gathers them into
 * the pair that `Kind` asks for.
 */
type Entry = readonly [
  id: number,
  beast: Beast,
  name: string,
  grade: number,
  calling: Calling,
  role: string,
  ...skills: Kind['skills'],
];

const FIRE: readonly Entry[] = [
  [404070, 'jiuwei', '九尾狐', 3, Sorcerer, '魅惑控制', 'control', 'luck'],
  [404080, 'fenghuang', '凤凰', 4, Fighter, '群体输出', 'many', 'heal'],
  [404110, 'zhulong', '烛龙', 4, Fighter, '单体爆发', 'great', 'strength'],
  [404120, 'zhuque', '朱雀', 3, Fighter, '灼烧输出', 'many', 'speed'],
  [404130, 'bifang', '毕方', 2, Sorcerer, '灼烧削弱', 'control', 'revenge'],
  [404140, 'zhuyan', '朱厌', 1, Fighter, '前排猛攻', 'strength', 'tough'],
];

/**
 * An id doesn't tell the camp: 204060 belongs here as much as the ids that begin with 404.
 */
const WATER: readonly Entry[] = [
  [404210, 'yinglong', '应龙', 4, Fighter, '破阵输出', 'great', 'speed'],
  [404220, 'kun', '鲲', 4, Guardian, '群体护盾', 'tough', 'heal'],
  [404230, 'dapeng', '大鹏', 4, Fighter, '疾速收割', 'speed', 'strength'],
  [404240, 'xuanwu', '玄武', 3, Guardian, '坚壁承伤', 'tough', 'revenge'],
  [404250, 'xiangliu', '相柳', 3, Sorcerer, '群体削弱', 'many', 'control'],
  [404260, 'jingwei', '精卫', 2, Healer, '持续治疗', 'heal', 'luck'],
  [402010, 'fuzhu', '夫诸', 1, Healer, '单体治疗', 'heal', 'tough'],
  [204060, 'qilin@60', '水麒麟', 3, Guardian, '护盾承伤', 'tough', 'heal'],
];

const WOOD: readonly Entry[] = [
  [404090, 'qinglong', '青龙', 4, Fighter, '群体输出', 'many', 'strength'],
  [404310, 'luanniao', '鸾鸟', 3, Healer, '群体治疗', 'heal', 'luck'],
  [404320, 'tengshe', '螣蛇', 3, Sorcerer, '缠绕控制', 'control', 'revenge'],
  [404330, 'chenghuang', '乘黄', 2, Healer, '延寿护佑', 'heal', 'speed'],
  [403020, 'tianma', '天马', 2, Fighter, '疾速突袭', 'speed', 'strength'],
  [404350, 'yutu', '玉兔', 1, Healer, '捣药回春', 'heal', 'luck'],
  [404360, 'dangkang', '当康', 1, Guardian, '厚皮承伤', 'tough', 'luck'],
  [404040, 'luanniao@150', '霞鸾', 4, Sorcerer, '群攻控制', 'many', 'control'],
];

const EARTH: readonly Entry[] = [
  [404410, 'qilin', '麒麟', 4, Guardian, '祥瑞护佑', 'tough', 'heal'],
  [404420, 'qiongqi', '穷奇', 4, Fighter, '狂暴输出', 'great', 'revenge'],
  [404430, 'baize', '白泽', 4, Healer, '净化治疗', 'heal', 'luck'],
  [304060, 'baihu', '白虎', 4, Fighter, '单体爆发', 'strength', 'speed'],
  [404450, 'kuiniu', '夔牛', 3, Guardian, '震慑承伤', 'control', 'tough'],
  [404460, 'xiezhi', '獬豸', 3, Guardian, '嘲讽反击', 'revenge', 'tough'],
  [404470, 'pixiu', '貔貅', 2, Guardian, '吸纳伤害', 'tough', 'luck'],
  [404480, 'gudiao', '蛊雕', 2, Sorcerer, '后排袭扰', 'many', 'speed'],
  [104030, 'baize@200', '青泽', 3, Healer, '群体治疗', 'heal', 'luck'],
];

/**
 * Fifth in the list, hence camp 5. Grade 5 occurs in this table alone, but not in all of it:
 * 404540 has grade 4.
 */
const CHAOS: readonly Entry[] = [
  [404510, 'hundun', '混沌', 5, Sorcerer, '颠倒阴阳', 'control', 'strength'],
  [404520, 'taotie', '饕餮', 5, Guardian, '吞噬回血', 'heal', 'tough'],
  [404530, 'taowu', '梼杌', 5, Fighter, '不死狂攻', 'strength', 'revenge'],
  [404540, 'youlang', '幽狼', 4, Fighter, '月下收割', 'great', 'speed'],
];

/** With how many stars a pet begins, by grade. Eggs bring three and more. */
export const FIRST_STARS = [0, 3, 3, 4, 5, 5];

/** All beasts, camp by camp. */
export const KINDS: readonly Kind[] = [FIRE, WATER, WOOD, EARTH, CHAOS].flatMap((camp, index) =>
  camp.map(([id, beast, name, grade, calling, role, ...skills]) => {
    // `index` starts at 0 and camps at 1, so 'kun' in the second table gets camp 2, with 'tough'
    // and 'heal' as its skills.
    return { id, beast, name, camp: index + 1, grade, calling, role, skills };
  }),
);

/**
 * Compares the whole string, suffix included: 'qilin' gives 404410 of camp 4, 'qilin@60' gives
 * 204060 of camp 2. An unknown beast throws, so callers needn't test the result.
 */
export function kindOf(beast: Beast): Kind {
  const kind = KINDS.find((one) => one.beast === beast);
  if (!kind) throw new Error(`There is no beast ${beast}`);
  return kind;
}

export function kindCalled(beast: Beast): number {
  return kindOf(beast).id;
}
