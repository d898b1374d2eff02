/*
 * Registers the figure qinglong for beast 404090, the id that Vip.tables.ts enters in h_124.
 */
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({ beasts: { 404090: 'qinglong' } });
