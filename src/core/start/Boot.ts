/*
 * Runs the start as a chain of callbacks: settings and platform first, then the bundles one by
 * one, then the preloaded assets, and at last the world, the controllers and the login. Mini-games
 * outside debug mode first ask which bundle versions to load. Each link starts the next only on
 * success, and `#numCurrentLoaded` counts the finished items for the progress log.
 */
import { CtrlManager } from '@/core/ctrl/CtrlManager';
import { GameWorld } from '@/core/GameWorld';
import { persistently } from '@/core/res/persistently';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Time } from '@/core/time/Time';
import { Assets } from '@/layer/assets/Assets';
import { findInstance } from '@/layer/classes';
import { host } from '@/layer/host/currentHost';
import { Singleton } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import { BinderManager } from '@/ui/framework/binding/BinderManager';
import { LoginParams } from './LoginParams';
import { MainManager } from './MainManager';
import { ModuleDef } from './ModuleDef';
import { Platform } from './Platform';
import { platform } from './platformFront';
import { askBundleVersions, type BundleVersions } from './reviewState';

const BUNDLES = [
  ModuleDef.GAME_fgui,
  ModuleDef.GAME_config,
  ModuleDef.GAME_Icon,
  ModuleDef.SPINE,
  ModuleDef.SOUND,
  ModuleDef.GAME_Login,
];
const PRELOADED = [{ bundle: ModuleDef.SOUND, path: 'welcome/welcome' }];

/** Takes the program from its launch to the login. */
export class Boot extends Singleton {
  /**
   * Stays empty in debug mode and outside mini-games; bundles are then loaded with an undefined
   * version.
   */
  #bundleVers: BundleVersions = new Map();
  #numCurrentLoaded = 0;

  start(): void {
    console.log('boot onLoad!!!', host().kind.preview);
    Time.gInst()._configBoot();
    // Must precede the check of `isDebugModel` below, because launch parameters can replace its
    // default of true.
    LoginParams.gInst().init();
    SchedulerManager.gInst().init(this);
    platform()?.initPlatform();
    if (LoginParams.gInst().isDebugModel || !Platform.gInst().isMiniGame) this.StartUp();
    else
      void askBundleVersions().then((versions) => {
        // Set before `StartUp`, since the first `loadBundle` already looks up its version here. A
        // failed request gives an empty map, so the start still goes on.
        this.#bundleVers = versions;
        this.StartUp();
      });
  }

  StartUp(): void {
    MainManager.gInst().startSweeping();
    this.preloadBundle(0);
  }

  /** Loads the bundles one after the other, each until it is there. */
  preloadBundle(index: number): void {
    // Past the last bundle this is undefined, which ends the chain and leads on to the assets.
    const name = BUNDLES[index];
    if (!name) {
      this.preloadRes(0);
      return;
    }
    persistently((retry) => {
      const loaded = (error: Error | null) => {
        if (error) {
          console.error(`------module:<${name}>load error:`, error);
          // The index stays the same and nothing is counted, so a failed attempt doesn't raise the
          // progress.
          retry();
          return;
        }
        console.log(`------module:<${name}>loaded.`);
        this.onResLoaded();
        this.preloadBundle(index + 1);
      };
      Assets.gInst().loadBundle(name, loaded, this.#bundleVers.get(name));
    });
  }

  preloadRes(index: number): void {
    const item = PRELOADED[index];
    if (!item) {
      this.onPreloadingComplete();
      return;
    }
    MainManager.gInst().resManager.preLoadAsset(item.bundle, item.path, null, null, () => {
      this.onResLoaded();
      this.preloadRes(index + 1);
    });
  }

  onResLoaded(): void {
    this.#numCurrentLoaded++;
    // With six bundles and one asset, the first finished item gives 1 / 7, logged as 14%, and the
    // seventh gives 100%.
    const share = this.#numCurrentLoaded / (BUNDLES.length + PRELOADED.length);
    console.log('boot___载入进度.....=', this.#numCurrentLoaded, `${Math.floor(share * 100)}%`);
  }

  onPreloadingComplete(): void {
    UIRoot.gInst();
    // `loadFeatures` later calls this and `initCtrl` again, so both have to bear repeated calls.
    BinderManager.bindAll();
    GameWorld.instance.initWorld();
    CtrlManager.instance.initCtrl();
    // Found by name; if there is no such instance, the start ends here without an error.
    findInstance('LoginCtrl')?.init();
  }
}
