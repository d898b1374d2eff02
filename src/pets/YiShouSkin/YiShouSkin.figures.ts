/*
 * Registers each skin's coat as a beast figure under the skin's id.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { PET_SKINS } from './skins';

provideFigures({ beasts: Object.fromEntries(PET_SKINS.map(({ id, coat }) => [id, coat])) });
