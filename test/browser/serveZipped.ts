import { existsSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { gzipSync } from 'node:zlib';
import { BUILT } from './buildGame';

const TYPES: Readonly<Record<string, string>> = { '.js': 'text/javascript', '.json': 'application/json' };
const zipped = new Map<string, Buffer>();

/** Serves code and tables as players get them, zipped beforehand: the preview server would do so while they wait. */
export function serveZipped({ url = '' }: IncomingMessage, response: ServerResponse, next: () => void): void {
  const file = BUILT + url;
  const type = TYPES[extname(url)];
  if (!type || !existsSync(file)) {
    next();
    return;
  }
  const content = zipped.get(file) ?? gzipSync(readFileSync(file));
  zipped.set(file, content);
  response.writeHead(200, { 'content-type': type, 'content-encoding': 'gzip' }).end(content);
}
