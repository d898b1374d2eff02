import { readFileSync } from 'node:fs';
import { provideFiles } from '@/layer/assets/files';
import { providePackages } from '@/layer/layout/UIPackages';
import { FontWidths, type WidthTables } from '@/layer/text/FontWidths';
import { packages } from '@/packages';
import { ALL_TABLES } from '@/tables/allTables';

const FOLDER = 'build/assets/';

const sources = Object.fromEntries(
  Object.entries(packages).map(([name, items]) => [name, async () => items]),
);

const files = new Map<string, unknown>([['config/json/config0.json', ALL_TABLES]]);

/** Hands in tables and layouts as they stand in the sources, and all else as it was built last. */
export function provideBuiltAssets(): void {
  provideFiles({ names: ['config/json/config0.json'], json: async (file) => read(file) });
  FontWidths.provide(read('fonts/widths.json') as WidthTables);
  providePackages(sources);
}

function read(file: string): unknown {
  const known = files.get(file) ?? JSON.parse(readFileSync(FOLDER + file, 'utf8'));
  files.set(file, known);
  return known;
}
