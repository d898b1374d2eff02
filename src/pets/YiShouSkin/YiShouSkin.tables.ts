import type { AttributeList } from '@/tables/attributeLists';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface yspf_209 {
    readonly star_limit: number;
    /** What each star gives to all pets, in hundredths of a percent, and to those of the kind. */
    readonly qtysjc: AttributeList;
    readonly yszsjc: AttributeList;
    /** The quality. */
    readonly pz: number;
    /** The picture on the card, and a tag on it. */
    readonly card: number | string;
    readonly bq: string;
    /** The screen where it is to be had. */
    readonly tz: number;
    /** A recorded battle that shows it. */
    readonly lx: number;
  }
}

export default {} satisfies TableRows;
