/*
 * Joins the two halves of the field and hands seat numbers on to them: setData redraws one seat of
 * the player's, drawAll all six seats of both sides.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type * as BuZhen from './BuZhen.pkg';
import { POSITIONS } from './positions';

/** Both sides of the field. */
@registered
export class playerbuzhenSeatLaout extends component<typeof BuZhen.playerbuzhenSeatLaout>(
  'BuZhen',
  'playerbuzhenSeatLaout',
) {
  /** One of the player's seats. */
  setData(seatId: number): void {
    this.playerList.setData(seatId);
  }

  drawAll(): void {
    for (const seatId of POSITIONS) {
      this.playerList.setData(seatId);
      this.enemyList.setData(seatId);
    }
  }
}
