import { loadFeatures } from '@/core/start/featureDownload';
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';

const LOADING_SCREEN = ['loading/gate', 'loading/fish', 'loading/sill'];

/** Fetches what the way into a zone needs, all at once. What is on its way already isn't asked for again. */
export function fetchAhead(): void {
  const { resManager } = MainManager.gInst();
  for (const path of LOADING_SCREEN)
    resManager.preLoadAsset(ModuleDef.GAME_fgui, path, 'spriteFrame', null, () => {});
  resManager.loadAssetByBundleDir(ModuleDef.GAME_config, 'json', 'data', null, () => {});
  // A failure is told when the player enters.
  loadFeatures().catch(() => {});
}
