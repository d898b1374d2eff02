import { Graphics } from 'pixi.js';
import { UIObject } from '../tree/UIObject';

/** Lines and areas that code draws, again every frame if it likes. */
export class UIDrawing extends UIObject {
  readonly graphics = new Graphics();

  constructor() {
    super();
    this.node.container.addChild(this.graphics);
  }
}
