import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Plugin } from 'vite';

const FILE = 'credits.md';
const FONTS = ['noto-sans-sc', 'ma-shan-zheng'];
const { resolve } = createRequire(import.meta.url);

/** Lays the notices of all that a build holds beside it: of its pictures, its fonts and the packages in its code. */
export function credits(): Plugin {
  return {
    name: 'credits',
    config: () => ({ build: { license: { fileName: FILE } } }),
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const packages = bundle[FILE];
        if (packages?.type !== 'asset') throw new Error('Nobody has listed the licences of the packages');
        const fonts = FONTS.map((font) => resolve(`@expo-google-fonts/${font}/LICENSE_FONT`));
        const notices = ['art/CREDITS.md', ...fonts].map((file) => readFileSync(file, 'utf8'));
        packages.source = [...notices, packages.source].join('\n');
      },
    },
  };
}
