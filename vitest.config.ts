import { defineConfig } from 'vitest/config';
import { resolve } from './vite.config.ts';

export default defineConfig({
  resolve,
  test: {
    silent: 'passed-only',
    setupFiles: ['test/setup.ts'],
    include: ['{src,zone,test,tools}/**/*.test.ts'],
    env: { TZ: 'Asia/Shanghai' },
  },
});
