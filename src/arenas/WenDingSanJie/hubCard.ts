/*
 * Registers what the hub card of this ladder shows and does. Both callbacks work from the same
 * season stage in WenDingSanJieVo: timeLine turns it into a label and a text, and enter leaves the
 * choice of view to openByStage.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { setCardRule } from '@/tournaments/YiJie/cardRules';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { openByStage } from './openByStage';
import { WenDingSanJieVo } from './WenDingSanJieVo';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;
const { Matching, Publicity } = WenDingSanjieEventStage;

setCardRule(SYSTEM, {
  timeLine() {
    const stage = WenDingSanJieVo.gInst().getWenDingSanJieOpenState();
    if (!stage) return ['开赛倒计时：', '未开始'];
    if (stage === Publicity) return ['结束倒计时：', '已结束'];
    // Grouping and registration count down to the start, matching to the end; the stage alone
    // picks the label.
    const left = WenDingSanJieVo.gInst().getSaijiTime() - ServerTime.gInst().serverTime;
    return [stage === Matching ? '结束倒计时：' : '开赛倒计时：', DateUtil.formatUsedTime2(left)];
  },
  enter() {
    // A locked system stops here, before openByStage can open a view. The tip is for no season
    // only, since openByStage also returns true after showing its own tip.
    if (FuncOpenCtrl.gInst().isOpen(SYSTEM, true) && !openByStage())
      ViewMgr.gInst().showTips('每周六、周日可报名参加');
    WenDingSanJieVo.gInst().noteVisit();
  },
});
