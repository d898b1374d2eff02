/*
 * Gives beast 404070 the figure `jiuwei` as soon as it is imported.
 */
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({ beasts: { 404070: 'jiuwei' } });
