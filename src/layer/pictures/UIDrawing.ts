import { type ColorSource, Graphics, type PointData } from 'pixi.js';
import { UIObject } from '../tree/UIObject';
import type { Box } from './drawPicture';

export interface DrawingOptions {
  /** Fills the drawing's box, whatever size it takes. */
  shape?: 'rectangle' | 'ellipse';
  color?: string;
}

/** One with a radius is rounded by it. */
export interface Corner extends PointData {
  readonly radius?: number;
}

/** Lines and areas that code draws, again every frame if it likes. */
export class UIDrawing extends UIObject {
  readonly #graphics = new Graphics();
  #spec: DrawingOptions = {};

  constructor() {
    super();
    this.node.container.addChild(this.#graphics);
  }

  clear(): void {
    if (!this.disposed) this.#graphics.clear();
  }

  rectangle({ x, y, width, height }: Box, color: ColorSource): void {
    if (!this.disposed) this.#graphics.rect(x, y, width, height).fill(color);
  }

  /** A slice of a disc between two angles in radians, 0 to the right and growing with the clock. */
  sector({ x, y }: PointData, radius: number, from: number, to: number, color: ColorSource): void {
    if (this.disposed) return;
    this.#graphics
      .moveTo(x, y)
      .arc(x, y, radius, from, to, to < from)
      .closePath()
      .fill(color);
  }

  line([start, ...corners]: readonly Corner[], width: number, color: ColorSource): void {
    if (this.disposed || !start) return;
    this.#graphics.moveTo(start.x, start.y);
    corners.forEach(({ x, y, radius }, index) => {
      const next = corners[index + 1];
      if (radius && next) this.#graphics.arcTo(x, y, next.x, next.y, radius);
      else this.#graphics.lineTo(x, y);
    });
    this.#graphics.stroke({ width, color });
  }

  area(corners: readonly Corner[], color: ColorSource): void {
    if (!this.disposed) this.#graphics.roundShape([...corners], 0).fill(color);
  }

  override _setUp(spec: DrawingOptions): void {
    this.#spec = spec;
    this._sizeChanged();
  }

  protected override _sizeChanged(): void {
    const { shape, color = '#ffffff' } = this.#spec;
    if (!shape || this.disposed) return;
    const { width, height } = this;
    this.#graphics.clear();
    if (shape === 'rectangle') this.#graphics.rect(0, 0, width, height);
    else this.#graphics.ellipse(width / 2, height / 2, width / 2, height / 2);
    this.#graphics.fill(color);
  }
}
