import './foundation';
import { GameWorld } from './core/GameWorld';
import { Boot } from './core/start/Boot';
import { provideFeatures } from './core/start/featureDownload';
import { fetchedFiles } from './layer/assets/fetchedFiles';
import { provideFiles } from './layer/assets/files';
import { browserHost } from './layer/host/browserHost';
import { useHost } from './layer/host/currentHost';
import { providePackages } from './layer/layout/UIPackages';
import { Stage } from './layer/stage/Stage';
import { FontWidths, type WidthTables } from './layer/text/FontWidths';
import { loadFonts } from './layer/text/loadFonts';
import { packages } from './packages';
import { ViewMgr } from './ui/framework/view/ViewMgr';

const assets = fetchedFiles('assets/');
const canvas = document.querySelector('canvas') as HTMLCanvasElement;

useHost(browserHost());
provideFiles(assets);
providePackages(packages);
provideFeatures(() => Promise.all([import('./features'), loadFonts('assets/fonts/more')]));
void loadFonts('assets/fonts');
void Stage.gInst().open(canvas);
FontWidths.provide((await assets.json('fonts/widths.json')) as WidthTables);
// Hosts reach into the running game by these names.
Object.assign(globalThis, { GameWorld, ViewMgr });
Boot.gInst().start();
