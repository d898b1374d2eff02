/*
 * Gives the camp battle's card its line of time: a label and the time left, chosen by the current
 * stage.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { HOUR, MINUTE } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { setCardRule } from '../YiJie/cardRules';
import { EStatus } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';

/** The last match begins at 21:13. */
const END = 21 * HOUR + 13 * MINUTE;

setCardRule(UIConstEnum.campBattle, {
  timeLine() {
    const { stage } = CampBattleCtrl.gInst();
    // No line until the stage is known.
    if (!stage) return undefined;
    const now = ServerTime.gInst().serverTime;
    // Held at zero, so a moment that has passed, such as 21:13 late in the evening, never shows as
    // negative.
    const until = (time: number) => DateUtil.formatUsedTime2(Math.max(0, time - now));
    if (stage.stage === EStatus.unopened) return ['开赛倒计时：', until(stage.stageEnd)];
    if (stage.stage === EStatus.signUpIng) return ['比赛报名中：', until(stage.stageEnd)];
    return ['比赛进行中：', until(DateUtil.getOpen0Hours() + END)];
  },
});
