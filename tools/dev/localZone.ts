/*
 * Loads the zone's server through `loadModule` and hooks it into the development server's
 * middlewares, restarting everything when zone code changes.
 */
import { readFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { Plugin } from 'vite';
import type * as zone from '../../zone/serveLocalZone';
import { loadModule } from './loadModule.js';

const LAUNCH = new URL('../../zone/launch.js', import.meta.url);
const ZONE_CODE = /^\/zone\/|\.(zone|tables|messages)\.ts$/;

/** Puts a local zone behind the development server, and its launch parameters into the page. */
export function localZone(): Plugin {
  return {
    name: 'local-zone',
    apply: 'serve',
    async configureServer(server) {
      const { serveLocalZone } = (await loadModule('zone/serveLocalZone.ts')) as typeof zone;
      server.middlewares.use(serveLocalZone(server.httpServer as Server));
      server.watcher.on('change', (file) => {
        // The root is cut off so that `^\/zone\/` means the project's own top folder:
        // `/app/zone/launch.js` under root `/app` is tested as `/zone/launch.js`.
        if (ZONE_CODE.test(file.slice(server.config.root.length))) void server.restart();
      });
    },
    transformIndexHtml: () => [
      { tag: 'script', children: readFileSync(LAUNCH, 'utf8'), injectTo: 'head-prepend' },
    ],
  };
}
