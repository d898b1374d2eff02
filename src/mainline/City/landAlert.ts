import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** What has happened to a territory, by the kind of the alert. */
const ALERTS: Readonly<Record<number, (territory: string) => string>> = {
  1: (territory) => `您驻守的${territory}已被人抢夺！`,
  2: (territory) => `您协助的${territory}已失效！`,
};

const territories = () => findInstance('ZongZuLinDiVo');

/** Whether a member of a guild has lost a territory. */
export function hasLandAlert(): boolean {
  const kind = territories()?.getZongZuLinDiInfo()?.notifyType ?? 0;
  return Boolean(RoleCtrl.gInst().getRoleInfo()?.unionId) && kind in ALERTS;
}

/** Tells which territory it is, and leads there. */
export function showLandAlert(): void {
  const asker = findInstance('ZongZuLinDiCtrl');
  asker?.CG30107();
  // Without the season, which may not have been told yet, the way there stays closed.
  asker?.CG21301();
  const info = territories()?.getZongZuLinDiInfo();
  if (!info) return;
  const territory = territories()?.getTextByType(info.notifyParams) ?? '';
  CommonUtils.openComAlert({
    text: ALERTS[info.notifyType]?.(territory) ?? '',
    oktext: '前往查看',
    onOK: Handler.create(null, () => ViewMgr.open(UIConstEnum.ZongZuLinDi_Main)),
  });
}
