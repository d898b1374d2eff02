import { bsNameArr } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';

/** By their kinds, from 1 on: the picture, and the attributes with the amounts that the lowest level gives. */
const KINDS = [
  {
    picture: 'jade-life',
    attributes: [
      [101, '生命', 600],
      [201, '生命加成', 100],
    ],
  },
  {
    picture: 'jade-might',
    attributes: [
      [102, '攻击', 90],
      [202, '攻击加成', 100],
    ],
  },
  {
    picture: 'jade-guard',
    attributes: [
      [103, '物防', 45],
      [104, '法防', 45],
    ],
  },
  { picture: 'jade-wrath', attributes: [[401, '增伤', 50]] },
  { picture: 'jade-ward', attributes: [[402, '减伤', 50]] },
] as const;
/** From here on attributes are percentages, in hundredths. */
const FIRST_PERCENTAGE = 201;

export const TOP_JADE = 5;
export const JADES_FOR_NEXT = 3;

export interface Jade {
  readonly id: number;
  readonly kind: number;
  readonly level: number;
  readonly name: string;
  readonly attributes: AttributeList;
  readonly tips: string;
  readonly picture: string;
}

/** Items of the bag: 1161 is the smallest jade of the first kind, 11161 the next one. */
export const jadeId = (kind: number, level: number) => 1160 + kind + 10_000 * (level - 1);

const gain = (id: number, amount: number) => (id < FIRST_PERCENTAGE ? `+${amount}` : `+${amount / 100}%`);

/** Every kind on every level; a level gives twice as much as the one before. */
export const JADES: readonly Jade[] = KINDS.flatMap(({ picture, attributes }, index) =>
  Array.from({ length: TOP_JADE }, (_, steps): Jade => {
    const kind = index + 1;
    return {
      id: jadeId(kind, steps + 1),
      kind,
      level: steps + 1,
      name: bsNameArr[kind] ?? '',
      attributes: attributes.map(([id, , amount]) => [id, amount * 2 ** steps] as const),
      tips: attributes.map(([id, name, amount]) => name + gain(id, amount * 2 ** steps)).join('  '),
      picture,
    };
  }),
);
