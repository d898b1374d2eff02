import { existsSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import { BUILT } from './buildGame';

const HEADERS = { 'content-type': 'text/javascript', 'content-encoding': 'gzip' };
const zipped = new Map<string, Buffer>();

/** Serves code as players get it, zipped beforehand: the preview server would do so while they wait. */
export function serveCode({ url = '' }: IncomingMessage, response: ServerResponse, next: () => void): void {
  const file = BUILT + url;
  if (!url.endsWith('.js') || !existsSync(file)) {
    next();
    return;
  }
  const code = zipped.get(file) ?? gzipSync(readFileSync(file));
  zipped.set(file, code);
  response.writeHead(200, HEADERS).end(code);
}
