import type { Server } from 'node:http';
import { serveZone } from './serve';
import { startZone } from './startZone';

/** Puts a fresh zone behind a web server, for development. */
export const serveLocalZone = (server: Server) => serveZone(startZone(), server);
