import { defineConfig, type Plugin } from 'vite';
import { builtAssets } from './tools/assets/builtAssets.ts';
import { credits } from './tools/assets/credits.ts';
import { localZone } from './tools/dev/localZone.ts';

/** Browsers of 2020 know no static blocks, in which the bundler keeps the names of classes. */
const staticFields: Plugin = {
  name: 'static-fields',
  renderChunk(code) {
    let blocks = 0;
    return code.replace(
      /\bstatic \{\s*([^{};]*);\s*\}/g,
      (_, value) => `static #block${blocks++} = ${value};`,
    );
  },
};

export default defineConfig({
  base: './',
  publicDir: false,
  resolve: { tsconfigPaths: true },
  plugins: [builtAssets(), credits(), localZone(), staticFields],
  build: {
    target: 'es2022',
    cssTarget: ['chrome86', 'safari18'],
    assetsDir: 'code',
    // Class names are data: screens and singletons are found by them.
    rolldownOptions: { output: { keepNames: true } },
  },
});
