import type { PackageModule } from './layer/layout/UIPackages';

const loaders = byPackageName(import.meta.glob<PackageModule>('/src/**/*.pkg.ts'));

/** Every package, each a download of its own. */
export const packages = Object.fromEntries(
  Object.entries(loaders).map(([name, parts]) => [
    name,
    async () => join(await Promise.all(parts.map((load) => load()))),
  ]),
);

/** "Bag" stands in `Bag.pkg.ts`; a shared package has such a module in each feature that adds to it. */
export function byPackageName<T>(modules: Readonly<Record<string, T>>): Record<string, T[]> {
  const parts: Record<string, T[]> = {};
  for (const [path, module] of Object.entries(modules)) {
    const name = path.replace(/^.*\/|\.pkg\.ts$/g, '');
    parts[name] = [...(parts[name] ?? []), module];
  }
  return parts;
}

export function join(parts: readonly PackageModule[]): PackageModule {
  return Object.assign({}, ...parts);
}
