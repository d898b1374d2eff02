/*
 * Gives the arena's card its line about the end of the season; loading the module is enough to
 * register it.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { setCardRule } from '@/tournaments/YiJie/cardRules';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TiandiBangCtrl } from './TiandiBangCtrl';

setCardRule(UIConstEnum.tiandibang, {
  timeLine() {
    // An end that has passed, so that left is below 0, is shown as a season not yet begun.
    const left = TiandiBangCtrl.gInst().seasonEndTime - ServerTime.gInst().serverTime;
    return ['结束倒计时：', left < 0 ? '未开始' : DateUtil.formatRemainingTime(left)];
  },
});
