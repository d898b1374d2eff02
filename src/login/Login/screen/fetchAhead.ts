import { loadFeatures } from '@/core/start/featureDownload';
import { ModuleDef } from '@/core/start/ModuleDef';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Utils } from '@/core/utils/Utils2';

/** The login screen's own pictures come first. */
const DELAY_SECONDS = 1;
const LOADING_SCREEN = ['loading/gate', 'loading/fish', 'loading/sill'];

/** Fetches, while the login screen stands, what the way into a zone needs. */
export function fetchAhead(): void {
  SchedulerManager.gInst().scheduleOnce(DELAY_SECONDS, () => {
    const { resManager } = Utils.getManager();
    for (const path of LOADING_SCREEN)
      resManager.preLoadAsset(ModuleDef.GAME_fgui, path, 'spriteFrame', null, () => {});
    resManager.loadAssetByBundleDir(ModuleDef.GAME_config, 'json', 'data', null, () => {});
    // A failure is told when the player enters.
    loadFeatures().catch(() => {});
  });
}
