/*
 * Draws the player's six seats and lets a pet be dragged onto another one. While the drag lasts,
 * #drag looks for the seat under the pet's middle and #aimAt marks it; at the end #drop swaps the
 * two seats in BuzhenVo, redraws both and notifies the listeners. The field #aimed carries the
 * target from the last move to the drop, which doesn't look at the position again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { registered } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import type { TeamDataStruct } from '@/protocol/structs';
import type * as BuZhen from './BuZhen.pkg';
import { BuzhenVo } from './BuzhenVo';
import type { comBuzhenSeatitem } from './comBuzhenSeatitem';
import { getDropIndex } from './getDropIndex';
import { petsByPosition } from './seats';

/** Above all other seats. */
const DRAGGED = 10;
/** The middle of a pet. Where that is counts, not the finger, which may hold the pet anywhere. */
const MIDDLE = { x: 74, y: 60 };

/** The player's seats. Pets can be dragged from one to another. */
@registered
export class playerbuzhenPrepares extends component<typeof BuZhen.playerbuzhenPrepares>(
  'BuZhen',
  'playerbuzhenPrepares',
) {
  seatArr: readonly comBuzhenSeatitem[] = [];
  /**
   * The marked seat; undefined while the pet is over its own seat or over none.
   */
  #aimed: comBuzhenSeatitem | undefined;

  override onConstruct(): void {
    this.seatArr = [this.seat_1, this.seat_2, this.seat_3, this.seat_4, this.seat_5, this.seat_6];
    for (const seat of this.seatArr) {
      seat.dragRect.on(UIEvent.DRAG_MOVE, () => this.#drag(seat));
      seat.dragRect.on(UIEvent.DRAG_END, ({ cancelled }: UIEvent) => this.#drop(seat, cancelled));
    }
  }

  setData(seatId: number): void {
    this.seatArr[seatId - 1]?.setData(seatId);
  }

  /** Only shows a team. */
  setData1(team: TeamDataStruct | null | undefined): void {
    const pets = petsByPosition(team);
    this.seatArr.forEach((seat, index) => {
      seat.setData1(pets.get(index + 1));
    });
  }

  #drag(seat: comBuzhenSeatitem): void {
    seat.sortingOrder = DRAGGED;
    const aimed = this.#seatUnder(seat.dragRect);
    this.#aimAt(aimed === seat ? undefined : aimed);
  }

  #seatUnder(pet: UIObject): comBuzhenSeatitem | undefined {
    const { x, y } = this.fromRoot(pet.toRoot(MIDDLE));
    // The back seats are drawn higher than those in front, but not their zones.
    const step = x < this.seat_1.x ? this.seat_1.y - this.seat_4.y : 0;
    // A pet resting on seat 4 has its middle at 88, 1, which is above the first zone. The step of
    // 70 makes that 88, 71, and so seat 4. A result of 0 becomes index -1, which finds no seat.
    return this.seatArr[getDropIndex({ x, y: y + step }) - 1];
  }

  #drop(seat: comBuzhenSeatitem, cancelled: boolean): void {
    // Read before the next line clears the field.
    const aimed = this.#aimed;
    this.#aimAt(undefined);
    seat.sortingOrder = 0;
    // The pet goes back even after a swap: only the data changes places, and setData redraws both
    // seats.
    seat.dragRect.setPosition(seat.dragRect.laidOut.x, seat.dragRect.laidOut.y);
    if (!aimed || cancelled) return;
    BuzhenVo.gInst().swapSeats(seat.seatId, aimed.seatId);
    for (const { seatId } of [seat, aimed]) this.setData(seatId);
    GameWorld.control.notify(MsgType.BuzhenseleList_update);
  }

  #aimAt(seat: comBuzhenSeatitem | undefined): void {
    if (this.#aimed) this.#aimed.aimed.selectedIndex = 0;
    this.#aimed = seat;
    if (seat) seat.aimed.selectedIndex = 1;
  }
}
