/*
 * Puts a race on the screen: begin dresses the swimmers and draws them, draw copies the positions
 * out of the race, and rest and clear end the swimming. Race does the reckoning; no position is
 * kept here between frames.
 */
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as NorthFish from '../NorthFish.pkg';
import type { Race, Racer } from './Race';

/** Where whoever swims on the end line has left the finish behind. */
const BEHIND = 130;

/** The water of a race, with all that swims in it. */
export class RaceCourse extends component<typeof NorthFish.RaceCourse>('NorthFish', 'RaceCourse') {
  showTrack(picture: string): void {
    for (const tile of this.track.children) CommonManager.setBg(tile as UILoader, picture);
  }

  begin(race: Race): void {
    for (const racer of race.racers) {
      this.#swimmerOf(racer).setData(racer);
      // setData leaves the page as it was, and rest may have left it at 'resting'.
      this.#swimmerOf(racer).c1.selectedPage = 'swimming';
    }
    this.draw(race);
  }

  draw(race: Race): void {
    this.track.y = race.trackY;
    this.finish.y = race.finishY + BEHIND;
    // With 2000 covered by the player and 2100 by another, on a screen without extra, they stand
    // at 376 and 276.
    for (const racer of race.racers) this.#swimmerOf(racer).y = race.yOf(racer);
  }

  rest(finishers: readonly Racer[]): void {
    for (const racer of finishers) this.#swimmerOf(racer).playRoleIdle();
  }

  clear(): void {
    for (const { spineComp } of this.#swimmers) spineComp.removeModel();
  }

  get #swimmers() {
    return [this.racer1, this.racer2, this.racer3] as const;
  }

  /**
   * Index 1 is racer1 in the middle lane; an index outside 1 to 3 falls back to it.
   */
  #swimmerOf({ index }: Racer) {
    return this.#swimmers[index - 1] ?? this.racer1;
  }
}
