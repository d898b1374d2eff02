import type { PackageModule } from './UIPackages';

/** "Bag" stands in `Bag.pkg.ts`; a shared package has such a module in each feature that adds to it. */
export function byPackageName(
  modules: Readonly<Record<string, PackageModule>>,
): Record<string, PackageModule> {
  const joined: Record<string, PackageModule> = {};
  for (const [path, module] of Object.entries(modules)) {
    const name = path.replace(/^.*\/|\.pkg\.ts$/g, '');
    joined[name] = { ...joined[name], ...module };
  }
  return joined;
}
