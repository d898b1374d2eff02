import type { PointData } from 'pixi.js';
import { UIInput } from '@/layer/text/UIInput';
import { TouchInput } from '@/layer/touch/TouchInput';
import type { UIObject } from '@/layer/tree/UIObject';
import { pass } from '../pass';
import { find, findOnScreen, type Target } from './find';
import { reach } from './reach';
import { textOf } from './textOf';

const SETTLED_MS = 300;
const FRAME_MS = 1000 / 60;
const LONG_PRESS_MS = 1100;
const DRAG_STEPS = 10;
const FINGER = 1;
/** Narrower than any letter. */
const LINK_STEP = 4;

/** Plays as people do, through the real hit test: what is covered, hidden or disabled can't be touched. */
export class User {
  async wait(seconds: number): Promise<void> {
    await pass(seconds * 1000);
  }

  /** Lets pop-ups pop in and the zone answer; every action ends with it. */
  settle(): Promise<void> {
    return pass(SETTLED_MS);
  }

  async tap(target: Target): Promise<void> {
    await this.#touch(reach(target), FRAME_MS);
  }

  async hold(target: Target, ms = LONG_PRESS_MS): Promise<void> {
    await this.#touch(reach(target), ms);
  }

  /** Taps a link of a text, by what it leads to. */
  async follow(target: Target, link: string): Promise<void> {
    await this.#touch(reach(target, placeOfLink(find(target), link)), FRAME_MS);
  }

  /** To another object, or by a way in units of the root. */
  async drag(target: Target, to: Target | readonly [x: number, y: number]): Promise<void> {
    const from = reach(target);
    const end = Array.isArray(to) ? { x: from.x + to[0], y: from.y + to[1] } : middleOf(find(to as Target));
    const touches = TouchInput.gInst();
    touches.begin(FINGER, from.x, from.y);
    for (let step = 1; step <= DRAG_STEPS; step++) {
      await pass(FRAME_MS);
      const share = step / DRAG_STEPS;
      touches.move(FINGER, from.x + (end.x - from.x) * share, from.y + (end.y - from.y) * share);
    }
    touches.end(FINGER);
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
    input._type(text);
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

  /** Whether an object of the class is on the screen and not hidden. */
  sees(className: string): boolean {
    let object = findOnScreen(className) ?? null;
    if (!object) return false;
    while (object?._shown) object = object.parent;
    return object === null;
  }

  async #touch({ x, y }: PointData, ms: number): Promise<void> {
    const touches = TouchInput.gInst();
    touches.begin(FINGER, x, y);
    await pass(ms);
    touches.end(FINGER);
    await this.settle();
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
