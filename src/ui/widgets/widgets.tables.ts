import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    yspf_209: yspf_209;
    yishou_209: yishou_209;
    shezhi_210: shezhi_210;
    h_124: h_124;
  }

  interface daoju_201 {
    /** The kind, `item_type`, and what it is within its kind. */
    readonly leixing: number;
    readonly leixing2: number;
  }

  /** Skins of pets: a figure that grows with the skin's level, a portrait, an aura. */
  interface yspf_209 {
    readonly ID: number;
    readonly model1: number;
    readonly model2: number;
    readonly model3: number;
    readonly lh: number;
    readonly effect: number;
  }

  /** Pets. */
  interface yishou_209 {
    readonly ID: number;
    readonly model: number;
    /** The portrait. */
    readonly lihui: number;
    /** The aura. */
    readonly effect: number;
  }

  /** What players can wear. */
  interface shezhi_210 {
    readonly ID: number;
    readonly condition: readonly (readonly [kind: number, value: number])[];
    readonly resource: readonly (string | number)[];
  }

  /** What adorns the screens of systems. */
  interface h_124 {
    readonly id: number;
    /** The background. */
    readonly bjt: string;
    /** The pet whose portrait stands there. */
    readonly lhid: number;
  }
}

export default {} satisfies TableRows;
