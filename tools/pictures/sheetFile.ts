import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import type { Sheet } from './packSheets';
import { readSprite } from './readVector';

const TOOLS = 'tools/pictures';

/** What decides how drawings look, besides the drawings themselves. */
const RECIPE = hashOf(
  [
    ...readdirSync(TOOLS).flatMap((file) => (file.endsWith('.test.ts') ? [] : `${TOOLS}/${file}`)),
    'art/bevel.svg',
    'art/slices.ts',
    // These two name their versions.
    'node_modules/sharp/package.json',
    'node_modules/@iconify-json/game-icons/package.json',
  ].map((file) => readFileSync(file, 'utf8')),
);

/** The name changes with everything that the file is drawn from: a file that exists is up to date. */
export function sheetFile({ group, scale, quality, places }: Sheet): string {
  const sources = places.map(({ drawing, x, y, width, height }) => [drawing, x, y, width, height]);
  return `${group}.${hashOf([RECIPE, scale, quality, sources])}.webp`;
}

function hashOf(sources: readonly unknown[]): string {
  return createHash('sha256').update(JSON.stringify(sources, withVectors)).digest('hex').slice(0, 12);
}

function withVectors(key: string, value: unknown): unknown {
  return key === 'sprite' ? readSprite(String(value)) : value;
}
