import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** A screen, by its id or its class, from the moment it opens, while it still pops in, until it closes. */
export function openScreen<S = unknown>(screen: number | string): S | null {
  const controller = ViewMgr.gInst().getViewVoByIdOrViewName(screen)?.instance;
  return controller?.mgrOpenFlag ? (controller.view as S) : null;
}

export const isOpen = (screen: number | string) => openScreen(screen) !== null;
