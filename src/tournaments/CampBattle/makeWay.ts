import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** The screen of the present stage takes the place of another one. */
export function makeWay(screen: number): void {
  ViewMgr.gInst()
    .getViewById(screen)
    ?.whenSeen(() => {
      ViewMgr.close(screen);
      ViewMgr.open(UIConstEnum.campBattle);
    });
}
