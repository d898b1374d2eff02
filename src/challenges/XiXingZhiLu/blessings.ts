/** Factors that strengthen pets, all of them unless it names a camp or seats. */
export interface Boon {
  readonly attack?: number;
  readonly defence?: number;
  readonly camp?: number;
  readonly seats?: readonly number[];
}

/** A buff that players pick on the way. The shares are of a pet's whole life. */
export interface Blessing extends Boon {
  readonly name: string;
  readonly words: string;
  readonly icon: string;
  /** 2 to 4. */
  readonly quality: number;
  /** Heals at once those who stand. */
  readonly heals?: number;
  /** Heals them after each wave. */
  readonly restores?: number;
  /** Brings the fallen back. */
  readonly revives?: number;
}

/** The camps of pets. */
const [FIRE, WATER, WOOD, EARTH] = [1, 2, 3, 4];

export const BLESSINGS: readonly Blessing[] = [
  { name: '踏雪无痕', words: '全队攻击提高10%', icon: 'light-speed', quality: 2, attack: 1.1 },
  { name: '玄龟负甲', words: '全队防御提高20%', icon: 'water-tough', quality: 2, defence: 1.2 },
  { name: '青莲回春', words: '每波结束回复8%的最大生命', icon: 'wood-heal', quality: 2, restores: 0.08 },
  { name: '仙露明珠', words: '立即回复30%的最大生命', icon: 'light-heal', quality: 2, heals: 0.3 },
  {
    name: '寒潮怒涛',
    words: '水系异兽的攻击提高25%',
    icon: 'water-great',
    quality: 3,
    camp: WATER,
    attack: 1.25,
  },
  {
    name: '万木争荣',
    words: '木系异兽的攻击提高25%',
    icon: 'wood-many',
    quality: 3,
    camp: WOOD,
    attack: 1.25,
  },
  { name: '石人不语', words: '全队防御提高40%', icon: 'earth-tough', quality: 3, defence: 1.4 },
  { name: '桃李春风', words: '每波结束回复15%的最大生命', icon: 'wood-luck', quality: 3, restores: 0.15 },
  {
    name: '凤火燎原',
    words: '火系异兽的攻击提高40%',
    icon: 'fire-great',
    quality: 4,
    camp: FIRE,
    attack: 1.4,
  },
  {
    name: '山岳崩摧',
    words: '土系异兽的攻击提高40%',
    icon: 'earth-great',
    quality: 4,
    camp: EARTH,
    attack: 1.4,
  },
  { name: '万剑归宗', words: '全队攻击提高25%', icon: 'light-many', quality: 4, attack: 1.25 },
  { name: '起死回生', words: '倒下的异兽复活并回复50%的生命', icon: 'dark-heal', quality: 4, revives: 0.5 },
];
