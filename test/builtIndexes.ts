import { buildAssets } from '@tools/assets/buildAssets';

/** Tests read the indexes of the assets, but need no pictures and no fonts. */
export default function builtIndexes(): Promise<void> {
  return buildAssets({ draw: false });
}
