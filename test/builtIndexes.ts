import { buildAssets } from '../tools/assets/buildAssets';

/** Tests read the indexes of the assets, but need no pictures and no fonts. */
export default (): Promise<void> => buildAssets('indexes');
