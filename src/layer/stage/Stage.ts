import { autoDetectRenderer, Container, type Renderer } from 'pixi.js';
import { Singleton } from '../run';
import { GlyphPages } from '../text/GlyphPages';
import { Clock } from '../time/Clock';
import { Scene } from '../tree/Scene';
import { followPointers } from './pointers';
import { DESIGN, UIRoot } from './UIRoot';

/** After a stall only this much is made up; the rest of the time is gone. */
const MADE_UP_MS = 100;

/** Draws the run into a canvas of the page and moves its clock. */
export class Stage extends Singleton {
  #renderer: Renderer | null = null;
  #page = new Container();
  #lastDrawn = 0;
  #ended = new AbortController();

  /** Null where nothing is drawn. */
  get canvas(): HTMLCanvasElement | null {
    return (this.#renderer?.canvas as HTMLCanvasElement | undefined) ?? null;
  }

  async open(canvas: HTMLCanvasElement): Promise<void> {
    this.#renderer = await autoDetectRenderer({
      canvas,
      preference: 'webgl',
      antialias: false,
      backgroundAlpha: 0,
      resolution: Math.min(window.devicePixelRatio, 2),
      autoDensity: true,
    });
    this.#page.addChild(Scene.gInst().node.container);
    this.#fit();
    window.addEventListener('resize', this.#fit, { signal: this.#ended.signal });
    followPointers(canvas, this.#ended.signal);
    this.#lastDrawn = performance.now();
    requestAnimationFrame(this.#draw);
  }

  endRun(): void {
    this.#ended.abort();
    this.#renderer?.destroy();
    this.#renderer = null;
  }

  #fit = (): void => {
    const height = window.innerHeight;
    const width = Math.min(window.innerWidth, (height * DESIGN.width) / DESIGN.height);
    this.#renderer?.resize(width, height);
    UIRoot.gInst().fit(width, height);
    Scene.gInst().node.container.scale.set(width / UIRoot.gInst().view.width);
  };

  #draw = async (now: number): Promise<void> => {
    const passed = now - this.#lastDrawn;
    this.#lastDrawn = now;
    const clock = Clock.gInst();
    if (passed > MADE_UP_MS) clock.skipFrames(passed - MADE_UP_MS);
    await clock.advance(Math.min(passed, MADE_UP_MS));
    if (!this.#renderer) return;
    GlyphPages.gInst().prepare(this.#renderer.resolution * Scene.gInst().node.container.scale.x);
    this.#renderer.render(this.#page);
    requestAnimationFrame(this.#draw);
  };
}
