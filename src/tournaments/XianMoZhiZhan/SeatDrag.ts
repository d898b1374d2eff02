import type { PointData } from 'pixi.js';
import { Singleton } from '@/layer/run';
import type { ComXianMoZhiZhanItem1 as Seat } from './ComXianMoZhiZhanItem1';

/** Where a seat takes a card, across the design's page. */
const SEATS = [
  { above: 142, until: 270 },
  { above: 320, until: 470 },
  { above: 472, until: 572 },
];
const LOWEST = 1000;

/** Lets a captain drag his members from seat to seat. */
export abstract class SeatDrag extends Singleton {
  /** The seat whose card is held, and the one that it is held over; 0 for none. */
  __dragData = { index: 0, overIndex: 0 };
  __seatInfos: readonly Seat[] = [];

  setDragData(index: number, overIndex: number): void {
    this.__dragData = { index, overIndex };
  }

  getDragData(): Readonly<typeof this.__dragData> {
    return this.__dragData;
  }

  /** The seat under a point of the page; 0 for none. */
  getDropIndex({ x, y }: PointData): number {
    return y > LOWEST ? 0 : SEATS.findIndex(({ above, until }) => x > above && x <= until) + 1;
  }

  /** The seats of the team's page, from the first one on. */
  setSeatInfos(seats: readonly Seat[]): void {
    this.__seatInfos = seats;
    for (const [index, seat] of seats.entries())
      Object.assign(seat, { seatId: index + 1, index: index + 1, sortingOrder: index + 1 });
  }

  getSeatById(seat: number): Seat | undefined {
    return this.__seatInfos[seat - 1];
  }
}
