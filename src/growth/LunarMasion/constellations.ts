/*
 * Holds what sets the four constellations apart, as plain data, together with the item ids that
 * growing and skills use. The order of the table carries meaning: the first entry is group 1,
 * while materialOf counts the same entries from 0. The numbers of the attributes are ids and
 * amounts in pairs, some by named constants and some by bare id.
 */
import type { AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';

/**
 * deed puts its text in as it is, and the sentences have no percent sign of their own, so the
 * caller has to bring it: '5%' makes the first one end its clause with 提高5%.
 */
export interface Skill {
  readonly name: string;
  readonly picture: string;
  /** What it does with so many percent. */
  readonly deed: (percent: string) => string;
}

interface Constellation {
  readonly name: string;
  /** What its mansions take besides the sand that all take. */
  readonly material: { readonly name: string; readonly picture: string; readonly note: string };
  /** What every mansion adds, and what only some do. */
  readonly attributes: AttributeList;
  /**
   * Pairs of id and amount like the attributes; the table doesn't say which mansions get them.
   */
  readonly specials: AttributeList;
  /**
   * In their order within the group: the first name of the first entry heads the list when the
   * main view opens.
   */
  readonly mansions: readonly string[];
  /**
   * Exactly two, as the main view has the places 1 and 2; the type refuses one more or one less.
   */
  readonly skills: readonly [Skill, Skill];
}

/** By their numbers from 1 on. */
export const CONSTELLATIONS: readonly Constellation[] = [
  {
    name: '青龙',
    material: { name: '苍龙星鳞', picture: 'scale', note: '东方苍龙褪下的鳞，夜里会亮。' },
    attributes: [
      [ATTACK, 40],
      [LIFE, 300],
    ],
    specials: [
      [401, 50],
      [631, 80],
    ],
    mansions: ['角木蛟', '亢金龙', '氐土貉', '房日兔', '心月狐', '尾火虎', '箕水豹'],
    skills: [
      { name: '苍龙出海', picture: 'wood-great', deed: (n) => `开战时全体异兽攻击提高${n}，持续两回合。` },
      { name: '东方生春', picture: 'wood-heal', deed: (n) => `每回合为生命最低的异兽恢复${n}生命。` },
    ],
  },
  {
    name: '朱雀',
    material: { name: '南明星羽', picture: 'feather', note: '朱雀掠过南天时落下的羽。' },
    attributes: [
      [ATTACK, 45],
      [WARD, 12],
    ],
    specials: [
      [403, 60],
      [632, 80],
    ],
    mansions: ['井木犴', '鬼金羊', '柳土獐', '星日马', '张月鹿', '翼火蛇', '轸水蚓'],
    skills: [
      { name: '南明离火', picture: 'fire-many', deed: (n) => `敌方受到灼烧时，额外损失${n}生命。` },
      { name: '赤羽流光', picture: 'fire-speed', deed: (n) => `首回合全体异兽暴击提高${n}。` },
    ],
  },
  {
    name: '白虎',
    material: { name: '太白星牙', picture: 'fang', note: '西天白虎换下的牙，寒光不散。' },
    attributes: [
      [ATTACK, 42],
      [ARMOUR, 14],
    ],
    specials: [
      [223, 50],
      [633, 80],
    ],
    mansions: ['奎木狼', '娄金狗', '胃土雉', '昴日鸡', '毕月乌', '觜火猴', '参水猿'],
    skills: [
      { name: '白虎啸天', picture: 'light-strength', deed: (n) => `攻击生命过半的目标时，伤害提高${n}。` },
      { name: '西方肃杀', picture: 'light-attack', deed: (n) => `击败目标后，该异兽攻击提高${n}。` },
    ],
  },
  {
    name: '玄武',
    material: { name: '北冥星露', picture: 'dew', note: '玄武背上凝了一夜的露。' },
    attributes: [
      [LIFE, 360],
      [ARMOUR, 12],
    ],
    specials: [
      [402, 50],
      [634, 80],
    ],
    mansions: ['斗木獬', '牛金牛', '女土蝠', '虚日鼠', '危月燕', '室火猪', '壁水貐'],
    skills: [
      { name: '玄甲镇北', picture: 'water-tough', deed: (n) => `前排异兽受到的伤害降低${n}。` },
      { name: '龟蛇同寿', picture: 'water-heal', deed: (n) => `异兽首次濒危时，恢复${n}生命。` },
    ],
  },
];

/** Lights all mansions; shops sell it. */
export const SAND = 1119;
/** Teaches the skills. */
export const CHART = 260_200;
/**
 * Counts from 0: index 0 gives 260101 and index 3 gives 260104. A group number has to be lowered
 * by 1 first, or it yields the next group's material.
 */
export const materialOf = (index: number) => 260_101 + index;

/** Makes up for missing materials. */
export const STAR_DUST = 34;

/** The picture of all mansions together. */
export const ALL_MANSIONS = 1;
