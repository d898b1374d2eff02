import type { PassKind } from '@/tables/PassKind';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    zl_010: zl_010;
  }

  /** Passes, a row a season. */
  interface zl_010 {
    readonly id: number;
    /** The feature whose pass it is. */
    readonly lx: PassKind;
    /** The season, and the first and last day of the server that it runs. */
    readonly qs: number;
    readonly qsts: number;
    readonly jsts: number;
    /** The product that opens the paid track. */
    readonly cz: number;
    readonly mf: string;
    readonly tj: string;
    readonly jj: string;
    /** The picture of its title. */
    readonly bjt: string;
    readonly name: string;
  }
}

export default { zl_010: [] } satisfies TableRows;
