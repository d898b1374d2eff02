import { Container, type WebGLRenderer } from 'pixi.js';
import { guarded } from '../guarded';
import { host } from '../host/currentHost';
import { Bitmaps } from '../pictures/Bitmaps';
import { Singleton } from '../run';
import { GlyphPages } from '../text/GlyphPages';
import { Clock, FRAME_MS } from '../time/Clock';
import { Scene } from '../tree/Scene';
import { drawChanges } from './drawChanges';
import { makeRenderer, sharpness } from './makeRenderer';
import { PageSize } from './PageSize';
import { followPointers } from './pointers';
import { DESIGN, UIRoot } from './UIRoot';

/** After a stall only this much is made up; the rest of the time is gone. The next frame is due between two draws. */
const MADE_UP_MS = 6.5 * FRAME_MS;
/** The page's own time may stand still while the device sleeps; the wall clock tells. */
const ASLEEP_MS = 1000;
/** Browsers can lose the picture of a screen that stands still, so it is drawn this often all the same. */
const REDRAWN_MS = 1000;
/** Without a graphics card, which mostly comes back within a second. */
const BLIND_MS = 10_000;
/** A day; browsers end longer waits at once. */
const LONGEST_WAIT_MS = 86_400_000;

/** Draws the run into a canvas of the page and moves its clock. */
export class Stage extends Singleton {
  #renderer: WebGLRenderer | null = null;
  #room = new PageSize();
  #page = new Container();
  #caughtUpAt = present();
  #drawnAt = Number.NEGATIVE_INFINITY;
  /** Frame time at which there was something to draw with. */
  #sawAt = 0;
  #waking: ReturnType<typeof setTimeout> | undefined;
  #wakesAt = Number.POSITIVE_INFINITY;
  #ended = new AbortController();

  /** Null where nothing is drawn. */
  get canvas(): HTMLCanvasElement | null {
    return this.#renderer?.canvas ?? null;
  }

  /** Moves the clock from now on, and draws as soon as the renderer is ready. */
  async open(canvas: HTMLCanvasElement): Promise<void> {
    const clock = Clock.gInst();
    this.#caughtUpAt = present();
    clock.sinceMoved = () => between(this.#caughtUpAt, present());
    clock.onEarlierTimer = this.#wakeForTimer;
    this.#wakeForTimer();
    this.#room.measure();
    this.#fit();
    followPointers(canvas, this.#ended.signal);
    this.#renderer = await makeRenderer(canvas);
    canvas.addEventListener('webglcontextrestored', this.#drawAnew, { signal: this.#ended.signal });
    this.#page.addChild(Scene.gInst().node.container);
    this.#fit();
    this.#draw();
  }

  endRun(): void {
    this.#ended.abort();
    clearTimeout(this.#waking);
    this.#renderer?.destroy();
    this.#renderer = null;
  }

  #fit(): void {
    const { height } = this.#room;
    const width = Math.min(this.#room.width, (height * DESIGN.width) / DESIGN.height);
    if (!width) return;
    this.#renderer?.resize(width, height, sharpness());
    if (this.canvas) this.canvas.style.top = '';
    this.#drawnAt = Number.NEGATIVE_INFINITY;
    UIRoot.gInst().fit(width, height);
    Scene.gInst().node.container.scale.set(width / UIRoot.gInst().view.width);
  }

  /**
   * The graphics card has forgotten all pictures, of which PixiJS takes some for bound still: they would stay black. On
   * iPhones what they were made of is gone as well.
   */
  #drawAnew = (): void => {
    this.#renderer?.resetState();
    GlyphPages.gInst().forget();
    Bitmaps.gInst().renew(this.#redraw);
    this.#redraw();
  };

  /** Also what stands still, and so seems to be drawn. */
  #redraw = (): void => {
    this.#drawnAt = Number.NEGATIVE_INFINITY;
  };

  #draw = async (): Promise<void> => {
    const clock = Clock.gInst();
    await this.#passTime();
    clock.dropFrames(MADE_UP_MS);
    await clock.advance(0);
    clock.steadyFrames();
    const renderer = this.#renderer;
    if (!renderer) return;
    // No event tells that the window has moved to another screen, and some phones turn after theirs.
    if (this.#room.measure() || renderer.resolution !== sharpness()) this.#fit();
    this.#awaitCard(renderer);
    GlyphPages.gInst().prepare(renderer.resolution * Scene.gInst().node.container.scale.x);
    guarded(() => this.#drawWith(renderer));
    requestAnimationFrame(this.#draw);
  };

  /** Some browsers never give the graphics card back: a fresh page gets it, or says that there is none. */
  #awaitCard({ context }: WebGLRenderer): void {
    const { running } = Clock.gInst();
    const isGone = context.isLost && running - this.#sawAt > BLIND_MS;
    if (isGone)
      host()
        .findClient()
        .then(() => host().reload(), console.warn);
    if (isGone || !context.isLost) this.#sawAt = running;
  }

  #drawWith(renderer: WebGLRenderer): void {
    const { page } = this.#caughtUpAt;
    if (page - this.#drawnAt < REDRAWN_MS) {
      drawChanges(renderer, this.#page);
      return;
    }
    renderer.render(this.#page);
    this.#drawnAt = page;
  }

  /** Brings the clock to the page's time. */
  #passTime(): Promise<void> {
    const now = present();
    const passed = between(this.#caughtUpAt, now);
    this.#caughtUpAt = now;
    return Clock.gInst().passTime(passed);
  }

  /** Timers don't wait for a frame, and go on in the background, where there are none. */
  #wakeForTimer = (): void => {
    const { now, nextTimerAt } = Clock.gInst();
    if (this.#ended.signal.aborted || nextTimerAt >= this.#wakesAt) return;
    clearTimeout(this.#waking);
    this.#wakesAt = nextTimerAt;
    this.#waking = setTimeout(this.#runTimers, Math.min(nextTimerAt - now, LONGEST_WAIT_MS));
  };

  #runTimers = async (): Promise<void> => {
    await this.#passTime();
    this.#wakesAt = Number.POSITIVE_INFINITY;
    this.#wakeForTimer();
  };
}

interface Moment {
  readonly page: number;
  readonly wall: number;
}

function present(): Moment {
  return { page: performance.now(), wall: Date.now() };
}

function between(from: Moment, to: Moment): number {
  const [page, wall] = [to.page - from.page, to.wall - from.wall];
  return wall - page > ASLEEP_MS ? wall : page;
}
