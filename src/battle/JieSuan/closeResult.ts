import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** The pages of results lie in one screen, whatever the battle was about. */
export function closeResult(): void {
  ViewMgr.close(UIConstEnum.MainLineChalReward);
}
