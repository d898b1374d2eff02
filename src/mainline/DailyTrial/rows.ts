import { Config, type Row } from '@/tables/Config';

/** The difficulties of a line, the easiest first. */
export function difficultiesOf(type: number): Row<'MRSLjc_111'>[] {
  return Object.values(Config.MRSLjc_111).filter((row) => row.type === type);
}

/** The further rewards of a line. */
export function nodesOf(type: number): Row<'mrsljdjl_112'>[] {
  return Object.values(Config.mrsljdjl_112).filter((row) => row.type === type);
}
