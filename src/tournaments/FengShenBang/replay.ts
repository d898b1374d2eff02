import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** Shows a match again, once it has been fought. */
export function replay(reportId: number | undefined): void {
  if (reportId) GlobalCtrl.gInst().CS_707(UIConstEnum.fengshenbang, reportId);
}
