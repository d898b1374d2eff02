import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    bmygcf_264: bmygcf_264;
    bmtg_264: bmtg_264;
    kzslmb_264: kzslmb_264;
    kzslph_264: kzslph_264;
    bmdh_264: bmdh_264;
    bmykzk_264: bmykzk_264;
    bpkk_264: bpkk_264;
  }

  /** What the blessing can bring. */
  interface bmygcf_264 {
    readonly ID: number;
    readonly qs: number;
    /** 1 for the grand reward. */
    readonly dj: number;
    readonly reward: GoodsList;
  }

  /** What the blessing for purchases brings. */
  interface bmtg_264 {
    readonly ID: number;
    readonly qs: number;
    /** The amount that it takes. */
    readonly dj: number;
    readonly reward: GoodsList;
  }

  /** The milestones of the trial. */
  interface kzslmb_264 {
    readonly ID: number;
    readonly qs: number;
    /** The damage that it takes. */
    readonly shz: number;
    readonly reward: GoodsList;
  }

  /** What the places in the trial bring. */
  interface kzslph_264 {
    readonly ID: number;
    readonly qs: number;
    /** From the first place to the last. */
    readonly pm: readonly number[];
    readonly reward: GoodsList;
  }

  /** The offers of the exchange. */
  interface bmdh_264 {
    readonly ID: number;
    readonly qs: number;
    /** The layer, which opens with the creature's stage of that number. */
    readonly dhcs: number;
    readonly cost: GoodsList;
    readonly reward: GoodsList;
    /** How often it can be had. */
    readonly dhsx: number;
  }

  /** The days of the week card. */
  interface bmykzk_264 {
    readonly ID: number;
    readonly qs: number;
    readonly ts: number;
  }

  /** What the places in a race bring. */
  interface bpkk_264 {
    readonly id: number;
    readonly qs: number;
    readonly pm: number;
    readonly reward: GoodsList;
  }
}

/** Their rows come with the panels that show them. */
export default {
  bmygcf_264: [],
  bmtg_264: [],
  kzslmb_264: [],
  kzslph_264: [],
  bmdh_264: [],
  bmykzk_264: [],
  bpkk_264: [],
} satisfies TableRows;
