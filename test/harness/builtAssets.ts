import { readFileSync } from 'node:fs';
import { provideFiles } from '@/layer/assets/files';
import { type PackageModule, providePackages } from '@/layer/layout/UIPackages';
import { FontWidths, type WidthTables } from '@/layer/text/FontWidths';
import { byPackageName, join } from '@/packages';
import { ALL_TABLES } from '@/tables/allTables';

const FOLDER = new URL('../../build/assets/', import.meta.url);

const modules = import.meta.glob<PackageModule>('/src/**/*.pkg.ts', { eager: true });

/** Every package with its items. */
export const packages = Object.fromEntries(
  Object.entries(byPackageName(modules)).map(([name, parts]) => [name, join(parts)]),
);

const files = new Map<string, unknown>([['config/json/config0.json', ALL_TABLES]]);

/** Hands in tables and layouts as they stand in the sources, and all else as it was built last. */
export function provideBuiltAssets(): void {
  provideFiles({ json: async (file) => read(file) });
  FontWidths.provide(read('fonts/widths.json') as WidthTables);
  const sources = Object.entries(packages).map(([name, items]) => [name, async () => items] as const);
  providePackages(Object.fromEntries(sources));
}

function read(file: string): unknown {
  const known = files.get(file) ?? JSON.parse(readFileSync(new URL(file, FOLDER), 'utf8'));
  files.set(file, known);
  return known;
}
