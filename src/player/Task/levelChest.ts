import { Config, type Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { OK } from '@/ui/widgets/common/dialogs';
import { TaskCtrl } from './TaskCtrl';

/** The level of achievements whose chest comes next; nothing when all are open. */
export function nextLevel(): Row<'rccjdj_218'> | undefined {
  return Object.values(Config.rccjdj_218).find(({ dj }) => dj > TaskCtrl.gInst().receiveLevel);
}

export function canOpen({ sj }: Row<'rccjdj_218'>): boolean {
  return TaskCtrl.gInst().honor >= sj;
}

/** Opens the next chest, or shows what is in it. */
export function tapLevelChest(): void {
  const level = nextLevel();
  if (!level) ViewMgr.gInst().showTips('已经领取过所有成就奖励了');
  else if (canOpen(level)) TaskCtrl.gInst().CS_20405();
  else
    CommonUtils.openComAlert({
      option: OK,
      title: '预览',
      text: '开启礼包，获得以下奖励：',
      itemListData: CommonUtils.makeItemListArr(level.reward),
    });
}
