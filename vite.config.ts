import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { localZone } from './tools/dev/localZone.ts';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export const resolve = {
  alias: { '@zone': folder('zone'), '@test': folder('test'), '@': folder('src') },
};

export default defineConfig({
  resolve,
  plugins: [localZone()],
  // Class names are data: screens and singletons are found by them.
  build: { target: 'es2022', rolldownOptions: { output: { keepNames: true } } },
});
