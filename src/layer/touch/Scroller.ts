import { UIEvent } from '../events/UIEvent';
import { Clock, Phase, type Ticker } from '../time/Clock';
import type { UIObject } from '../tree/UIObject';
import type { FingerPoint, Gesture } from './Gesture';
import { coasting, type Motion, towards } from './motion';
import { Pull } from './Pull';

/** Beyond an end the content follows a finger by this share only. */
const SLACK = 0.4;
/** Above this speed, in units a frame, a finger that stops the content doesn't tap as well. */
const FAST = 4;

/** Moves a long content behind a view. Players can pull it past its ends, code moves it only up to them. */
export class Scroller {
  /** Whether fingers and the wheel scroll. */
  touchable = true;
  /** Or across. */
  down = true;

  #position = 0;
  #told = 0;
  #viewLength = 0;
  #contentLength = 0;
  #endless = false;
  #fingers = 0;
  #motion: Motion | null = null;
  #aim: (() => number) | null = null;
  #ticker: Ticker | null = null;
  #speed = 0;

  constructor(
    readonly owner: UIObject,
    /** Shows what is in view now. */
    private readonly draw: () => void,
  ) {}

  /** How far the view's start lies behind the content's. */
  get position(): number {
    return this.#position;
  }
  set position(value: number) {
    this._goTo(() => value);
  }

  /** Where it is sent, until it is there; then where it is. */
  get _destination(): number {
    return this.#aim?.() ?? this.#position;
  }

  get viewLength(): number {
    return this.#viewLength;
  }

  get contentLength(): number {
    return this.#contentLength;
  }

  /** The position as a share of the whole way. */
  get share(): number {
    return this.#way && this.#position / this.#way;
  }
  set share(value: number) {
    this.position = value * this.#way;
  }

  /** Also when it is pulled past the end. */
  get atEnd(): boolean {
    return this.#position >= this.#way;
  }

  toStart(animated = false): void {
    this._goTo(() => 0, animated);
  }

  toEnd(animated = false): void {
    this._goTo(() => this.#way, animated);
  }

  /** Asks for the aim again and again: it moves when what comes into view is longer than it was taken for. */
  _goTo(aim: () => number, animated = false): void {
    const within = () => this.#within(aim());
    this.#stop();
    if (animated && within() !== this.#position) {
      this.#aim = within;
      this.#run(towards(within));
      return;
    }
    for (let tries = 0; tries < 9 && within() !== this.#position; tries++) this.#moveTo(within());
    this.#tell();
  }

  /** Takes the lengths of view and content. `shift` keeps what is in view in its place. */
  _measure(viewLength: number, contentLength: number, endless: boolean, shift = 0): void {
    const pulled = this.#position - this.#within(this.#position);
    this.#viewLength = viewLength;
    this.#contentLength = contentLength;
    this.#endless = endless;
    const last = this.#way + Math.max(0, pulled);
    this.#position = Math.max(Math.min(0, pulled), Math.min(last, this.#position + shift));
  }

  /** Raises the scroll event if the position has changed since the last one. */
  _tellChange(): void {
    if (this.#position !== this.#told) this.#tell();
  }

  /** A finger lies on it; true when that has stopped a quick motion. */
  _hold(): boolean {
    this.#fingers++;
    if (!this.touchable) return false;
    const wasFast = this.#motion !== null && Math.abs(this.#speed) > FAST;
    this.#stop();
    return wasFast;
  }

  _release(): void {
    this.#fingers--;
    this.#settle();
  }

  /** Follows a finger that moves along its way. */
  _follow(from: FingerPoint, to: FingerPoint): Gesture | null {
    const x = Math.abs(to.x - from.x);
    const y = Math.abs(to.y - from.y);
    return this.#canScroll && (this.down ? y > x : x > y) ? new Pull(this, from) : null;
  }

  /** Follows a wheel. */
  _turn(byX: number, byY: number): boolean {
    const by = this.down ? byY : byX;
    if (!by || !this.#canScroll) return false;
    this.#stop();
    this._pull(by);
    this.#settle();
    return true;
  }

  _pull(by: number): void {
    const to = this.#position + by;
    const before = this.#position - this.#within(this.#position);
    const beyond = this.#endless ? 0 : to - this.#within(to);
    const tight = Math.abs(beyond) > Math.abs(before) ? (beyond - before) * (1 - SLACK) : 0;
    this.#moveTo(to - tight);
    this._tellChange();
  }

  /** Runs on by itself; the speed is in units a frame. */
  _fly(speed: number): void {
    this.#run(coasting(speed, (position) => position !== this.#within(position)));
  }

  /** The greatest position; of an endless content the length of a round. */
  get #way(): number {
    return this.#endless ? this.#contentLength : Math.max(0, this.#contentLength - this.#viewLength);
  }

  get #canScroll(): boolean {
    return this.touchable && this.#way > 0;
  }

  #within(position: number): number {
    if (this.#endless) return ((position % this.#way) + this.#way) % this.#way;
    return Math.max(0, Math.min(this.#way, position));
  }

  #moveTo(position: number): void {
    this.#position = this.#endless ? this.#within(position) : position;
    this.draw();
  }

  #tell(): void {
    this.#told = this.#position;
    this.owner._raise(UIEvent.SCROLL);
  }

  #settle(): void {
    const isOut = this.#position !== this.#within(this.#position);
    if (isOut && !this.#fingers && !this.owner.disposed)
      this.#run(towards(() => this.#within(this.#position)));
  }

  #run(motion: Motion): void {
    this.#motion = motion;
    this.#ticker ??= Clock.gInst().onFrame(Phase.Tween, () => this.#step());
  }

  #stop(): void {
    Clock.gInst().stopTicking(this.#ticker);
    this.#ticker = null;
    this.#motion = null;
    this.#aim = null;
  }

  #step(): void {
    const next = this.#motion?.(this.#position) ?? null;
    if (next === null || this.owner.disposed) {
      this.#stop();
      this.#settle();
      return;
    }
    this.#speed = next - this.#position;
    this.#moveTo(next);
    this._tellChange();
  }
}
