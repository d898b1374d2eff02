/*
 * Starts a coroutine that asks for the config folder and the shared packages at once, then waits
 * until all have arrived. Each arrival lowers one shared counter and reports progress; a failure
 * leaves the counter alone and asks again. Once the counter is at zero the coroutine marks the
 * resources as loaded and announces it.
 */
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { clientEvent } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { persistently } from '@/core/res/persistently';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { platform } from '@/core/start/platformFront';
import type { Asset } from '@/layer/assets/Asset';
import type { DataAsset } from '@/layer/assets/DataAsset';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Singleton } from '@/layer/run';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { Config } from './Config';
import { DBRecord } from './DBRecord';
import type { RawTables } from './RawTable';

const PACKAGES = [CommonManager.COMMON, CommonManager.Fight];
const TIP = '正在加载游戏资源，请耐心等待';

/** Loads the game tables and the shared packages while a player enters a zone. */
export class GameConfig extends Singleton {
  needCompelteCount = 0;
  allCompelteCount = 0;

  StartloadConfigs(): void {
    platform()?.clientEvent(clientEvent.xcx_start_load_config);
    // Calling a generator runs none of its body, so the loads begin when the coroutine is first
    // resumed.
    ZYRRoot.I.StartCoroutine('loadConfigMulFrams', this.loadConfigMulFrams());
  }

  *loadConfigMulFrams(): Generator<void> {
    this.allCompelteCount = PACKAGES.length + 1;
    // Both counts must stand before the loads start, since each arrival lowers one and divides by
    // the other. The folder counts as one however many files it has, which makes 3 with two
    // packages.
    this.needCompelteCount = this.allCompelteCount;
    platform()?.clientEvent(clientEvent.xcx_start_load_resource_config);
    this.loaConfig();
    for (const name of PACKAGES) this.loaRes(name);
    while (this.needCompelteCount > 0) yield;
    // Set before the message goes out, so that whoever hears it already finds the flag true.
    LoginParams.gInst().loadResComplete = true;
    platform()?.clientEvent(clientEvent.initialize);
    platform()?.clientEvent(clientEvent.xcx_finish_load_resource_config);
    GameWorld.control.notify(MsgType.config_load_complete);
  }

  /** Every file of the folder holds some tables; of two with one table the later one counts. */
  loaConfig(): void {
    persistently((retry) => {
      const loaded = (error: Error | null, files: Asset[] | null) => {
        if (error || !files) {
          retry();
          return;
        }
        this.#countLoaded();
        // Merging into a new object leaves the data of the loaded assets as it was.
        takeTables(Object.assign({}, ...files.map((file) => (file as DataAsset).data)));
      };
      MainManager.gInst().resManager.loadAssetByBundleDir(
        ModuleDef.GAME_config,
        'json',
        'data',
        null,
        loaded,
      );
    });
  }

  loaRes(name: string): void {
    persistently((retry) => {
      UIPackages.gInst().load(name, (pkg) => {
        if (pkg) {
          this.#countLoaded();
          return;
        }
        console.error('资源加载异常', name);
        retry();
      });
    });
  }

  #countLoaded(): void {
    this.needCompelteCount--;
    // The share that is done: with 3 in all, 2 left give 0.33, 1 left 0.67 and none left 1.
    const per = 1 - this.needCompelteCount / this.allCompelteCount;
    GameWorld.control.notify(MsgType.login_loading_update, { per, tips: TIP });
  }
}

function takeTables(tables: RawTables): void {
  // Config drops a raw table once it is decoded; the rows kept here are what `DBRecord.fetchIds`
  // still reads afterwards.
  for (const [name, { data }] of Object.entries(tables)) DBRecord.gInst().data.set(name, data);
  Config.init(tables);
}
