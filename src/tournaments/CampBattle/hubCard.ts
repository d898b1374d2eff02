import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { setCardRule } from '../YiJie/cardRules';
import { EStatus } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';

/** The last match begins at 21:13 by the device's clock. */
const END = [21, 13] as const;

setCardRule(UIConstEnum.campBattle, {
  timeLine() {
    const { stage } = CampBattleCtrl.gInst();
    if (!stage) return undefined;
    const now = ServerTime.gInst().serverTime;
    const until = (time: number) => DateUtil.formatUsedTime2(Math.max(0, time - now));
    if (stage.stage === EStatus.unopened) return ['开赛倒计时：', until(stage.stageEnd)];
    if (stage.stage === EStatus.signUpIng) return ['比赛报名中：', until(stage.stageEnd)];
    return ['比赛进行中：', until(Math.floor(new Date(now * 1000).setHours(...END, 0, 0) / 1000))];
  },
});
