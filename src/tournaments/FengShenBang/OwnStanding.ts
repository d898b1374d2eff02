/*
 * Shows the player's own rank, the state of the tournament and the arena rank needed to enter. The
 * buttons are bound once on construction, while draw() reads the store afresh and can be repeated
 * whenever its data changes.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { arrangeTeam, showOwnMatches } from './ways';

/** The places in the score arena that admit, in this zone and between zones. */
const [ADMITTED, ADMITTED_CROSS] = [202_003, 202_017];
const UNPLACED = '未上榜';

/** How the player stands in the tournament, and what it takes to take part. */
export class OwnStanding extends component<typeof FengShenBang.OwnStanding>('FengShenBang', 'OwnStanding') {
  override onConstruct(): void {
    this.recordBtn.onClick(showOwnMatches);
    this.teamBtn.onClick(arrangeTeam);
  }

  draw(): void {
    const store = FengShenBangCtrl.gInst();
    // Before the data has arrived these defaults of 0 lead to the texts for an unranked player.
    const { personInfo, nextTime = 0, nextTimeEnd = 0 } = store.data31102 ?? {};
    const { myRank = 0, historyRank = 0, arenaRank = 0 } = personInfo ?? {};
    const isOpen = store.isOpen();
    this.stateLb.text = isOpen ? '比赛中' : '休赛期';
    this.noteLb.text = isOpen ? noteOf(store) : '';
    // A rank of 0 means none. With myRank 3 and historyRank 1 the label reads 第3名 followed by the
    // best rank 1 in smaller type.
    const best = historyRank > 0 ? `[size=20](历史最高排名:${historyRank})[/size]` : '';
    this.rankLb.text = (myRank > 0 ? `第${myRank}名` : UNPLACED) + best;
    this.timeTitle.text = isOpen ? '本轮结束：' : '开赛时间：';
    this.timeLb.text = DateUtil.formatTime(isOpen ? nextTimeEnd : nextTime, 'mm月dd日 hh:uu');
    this.arenaLb.text = arenaRank > 0 ? arenaRank : UNPLACED;
    const needed = store.isOpenCross() ? ADMITTED_CROSS : ADMITTED;
    this.needLb.setVar('rank', CommonUtils.getConstNum(needed));
  }
}

/** Why the player doesn't fight. */
function noteOf({ data31102 }: FengShenBangCtrl): string {
  const { personInfo, finalRank } = data31102 ?? {};
  // Not having joined is checked first, so finalRank matters just for players who took part.
  if (!personInfo || personInfo.join <= 0) return '(您本轮未获参赛资格)';
  return finalRank ? '(您已被淘汰，期待您的下一次参与)' : '';
}
