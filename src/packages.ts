import { byPackageName } from './layer/layout/byPackageName';
import type { PackageModule } from './layer/layout/UIPackages';

/** Every package with its components. */
export const packages = byPackageName(import.meta.glob<PackageModule>('/src/**/*.pkg.ts', { eager: true }));
