import { defineConfig } from 'vite';
import { builtAssets } from './tools/assets/builtAssets.ts';
import { credits } from './tools/assets/credits.ts';
import { localZone } from './tools/dev/localZone.ts';

export default defineConfig({
  base: './',
  publicDir: false,
  resolve: { tsconfigPaths: true },
  plugins: [builtAssets(), credits(), localZone()],
  build: {
    target: 'es2022',
    assetsDir: 'code',
    // Class names are data: screens and singletons are found by them.
    rolldownOptions: { output: { keepNames: true } },
  },
});
