import { Singleton } from '../run';
import { Clock } from '../time/Clock';
import type { UIObject } from '../tree/UIObject';
import { UIButton } from '../widgets/UIButton';
import { hitTest, pathFrom } from './hitTest';
import { LastTap } from './LastTap';
import { Popups } from './Popups';
import { Touch } from './Touch';

/**
 * The fingers on the screen and the mouse. The page feeds it, and so do tests; all places are the root's. A busy page
 * hears of them late, and tells when they were there.
 */
export class TouchInput extends Singleton {
  #touches = new Map<number, Touch>();

  begin(id: number, x: number, y: number, time = Clock.gInst().now): void {
    this.cancel(id);
    Popups.gInst().closeOutside({ x, y });
    const touch = new Touch(id, { x, y, time }, (object) => this.#moves(object));
    this.#touches.set(id, touch);
    touch.begin();
  }

  move(id: number, x: number, y: number, time = Clock.gInst().now): void {
    this.#touches.get(id)?.move({ x, y, time });
  }

  end(id: number, time = Clock.gInst().now): void {
    this.#take(id)?.end(time);
  }

  /** The system takes the touch away: neither a click nor a drop follows. */
  cancel(id: number): void {
    this.#take(id)?.cancel();
  }

  /** A wheel turns what lies under the mouse, the innermost first; one that turns only downwards, rows across too. */
  wheel(x: number, y: number, byX: number, byY: number): void {
    const scrollers = pathFrom(hitTest({ x, y })).flatMap(({ _scroller }) => _scroller ?? []);
    LastTap.gInst().forget();
    scrollers.some((scroller) => scroller._turn(byX, byY)) ||
      scrollers.some((scroller) => scroller._turn(byY, byX));
  }

  /** Whether something can be pressed there, for the mouse's shape. */
  offers(x: number, y: number): boolean {
    const hit = hitTest({ x, y });
    if (!hit || hit._disabled) return false;
    const place = hit.fromRoot({ x, y });
    return (
      hit._linkAt(place.x, place.y) !== null || pathFrom(hit).some((object) => object instanceof UIButton)
    );
  }

  #take(id: number): Touch | undefined {
    const touch = this.#touches.get(id);
    this.#touches.delete(id);
    return touch;
  }

  #moves(object: UIObject): boolean {
    return [...this.#touches.values()].some((touch) => touch.gesture?.owner === object);
  }
}
