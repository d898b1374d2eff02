import type { PackageModule } from './layer/layout/UIPackages';

/** Every package, each a download of its own. */
export const packages = byPackageName(import.meta.glob<PackageModule>('/src/**/*.pkg.ts'));

/** A package is called as its module: "Bag" stands in `Bag.pkg.ts`. */
export function byPackageName<T>(modules: Readonly<Record<string, T>>): Record<string, T> {
  const named = Object.entries(modules).map(([path, module]) => [
    path.replace(/^.*\/|\.pkg\.ts$/g, ''),
    module,
  ]);
  return Object.fromEntries(named);
}
