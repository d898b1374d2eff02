import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  // Class names are data: screens and singletons are found by them.
  build: { target: 'es2022', rolldownOptions: { output: { keepNames: true } } },
  test: { setupFiles: ['test/setup.ts'], include: ['{src,zone,test,tools}/**/*.test.ts'], env: { TZ: 'Asia/Shanghai' } },
});
