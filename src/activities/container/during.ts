import type { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ScreenClass } from '@/ui/framework/view/Screen';
import { isStillOn } from './isStillOn';
import { runningNow } from './runningNow';

/** Class decorator for a pop-up of an event: it opens, and stays, only while that runs, under any of its ids. */
export function during(...systems: readonly UIConstEnum[]) {
  return (Class: ScreenClass): void => {
    Class.checkOpen = () => isStillOn(systems.some(runningNow));
  };
}
