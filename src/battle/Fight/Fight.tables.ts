import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    zdlx_008: zdlx_008;
  }

  /** Kinds of battles. */
  interface zdlx_008 {
    readonly ID: number;
    /** Its limit of rounds. */
    readonly huihe: number;
    /** Its battlefield. */
    readonly scene: string;
  }

  interface yspf_209 {
    /** The pet's skills that become others in this skin. */
    readonly skill: readonly (readonly [own: number, skinned: number])[];
  }
}

export default {
  xtcs_206: [
    // The speed factor of each level, in thousandths.
    { id: 101106, num: 0, other: [[1200, 1700, 2200, 2700, 3200]] },
    // From this role level on battles may be skipped.
    { id: 103006, num: 20 },
  ],
} satisfies TableRows;
