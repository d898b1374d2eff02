/*
 * Answers requests below `/assets/` from the build folder, and hands all others and absent files
 * on to the next handler.
 */
import { createReadStream, existsSync } from 'node:fs';
import { createGzip } from 'node:zlib';
import type { Connect } from 'vite';
import { drawPlanned } from '../pictures/drawPlanned.ts';

const TYPES: Readonly<Record<string, string>> = {
  json: 'application/json',
  webp: 'image/webp',
  woff2: 'font/woff2',
};

/** Serves what `buildAssets` has written, and draws pictures when they are asked for. */
export const serveAssets: Connect.NextHandleFunction = (request, response, next) => {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost');
  const file = `build${pathname}`;
  const send = (): void => {
    if (!pathname.startsWith('/assets/') || !existsSync(file)) {
      next();
      return;
    }
    response.setHeader('Content-Type', TYPES[file.replace(/.*\./, '')] ?? 'application/octet-stream');
    const content = createReadStream(file);
    // The JSON is packed while it streams, so no length is known beforehand and none is sent.
    if (file.endsWith('.json')) {
      response.setHeader('Content-Encoding', 'gzip');
      content.pipe(createGzip()).pipe(response);
    } else content.pipe(response);
  };
  // The file is looked for only after drawing, since a planned picture may not exist until then. A
  // failed drawing reaches `next` as an error.
  drawPlanned(file).then(send, next);
};
