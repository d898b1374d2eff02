import type { AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { COCOON, crystalOf, LOTUS, MOST_LEVEL, MOST_STARS, SPIRITS, STAGES } from './spirits';

declare module '@/tables/Tables' {
  interface Tables {
    ylsj_268: ylsj_268;
    ylsx_268: ylsx_268;
    yldjgm_268: yldjgm_268;
    ylxjgm_268: ylxjgm_268;
  }

  /** Levels, from 0 on. */
  interface ylsj_268 {
    readonly id: number;
    /** The price of the next level; nothing at the top. */
    readonly cost: GoodsList;
    /** What it gives, by element. */
    readonly [attributes: `attr${number}`]: AttributeList;
  }

  /** Steps to the stars. That of stage 0 is only the price of the spirit itself. */
  interface ylsx_268 {
    readonly id: number;
    readonly yl: number;
    readonly star: number;
    readonly jd: number;
    /** The price of the next step; nothing at the top. */
    readonly cost: GoodsList;
    /** The attribute that the stage tells of comes first. */
    readonly attr: AttributeList;
    readonly power: number;
  }

  /** What it gives when all spirits reach a level. */
  interface yldjgm_268 {
    readonly ID: number;
    readonly yldj: number;
    readonly attr: AttributeList;
  }

  /** What it gives when the spirits of an element reach a star. */
  interface ylxjgm_268 {
    readonly id: number;
    readonly type: number;
    readonly star: number;
    readonly attr: AttributeList;
  }
}

/** What a step adds to each attribute. */
const STEP = new Map([
  [LIFE, 360],
  [ATTACK, 42],
  [ARMOUR, 21],
  [WARD, 21],
]);
/** The attributes that the stages of a star tell of. */
const TOLD = [ATTACK, LIFE, ARMOUR, WARD, ATTACK];
/** What the levels of each element raise. */
const OF_LEVELS = [
  [ATTACK, 16],
  [LIFE, 140],
  [ARMOUR, 8],
  [WARD, 8],
] as const;
/** The shares of all attributes, in hundredths of a percent. */
const SHARES = [201, 202, 203, 204];
/** What the stars of each element give: more damage, less of it, critical hits, and being missed. */
const OF_STARS = [401, 402, 205, 208];
const RESONANCES = 6;

/** The price of the step after so many. */
function costOfStep(element: number, taken: number): GoodsList {
  const star = Math.ceil(taken / STAGES);
  if (!taken) return [[1, crystalOf(element), 30]];
  if (taken === MOST_STARS * STAGES) return [];
  return [
    [1, crystalOf(element), 10 + 5 * star],
    [1, COCOON, 4 * star],
  ];
}

function stepOf({ id, element }: (typeof SPIRITS)[number], taken: number) {
  const jd = taken && ((taken - 1) % STAGES) + 1;
  const isTold = ([attribute]: readonly [number, number]) => attribute === (TOLD[jd - 1] ?? ATTACK);
  const attributes = [...STEP].map(([attribute, value]) => [attribute, value * taken] as const);
  return {
    id: 100 * id + taken,
    yl: id,
    star: Math.ceil(taken / STAGES) || 1,
    jd,
    cost: costOfStep(element, taken),
    attr: attributes.sort((a, b) => Number(isTold(b)) - Number(isTold(a))),
    power: 260 * taken,
  };
}

export default {
  ylsj_268: fromTo(0, MOST_LEVEL).map((level) => ({
    id: level,
    cost:
      level === MOST_LEVEL
        ? []
        : [
            [1, LOTUS, 2 * (level + 1)],
            [STONES, 0, 800 * (level + 1)],
          ],
    ...Object.fromEntries(OF_LEVELS.map(([id, value], index) => [`attr${index + 1}`, [[id, value * level]]])),
  })),
  ylsx_268: SPIRITS.flatMap((spirit) => fromTo(0, MOST_STARS * STAGES).map((taken) => stepOf(spirit, taken))),
  yldjgm_268: fromTo(0, RESONANCES - 1).map((index) => ({
    ID: index + 1,
    yldj: 10 * (index + 1),
    attr: SHARES.map((id) => [id, 100 * (index + 1)] as const),
  })),
  ylxjgm_268: OF_STARS.flatMap((attribute, index) =>
    fromTo(0, MOST_STARS - 1).map((star) => ({
      id: 10 * (index + 1) + star,
      type: index + 1,
      star: star + 1,
      attr: [[attribute, 150 * (star + 1)]] as const,
    })),
  ),
} satisfies TableRows;
