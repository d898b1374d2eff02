import { readFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { Plugin } from 'vite';
import type * as serve from '../../zone/serve';
import type * as start from '../../zone/startZone';

const LAUNCH = new URL('../../zone/launch.js', import.meta.url);
const ZONE_CODE = /\/zone\/|\.(zone|tables|messages)\.ts$/;

/** Puts a local zone behind the development server, and its launch parameters into the page. */
export function localZone(): Plugin {
  return {
    name: 'local-zone',
    apply: 'serve',
    async configureServer(server) {
      const { startZone } = (await server.ssrLoadModule('/zone/startZone.ts')) as typeof start;
      const { serveZone } = (await server.ssrLoadModule('/zone/serve.ts')) as typeof serve;
      server.middlewares.use(serveZone(startZone(), server.httpServer as Server));
      server.watcher.on('change', (file) => {
        if (ZONE_CODE.test(file)) void server.restart();
      });
    },
    transformIndexHtml: () => [
      { tag: 'script', children: readFileSync(LAUNCH, 'utf8'), injectTo: 'head-prepend' },
    ],
  };
}
