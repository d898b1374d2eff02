import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** From the moment a screen opens, while it still pops in, until it closes. */
export const isOpen = (screen: number) => ViewMgr.gInst().getViewById(screen)?.mgrOpenFlag ?? false;
