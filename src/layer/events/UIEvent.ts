import type { SceneNode } from '../tree/SceneNode';
import type { UIObject } from '../tree/UIObject';

type RowListener = { listen(row: UIObject, click: UIEvent): unknown }['listen'];

/** What listeners of an event are given first: the row of a list, the target of a link, else the event itself. */
export type UIListener<Type extends string> = Type extends typeof UIEvent.CLICK_ITEM
  ? RowListener
  : Type extends typeof UIEvent.LINK
    ? (target: string, event: UIEvent) => unknown
    : (event: UIEvent) => unknown;

/** What happens to an object of the screen. Touch events rise from the object hit through its parents. */
export class UIEvent {
  static readonly TOUCH_BEGIN = 'touchBegin';
  static readonly TOUCH_MOVE = 'touchMove';
  static readonly TOUCH_END = 'touchEnd';
  static readonly CLICK = 'click';
  /** A tap on a link in a text; listeners get the link's target first. */
  static readonly LINK = 'link';
  /** A tap on a row of a list; listeners get the row first. */
  static readonly CLICK_ITEM = 'clickItem';
  static readonly DRAG_START = 'dragStart';
  static readonly DRAG_MOVE = 'dragMove';
  static readonly DRAG_END = 'dragEnd';
  static readonly SCROLL = 'scroll';
  static readonly SIZE_CHANGED = 'sizeChanged';
  /** Another page of a page controller. */
  static readonly STATE_CHANGED = 'stateChanged';
  /** The player changed a text, a slider or a check box. */
  static readonly CHANGED = 'changed';
  /** The player has ended the editing of a text. */
  static readonly EDITED = 'edited';

  /** The object whose listeners run now. */
  currentTarget: UIObject | null = null;
  /** The child through which a touch event has come up. */
  from: UIObject | null = null;
  /** The innermost button that it has come to: only that one moves under the finger, and sounds. */
  button: UIObject | null = null;
  stopped = false;
  /** The touch was taken away by the system, by a drag or by a list that began to scroll. */
  cancelled = false;
  /** Who hears the touch to its end, wherever the finger goes. */
  readonly claims = new Set<UIObject>();
  /** One object alone follows the finger: nothing scrolls or is dragged. */
  exclusive = false;

  constructor(
    readonly type: string,
    /** What raised the event; for touch events the same as `currentTarget`. */
    public sender: unknown,
    /** The node of the object that was hit. */
    readonly target: SceneNode | null = null,
    /** Where, in units of the root. */
    readonly x = 0,
    readonly y = 0,
    /** The finger's number. */
    readonly touchId = 0,
  ) {}

  /** Keeps the event from the parents. */
  stop(): void {
    this.stopped = true;
  }

  /** When a touch begins: `currentTarget` hears its end too, wherever that is. Lists can still scroll by it. */
  claim(): void {
    if (this.currentTarget) this.claims.add(this.currentTarget);
  }

  /** When a touch begins: it steers `currentTarget` and does nothing else, as on a slider. */
  claimAlone(): void {
    this.claim();
    this.exclusive = true;
  }
}
