import { component } from '@/layer/layout/component';
import type * as City from './City.pkg';

/** Points to the summon hall when ten draws are ready. */
export class ComMain10lianItem extends component<typeof City.ComMain10lianItem>(
  'City',
  'ComMain10lianItem',
) {}
