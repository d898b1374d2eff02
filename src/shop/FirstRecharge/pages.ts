import { Config, type Row } from '@/tables/Config';
import { DAYS } from './FirstRechargeCtrl';

type Reward = Row<'shouc_228'>;

/** The days of the first tier stand together; the last tier comes third. */
export function offerPages(): Reward[][] {
  const rows = Object.values(Config.shouc_228);
  const [second, ...others] = rows.slice(DAYS).map((row) => [row]);
  const best = others.pop();
  return [rows.slice(0, DAYS), ...[second, best, ...others].flatMap((page) => (page ? [page] : []))];
}
