import { UIEvent } from '../events/UIEvent';
import { UIRoot } from '../stage/UIRoot';
import type { UIObject } from '../tree/UIObject';
import { Drag } from './Drag';
import type { FingerPoint, Gesture } from './Gesture';
import { hitTest, pathFrom } from './hitTest';
import { LastTap } from './LastTap';
import type { Scroller } from './Scroller';
import { isSame, type Sight, sightOf } from './sightOf';

/** A finger that trembles less than this still taps. */
const TREMOR = 12;

/** One finger, from its begin to its end. */
export class Touch {
  gesture: Gesture | null = null;

  readonly #target: UIObject | null;
  readonly #sight: Sight;
  readonly #isMeant: boolean;
  /** Stands from the begin on, whatever becomes of the objects. */
  #path: readonly UIObject[];
  /** Who hears the touch to its end, stopped or not. */
  #followers = new Set<UIObject>([UIRoot.gInst().view]);
  #exclusive = false;
  readonly #scrollers: readonly Scroller[];
  /** The finger has stopped something that was gliding by, and means no more than that. */
  #halting = false;
  #at: FingerPoint;

  constructor(
    readonly id: number,
    readonly from: FingerPoint,
    /** Whether another finger moves the object already. */
    private readonly isTaken: (object: UIObject) => boolean,
  ) {
    this.#at = from;
    this.#target = hitTest(from);
    this.#sight = sightOf(this.#target);
    this.#isMeant = LastTap.gInst().isMeant(from);
    this.#path = listening(this.#target);
    this.#scrollers = this.#path.flatMap(({ _scroller }) => _scroller ?? []);
  }

  begin(): void {
    for (const scroller of this.#scrollers) if (scroller._hold()) this.#halting = true;
    const { claims, exclusive } = this.#raise(UIEvent.TOUCH_BEGIN, this.#path);
    for (const object of claims) this.#followers.add(object);
    this.#exclusive = exclusive;
  }

  move(to: FingerPoint): void {
    this.#at = to;
    if (!this.gesture) this.#beginGesture();
    this.gesture?.move(to);
    this.#raise(UIEvent.TOUCH_MOVE, this.#path);
  }

  end(time: number): void {
    const under = hitTest(this.#at);
    const isTap = under === this.#target && !under?._disabled && !this.gesture && !this.#halting;
    const isClick = isTap && this.#isMeant && isSame(this.#sight, sightOf(under));
    this.#letGo(time);
    if (isClick) LastTap.gInst().watch(this.#at, this.#sight);
    this.#raise(UIEvent.TOUCH_END, this.gesture ? [] : listening(under));
    if (under && isClick) this.#click(under);
  }

  cancel(): void {
    this.#letGo(null);
    this.#raise(UIEvent.TOUCH_END, this.#path, { cancelled: true });
  }

  #letGo(liftedAt: number | null): void {
    for (const scroller of this.#scrollers) scroller._release();
    this.gesture?.end(liftedAt);
  }

  #click(target: UIObject): void {
    const { x, y } = target.fromRoot(this.#at);
    const link = target._linkAt(x, y);
    if (link !== null) this.#raise(UIEvent.LINK, this.#path, { details: [link] });
    this.#raise(UIEvent.CLICK, this.#path);
  }

  /** From here on only the root and what moves with the finger hear of it. */
  #beginGesture(): void {
    const gesture = this.#findGesture();
    if (!gesture) return;
    const root = UIRoot.gInst().view;
    this.#followers.delete(root);
    this.#raise(
      UIEvent.TOUCH_END,
      this.#path.filter((object) => object !== root),
      { cancelled: true },
    );
    this.#followers = new Set([root]);
    this.#path = [];
    this.gesture = gesture;
    LastTap.gInst().forget();
    gesture.begin?.();
  }

  /** The innermost object that moves in the finger's direction takes it. */
  #findGesture(): Gesture | null {
    const { from } = this;
    if (this.#exclusive || Math.hypot(this.#at.x - from.x, this.#at.y - from.y) < TREMOR) return null;
    for (const object of this.#path) {
      const gesture = object.draggable
        ? new Drag(object, from, this.id)
        : object._scroller?._follow(from, this.#at);
      if (gesture) return this.isTaken(object) ? null : gesture;
    }
    return null;
  }

  #raise(
    type: string,
    path: readonly UIObject[],
    { cancelled = false, details = [] as unknown[] } = {},
  ): UIEvent {
    const target = path[0] ?? UIRoot.gInst().view;
    const event = new UIEvent(type, target, target.node, this.#at.x, this.#at.y, this.id);
    event.cancelled = cancelled;
    const left = new Set(this.#followers);
    for (const object of path) {
      if (event.stopped) break;
      left.delete(object);
      hear(object, event, details);
    }
    if (type !== UIEvent.CLICK && type !== UIEvent.LINK)
      for (const object of left) hear(object, event, details);
    return event;
  }
}

/** What lies on a disabled object is as good as disabled; what holds it is not. */
function listening(target: UIObject | null): UIObject[] {
  return pathFrom(target?._disabled ? target.parent : target);
}

function hear(object: UIObject, event: UIEvent, details: readonly unknown[]): void {
  if (!object.disposed) object._receive(event, ...details);
  event.from = object;
}
