/*
 * Shows an afterimage as one picture instead of a skeleton. The calls go init(), syncFromSource(),
 * play(), and the end of the fade returns it to its pool, which resets place, scale and alpha.
 */
import type { PointData } from 'pixi.js';
import { component } from '@/layer/layout/component';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { type Tween, tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Modelwar from './Modelwar.pkg';
import { ModelwarImgGhostPool } from './ModelwarImgGhostPool';
import { ModelwarVo } from './ModelwarVo';

/** A picture of a figure, where it was. It fades and returns to its pool. */
export class ModelwarGhostByImg extends component<typeof Modelwar.ModelwarGhostByImg>(
  'Modelwar',
  'ModelwarGhostByImg',
) {
  #removeMs = 300;
  #isRecycled = false;
  #fade: Tween | null = null;
  /**
   * The model whose picture was asked for last, 0 before the first. It outlasts recycling, so a
   * ghost that comes back for the same model doesn't ask for the picture again.
   */
  #model = 0;

  init(removeMs = 300): void {
    this.#removeMs = removeMs;
    this.#isRecycled = false;
  }

  syncFromSource(model: number, { x, y }: PointData): void {
    if (model !== this.#model) CommonManager.setCanyinIcon(this.img_heroCanying, model);
    this.#model = model;
    this.setPosition(x, y);
    this.scaleX = ModelwarVo.gInst().curDir;
  }

  play(layer: UIComponent | null): void {
    if (this.#isRecycled || !layer || layer.disposed) return;
    if (this.parent !== layer) layer.addChild(this);
    this.#fade?.stop();
    // A second play() can find the ghost half faded, and the new fade has to start from full.
    this.alpha = 1;
    this.#fade = tween<UIComponent>(this)
      .to({ alpha: 0 }, this.#removeMs / 1000)
      .onComplete(() => this.recycle());
  }

  recycle(): void {
    if (this.#isRecycled) return;
    // Marked before the pool gets it, so that a second call can't return it twice.
    this.#isRecycled = true;
    this.#fade?.stop();
    ModelwarImgGhostPool.instance.recycle(this);
  }

  /** For good: it doesn't return to the pool. */
  destroyGhost(): void {
    this.#isRecycled = true;
    this.dispose();
  }
}
