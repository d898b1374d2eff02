/*
 * Adds the monsters to the shared figure tables when it is imported.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { MONSTERS } from './monsters';

provideFigures({ beasts: MONSTERS });
