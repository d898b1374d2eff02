/*
 * Supplies the rows of tjzr_209 from a list of lineups in plainer words. The export at the end
 * maps each lineup to the table's field names, turns beasts into kinds through kindCalled and adds
 * the rewards, which follow one pattern.
 */
import type { TableRows } from '@/tables/Tables';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { FEATHER, SOUL_FLAME } from '../YiShou/growth';
import { kindCalled } from '../YiShou/kinds';

declare module '@/tables/Tables' {
  // Merges with the table's type, so these fields stand beside key, array and award.
  interface tjzr_209 {
    readonly name: string;
    /** In a word, what the lineup is good at. */
    readonly shuchu: string;
    /** Lines end with "@". */
    readonly desc: string;
    /** Three words, between "，". */
    readonly biaoqian: string;
    /** The seats, from 1 on, of those whom it can't do without. */
    readonly hexin: readonly number[];
    /** A recorded battle, or 0. */
    readonly luxiang: number;
  }
}

interface Lineup {
  readonly name: string;
  readonly strength: string;
  readonly tags: string;
  readonly text: string;
  readonly beasts: readonly Beast[];
  /**
   * Places in beasts, counted from 1: [1, 3] with xuanwu, kun, yinglong means xuanwu and yinglong.
   */
  readonly core: readonly number[];
  readonly recording: number;
}

/**
 * The order matters, since a row's key is its place plus one and taken rewards are remembered by
 * that key.
 */
const LINEUPS: readonly Lineup[] = [
  {
    name: '烈焰',
    strength: '群体爆发，先声夺人',
    tags: '火系，爆发，速攻',
    text: '凤凰与朱雀灼烧全场，烛龙收割残血。@毕方削弱敌方防御，让火势越烧越旺。',
    beasts: ['fenghuang', 'zhulong', 'zhuque', 'jiuwei', 'bifang', 'zhuyan'],
    core: [1, 2],
    recording: 1,
  },
  {
    name: '沧海',
    strength: '稳如磐石，后发制人',
    tags: '水系，护盾，持久',
    text: '玄武与鲲守在前排，为全队撑起护盾。@精卫不断治疗，应龙等待怒气满时一击破阵。',
    beasts: ['xuanwu', 'kun', 'yinglong', 'jingwei', 'xiangliu', 'dapeng'],
    core: [1, 3],
    recording: 2,
  },
  {
    name: '四灵',
    strength: '四方守护，攻守兼备',
    tags: '混搭，均衡，新手',
    text: '青龙、白虎、朱雀、玄武各守一方。@四只异兽便能成阵，其余两席可以随心安排。',
    beasts: ['qinglong', 'baihu', 'zhuque', 'xuanwu'],
    core: [1],
    recording: 3,
  },
  {
    name: '祥瑞',
    strength: '治疗不绝，以柔克刚',
    tags: '治疗，续航，控制',
    text: '白泽与麒麟庇佑全队，鸾鸟的歌声抚平伤口。@九尾狐迷惑强敌，让对手无从下手。',
    beasts: ['baize', 'qilin', 'luanniao', 'jiuwei', 'fuzhu', 'yutu'],
    core: [1, 2],
    recording: 0,
  },
];

/**
 * Rewards are taken from first to last, so the number of kinds needed must not fall: 2, 3, then
 * all beasts, which is 4 for the lineup of four and 6 for the others.
 */
export default {
  tjzr_209: LINEUPS.map(({ name, strength, tags, text, beasts, core, recording }, index) => ({
    key: index + 1,
    name,
    shuchu: strength,
    desc: text,
    biaoqian: tags,
    array: beasts.map(kindCalled),
    hexin: core,
    award: [
      [FEATHER, 50, 2],
      [SOUL_FLAME, 5, 3],
      [SOUL_FLAME, 10, beasts.length],
    ],
    luxiang: recording,
  })),
} satisfies TableRows;
