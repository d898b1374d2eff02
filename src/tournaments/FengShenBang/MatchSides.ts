/*
 * Fills the view of two opposing sides from one battle record and, separately, the line that names
 * the stage and its remaining time. The two methods share no state, so the time can be redrawn
 * without setting the sides again.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import type { ChampionBattleData, StageTime } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { STAGES } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { showTeam } from './showTeam';

const OPEN_SIDE = '等待中...';

/** Both sides of a match before they fight. */
export class MatchSides extends component<typeof FengShenBang.MatchSides>('FengShenBang', 'MatchSides') {
  setData({ round, group, oneTeam, twoTeam }: ChampionBattleData): void {
    this.jdName.text = FengShenBangCtrl.gInst().getNameByRound(round, group);
    showTeam(this.nameLb0, this.powerLb0, oneTeam, OPEN_SIDE);
    showTeam(this.nameLb1, this.powerLb1, twoTeam, OPEN_SIDE);
    // A side may still be unknown; the optional chains then hand on undefined instead of throwing.
    this.head0.setData2(oneTeam?.baseInfo?.head, oneTeam?.baseInfo?.headIcon);
    this.head1.setData2(twoTeam?.baseInfo?.head, twoTeam?.baseInfo?.headIcon);
    this.playerList.setData1(oneTeam?.team);
    this.enemyList.setData1(twoTeam?.team);
  }

  /** What goes on, and how long still. */
  showStage(time: StageTime | null | undefined): void {
    if (!time) return;
    // Stage 1 selects page 0, and stage 0 stays there too instead of asking for page -1.
    this.bsCtrl.selectedIndex = Math.max(0, time.stage - 1);
    // leftTime is an end on the server's clock, not a duration, hence the subtraction.
    const left = DateUtil.formatUsedTime2(time.leftTime - ServerTime.gInst().serverTime);
    this.jcTime.text = `${STAGES[time.stage]}\n${left}`;
  }
}
