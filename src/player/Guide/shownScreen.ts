import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** A screen, by its id or its class, while it is open and no other full screen or battle has taken its place. */
export function shownScreen<S>(screen: number | string): S | null {
  const controller = ViewMgr.gInst().getViewVoByIdOrViewName(screen)?.instance;
  return controller?.mgrOpenFlag && controller.view.visible ? (controller.view as S) : null;
}
