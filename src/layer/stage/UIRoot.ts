import { Singleton } from '../run';
import { Scene } from '../tree/Scene';
import { UIComponent } from '../tree/UIComponent';

/** The design's own size; the page never makes the canvas wider than this shape, only taller. */
export const DESIGN = { width: 720, height: 1280 };

/** Windows of the same shape are to come out the same. */
const PRECISION = 1000;

/** What all screens hang under, in design units. */
export class UIRoot extends Singleton {
  readonly view = new UIComponent();

  constructor() {
    super();
    this.view.name = 'UIRoot';
    this.view.setSize(DESIGN.width, DESIGN.height);
    Scene.gInst().node.addChild(this.view.node);
  }

  /** Fits the design into a window: its width, or its height when the window is wider. */
  fit(windowWidth: number, windowHeight: number): void {
    const scale = Math.min(windowWidth / DESIGN.width, windowHeight / DESIGN.height);
    const inUnits = (length: number) => Math.round((length / scale) * PRECISION) / PRECISION;
    this.resize(inUnits(windowWidth), inUnits(windowHeight));
  }

  resize(width: number, height: number): void {
    const scene = Scene.gInst();
    scene.width = width;
    scene.height = height;
    this.view.setSize(width, height);
  }
}
