/*
 * Starts the game in a browser: it sets up the host, the files and the package providers, then
 * opens the stage and hands over to Boot. The login package is imported statically, while the
 * features and the other screens come by dynamic import when they are asked for. The import on
 * this line stands first because modules run in the order of their imports.
 */
import './layer/host/olderBrowsers';
import './foundation';
import { GameWorld } from './core/GameWorld';
import { persistently } from './core/res/persistently';
import { Boot } from './core/start/Boot';
import { loadRest, provideFeatures, provideRest } from './core/start/featureDownload';
import { Downloads } from './layer/assets/Downloads';
import { fetchedFiles } from './layer/assets/fetchedFiles';
import { provideFiles } from './layer/assets/files';
import { browserHost } from './layer/host/browserHost';
import { useHost } from './layer/host/currentHost';
import { provideOtherPackages, providePackages } from './layer/layout/UIPackages';
import { Stage } from './layer/stage/Stage';
import { FontWidths, type WidthTables } from './layer/text/FontWidths';
import { loadFonts } from './layer/text/loadFonts';
import * as Login from './login/Login/Login.pkg';
import { OldPage } from './platform/OldPage';
import { ViewMgr } from './ui/framework/view/ViewMgr';

const assets = fetchedFiles('assets/', () => void OldPage.gInst().leave());
const canvas = document.querySelector('canvas') as HTMLCanvasElement;

useHost(browserHost());
provideFiles(assets);
providePackages({ Login: async () => Login });
provideOtherPackages(async (name) => {
  // Looks among the features first, so that a package found there needn't wait for loadRest.
  const early = (await import('./features')).packages[name];
  if (early) return early;
  await loadRest();
  return (await import('./screens')).packages[name];
});
// The login doesn't wait for its letters, but the first home has all of them.
const letters = loadFonts('fonts');
// Reuses the promise of the fonts already under way, so the features wait for them without loading
// them twice.
provideFeatures(() => Promise.all([import('./features'), letters, loadFonts('fonts/arrival')]));
provideRest(async () => {
  await import('./screens');
  // Not awaited, so these fonts don't hold up the screens.
  void Downloads.gInst()
    .idle()
    .then(() => loadFonts('fonts/more'));
});
// Hosts reach into the running game by these names.
Object.assign(globalThis, { GameWorld, ViewMgr });
const retry = document.querySelector('#opening a') as HTMLElement;
start().catch((error: Error) => {
  // Whoever has set the page up wrongly, or has no browser for it, reads why it doesn't start.
  retry.textContent = error.message;
  retry.style.visibility = 'visible';
  // Thrown again so that the failure still surfaces as an unhandled rejection besides being shown
  // on the page.
  throw error;
});

async function start(): Promise<void> {
  // Boot starts only when both the stage and the font widths are there.
  await Promise.all([Stage.gInst().open(canvas), loadWidths()]);
  Boot.gInst().start();
  retry.remove();
}

function loadWidths(): Promise<void> {
  // A failed download goes to retry instead of rejecting, so this promise stays pending until the
  // widths have arrived.
  return new Promise((loaded) => {
    persistently((retry) => {
      assets.json('fonts/widths.json').then((widths) => {
        FontWidths.provide(widths as WidthTables);
        loaded();
      }, retry);
    });
  });
}
