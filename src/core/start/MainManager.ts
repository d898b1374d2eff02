import { SoundManager } from '@/core/audio/SoundManager';
import { NetChannelManager } from '@/core/net/NetChannelManager';
import { ResManager } from '@/core/res/ResManager';
import { SaveDataManager } from '@/core/storage/SaveDataManager';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Singleton } from '@/layer/run';
import { SpineManager } from '@/ui/framework/skeleton/SpineManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { LoginParams } from './LoginParams';
import { platform } from './platformFront';

/** Owns the managers of the run and leads back to the login screen. */
export class MainManager extends Singleton {
  /** After so many idle milliseconds closed screens, skeletons and sounds are released. */
  destroyTime = 600_000;

  readonly resManager = new ResManager();
  readonly saveDataManager = new SaveDataManager();
  readonly soundManager = new SoundManager();
  readonly spineManager = new SpineManager();

  /** Begins to release what goes unused. */
  startSweeping(): void {
    SchedulerManager.gInst().schedule(() => this.onTime(), 1);
  }

  onTime(): void {
    this.spineManager.clearSpine();
    this.soundManager.clearSoundData();
  }

  rejectReconnect(): void {
    NetChannelManager.gInst().game?.rejectReconnect();
  }

  /** What follows the logout is the platform's matter: a reload, or a new run. */
  goToLoginMain(): void {
    SchedulerManager.gInst().unscheduleAll();
    ViewMgr.gInst().closeOtherView();
    NetChannelManager.gInst().gameClose();
    LoginParams.gInst().isEnterGame = false;
    platform()?.logout();
  }
}
