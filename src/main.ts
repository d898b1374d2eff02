import './foundation';
import { GameWorld } from './core/GameWorld';
import { jsonAtLast } from './core/res/jsonAtLast';
import { LayoutFiles } from './core/res/LayoutFiles';
import { Boot } from './core/start/Boot';
import { provideFeatures } from './core/start/featureDownload';
import { fetchedFiles } from './layer/assets/fetchedFiles';
import { provideFiles } from './layer/assets/files';
import { browserHost } from './layer/host/browserHost';
import { useHost } from './layer/host/currentHost';
import { provideOtherPackages, providePackages } from './layer/layout/UIPackages';
import { Stage } from './layer/stage/Stage';
import { FontWidths, type WidthTables } from './layer/text/FontWidths';
import { loadFonts } from './layer/text/loadFonts';
import * as Login from './login/Login/Login.pkg';
import { ViewMgr } from './ui/framework/view/ViewMgr';

const canvas = document.querySelector('canvas') as HTMLCanvasElement;

useHost(browserHost());
provideFiles(fetchedFiles('assets/'));
providePackages({ Login: async () => Login });
provideOtherPackages(
  import.meta.env.DEV
    ? // What is changed in a layout shows at once.
      async (name) => (await import('./packages')).packages[name]
    : (name) => LayoutFiles.gInst().find(name),
);
provideFeatures(() => {
  // Nobody waits for letters: texts are drawn again when they come.
  void loadFonts('assets/fonts/more');
  return import('./features');
});
void loadFonts('assets/fonts');
void Stage.gInst().open(canvas);
FontWidths.provide((await jsonAtLast('fonts/widths.json')) as WidthTables);
// Hosts reach into the running game by these names.
Object.assign(globalThis, { GameWorld, ViewMgr });
Boot.gInst().start();
