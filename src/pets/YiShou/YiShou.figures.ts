import { provideFigures } from '@/ui/figures/figureTables';
import { KINDS } from './kinds';

provideFigures({ beasts: Object.fromEntries(KINDS.map(({ id, beast }) => [id, beast])) });
