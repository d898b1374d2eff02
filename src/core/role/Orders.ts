import { Clock } from '@/layer/time/Clock';
import { Config } from '@/tables/Config';

/** Of play: while a platform's cashier covers the game, it stands still. */
const LONGEST_WAIT_MS = 10_000;

/** What was ordered for money, until it is paid, or the player has closed the cashier and plays on. */
export class Orders {
  #orderedAt = new Map<number, number>();
  /** What the player had paid when the server last told of a payment, or when he ordered the first of them. */
  #paid = 0;

  begin(chargeId: number, paid = 0): void {
    if (!this.#orderedAt.size) this.#paid = paid;
    this.#orderedAt.set(chargeId, Clock.gInst().running);
  }

  /** The cashier reports a payment of which the server hasn't told yet. */
  renew(chargeId: number): void {
    if (this.#orderedAt.has(chargeId)) this.#orderedAt.set(chargeId, Clock.gInst().running);
  }

  isWaiting(chargeId: number): boolean {
    const orderedAt = this.#orderedAt.get(chargeId) ?? Number.NEGATIVE_INFINITY;
    return Clock.gInst().running - orderedAt < LONGEST_WAIT_MS;
  }

  /** The server tells only how much was paid in all, not for what. */
  pay(total: number): void {
    const amount = total - this.#paid;
    this.#paid = total;
    for (const chargeId of this.#orderedAt.keys())
      if ((Config.chongzhi_602[chargeId]?.price ?? 0) <= amount) this.#orderedAt.delete(chargeId);
  }
}
