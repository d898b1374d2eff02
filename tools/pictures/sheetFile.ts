import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Sheet } from './packSheets';
import { readSprite } from './readVector';

/** What decides how drawings look, besides the drawings themselves. */
const RECIPE = ['tools/pictures/drawSheet.ts', 'tools/pictures/vectorOf.ts', 'art/bevel.svg'].map((file) =>
  readFileSync(file, 'utf8'),
);

/** The name changes with everything that the file is drawn from: a file that exists is up to date. */
export function sheetFile({ group, scale, quality, places }: Sheet): string {
  const sources = places.map(({ drawing, x, y, width, height }) => [drawing, x, y, width, height]);
  const hash = createHash('sha256').update(JSON.stringify([RECIPE, scale, quality, sources], withVectors));
  return `${group}.${hash.digest('hex').slice(0, 12)}.webp`;
}

function withVectors(key: string, value: unknown): unknown {
  return key === 'sprite' ? readSprite(String(value)) : value;
}
