import { Clock } from '@/layer/time/Clock';
import { Config } from '@/tables/Config';

/** Of play: while a platform's cashier covers the game, it stands still. */
const LONGEST_WAIT_MS = 10_000;

/** What was ordered for money, until it is paid, or the player has closed the cashier and plays on. */
export class Orders {
  /** What the player has asked for, and got no order yet. */
  #wishes = new Set<number>();
  #orderedAt = new Map<number, number>();

  wish(chargeId: number): void {
    this.#wishes.add(chargeId);
  }

  /** False for an order that nobody waits for: a wish that was sent twice brings two. */
  take(chargeId: number): boolean {
    if (!this.#wishes.delete(chargeId)) return false;
    this.#orderedAt.set(chargeId, Clock.gInst().running);
    return true;
  }

  isWaiting(chargeId: number): boolean {
    const orderedAt = this.#orderedAt.get(chargeId) ?? Number.NEGATIVE_INFINITY;
    return Clock.gInst().running - orderedAt < LONGEST_WAIT_MS;
  }

  /** The server tells only how much was paid, not for what. */
  pay(amount: number): void {
    for (const chargeId of this.#orderedAt.keys())
      if ((Config.chongzhi_602[chargeId]?.price ?? 0) <= amount) this.#orderedAt.delete(chargeId);
  }
}
