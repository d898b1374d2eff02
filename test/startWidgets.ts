/*
 * Prepares runs for tests of the shared widgets: their classes are provided once, while the module
 * loads, and each call then builds a new run.
 */
import { Assets } from '@/layer/assets/Assets';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Pictures } from '@/layer/pictures/Pictures';
import { dropRun } from '@/layer/run';
import { ALL_TABLES } from '@/tables/allTables';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import type { TableRows } from '@/tables/Tables';
import { BinderManager, provideClasses } from '@/ui/framework/binding/BinderManager';
import { provideBuiltAssets } from './harness/builtAssets';
import { pass } from './pass';

provideClasses(
  import.meta.glob(
    [
      '/src/ui/{framework/view,widgets}/**/*.ts',
      '!**/*.{figures,layout,pictures,pkg,samples,tables,test}.ts',
    ],
    { eager: true },
  ),
);

/** A fresh run with the shared widgets and nothing of the game around them. Rows given replace whole tables. */
export async function startWidgets(rows: TableRows = {}): Promise<void> {
  // Comes first, as it would otherwise drop what the next lines set up.
  dropRun();
  provideBuiltAssets();
  // Later entries win, so a table given in `rows` takes the place of the one in `ALL_TABLES`.
  Config.init({ ...ALL_TABLES, ...mergeRows([rows]) });
  BinderManager.bindAll();
  for (const bundle of ['icon', 'fgui', 'spine']) Assets.gInst().loadBundle(bundle, () => {});
  void Pictures.gInst().useMore();
  // Lets the bundles and pictures asked for above arrive before the package "Common" is loaded.
  await pass();
  UIPackages.gInst().load('Common', () => {});
  await pass();
}
