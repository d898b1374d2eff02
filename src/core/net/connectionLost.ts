import { MainManager } from '@/core/start/MainManager';
import { Handler } from '@/core/utils/Handler';
import { findInstance } from '@/layer/classes';
import { Clock } from '@/layer/time/Clock';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { NetChannelManager } from './NetChannelManager';

/** Tells that the connection is gone; the player can only go back to the login screen. */
export function askForLogin(text: string): void {
  const back = () => Handler.create(null, () => MainManager.gInst().goToLoginMain());
  CommonUtils.openComAlert({ text, option: CommonUtils.OK, oktext: '确 定', onOK: back(), onClose: back() });
}

export function showReconnecting(): void {
  if (!ViewMgr.gInst().isShowById(UIConstEnum.reconnect))
    ViewMgr.open(UIConstEnum.reconnect, '网络连接中...');
}

/**
 * For a dialog that has taken the place of the sign: its answer may ask the next question, or lead to the login screen.
 */
export function remindOfLoss(): void {
  Clock.gInst().after(0, () => {
    const isAsked = ViewMgr.gInst().getViewById(UIConstEnum.com_alert)?.mgrOpenFlag;
    if (!isAsked && NetChannelManager.gInst().game?.isReturning) showReconnecting();
  });
}

/** Sends the login message again. */
export function login(): void {
  findInstance('LoginCtrl')?.cs_loginInfo();
}
