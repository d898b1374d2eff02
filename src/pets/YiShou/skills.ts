/**
 * Builds the flat list of skills by crossing five elements with ten sorts. The order of SORTS ties
 * it together: the place of a sort picks the name within an element and the end of the id, so
 * sorts and names must be moved together. Each effect comes from a function of the sort, which
 * gets the element's mark as a link and may ignore it.
 */
interface Element {
  /** In the names of its pictures. */
  readonly key: string;
  /** The term and the word for what its skills do to enemies. */
  readonly mark: readonly [term: number, word: string];
  /**
   * Ten names in the order of SORTS. They are split at spaces, so no name can contain one.
   */
  readonly names: readonly string[];
}

/** The skills of an element, in the order of their numbers and names. */
const SORTS = [
  'attack',
  'great',
  'many',
  'control',
  'heal',
  'strength',
  'speed',
  'tough',
  'revenge',
  'luck',
] as const;

export type SkillSort = (typeof SORTS)[number];

/** By camp. */
const ELEMENTS: readonly Element[] = [
  {
    key: 'fire',
    mark: [2, '灼烧'],
    names: '烈焰爪 凤火燎原 流火天降 狐火惑心 浴火重生 朱厌之怒 风火轮 熔岩铠 以火还火 吉庆灯'.split(' '),
  },
  {
    key: 'water',
    mark: [3, '冰封'],
    names: '分水戟 应龙出渊 怒海狂涛 玄冰封 甘露瓶 鲸尾击 文鳐飞浪 玄武甲 河豚怒 锦鲤衔珠'.split(' '),
  },
  {
    key: 'wood',
    mark: [4, '缠绕'],
    names: '飞叶刀 食妖花 万竹穿地 盘根锁 青莲回春 独角神力 燕穿柳 千年木心 荆棘报 福禄葫芦'.split(' '),
  },
  {
    key: 'earth',
    mark: [5, '震慑'],
    names: '崩石拳 泰山压顶 穷奇震吼 五指山 金钟罩 夔牛冲撞 踏尘靴 石人不语 蝎尾针 貔貅纳财'.split(' '),
  },
  {
    key: 'dark',
    mark: [6, '蚀魂'],
    names: '蚀骨毒牙 幽狼啸月 百蝠夜行 摄魂眼 饕餮噬灵 夜叉面 影步 枯骨生晶 草人咒 玄猫守夜'.split(' '),
  },
];

const much = (text: string) => `[color=#0b6000]${text}[/color]`;

/**
 * The Record asks for an entry for each sort, so a sort added without a text does not compile.
 */
const EFFECTS: Readonly<Record<SkillSort, (mark: string) => string>> = {
  attack: () => `攻击前排一名敌人，造成攻击力${much('100%')}的伤害。`,
  great: (mark) => `重击一名敌人，造成攻击力${much('320%')}的伤害，@并使其陷入${mark}两回合。`,
  many: (mark) => `对敌方全体造成攻击力${much('150%')}的伤害，@有一半几率使其陷入${mark}一回合。`,
  control: (mark) => `对后排敌人造成攻击力${much('120%')}的伤害，@并使其陷入${mark}两回合。`,
  heal: () => `为生命最低的两名同伴恢复攻击力${much('220%')}的生命，@并净化一个负面状态。`,
  strength: () => `对一列敌人造成攻击力${much('240%')}的伤害，@自身攻击提高${much('20%')}，持续两回合。`,
  speed: () => `抢先出手，对生命最低的敌人造成攻击力${much('280%')}的伤害。`,
  tough: () => `为全队加上[url=1]【护盾】[/url]，可吸收自身生命${much('15%')}的伤害。`,
  revenge: (mark) => `受到攻击时反击，造成攻击力${much('80%')}的伤害，@并使对手陷入${mark}一回合。`,
  luck: () => `每回合开始时，有${much('30%')}的几率为全队各回复${much('25')}点怒气。`,
};

export interface Skill {
  readonly id: number;
  readonly name: string;
  readonly isAttack: boolean;
  readonly picture: string;
  readonly effect: string;
}

/**
 * Runs while the module loads. It can call skillOf from below only because function declarations
 * are hoisted.
 */
export const SKILLS: readonly Skill[] = ELEMENTS.flatMap(({ key, mark: [term, word], names }, index) =>
  SORTS.map((sort, place) => ({
    id: skillOf(index + 1, sort),
    name: names[place] ?? '',
    isAttack: sort === 'attack',
    picture: `${key}-${sort}`,
    effect: EFFECTS[sort](`[url=${term}]【${word}】[/url]`),
  })),
);

export function skillOf(camp: number, sort: SkillSort): number {
  // Places count from 1: 'control' stands at index 3, so camp 2 gives 200 + 3 + 1 = 204.
  return 100 * camp + SORTS.indexOf(sort) + 1;
}
