/*
 * Holds the last known state of the recharge days and joins it with the table rows of the round.
 * The controller writes info, and the page and the red dot read the goals derived from it.
 */
import { Singleton } from '@/layer/run';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { prizeState } from '@/ui/widgets/items/PrizeState';
import type { SC_10150 } from './JitianHaoLi.messages';
import { isReady, type RechargeGoal } from './RechargeGoal';

const { jitianhaoli } = UIConstEnum;

/** On how many days of this round the player has recharged, and what he has claimed for it. */
export class JitianHaoLiVo extends Singleton {
  /**
   * Null until the first SC_10150; the getters then give 0 days and no goals.
   */
  info: SC_10150 | null = null;

  get days(): number {
    return this.info?.rechargeDays ?? 0;
  }

  get goals(): RechargeGoal[] {
    // Round 0 stands in while nothing is known, and no row has it.
    const { round: lc = 0, idList = [] } = this.info ?? {};
    return DBRecord.fetchKvs('jthl_235', { lc }).map(({ id, lcts: total, reward }) => {
      // With 4 days in round 1 and 101 claimed, 102 (3 days) is ready and 103 (5 days) is not yet
      // reached.
      return { id, total, reward, state: prizeState(idList.includes(id), this.days >= total) };
    });
  }

  upRed(): void {
    lightDot(jitianhaoli, jitianhaoli, () => this.goals.some(isReady));
  }
}
