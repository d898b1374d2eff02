/*
 * Works out the rows of three tables from short formulas: one for each star of an artefact, one
 * for each payment towards a star, and one for each stage of a tempering track. The place in
 * ARTEFACTS gives an artefact its number, as index + 1, and quality enters both gains and costs.
 * Rows of stars and steps are increments that the zone adds up. Some rows are found by position,
 * so their order matters as much as their content.
 */
import type { AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { ARTEFACTS } from './artefacts';
import { FLAME, gainOfStage, MATERIALS, MOST_STARS, SKILL_STARS, shardOf, skillOf } from './growing';

declare module '@/tables/Tables' {
  interface Tables {
    fbsxjd_250: fbsxjd_250;
    fbsj_250: fbsj_250;
  }

  /** The rows of an artefact are its stars from 0 on. */
  interface fbxj_250 {
    /** 1 once it is awakened. */
    readonly sfjx: number;
    /** 1 when the star gives a trait. */
    readonly sftx: number;
    readonly skill: number;
    readonly tjsx: AttributeList;
  }

  /** The five steps to each star. */
  interface fbsxjd_250 {
    readonly id: number;
    readonly fabao: number;
    readonly star: number;
    readonly cost: GoodsList;
    readonly c_sx: AttributeList;
    /** Above 0 when the skill rises with it. */
    readonly icon: number;
  }

  /** The rows of a track are its stages from 0 on. */
  interface fbsj_250 {
    readonly id: number;
    readonly sj_type: number;
    readonly jie: number;
    /** What the next stage needs of each material. */
    readonly sjtj: readonly (readonly [material: number, amount: number])[];
    /** A name and a value, joined by "+". */
    readonly tips: string;
  }
}

const [LIFE_SHARE, ATTACK_SHARE] = [201, 202];
/**
 * The flag set from this star on lets the zone hold back the move from star 5 to star 6 until its
 * opening day.
 */
const FIRST_AWAKENED_STAR = 6;
const STARS_WITH_TRAITS = [3, 6, 9];
const MOST_STAGES = 10;

/** What each of the five steps to a star gives. */
const STEPS: readonly (readonly [attribute: number, value: number][])[] = [
  [[ATTACK, 30]],
  [[LIFE, 200]],
  [[ATTACK, 45]],
  [[LIFE, 300]],
  [
    [ARMOUR, 15],
    [WARD, 15],
  ],
];

/**
 * Quality is the factor: the first step gives 30 attack, so 120 at quality 4. A step outside STEPS
 * gives an empty list.
 */
const gains = (step: number, factor: number): AttributeList =>
  (STEPS[step] ?? []).map(([attribute, value]) => [attribute, value * factor]);

function starRow(index: number, quality: number, star: number) {
  const rises = SKILL_STARS.includes(star) ? `法宝技能升至${SKILL_STARS.indexOf(star) + 1}级，` : '';
  const hasTrait = STARS_WITH_TRAITS.includes(star);
  const [gain, share] = hasTrait ? ['法宝出手前全体异兽攻击', 3] : ['全体异兽生命', 1];
  // Holds what this star adds to the earlier ones: at quality 4, star 2 adds 15 * 4 * 3 = 180
  // attack and 1200 life.
  const attributes: [attribute: number, value: number][] = [
    [ATTACK, 15 * quality * (star + 1)],
    [LIFE, 100 * quality * (star + 1)],
  ];
  if (hasTrait) attributes.push([ATTACK_SHARE, 50 * star], [LIFE_SHARE, 30 * star]);
  return {
    id: 100 * (index + 1) + star,
    fabao: index + 1,
    star,
    tips: `${rises}${gain}提高[color=#0b6000]${share * (star + 1)}%[/color]`,
    label: 0,
    sftx: Number(hasTrait),
    sfjx: Number(star >= FIRST_AWAKENED_STAR),
    skill: skillOf(index, star),
    tjsx: attributes,
  };
}

function stepRow(index: number, quality: number, star: number, step: number) {
  // The last digit of the id is the step, which the zone reads back with id % 10, so a star has
  // room for ten steps at most: the first artefact, star 3, step 4 is 1034.
  return {
    id: 1000 * (index + 1) + 10 * star + step,
    fabao: index + 1,
    star,
    cost: [
      [1, shardOf(index), 5 * star],
      [1, FLAME, 2 * quality * (star + step)],
    ] as const,
    c_sx: gains(step, quality),
    icon: Number(step === STEPS.length - 1 && SKILL_STARS.includes(star)),
  };
}

/**
 * Passing 1 as first leaves out star 0, which no step leads to.
 */
const stars = <T>(first: number, row: (index: number, quality: number, star: number) => T): T[] =>
  ARTEFACTS.flatMap(({ quality }, index) =>
    fromTo(0, MOST_STARS)
      .slice(first)
      .map((star) => row(index, quality, star)),
  );

/**
 * A track is numbered by its quality. At quality 3, stage 2 asks for (3 + 1) * 2 * 3 = 24 of the
 * second material.
 */
const QUALITIES = [3, 4, 5];

export default {
  fbxj_250: stars(0, starRow),
  fbsxjd_250: stars(1, (...star) => STEPS.map((_, step) => stepRow(...star, step))).flat(),
  fbsj_250: QUALITIES.flatMap((quality) =>
    fromTo(0, MOST_STAGES).map((jie) => ({
      id: 100 * quality + jie,
      sj_type: quality,
      jie,
      sjtj: MATERIALS.map(({ id }, place) => [id, (quality + place) * 2 * (jie + 1)] as const),
      tips: `法宝全属性+${gainOfStage(quality, jie)}%`,
    })),
  ),
} satisfies TableRows;
