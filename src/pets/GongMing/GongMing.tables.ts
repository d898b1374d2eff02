import type { AttributeList } from '@/tables/attributeLists';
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

const LEVELS = 16;
const PET_LEVELS = 20;
/** Of each level: life, attack and the two defences. */
const GAINS = [
  [101, 600],
  [102, 80],
  [103, 40],
  [104, 40],
] as const;

export default {
  ysgm_209: Array.from({ length: LEVELS }, (_, index) => ({
    id: index + 1,
    gmdj: PET_LEVELS * (index + 1),
    attr: GAINS.map(([attribute, gain]) => [attribute, gain * (index + 1)] as const),
  })),
} satisfies TableRows;
