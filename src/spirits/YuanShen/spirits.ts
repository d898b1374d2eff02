import type { CreatureName } from './creatures';

export const MOST_STARS = 5;

/** By quality. */
const NAMES: readonly (readonly [quality: number, names: Partial<Record<CreatureName, string>>])[] = [
  [
    3,
    {
      fox: '眠狐',
      flame: '火童',
      crow: '金乌',
      drum: '雷鼓',
      hare: '月兔',
      snake: '墨蛇',
      crane: '仙鹤',
      owl: '雪鸮',
      koi: '锦鲤',
      lotus: '莲胎',
    },
  ],
  [4, { cicada: '玉蝉', tortoise: '灵龟', fox: '赤尾狐', flame: '三昧火童', drum: '惊蛰鼓' }],
  [5, { hare: '踏月兔', owl: '霜瞳鸮', crane: '凌霜鹤', snake: '玄冥蛇', koi: '银河鲤' }],
  [6, { lotus: '青莲圣胎', cicada: '长生蝉', tortoise: '万寿龟', crow: '扶桑乌', fox: '青丘狐' }],
];

interface Spirit {
  /** The item of its copies, which is its first star as well. */
  readonly id: number;
  readonly name: string;
  readonly quality: number;
  readonly creature: CreatureName;
}

const FIRST = 110_010;
const ID_STEP = 10;

export const SPIRITS: readonly Spirit[] = NAMES.flatMap(([quality, names]) =>
  Object.entries(names).map(([creature, name]) => ({
    name,
    quality,
    creature: creature as CreatureName,
  })),
).map((spirit, index) => ({ ...spirit, id: FIRST + ID_STEP * index }));

/** What of a quality is no spirit itself. */
type Helper = readonly [quality: number, item: number, name: string, picture: string];

/** Stand in for any spirit of their quality. */
export const UNIVERSAL: readonly Helper[] = [
  [3, 110_903, '初元莲胎', 'items/lotuspod'],
  [4, 110_904, '赤元莲胎', 'items/lotuspod'],
  [5, 110_905, '玉元莲胎', 'items/lotuspod'],
  [6, 110_906, '混元莲胎', 'items/lotuspod'],
];

/** What refining takes besides spirits of a quality. */
export const MATERIALS: readonly Helper[] = [
  [3, 110_913, '炼神金丹', 'items/pill-gold'],
  [4, 110_914, '元神精华', 'items/soulflame'],
  [5, 110_915, '炼神光晶', 'items/crystal-light'],
  [6, 110_916, '炼神灵芝', 'items/lingzhi'],
];

/** What ends a stage of refining takes besides. */
export const BREAKTHROUGH = { id: 110_920, name: '破境劫雷', picture: 'items/thunder' } as const;
