/*
 * Holds the last state of the amount offer and derives the goals from it and the L_118 rows. The
 * controller calls setData and then upRed, in that order, since the dot depends on the stored
 * total and claims.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Singleton } from '@/layer/run';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { type PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import type { SC_21600 } from './LeijiChongZhi.messages';
import { isReady, type RechargeGoal } from './RechargeGoal';

const { LeiJiChongZhi } = UIConstEnum;

/** How much the player has recharged in all, and what he has claimed for it. */
export class LeijiChongZhiVo extends Singleton {
  leijichongzhiInfo: SC_21600 | null = null;
  /**
   * The claimed ids of the last message. It is replaced as a whole and not added to.
   */
  lingquMap: ReadonlySet<number> = new Set();

  setData(message: SC_21600): void {
    this.leijichongzhiInfo = message;
    this.lingquMap = new Set(message.getList);
  }

  getLeijichongZhiRecharge(): number {
    return this.leijichongzhiInfo?.totalRecharge ?? 0;
  }

  /** What is offered on this open day. */
  getleijiChongzhiArr(): RechargeGoal[] {
    // Both ends count: rows for days 1 to 31 are still listed on day 31 and gone on day 32.
    const { openDays } = GlobalCtrl.gInst();
    return Object.values(Config.L_118)
      .filter(({ kqts: [first, last] }) => first <= openDays && openDays <= last)
      .map(({ ID: id, price: total, jlnr: reward }) => {
        return { id, total, reward, state: this.getleijiChongzhiItemState(id) };
      });
  }

  getleijiChongzhiItemState(id: number): PrizeState {
    // An id without a row needs an infinite amount, so it is never reached.
    const needed = Config.L_118[id]?.price ?? Infinity;
    // With 136 recharged and only ID 1 claimed, ID 3 (128) is ready and ID 4 (328) is not reached.
    return prizeState(this.lingquMap.has(id), this.getLeijichongZhiRecharge() >= needed);
  }

  upRed(): void {
    // One goal that is ready is enough to light it.
    lightDot(LeiJiChongZhi, LeiJiChongZhi, () => this.getleijiChongzhiArr().some(isReady));
  }
}
