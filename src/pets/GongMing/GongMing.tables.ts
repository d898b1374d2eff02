import type { AttributeList } from '@/tables/attributeLists';
import { fromTo } from '@/tables/fromTo';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    ysgm_209: ysgm_209;
  }

  /** Levels of the resonance master, from 1 on. */
  interface ysgm_209 {
    readonly id: number;
    /** The level that the resonating pets must have reached. */
    readonly gmdj: number;
    /** What all pets have from it. */
    readonly attr: AttributeList;
  }
}

const LEVELS = 21;
/** The first ones come with each level of the pets: a newcomer has them. */
const EARLY_LEVELS = 5;
const PET_LEVELS = 20;
/** Of each level: life, attack and the two defences. */
const GAINS = [
  [101, 600],
  [102, 80],
  [103, 40],
  [104, 40],
] as const;

export default {
  ysgm_209: fromTo(1, LEVELS).map((id) => ({
    id,
    gmdj: id <= EARLY_LEVELS ? id : PET_LEVELS * (id - EARLY_LEVELS),
    attr: GAINS.map(([attribute, gain]) => [attribute, gain * id] as const),
  })),
} satisfies TableRows;
