import { bsNameArr } from '@/core/enums/ComConst';

/** By their kinds, from 1 on: the picture, and the attributes with the amounts that the lowest level gives. */
const KINDS = [
  {
    picture: 'jade-life',
    attributes: [
      ['生命', 600, ''],
      ['生命加成', 1, '%'],
    ],
  },
  {
    picture: 'jade-might',
    attributes: [
      ['攻击', 90, ''],
      ['攻击加成', 1, '%'],
    ],
  },
  {
    picture: 'jade-guard',
    attributes: [
      ['物防', 45, ''],
      ['法防', 45, ''],
    ],
  },
  { picture: 'jade-wrath', attributes: [['增伤', 0.5, '%']] },
  { picture: 'jade-ward', attributes: [['免伤', 0.5, '%']] },
] as const;

export const TOP_JADE = 5;
export const JADES_FOR_NEXT = 3;

export interface Jade {
  readonly id: number;
  readonly kind: number;
  readonly level: number;
  readonly name: string;
  readonly tips: string;
  readonly picture: string;
}

/** Items of the bag: 1161 is the smallest jade of the first kind, 11161 the next one. */
export const jadeId = (kind: number, level: number) => 1160 + kind + 10_000 * (level - 1);

/** Every kind on every level; a level gives twice as much as the one before. */
export const JADES: readonly Jade[] = KINDS.flatMap(({ picture, attributes }, index) =>
  Array.from({ length: TOP_JADE }, (_, steps): Jade => {
    const kind = index + 1;
    return {
      id: jadeId(kind, steps + 1),
      kind,
      level: steps + 1,
      name: bsNameArr[kind] ?? '',
      tips: attributes.map(([name, amount, unit]) => `${name}+${amount * 2 ** steps}${unit}`).join('  '),
      picture,
    };
  }),
);
