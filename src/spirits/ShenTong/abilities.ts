/** Which pets an ability takes effect on; every other number stands for all, too. */
export enum Holders {
  All,
  One,
  Two,
}

interface Ability {
  readonly name: string;
  /** Its picture on the card. */
  readonly card: string;
  /** From 3 to 7. */
  readonly quality: number;
  /** The tab on which it stands, counted from the right. */
  readonly type: 1 | 2 | 3;
  readonly holders: Holders;
  readonly skill: string;
  /** What it does with so many percent. */
  readonly deed: (percent: string) => string;
  readonly units: readonly (readonly [name: string, picture: string])[];
  readonly isLimited?: true;
}

/** By their ids from 1 on. */
export const ABILITIES: readonly Ability[] = [
  {
    name: '袖里乾坤',
    card: 'sleeve',
    quality: 5,
    type: 2,
    holders: Holders.Two,
    skill: 'light-control',
    deed: (percent) => `开战时收走敌方一兽，两回合后放还；其间我方全体攻击提高${percent}。`,
    units: [
      ['乾坤袋', 'pouch'],
      ['流云袖', 'robe-2'],
      ['山河卷', 'scroll'],
      ['地元经', 'book-bronze'],
    ],
  },
  {
    name: '天眼通',
    card: 'third-eye',
    quality: 6,
    type: 2,
    holders: Holders.One,
    skill: 'light-strength',
    deed: (percent) => `看破敌方的闪避，首回合的伤害提高${percent}。`,
    units: [
      ['凝神丹', 'pill-gold'],
      ['玉净瓶', 'bottle-jade'],
      ['星图', 'starchart'],
    ],
  },
  {
    name: '定光阴',
    card: 'stop-time',
    quality: 7,
    type: 2,
    holders: Holders.One,
    skill: 'light-speed',
    deed: (percent) => `敌方行动最快的异兽停顿一回合，并失去${percent}的速度。`,
    units: [
      ['星砂', 'starsand'],
      ['光阴印', 'seal'],
      ['朝露', 'dew'],
    ],
    isLimited: true,
  },
  {
    name: '呼风唤雨',
    card: 'wind-rain',
    quality: 3,
    type: 2,
    holders: Holders.Two,
    skill: 'water-many',
    deed: (percent) => `每三回合降下风雨，对敌方全体造成${percent}攻击的伤害。`,
    units: [
      ['唤雨符', 'talisman-yellow'],
      ['雷纹石', 'thunder'],
      ['鲛珠瓶', 'bottle-blue'],
    ],
  },
  {
    name: '移山倒海',
    card: 'mountains',
    quality: 6,
    type: 3,
    holders: Holders.All,
    skill: 'earth-great',
    deed: (percent) => `我方全体异兽的防御提高${percent}。`,
    units: [
      ['镇岳石', 'stone'],
      ['分海令', 'token'],
      ['五岳图', 'map'],
    ],
  },
  {
    name: '千变万化',
    card: 'changes',
    quality: 5,
    type: 3,
    holders: Holders.All,
    skill: 'wood-luck',
    deed: (percent) => `我方全体异兽的闪避提高${percent}。`,
    units: [
      ['灵羽', 'feather'],
      ['化形丹', 'pill-violet'],
      ['蜕金茧', 'cocoon'],
    ],
  },
  {
    name: '点石成金',
    card: 'gold',
    quality: 4,
    type: 1,
    holders: Holders.One,
    skill: 'earth-luck',
    deed: (percent) => `每次击败敌兽，攻击提高${percent}，直到战斗结束。`,
    units: [
      ['金锭', 'ingot'],
      ['丹砂', 'cinnabar'],
    ],
  },
  {
    name: '御剑行',
    card: 'sword-walk',
    quality: 4,
    type: 1,
    holders: Holders.Two,
    skill: 'light-attack',
    deed: (percent) => `每回合开始时先刺出一剑，造成${percent}攻击的伤害。`,
    units: [
      ['青锋剑', 'sword-1'],
      ['砺剑石', 'whetstone'],
      ['剑穗', 'knot'],
    ],
  },
];

export const MOST_STARS = 5;

/** The item of a unit, by the places of both. */
export const unitId = (ability: number, unit: number) => 265_001 + 10 * ability + unit;

/** The units of all abilities, which are items. */
export const UNITS = ABILITIES.flatMap(({ units, quality }, ability) =>
  units.map(([name, picture], place) => ({ id: unitId(ability, place), name, picture, quality })),
);

/** Fragments of abilities among the kinds of fragments. */
export const SCROLL = 5;
/** The qualities in which they exist, and the item of each. */
export const SCROLLS: readonly (readonly [quality: number, item: number, name: string])[] = [
  [3, 1145, '神通残卷'],
  [4, 265_904, '神通真卷'],
  [5, 265_905, '神通天卷'],
];

/** What a draw from each pool costs. */
export const DRAW_ITEMS = { tianshu: 266_001, guji: 266_002 } as const;
