import type { PointData } from 'pixi.js';
import { UIInput } from '@/layer/text/UIInput';
import { Clock, FRAME_MS } from '@/layer/time/Clock';
import { LastTap } from '@/layer/touch/LastTap';
import { TouchInput } from '@/layer/touch/TouchInput';
import type { UIObject } from '@/layer/tree/UIObject';
import { pass } from '../pass';
import { find, findOnScreen, type Target } from './find';
import { reach } from './reach';
import { textOf } from './textOf';

const SETTLED_MS = 300;
const DOUBLE_TAP_MS = 150;
const LOOK_MS = 50;
const LONG_PRESS_MS = 1100;
const DRAG_STEPS = 10;
const FINGER = 1;
const EDGE = 5;
/** Narrower than any letter. */
const LINK_STEP = 4;

type Way = readonly [x: number, y: number];

/** Plays as people do, through the real hit test: what is covered, hidden or disabled can't be touched. */
export class User {
  #finger: PointData = { x: 0, y: 0 };

  async wait(seconds: number): Promise<void> {
    await pass(seconds * 1000);
  }

  /** Lets pop-ups pop in and the zone answer; every action ends with it. */
  settle(): Promise<void> {
    return pass(SETTLED_MS);
  }

  async tap(target: Target): Promise<void> {
    await this.hold(target, FRAME_MS);
  }

  /** Twice in quick succession at one place, whatever lies there by then. */
  async doubleTap(target: Target): Promise<void> {
    await this.#look(() => reach(target));
    await this.hurry(reach(target), [0, DOUBLE_TAP_MS]);
    await this.settle();
  }

  /** Taps a place at these times, in milliseconds from now, whatever lies there by then. */
  async hurry(place: PointData, times: readonly number[]): Promise<void> {
    const start = Clock.gInst().now;
    for (const time of times) {
      const early = start + time - Clock.gInst().now;
      if (early > 0) await pass(early);
      this.#pressAt(place);
      TouchInput.gInst().end(FINGER);
    }
  }

  async hold(target: Target, ms = LONG_PRESS_MS): Promise<void> {
    await this.#look(() => reach(target));
    this.press(target);
    await pass(ms);
    await this.lift();
  }

  /** Taps a link of a text, by what it leads to. */
  async follow(target: Target, link: string): Promise<void> {
    const place = () => reach(target, placeOfLink(find(target), link));
    await this.#look(place);
    this.#pressAt(place());
    await this.lift();
  }

  /** On the ground beside every pop-up, which closes the topmost one. */
  async tapBeside(): Promise<void> {
    await this.tapAt({ x: EDGE, y: EDGE });
  }

  /** Whatever lies there. */
  async tapAt(place: PointData): Promise<void> {
    await this.#look(() => place);
    this.#pressAt(place);
    await this.lift();
  }

  /** To another object, or by a way in units of the root. */
  async drag(target: Target, to: Target | Way): Promise<void> {
    this.press(target);
    await this.move(to);
    await this.lift();
  }

  /** Lays a finger on it, where it stays, or moves, until it is lifted. */
  press(target: Target, place?: PointData): void {
    this.#pressAt(reach(target, place));
  }

  async move(to: Target | Way): Promise<void> {
    const from = this.#finger;
    const end = Array.isArray(to) ? { x: from.x + to[0], y: from.y + to[1] } : middleOf(find(to as Target));
    for (let step = 1; step <= DRAG_STEPS; step++) {
      await pass(FRAME_MS);
      const share = step / DRAG_STEPS;
      this.#finger = { x: from.x + (end.x - from.x) * share, y: from.y + (end.y - from.y) * share };
      TouchInput.gInst().move(FINGER, this.#finger.x, this.#finger.y);
    }
  }

  async lift(): Promise<void> {
    TouchInput.gInst().end(FINGER);
    await this.settle();
  }

  /** The system takes the finger away, as for a call. */
  async loseTouch(): Promise<void> {
    TouchInput.gInst().cancel(FINGER);
    await this.settle();
  }

  /** Turns the wheel over it: downwards, or to the right in a list that runs across. */
  async scroll(target: Target, by: number): Promise<void> {
    const { x, y } = reach(target);
    TouchInput.gInst().wheel(x, y, 0, by);
    await this.settle();
  }

  /** Replaces the text of an input. */
  async type(target: Target, text: string): Promise<void> {
    const input = find(target);
    if (!(input instanceof UIInput)) throw new Error(`Nobody can type into ${input}`);
    await this.tap(input);
    input.type(text);
    input._endEditing();
    await this.settle();
  }

  /** All that can be read in it. */
  read(target: Target): string {
    return textOf(find(target));
  }

  /** The topmost object of a class on the screen, with its type. */
  get<T extends UIObject>(Class: new () => T): T {
    return find(Class.name) as T;
  }

  /** Whether an object of a class, or something in it, is on the screen and not hidden. */
  sees(target: string): boolean {
    const [className = ''] = target.split('.');
    let object: UIObject | null = findOnScreen(className) ? find(target) : null;
    if (!object) return false;
    while (object?._shown) object = object.parent;
    return object === null;
  }

  /** People see what has come under their finger before they tap it. */
  async #look(place: () => PointData): Promise<void> {
    while (!LastTap.gInst().isMeant(place())) await pass(LOOK_MS);
  }

  #pressAt(point: PointData): void {
    this.#finger = point;
    TouchInput.gInst().begin(FINGER, point.x, point.y);
  }
}

function placeOfLink(text: UIObject, link: string): PointData {
  for (let y = 0; y < text.height; y += LINK_STEP)
    for (let x = 0; x < text.width; x += LINK_STEP) if (text._linkAt(x, y) === link) return { x, y };
  throw new Error(`${text} has no link to ${link}`);
}

function middleOf(object: UIObject): PointData {
  return object.toRoot({ x: object.width / 2, y: object.height / 2 });
}
