import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';

const keyOfToday = () => `${LOCAL_STORE_KEY.dashenzhenrongCheckBox}${DateUtil.getOppositeDays()}`;

/** Whether the showcase stays closed today: what is stored says whether it opens. */
export function isMuted(): boolean {
  return MainManager.gInst().saveDataManager.get(keyOfToday()) === 'false';
}

export function mute(muted: boolean): void {
  MainManager.gInst().saveDataManager.set(keyOfToday(), !muted);
}
