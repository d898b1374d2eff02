/*
 * Draws the six seats of the enemy's half, either one by its number through setData or all from a
 * team structure through setData1. Both go through seatArr, which stays empty until onConstruct
 * fills it in the order of the seat numbers.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { TeamDataStruct } from '@/protocol/structs';
import type * as BuZhen from './BuZhen.pkg';
import type { comBuzhenEnemySeatitem } from './comBuzhenEnemySeatitem';
import { petsByPosition } from './seats';

/** The enemy's seats. */
@registered
export class enemybuzhenPrepares extends component<typeof BuZhen.enemybuzhenPrepares>(
  'BuZhen',
  'enemybuzhenPrepares',
) {
  seatArr: readonly comBuzhenEnemySeatitem[] = [];

  override onConstruct(): void {
    this.seatArr = [this.seat_1, this.seat_2, this.seat_3, this.seat_4, this.seat_5, this.seat_6];
  }

  setData(seatId: number): void {
    // Seat 1 is at index 0; a number outside 1 to 6 finds no seat and changes nothing.
    this.seatArr[seatId - 1]?.setEnemyData(seatId);
  }

  /** Only shows a team. */
  setData1(team: TeamDataStruct | null | undefined): void {
    const pets = petsByPosition(team);
    this.seatArr.forEach((seat, index) => {
      seat.setEnemyData1(pets.get(index + 1));
    });
  }
}
