import { Handler } from '@/core/utils/Handler';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { openComAlert } from '../common/dialogs';

/** Whether the player can take in so many more pets; if not, asks whether to part with others. */
export function hasRoomForPets(count: number): boolean {
  if (!findInstance('YiShouCtrl')?.getYishouBagIsFull(count)) return true;
  const release = () => {
    ViewMgr.close(UIConstEnum.itemTips);
    ViewMgr.open(UIConstEnum.fusangshu, UIConstEnum.fusangshu_bingjie);
  };
  openComAlert({ text: '异兽背包空间不足，是否前往兵解多余异兽？', onOK: Handler.create(null, release) });
  return false;
}
