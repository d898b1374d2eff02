import { LoginParams } from '@/core/start/LoginParams';
import { guarded } from '@/layer/guarded';
import { perRun } from '@/layer/run';
import type { CtrlBase } from './CtrlBase';
import { loadedControllers } from './controller';

export class CtrlManager {
  static get instance(): CtrlManager {
    return perRun(CtrlManager);
  }

  /** Fills the registry with the controllers that have loaded. */
  initCtrl(): void {
    LoginParams.gInst().REGISTER_CTRL_GROUP = loadedControllers();
  }

  /** Calls every registered controller in order; one that fails keeps none of the others from it. */
  callEach(step: (ctrl: CtrlBase) => void): void {
    for (const Class of LoginParams.gInst().REGISTER_CTRL_GROUP) guarded(() => step(perRun(Class)));
  }
}
