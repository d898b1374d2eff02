import { defineConfig } from 'vite';
import { builtAssets } from './tools/assets/builtAssets.ts';
import { localZone } from './tools/dev/localZone.ts';

export default defineConfig({
  base: './',
  publicDir: 'build',
  resolve: { tsconfigPaths: true },
  plugins: [builtAssets(), localZone()],
  build: {
    target: 'es2022',
    assetsDir: 'code',
    // Class names are data: screens and singletons are found by them.
    rolldownOptions: { output: { keepNames: true } },
  },
});
