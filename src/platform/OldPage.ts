import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { host } from '@/layer/host/currentHost';
import { Singleton } from '@/layer/run';
import { askToRetry } from '@/login/Login/notices/askToRetry';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { restart } from './restart';

/** A page that stays open over an update: sooner or later its server lacks the files that it asks for. */
export class OldPage extends Singleton {
  #isLooking = false;

  /** Called when a file can't be had. If there is a younger page, the player is led to it from his home. */
  async leave(): Promise<void> {
    if (this.#isLooking) return;
    this.#isLooking = true;
    const isOld = await host()
      .isOutdated()
      .catch(() => false);
    this.#isLooking = false;
    if (!isOld) return;
    const ask = () => askToRetry('游戏已更新，点击重试进入新版本', restart);
    const home = ViewMgr.gInst().getViewById(GlobalCtrl.gInst().sysId);
    if (LoginParams.gInst().isEnterGame) home?.whenSeen(ask);
    else ask();
  }
}
