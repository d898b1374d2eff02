import { type Plugin, runnerImport } from 'vite';
import type * as assets from './buildAssets';

const DRAWN_FROM = /\/art\/|\.pictures\.ts$/;

/** Brings pictures, fonts and tables up to date before the game is served or built. */
export function builtAssets(): Plugin {
  return {
    name: 'built-assets',
    async buildStart() {
      const { module } = await runnerImport<typeof assets>('/tools/assets/buildAssets.ts', {
        resolve: { tsconfigPaths: true },
      });
      await module.buildAssets({ draw: true });
    },
    configureServer(server) {
      server.watcher.on('all', (_event, file) => {
        if (DRAWN_FROM.test(file)) void server.restart();
      });
    },
  };
}
