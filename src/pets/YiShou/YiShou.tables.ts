import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { FEATHER } from './growth';
import { FIRST_STARS, KINDS, kindCalled } from './kinds';
import { NEVER } from './portraitOnly';
import { SKILLS, skillOf } from './skills';
import { CHAOS_TALENTS, TALENTS } from './talents';

declare module '@/tables/Tables' {
  interface Tables {
    ystf_209: ystf_209;
    yscw_108: yscw_108;
    ysjh_209: ysjh_209;
    ysjb_209: ysjb_209;
    tjzr_209: tjzr_209;
  }

  /** Kinds of pets. Their ids are multiples of 10. */
  interface yishou_209 {
    readonly name: string;
    /** The realm: 1 to 4, and 5 for chaos. */
    readonly zhenying: number;
    /** The calling, which picks the attributes of a level. */
    readonly zhiye: number;
    /** The grade, from 1 to 6. */
    readonly qiangdu: number;
    /** The stars of a new pet, and the most that it can get. */
    readonly star: number;
    readonly max_star: number;
    /** 1 for a core pet. */
    readonly hexin: number;
    /** The picture on its card. */
    readonly card: number | string;
    readonly voice: string;
    /** What it is good for. */
    readonly dingwei: string;
    /** Its skills: the attack, the great one, and what is inborn. 0 for none. */
    readonly normal: number;
    readonly anger: number;
    readonly talent: number;
    readonly sheng: number;
    /** The highest level of its talent. */
    readonly tfsx: number;
    /** From which day of the server on the pictorial lists it, and the jade that it gives. */
    readonly day: number;
    readonly pic: number;
  }

  /** Talents. Those of stars have the id 10 × the pet's + star. */
  interface ystf_209 {
    readonly id: number;
    readonly hero: number;
    readonly star: number;
    /** The stage that gives it, for what chaos gives. */
    readonly sheng: number;
    /** Empty for what is no trait. */
    readonly texing: readonly number[];
    readonly dec: string;
  }

  /** Slots for spirits. */
  interface yscw_108 {
    readonly id: number;
    readonly yswz: number;
    /** 1 opens with a star of the pet, 2 with a stage of refining. */
    readonly cwlx: number;
    readonly xytj: number;
    readonly lscs: number;
  }

  /** Evolutions, by the kind that can evolve. */
  interface ysjh_209 {
    readonly ID: number;
    readonly old_hero: number;
    readonly new_hero: number;
    readonly cost: GoodsList;
  }

  /** Bonds. */
  interface ysjb_209 {
    readonly id: number;
    /** First the kinds that share it. */
    readonly gouc: readonly (readonly number[])[];
    readonly mz: string;
    readonly wenben: string;
  }

  /** The lineup guide. */
  interface tjzr_209 {
    readonly key: number;
    /** The kinds of the lineup. */
    readonly array: readonly number[];
    /** An item, its count, and how many kinds have to be collected. */
    readonly award: readonly (readonly [item: number, count: number, kinds: number])[];
  }
}

/** By grade. */
const MOST_STARS = [0, 10, 15, 20, 31, 31];
const JADE_OF_A_GRADE = 50;
const EVOLUTIONS = [[kindCalled('kun'), kindCalled('dapeng')]] as const;
const CORE = [kindCalled('qinglong'), kindCalled('baize'), kindCalled('xuanwu')];
const CHAOS = 5;
/** Nothing brings it yet. */
const ABSENT = kindCalled('taowu');
/** Ids of talents that chaos gives begin behind those of all stars. */
const FIRST_CHAOS_TALENT = 50;

const BONDS: readonly (readonly [name: string, text: string, ...beasts: Beast[]])[] = [
  ['鸾凤和鸣', '攻击提高12%，生命提高8%', 'fenghuang', 'luanniao'],
  ['龙争虎斗', '攻击提高15%', 'qinglong', 'baihu'],
  ['龟蛇相守', '防御提高12%，生命提高10%', 'xuanwu', 'tengshe'],
  ['扶摇万里', '速度提高10%，暴击提高8%', 'kun', 'dapeng'],
  ['盛世祥瑞', '治疗效果提高15%', 'qilin', 'baize'],
  ['凶兽同行', '伤害提高10%，受到的伤害也提高5%', 'qiongqi', 'taotie'],
  ['衔石填海', '生命低于一半时，每回合恢复8%的生命', 'jingwei'],
  ['青丘月下', '控制的几率提高10%', 'jiuwei'],
];

export default {
  yishou_209: KINDS.map(({ id, beast, name, camp, grade, calling, role, skills: [great, talent] }) => ({
    ID: id,
    name,
    zhenying: camp,
    zhiye: calling,
    qiangdu: grade,
    star: FIRST_STARS[grade],
    max_star: MOST_STARS[grade],
    tfsx: MOST_STARS[grade],
    hexin: Number(CORE.includes(id)),
    dingwei: role,
    normal: skillOf(camp, 'attack'),
    anger: skillOf(camp, great),
    talent: skillOf(camp, talent),
    sheng: camp === CHAOS ? skillOf(camp, 'luck') : 0,
    day: id === ABSENT ? NEVER : 1,
    pic: JADE_OF_A_GRADE * grade,
    head: id,
    card: id,
    model: id,
    lihui: id,
    bg: camp === CHAOS ? 'void' : 'meadow',
    voice: beast,
  })),
  skill_001: SKILLS.map(({ id, name, isAttack, effect }) => {
    return { id, ID: id, name, type: isAttack ? 1 : 2, desc: effect };
  }),
  ystf_209: KINDS.flatMap(({ id, grade, camp, calling }) => [
    ...TALENTS[calling]
      .filter(({ star }) => star <= (MOST_STARS[grade] ?? 0))
      .map(({ star, text, isTrait }) => {
        return { id: 10 * id + star, hero: id, star, texing: isTrait ? [1] : [], dec: text };
      }),
    ...(camp === CHAOS ? CHAOS_TALENTS : []).map((dec, index) => {
      return { id: 10 * id + FIRST_CHAOS_TALENT + index, hero: id, sheng: index + 1, dec };
    }),
  ]),
  ysjb_209: BONDS.map(([mz, wenben, ...beasts], index) => {
    return { id: index + 1, gouc: [beasts.map(kindCalled)], mz, wenben };
  }),
  ysjh_209: EVOLUTIONS.map(([from, to]) => {
    return { ID: from, old_hero: from, new_hero: to, cost: [[1, FEATHER, 30] as const] };
  }),
  xtcs_206: [
    // What a tap adds to an evolution, what it takes, and what it loses in a second without taps.
    { id: 208001, other: [[10, 100]] },
    { id: 208002, num: 8 },
  ],
  skillclj_625: [
    { id: 3, wb: '冰封：无法行动，所受伤害提高 10%。' },
    { id: 4, wb: '缠绕：无法使用怒气技能。' },
    { id: 5, wb: '震慑：攻击降低 30%，且不能反击。' },
    { id: 6, wb: '蚀魂：每回合损失 25 点怒气，且不能被治疗。' },
  ],
} satisfies TableRows;
