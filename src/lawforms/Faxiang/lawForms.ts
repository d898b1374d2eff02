import type { Piece } from '@/ui/figures/movingPieces';

interface LawForm {
  readonly name: string;
  /** Of its pictures. */
  readonly picture: string;
  /** What rises round it. */
  readonly aura: Piece;
  /** From 3 to 5; only the best can awaken. */
  readonly quality: 3 | 4 | 5;
  readonly skill: string;
  /** What its talent raises. */
  readonly talent: string;
}

/** By their ids from 1 on. */
export const LAW_FORMS: readonly LawForm[] = [
  {
    name: '焚天明王',
    picture: 'fire',
    aura: 'effects/fire-rise',
    quality: 5,
    skill: 'fire-great',
    talent: '火系伤害',
  },
  {
    name: '太阴月后',
    picture: 'moon',
    aura: 'effects/ice',
    quality: 5,
    skill: 'dark-great',
    talent: '治疗效果',
  },
  {
    name: '千手慈航',
    picture: 'mercy',
    aura: 'effects/light-rise',
    quality: 4,
    skill: 'light-heal',
    talent: '受到的治疗',
  },
  {
    name: '沧海龙君',
    picture: 'dragon',
    aura: 'effects/water-rise',
    quality: 4,
    skill: 'water-great',
    talent: '水系伤害',
  },
  {
    name: '镇岳巨灵',
    picture: 'mountain',
    aura: 'effects/earth-rise',
    quality: 3,
    skill: 'earth-tough',
    talent: '伤害减免',
  },
  {
    name: '幽都夜君',
    picture: 'night',
    aura: 'effects/dark-rise',
    quality: 3,
    skill: 'dark-revenge',
    talent: '反击伤害',
  },
];

/** The talent rises at these stars; the last one is the highest star of all. */
export const TALENT_STARS = [0, 2, 4, 6, 8, 10];
export const MOST_STARS = 10;
export const MOST_LEVEL = 60;
export const MOST_AWAKENING = 5;
/** The quality whose forms can awaken. */
export const AWAKENING = 5;

const FIRE_SHARD = 1143;
/** What a form is made of, by its place in the list. */
export const shardOf = (index: number) => (index ? 272_100 + index : FIRE_SHARD);
/** Of what rises round it, and of its portrait. */
export const auraOf = (index: number) => 272_011 + index;
export const portraitOf = (index: number) => 272_001 + index;

/** What levels, awakenings and draws take. */
export const INCENSE = 272_150;
export const AWAKENING_STONE = 272_151;
export const DRAW_ITEM = 272_152;

/** Runes among the items of their kind. */
export const RUNE = 12;
export const RUNES_FOR_NEXT = 3;
/** By the slot into which they fit. */
export const RUNES = [
  { part: 1, name: '攻击', picture: 'rune-red', attribute: 102, value: 60 },
  { part: 2, name: '生命', picture: 'rune-violet', attribute: 101, value: 420 },
  { part: 3, name: '物防', picture: 'rune-gold', attribute: 103, value: 24 },
  { part: 4, name: '法防', picture: 'rune-blue', attribute: 104, value: 24 },
] as const;
/** Each bears the colour of its quality. */
const RANKS = ['碧水', '紫霄', '橙阳', '红莲', '白金', '青木'];
export const MOST_RUNE_QUALITY = RANKS.length;
export const runeId = (part: number, quality: number) => 272_200 + 10 * part + quality;
export const runeName = (name: string, quality: number) => `${RANKS[quality - 1]}${name}纹`;
