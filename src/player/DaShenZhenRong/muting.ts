import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { Utils } from '@/core/utils/Utils2';

const keyOfToday = () => `${LOCAL_STORE_KEY.dashenzhenrongCheckBox}${DateUtil.getOppositeDays()}`;

/** Whether the showcase stays closed today: what is stored says whether it opens. */
export function isMuted(): boolean {
  return Utils.getManager().saveDataManager.get(keyOfToday()) === 'false';
}

export function mute(muted: boolean): void {
  Utils.getManager().saveDataManager.set(keyOfToday(), !muted);
}
