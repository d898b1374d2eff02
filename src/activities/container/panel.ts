import { registered } from '@/layer/classes';
import type { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ScreenClass } from '@/ui/framework/view/Screen';
import { registerView } from '@/ui/framework/view/viewRegistry';
import { ActComView } from './ActComView';

/** Class decorator: makes a page the panel of this system's tab. Whoever opens the system gets there. */
export function panel(sysId: UIConstEnum) {
  return (Class: ScreenClass): void => {
    registered(Class);
    ActComView.panels.set(sysId, Class);
    registerView(sysId, ActComView, { sysId });
  };
}
