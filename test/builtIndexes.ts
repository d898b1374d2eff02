import type { Plugin } from 'vite';
import { buildAssets } from '../tools/assets/buildAssets.ts';

const TEST = /\.test\.ts$/;

/** Tests read the indexes of the assets, but need no pictures and no fonts. They are built while the tests load. */
export function builtIndexes(): Plugin {
  let built: Promise<void> | undefined;
  return {
    name: 'built-indexes',
    enforce: 'pre',
    load(id) {
      if (TEST.test(id)) built ??= buildAssets('indexes');
    },
    async transform(_, id) {
      if (TEST.test(id)) await built;
    },
  };
}
