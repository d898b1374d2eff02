import { LoginParams } from '@/core/start/LoginParams';
import { findClass } from '@/layer/classes';
import { guarded } from '@/layer/guarded';
import { perRun } from '@/layer/run';
import type { CtrlBase } from './CtrlBase';
import type { CtrlClass } from './controller';
import { CONTROLLER_ORDER } from './controllerOrder';

export class CtrlManager {
  static get instance(): CtrlManager {
    return perRun(CtrlManager);
  }

  /** Fills the registry with the controllers that exist by now. */
  initCtrl(): void {
    const classes = CONTROLLER_ORDER.map((name) => findClass<CtrlClass>(name));
    LoginParams.gInst().REGISTER_CTRL_GROUP = classes.filter((Class) => Class !== undefined);
  }

  /** Calls every registered controller in order; one that fails keeps none of the others from it. */
  callEach(step: (ctrl: CtrlBase) => void): void {
    for (const Class of LoginParams.gInst().REGISTER_CTRL_GROUP) guarded(() => step(perRun(Class)));
  }
}
