import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    fx_618: fx_618;
    fxsx_618: fxsx_618;
    fjjx_618: fjjx_618;
    fbxj_250: fbxj_250;
    zjpfjn_267: zjpfjn_267;
  }

  interface fabao_250 {
    readonly skill_icon: string;
    /** Its skill at each star. */
    readonly fb_skill: readonly (readonly [skill: number, star: number])[];
  }

  interface zjpf_267 {
    /** The picture of its skill. */
    readonly icon: string;
  }

  /** Law forms. */
  interface fx_618 {
    readonly id: number;
    readonly name: string;
    readonly tb: string;
    readonly tianfu: readonly (readonly [star: number])[];
  }

  /** What the stars of law forms give. */
  interface fxsx_618 {
    readonly id: number;
    readonly fxid: number;
    readonly star: number;
    readonly tips: string;
    readonly sftx: number;
  }

  /** The awakening of law forms, step by step. */
  interface fjjx_618 {
    readonly id: number;
    readonly fxid: number;
    readonly lv: number;
    readonly tips: string;
  }

  /** What the stars of artefacts give. */
  interface fbxj_250 {
    readonly id: number;
    readonly fabao: number;
    readonly star: number;
    readonly tips: string;
    readonly label: number;
  }

  /** The skills of the player's skins, star by star. */
  interface zjpfjn_267 {
    readonly id: number;
    readonly pf: number;
    readonly star: number;
    readonly name: string;
    readonly ms: string;
  }
}

export default {} satisfies TableRows;
