import { portraitOf } from './artefacts';

export const MOST_STARS = 10;
/** At which stars the skill of an artefact reaches its levels. */
export const SKILL_STARS = [0, 2, 3, 4, 5, 8, 10];

/** Lights the stars of all artefacts. */
export const FLAME = 250_100;
const LAMP_SHARD = 1142;
/** What an artefact is made of, by its place in the list. */
export const shardOf = (index: number) => (index ? 250_101 + index : LAMP_SHARD);

/** The materials of tempering, and what each unit adds. */
export const MATERIALS = [
  { id: 3_100_140, name: '天外陨铁', attribute: 102, value: 6 },
  { id: 3_100_150, name: '丹霞砂', attribute: 101, value: 40 },
  { id: 3_100_160, name: '瑶池露', attribute: 104, value: 3 },
];

/** By how many percent a stage of tempering raises all that an artefact gives. */
export const gainOfStage = (quality: number, stage: number) => (quality - 2) * stage;

/** The skill that an artefact has at a star. */
export const skillOf = (index: number, star: number) =>
  1000 * portraitOf(index) + SKILL_STARS.findLastIndex((needed) => needed <= star) + 1;
